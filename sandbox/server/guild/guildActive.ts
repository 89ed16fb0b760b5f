import { GuildMsg } from '../../../src/protocol'
import { guild as tables } from '../../templates/guild'
import { rowOf } from '../../templates/rows'
import { countOf } from '../task/counts'
import { type ActiveSpan, activityOf } from './guildActivity'
import { guildOf } from './guilds'
import { thisWeek, today } from '../offer/periods'
import type { Feature, Player } from '../Player'
import type { Role } from '../Store'
import { refuse, reward } from '../system'

/** When tasks begin anew, by their types from 1 on. */
const periods = [today, thisWeek]

/** What the present day and the present week have brought so far. */
function spansOf(role: Role): ActiveSpan[] {
  const { spans } = activityOf(role)
  for (const [i, during] of periods.entries()) {
    const { since } = during(role)!
    if (spans[i]?.since !== since) spans[i] = { since, points: 0, times: {} }
  }
  return spans
}

/** Adds points, and the levels that they lead to. */
function advance(player: Player, points: number) {
  const kept = activityOf(player.role),
    needed = () => tables.GUILD_ACTIVE[kept.level - 1].exp || Number.POSITIVE_INFINITY,
    before = kept.level
  kept.point += points
  for (const span of spansOf(player.role)) span.points += points
  while (kept.point >= needed()) {
    kept.point -= needed()
    kept.level++
  }
  if (kept.level > before) player.changed('heroes')
}

/** Members get the points that tasks have brought since the last time. */
function count(player: Player) {
  const { role } = player
  if (!guildOf(role)) return
  const spans = spansOf(role)
  let points = 0
  for (const { id, type, active, times: most, kind } of tables.GUILD_ACTIVE_TASK) {
    const { since, times } = spans[type - 1],
      done = Math.min(most, countOf(role, kind, since))
    points += active * (done - (times[id] ?? 0))
    times[id] = done
  }
  if (points) advance(player, points)
}

/** Tasks of the guild raise a member's activity level, which strengthens all of his heroes and pays. */
export const guildActive: Feature = {
  shows: {
    [GuildMsg.GUILD_MYACTIVE_REC]({ role }) {
      const { level, point, got } = activityOf(role),
        [day, week] = spansOf(role)
      return { level, point, got, day: day.points, week: week.points, times: { ...day.times, ...week.times } }
    },
  },
  after: { answered: count },
  answers: {
    [GuildMsg.GUILD_ACTIVE_PRIZE_ASK](player, { id }) {
      const { level, got } = activityOf(player.role),
        row = rowOf('GUILD_ACTIVE', id)
      if (!row) return
      if (got.includes(id)) return void refuse(player, '奖励已领取')
      if (level < id) return void refuse(player, `活跃等级${id}级可领`)
      got.push(id)
      reward(player, row.prize)
    },
  },

  commands: {
    仙盟: {
      guildActive: {
        name: '活跃',
        desc: '增加仙盟活跃',
        params: ['点数'],
        run: (player, [points]) => advance(player, Number(points) || 100),
      },
    },
  },
}
