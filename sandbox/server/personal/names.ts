import { login } from '../../templates/login'
import type { Player } from '../Player'
import { rolesOn } from '../presence'

/** Whether it is a text with anything to see: some characters have no shape. */
export const isSeen = (text: string) => /[^\s\p{Cc}\p{Cf}]/u.test(text)

/** The names of all players of a server. */
export const namesOn = (player: Player): string[] => rolesOn(player).map(({ profile }) => profile.name)

/** Why a player or a guild can't have a name; empty if it can. */
export function refusalOf(name: string, taken: string[]): string {
  const { length } = [...name]
  if (!isSeen(name) || length < 2 || length > 6 || login.MASK_WORD.some(({ content }) => name.includes(content))) return '名字不可用'
  return taken.includes(name) ? '名字已被使用' : ''
}
