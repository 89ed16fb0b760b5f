import { ArenaMsg, RankMsg, type RankReply } from '../../src/protocol'
import { everybody, ranking, type Somebody, srvOf } from './people'
import type { Feature, Player } from './Player'
import { keep, keepDaily, keepWorld } from './Store'

/** The points that everybody begins with. */
const START = 1000

const keptOf = keep('arena', () => ({ points: START })),
  /** To whom a role has given a thumb today. */
  todayOf = keepDaily('arenaToday', () => ({ admired: [] as string[] }))
/** The points of the invented, where they have changed, and everybody's thumbs, by their ids. */
const worldOf = keepWorld('arena', () => ({ points: {} as Record<string, number>, thumbs: {} as Record<string, number> }))

/** What somebody has reached in the arena. */
export const pointsOf = (who: Somebody): number =>
  'fighters' in who ? (worldOf(who.srv.code).points[who._idHex] ?? who.cups) : keptOf(who).points
export const thumbsOf = (who: Somebody): number => worldOf(srvOf(who).code).thumbs[who._idHex] ?? 0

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

/** Gives whoever holds a place of a board a thumb. Everybody but himself gets one a day, on whatever board. */
export function admire(player: Player, board: Board, index: number) {
  const { _idHex, srvCode } = player.role,
    idHex = seen.get(player)?.[board]?.[index],
    { admired } = todayOf(player.role),
    { thumbs } = worldOf(srvCode)
  if (!idHex || idHex === _idHex || admired.includes(idHex)) return
  admired.push(idHex)
  thumbs[idHex] = (thumbs[idHex] ?? 0) + 1
}

/** Fights for points against others of the server. */
export const arena: Feature = {
  answers: {
    [RankMsg.ARENA_RANK_ASK]: (player, { limit }) => sendBoard(player, RankMsg.ARENA_RANK_REC, ranking(pointsOf, player, limit)),
    [ArenaMsg.ARENA_THUMB_ASK]: (player, { index }) => admire(player, RankMsg.ARENA_RANK_REC, index),
  },
}
