import type { Label, Sprite } from '../../engine'
import { GameData } from '../../frame/GameData'
import type { RankMsg, RankReply } from '../../protocol'
import { PlayerHead } from '../friend/PlayerHead'
import { Managers } from '../Managers'
import type { RankIndexCell } from './RankIndexCell'

const PLACES = 100

/** Asks who stands where on a board whose rows are `AdmireCell`s: they count the player's thumbs in these entries. */
export function askPlaces(board: typeof RankMsg.ARENA_RANK_ASK | typeof RankMsg.CHAMPION_RANK_REQ, done: (reply: RankReply) => void): void {
  Managers.rankMan.ask(board, { limit: PLACES }, reply =>
    done({ ...reply, list: reply.list.map((entry, i) => ({ ...entry, index: i + 1 })) }),
  )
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
