import { login } from '../templates/login'

/** Why a player or a guild can't have a name; empty if it can. */
export function refusalOf(name: string, taken: string[]): string {
  const { length } = [...name]
  if (!name.trim() || length < 2 || length > 6 || login.MASK_WORD.some(({ content }) => name.includes(content))) return '名字不可用'
  return taken.includes(name) ? '名字已被使用' : ''
}
