/*
 * Opens gift packs when a player's count of some kind reaches a threshold, and sells them until
 * their time or number runs out. `open` writes a record for each pack, and both the list and the
 * sale judge that record with `isThere`. No timer ends a pack; its end is compared with the clock
 * whenever somebody asks.
 */
import { RechargeMsg } from '../../../src/protocol'
import { FuncId } from '../../../src/protocol/FuncId'
import { welfare as tables } from '../../templates/welfare'
import { now } from '../clock'
import { countOf } from '../task/counts'
import { lackOf } from '../functions'
import { GONE, sale } from '../offer/offers'
import type { Feature, Player } from '../Player'
import { keep, type Role } from '../Store'

const HOUR = 3600_000
type Row = (typeof tables.HUGE_GIFT)[number]

/** The packs that have popped up so far, by their ids. */
const keptOf = keep('hugeGift', () => ({}) as Record<number, { purchaseNum: number; end: number }>)

/**
 * A pack that never opened has an end of 0, so it isn't there. With a `limitNum` of 2 the second
 * purchase makes it vanish before its time.
 */
const isThere = (role: Role, { id, limitNum }: Row) => {
  const { end = 0, purchaseNum = 0 } = keptOf(role)[id] ?? {}
  return end > now() && purchaseNum < limitNum
}

function open(player: Player, { id, hours }: Row) {
  // Replaces an older record, so the command gives a pack its full hours and all its purchases
  // again.
  keptOf(player.role)[id] = { purchaseNum: 0, end: now() + hours * HOUR }
  player.send(RechargeMsg.HUGE_GIFT_OPEN_REC, { tid: id })
}

/** Packs that pop up once, when the player has reached something, and are gone some hours later. */
export const hugeGift: Feature = {
  shows: {
    [RechargeMsg.HUGE_GIFT_DATA_REC]: ({ role }) => ({
      items: tables.HUGE_GIFT.filter(row => isThere(role, row)).map(({ id }) => ({ tid: id, ...keptOf(role)[id] })),
    }),
  },

  after: {
    answered(player) {
      const { role } = player
      if (lackOf(player, FuncId.HUGE_GIFT_PACK)) return
      // Records stay after a pack has ended, and their mere presence stops a second opening here.
      // Deleting old ones would make those packs pop up again.
      for (const row of tables.HUGE_GIFT) if (!keptOf(role)[row.id] && countOf(role, row.kind) >= row.num) open(player, row)
    },
  },

  sells(payItemId, { role }) {
    const row = tables.HUGE_GIFT.find(row => row.payItemId === payItemId)
    if (!row) return
    return isThere(role, row) ? sale(payItemId, row.price, row.rwd, () => keptOf(role)[row.id].purchaseNum++) : GONE
  },

  commands: {
    福利: {
      hugeGift: {
        name: '钜惠',
        desc: '开启一个钜惠礼包',
        params: ['礼包'],
        run(player, [id]) {
          const row = tables.HUGE_GIFT.find(row => row.id === Number(id))
          if (row) open(player, row)
        },
      },
    },
  },
}
