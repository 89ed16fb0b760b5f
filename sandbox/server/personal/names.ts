import { login } from '../../templates/login'
import { guildsOf } from '../guild/guilds'
import { everybody } from '../people'
import type { Player } from '../Player'

/** What there is to see of a text: some characters have no shape, others only another width or size. */
const seenOf = (text: string) =>
  text
    .normalize('NFKC')
    .toUpperCase()
    .replace(/[\s\u2800\p{Cc}\p{Cf}\p{DI}]/gu, '')
export const isSeen = (text: string) => !!seenOf(text)

/**
 * Why a player or a guild can't have a name; empty if it can: nobody looks like staff, nor like anybody or any guild of the server.
 * @param own the name until now, which may get other capitals
 */
export function refusalOf(name: string, player: Player, own = ''): string {
  const { length } = [...name],
    seen = seenOf(name),
    names = [...everybody(player).map(({ profile }) => profile.name), ...guildsOf(player.srvCode).list.map(({ name }) => name)]
  if (!seen || length < 2 || length > 6 || login.MASK_WORD.some(({ content }) => seen.includes(content))) return '名字不可用'
  return names.some(other => (other === own ? name === own : seenOf(other) === seen)) ? '名字已被使用' : ''
}
