import { ActZoneLimitMsg, RechargeMsg } from '../../../src/protocol'
import { FuncId } from '../../../src/protocol/FuncId'
import { zonePacks as tables } from '../../templates/events/zonePacks'
import { now } from '../clock'
import { othersDo, runOf } from '../offer/calendar'
import { keepSold, packs, quests } from '../offer/offers'
import { termsOf } from '../offer/periods'
import type { Feature, Player } from '../Player'
import { rolesOn } from '../presence'
import type { Asked } from '../requests'

/** The share of what the server may buy that the invented have bought in the end. */
const OTHERS = 0.8

interface Rules {
  funcId: number
  /** What the player has bought, and the milestones. */
  mine: typeof ActZoneLimitMsg.MYDATA_REC | typeof RechargeMsg.ZONE_LIMIT_MY_REC
  /** What all have bought together. */
  all: typeof ActZoneLimitMsg.SRVDATA_REC | typeof RechargeMsg.ZONE_LIMIT_SRV_REC
  claim: Asked<{ tid: number }>
  buy?: Asked<{ tid: number }>
  goods: typeof tables.ZONE_LIMIT
  prizes: typeof tables.ZONE_LIMIT_PRIZE
}

/** Packs that everybody may buy a few times, and chests that open for all by what the whole server has bought. */
function zone({ funcId, mine, all, claim, buy, goods, prizes }: Rules): Feature[] {
  const during = runOf(funcId),
    soldTo = keepSold(mine)
  /** What everybody on the server has bought in this run, or will have at a moment. */
  function boughtByAll(player: Player, id: number, at = now()): number {
    const { since, end = Infinity } = during(player.role)!,
      { zoneLimitNum } = goods.find(row => row.id === id)!
    return rolesOn(player).reduce(
      (sum, role) => {
        const sold = soldTo(role)[id]
        return sum + (sold?.since === since ? sold.num : 0)
      },
      othersDo(OTHERS * zoneLimitNum, since, end, at),
    )
  }
  return [
    packs({ funcId, data: mine, claim: buy, rows: goods.map(row => ({ ...row, rwd: row.prop })), during }),
    quests({
      funcId,
      data: mine,
      claim,
      rows: prizes.map(row => ({ ...row, kind: 0, num: row.buyTimes })),
      during,
      num: (player, { propId }, _before, at) => boughtByAll(player, propId, at),
    }),
    {
      shows: {
        [all]: (player: Player) => ({
          ...termsOf(during(player.role)),
          items: during(player.role) ? goods.map(({ id }) => ({ tid: id, purchaseNum: boughtByAll(player, id) })) : [],
        }),
      },
    },
  ]
}

/** Packs that the whole server buys: in their week, and while the server is new. */
export const zonePacks: Feature[] = [
  ...zone({
    funcId: FuncId.CYCLY_ZONE_LIMIT,
    mine: ActZoneLimitMsg.MYDATA_REC,
    all: ActZoneLimitMsg.SRVDATA_REC,
    claim: ActZoneLimitMsg.PRIZE_REQ,
    buy: ActZoneLimitMsg.PRIZE_M1_REQ,
    goods: tables.ACT_ZONELIMIT_GOODS,
    prizes: tables.ACT_ZONELIMIT_PRIZE,
  }),
  ...zone({
    funcId: FuncId.ZONE_LIMIT,
    mine: RechargeMsg.ZONE_LIMIT_MY_REC,
    all: RechargeMsg.ZONE_LIMIT_SRV_REC,
    claim: RechargeMsg.ZONE_LIMIT_PRIZE_REQ,
    goods: tables.ZONE_LIMIT,
    prizes: tables.ZONE_LIMIT_PRIZE,
  }),
]
