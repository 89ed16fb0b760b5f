import { type SkyBattleRecord, SkyBattleMsg } from '../../src/protocol'
import { FuncId } from '../../src/protocol/FuncId'
import { wonBy } from './battle/fight'
import { replay, watchable } from './battle/replays'
import { sideOf } from './battle/sides'
import { now } from './clock'
import { everybody, find, summaryOf } from './people'
import type { Feature, Player } from './Player'
import { keep, keepDaily, keepWorld } from './Store'
import { reward } from './system'

/** All servers share one ladder. */
const ALL = 'all'
/** What a thumb brings to whoever gives it. */
const THANKS = '0:18:10'
/** So many fights of the best are told of, one each so many ms. */
const BEST = 8,
  PITCH = 25 * 60_000

/** The fights of a role, the newest first. */
const keptOf = keep('skyBattle', () => ({ records: [] as SkyBattleRecord[] })),
  /** The places to which a role has given a thumb. */
  todayOf = keepDaily('skyBattleToday', () => ({ admired: [] as number[] }))
const ladderOf = keepWorld('skyBattle', () => ({ order: [] as string[], thumbs: {} as Record<string, number> }))

/** Who stands on the ladder, by ids, the first place first: at the beginning the invented by their power. */
export function ladder(player: Player) {
  const kept = ladderOf(ALL)
  if (!kept.order.length)
    kept.order = everybody(player, true)
      .flatMap(who => ('fighters' in who ? who : []))
      .sort((a, b) => b.power - a.power)
      .map(({ _idHex }) => _idHex)
  return kept
}

let best: SkyBattleRecord[] = []
/** How the first have come to their places; the same until others stand there. */
function fightsOfBest(player: Player): SkyBattleRecord[] {
  const { order } = ladder(player)
  if (best.every(({ a, b }, i) => a._idHex === order[i] && b._idHex === order[i + 1]) && best.length) return best
  return (best = order.slice(0, BEST).map((idHex, i) => {
    const [a, b] = [idHex, order[i + 1]].map(id => find(player, id)!),
      funcId = FuncId.SKYBATTLE
    return {
      time: now() - (i + 1) * PITCH,
      a: summaryOf(a),
      b: summaryOf(b),
      winner: 0,
      ranks: [i + 2, i + 1],
      replayIdHex: replay(() => wonBy(sideOf(a, funcId), sideOf(b, funcId), { funcId, combat: 0 })),
    }
  }))
}

/** The ladder that players of all servers climb. */
export const skyBattle: Feature = {
  answers: {
    [SkyBattleMsg.RANK_REQ](player, { count }) {
      const { order, thumbs } = ladder(player),
        places = order.slice(0, count).map(idHex => summaryOf(find(player, idHex)!))
      player.send(SkyBattleMsg.RANK_REC, {
        msList: places.map((owner, i) => ({ owner, value: owner.power, admiredTimes: thumbs[owner._idHex] ?? 0, myRank: i + 1 })),
      })
    },

    /** The first three, each once a day. */
    [SkyBattleMsg.ADMIRE_REQ](player, { rank }) {
      const { order, thumbs } = ladder(player),
        { admired } = todayOf(player.role),
        idHex = order.slice(0, 3)[rank - 1]
      if (idHex && idHex !== player.role._idHex && !admired.includes(rank)) {
        admired.push(rank)
        thumbs[idHex] = (thumbs[idHex] ?? 0) + 1
        reward(player, THANKS)
      }
      player.send(SkyBattleMsg.ADMIRE_REC, { data: admired })
    },

    [SkyBattleMsg.RECORD_REQ]: player =>
      player.send(SkyBattleMsg.RECORD_REC, {
        myData: watchable(player.role, keptOf(player.role).records),
        allData: fightsOfBest(player),
      }),
  },
}
