import type { RankMsg, RankReply, SkyBattleMsg } from '../../../src/protocol'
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

/** The boards whose players can be given a thumb, by their replies, and who stood there when each role looked last, with whatever connection. */
type OwnBoard = typeof RankMsg.ARENA_RANK_REC | typeof RankMsg.CHAMPION_RANK_REC
type Board = OwnBoard | typeof SkyBattleMsg.RANK_REC
const seen = new WeakMap<Role, Partial<Record<Board, string[]>>>()

/** Remembers whom a role sees, by ids. */
export function noteSeen(role: Role, board: Board, ids: string[]) {
  const before = seen.get(role)
  // a podium asks for few places, and the list beside it goes on below them
  seen.set(role, { ...before, [board]: [...ids, ...(before?.[board] ?? []).slice(ids.length)] })
}

/** Whom a role has seen at a place, from 0 on. */
export const seenAt = (role: Role, board: Board, index: number) => seen.get(role)?.[board]?.[index]

/** Answers with such a board of the player's server. */
export function sendBoard(player: Player, board: OwnBoard, { list, ...own }: RankReply) {
  const all = new Map(everybody(player).map(who => [who._idHex, who])),
    ids = list.map(({ owner }) => owner._idHex)
  noteSeen(player.role, board, ids)
  player.send(board, { ...own, list: list.map((entry, i) => ({ ...entry, admiredTimes: thumbsOf(all.get(ids[i])!) })) })
}

/** Gives whoever held a place of a board a thumb. */
export const admire = (player: Player, board: OwnBoard, index: number) => giveThumb(player, seenAt(player.role, board, index))

/** Everybody but the player himself gets one a day, on whatever board. */
export function giveThumb(player: Player, idHex: string | undefined) {
  const { _idHex, srvCode } = player.role,
    admired = admiredBy(player.role),
    { counts } = countsOf(srvCode)
  if (!idHex || idHex === _idHex || admired.includes(idHex)) return void refuse(player, '今日不能再点赞了')
  admired.push(idHex)
  counts[idHex] = (counts[idHex] ?? 0) + 1
}
