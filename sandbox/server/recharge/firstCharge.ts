/*
 * Runs two charge lines whose prizes open by login days once enough has been paid. `lineOf` both
 * reads and writes: it notes when a line was first found paid for, then works out the line's state
 * from that moment and the prizes taken. The shown data and the claim both go through it, so a
 * claim doesn't depend on the data having been shown before.
 */
import { type ChargeLine, FirstChargeMsg } from '../../../src/protocol'
import { Kind } from '../../templates/kinds'
import { welfare as tables } from '../../templates/welfare'
import { now } from '../clock'
import { countOf } from '../task/counts'
import type { Feature } from '../Player'
import { keep, type Role } from '../Store'
import { refuse, reward } from '../system'

/** When each line was paid for, and the prizes taken. */
const keptOf = keep('firstCharge', () => ({ since: {} as Record<number, number>, taken: [] as number[] }))

/** A line pays a prize a day from the day on which the player had paid enough. */
function lineOf(role: Role, type: ChargeLine['type']): ChargeLine {
  const { since, taken } = keptOf(role),
    prizes = tables.FIRSTCHARGE_PRIZE.filter(prize => prize.type === type)
  // Types begin at 1 and the table at 0, so type 1 reads row 0. `??=` keeps the first moment; a
  // plain assignment would restart the login count on each call.
  if (role.paid >= tables.FIRSTCHARGE_BASE[type - 1].rmb) since[type] ??= now()
  return {
    type,
    active: type in since,
    loginDays: type in since ? countOf(role, Kind.LOGIN, since[type]) : 0,
    gotMap: Object.fromEntries(prizes.filter(({ id }) => taken.includes(id)).map(({ id }) => [id, true])),
    over: prizes.every(({ id }) => taken.includes(id)),
  }
}

export const firstCharge: Feature = {
  shows: { [FirstChargeMsg.DATA_REC]: ({ role }) => ({ firstCharge: { map: { 1: lineOf(role, 1), 2: lineOf(role, 2) } } }) },
  answers: {
    [FirstChargeMsg.PRIZE_ONE_REQ](player, { tid }) {
      const { taken } = keptOf(player.role),
        row = tables.FIRSTCHARGE_PRIZE.find(({ id }) => id === tid)
      if (!row || taken.includes(tid)) return
      const { active, loginDays } = lineOf(player.role, row.type as ChargeLine['type'])
      if (!active) return void refuse(player, '充值后即可领取')
      // A prize with a `loginDays` of 3 opens once the count since the line began has reached 3.
      if (loginDays < row.loginDays) return void refuse(player, `第${row.loginDays}天可领取`)
      taken.push(tid)
      reward(player, row.prize)
    },
  },
}
