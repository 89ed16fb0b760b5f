import { guild as tables } from '../../templates/guild'
import { keep, type Role } from '../Store'

/** A day or a week: the points that tasks have brought in it, and how often each was done. */
export interface ActiveSpan {
  since: number
  points: number
  times: Record<number, number>
}
/** A role's activity in guilds: the level, the points towards the next one, levels whose prize was taken. */
export const activityOf = keep('guildActivity', () => ({ level: 1, point: 0, got: [] as number[], spans: [] as ActiveSpan[] }))

/** What its level adds to each hero. */
export const guildActiveAttr = (role: Role): string => tables.GUILD_ACTIVE[activityOf(role).level - 1].attr
