import { SignMsg } from '../../../src/protocol'
import { welfare as tables } from '../../templates/welfare'
import { pay } from '../bag/bag'
import { daysSince } from '../offer/periods'
import type { Feature, Player } from '../Player'
import { keep, type Role } from '../Store'
import { refuse, reward } from '../system'

const MAKE_UP = '0:1:20'

const keptOf = keep('sign', () => ({ round: 0, got: [] as number[] }))

/** The day of the round, and the days taken in it. Rounds follow one another from the role's first day on. */
function stateOf(role: Role) {
  const kept = keptOf(role),
    days = Math.max(0, daysSince(role.createTime)),
    { length } = tables.ACTIVITY_SIGN,
    round = Math.floor(days / length)
  if (kept.round !== round) Object.assign(kept, { round, got: [] })
  return { day: (days % length) + 1, got: kept.got }
}

function take(player: Player, day: number) {
  keptOf(player.role).got.push(day)
  reward(player, tables.ACTIVITY_SIGN.find(({ id }) => id === day)!.prize)
}

/** A prize for each day; missed ones are made up in their order, for ingots. */
export const sign: Feature = {
  shows: { [SignMsg.SIGN_DATA_REC]: ({ role }) => stateOf(role) },

  answers: {
    [SignMsg.SIGN_PRIZE_ASK](player) {
      const { day, got } = stateOf(player.role)
      if (got.includes(day)) return void refuse(player, '今日已签到')
      take(player, day)
    },

    [SignMsg.SIGN_PRIZEEXT_ASK](player) {
      const { day, got } = stateOf(player.role),
        missed = tables.ACTIVITY_SIGN.find(({ id }) => id < day && !got.includes(id))
      if (!missed) return void refuse(player, '没有可补领的奖励')
      if (pay(player, MAKE_UP)) take(player, missed.id)
    },
  },
}
