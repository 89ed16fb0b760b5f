import type { RankMsg, RankReply } from '../../../src/protocol'
import { everybody, type Somebody, srvOf } from '../people'
import type { Player } from '../Player'
import { keepDaily, keepWorld, type Role } from '../Store'
import { refuse } from '../system'

/** The invented have had some before, fewer than these. */
const MOST = 17

/** How many everybody has got, by ids. */
const countsOf = keepWorld('thumbs', () => ({ counts: {} as Record<string, number> })),
  todayOf = keepDaily('thumbsToday', () => ({ admired: [] as string[] }))

export const thumbsOf = (who: Somebody): number =>
  (countsOf(srvOf(who).code).counts[who._idHex] ?? 0) + ('fighters' in who ? who.cups % MOST : 0)

/** To whom a role has given one today. */
export const admiredBy = (role: Role): string[] => todayOf(role).admired

/** The boards whose players can be given a thumb, by their replies, and who stood there when each player looked last. */
type Board = typeof RankMsg.ARENA_RANK_REC | typeof RankMsg.CHAMPION_RANK_REC
const seen = new WeakMap<Player, Partial<Record<Board, string[]>>>()

/** Answers with such a board. */
export function sendBoard(player: Player, board: Board, { list, ...own }: RankReply) {
  const all = new Map(everybody(player).map(who => [who._idHex, who])),
    ids = list.map(({ owner }) => owner._idHex),
    before = seen.get(player)
  // a podium asks for few places, and the list beside it goes on below them
  seen.set(player, { ...before, [board]: [...ids, ...(before?.[board] ?? []).slice(ids.length)] })
  player.send(board, { ...own, list: list.map((entry, i) => ({ ...entry, admiredTimes: thumbsOf(all.get(ids[i])!) })) })
}

/** Gives whoever holds a place of a board a thumb. */
export const admire = (player: Player, board: Board, index: number) => giveThumb(player, seen.get(player)?.[board]?.[index])

/** Everybody but the player himself gets one a day, on whatever board. */
export function giveThumb(player: Player, idHex: string | undefined) {
  const { _idHex, srvCode } = player.role,
    admired = admiredBy(player.role),
    { counts } = countsOf(srvCode)
  if (!idHex || idHex === _idHex || admired.includes(idHex)) return void refuse(player, '今日不能再点赞了')
  admired.push(idHex)
  counts[idHex] = (counts[idHex] ?? 0) + 1
}
