/*
 * Counts the time a role is online on a day and gives each gift once that time is reached.
 * Entering and leaving move the time of a visit into a sum, from which both the display and the
 * claim work.
 */
import { OnlineRewardMsg } from '../../../src/protocol'
import { samples } from '../../templates'
import { now } from '../clock'
import type { Feature } from '../Player'
import { keepDaily, type Role } from '../Store'
import { reward } from '../system'

/** Ms online today before the present visit, when that began, and the gifts taken. */
const keptOf = keepDaily('onlineGift', () => ({ before: 0, since: now(), taken: [] as number[] }))

/**
 * With 10 minutes from earlier visits and 5 in this one, it gives 15, in ms.
 */
function timeOf(role: Role): number {
  const { before, since } = keptOf(role)
  return before + now() - since
}

/** Gifts for time online, anew every day. */
export const onlineGift: Feature = {
  enter({ role }) {
    keptOf(role).since = now()
  },
  leave({ role }) {
    // The visit must be added before since is moved, or it would be lost. Without moving since, it
    // would count twice until the next entry.
    keptOf(role).before = timeOf(role)
    keptOf(role).since = now()
  },
  shows: {
    [OnlineRewardMsg.ON_LINE_RWD_REC]({ role }) {
      // A gift's moment assumes that he stays: since 12:00 with 10 minutes before, a gift for 30
      // minutes is due at 12:20.
      const { before, since, taken } = keptOf(role),
        gifts = samples.ONLINE_REWARD_CONF!.map(({ id, time }) => ({ id, at: since - before + time * 1000 })),
        isEarned = (at: number) => at <= now()
      return {
        states: Object.fromEntries(gifts.map(({ id, at }) => [id, taken.includes(id) ? 0 : isEarned(at) ? 1 : 2])),
        nextTime: gifts.find(({ at }) => !isEarned(at))?.at ?? 0,
      }
    },
  },
  answers: {
    [OnlineRewardMsg.ON_LINE_RWD_REQ](player, { id }) {
      const { taken } = keptOf(player.role),
        row = samples.ONLINE_REWARD_CONF!.find(row => row.id === id)
      if (!row || taken.includes(id) || timeOf(player.role) < row.time * 1000) return
      taken.push(id)
      reward(player, row.rwd)
    },
  },

  commands: {
    冒险: {
      online: {
        name: '在线',
        desc: '增加今日在线时间',
        params: ['分钟'],
        run: ({ role }, [minutes]) => (keptOf(role).before += (Number(minutes) || 1) * 60_000),
      },
    },
  },
}
