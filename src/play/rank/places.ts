import type { Label, Sprite } from '../../engine'
import { GameData } from '../../frame/GameData'
import type { RankEntry, RankMsg, RankReply } from '../../protocol'
import { ArenaStore } from '../arena/ArenaStore'
import { PlayerHead } from '../friend/PlayerHead'
import { Managers } from '../Managers'
import type { RankIndexCell } from './RankIndexCell'

const PLACES = 100

/** Whether the holder of a place, from 1 on, has got a thumb that the server hasn't counted yet. */
export type IsNew = (place: number, entry: RankEntry) => boolean
/** Lists that have come, as they show. */
const shown = new WeakMap<RankEntry[], RankEntry[]>()

/** The numbered entries of a list in which the player gives thumbs: whoever shows it counts them in the same ones. */
export function withThumbs(list: RankEntry[], isNew: IsNew = (_place, { owner }) => ArenaStore.thumbs.includes(owner._idHex)): RankEntry[] {
  const entries =
    shown.get(list) ??
    list.map((entry, i) => ({ ...entry, index: i + 1, admiredTimes: (entry.admiredTimes ?? 0) + Number(isNew(i + 1, entry)) }))
  shown.set(list, entries)
  return entries
}

/** Asks who stands where on a board whose rows are `AdmireCell`s. */
export function askPlaces(board: typeof RankMsg.ARENA_RANK_ASK | typeof RankMsg.CHAMPION_RANK_REQ, done: (reply: RankReply) => void): void {
  Managers.rankMan.ask(board, { limit: PLACES }, reply => done({ ...reply, list: withThumbs(reply.list) }))
}

/** Fills the player's own row below that. @param myRank from 0 on; until the board has come, he stands where he was told last */
export function showOwnPlace(
  index: RankIndexCell,
  head: Sprite,
  [name, power, points, thumbs]: readonly [Label, Label, Label, Label],
  myRank?: number,
  own?: { rank: number; points: number; admiredTimes: number },
): void {
  const { master } = GameData.getIns()
  index.dataSource = (myRank ?? own?.rank ?? -1) + 1
  PlayerHead.addMyPlayerHead(head)
  name.text = master.name
  power.text = master.cp
  points.text = own?.points ?? 0
  thumbs.text = own?.admiredTimes ?? 0
}
