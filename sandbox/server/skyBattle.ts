import { SkyBattleMsg } from '../../src/protocol'
import { everybody, find, summaryOf } from './people'
import type { Feature, Player } from './Player'
import { keepDaily, keepWorld } from './Store'

/** All servers share one ladder. */
const ALL = 'all'
/** Whom a role has given a thumb today, by the places. */
const todayOf = keepDaily('skyBattleToday', () => ({ admired: [] as number[] }))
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
    [SkyBattleMsg.ADMIRE_REQ](player, { rank }) {
      const { order, thumbs } = ladder(player),
        { admired } = todayOf(player.role),
        idHex = order[rank - 1]
      if (idHex && idHex !== player.role._idHex && !admired.includes(rank)) {
        admired.push(rank)
        thumbs[idHex] = (thumbs[idHex] ?? 0) + 1
      }
      player.send(SkyBattleMsg.ADMIRE_REC, { data: admired })
    },
  },
}
