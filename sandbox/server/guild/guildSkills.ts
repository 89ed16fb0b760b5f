import type { JobSkill } from '../../../src/protocol'
import { guild as tables } from '../../templates/guild'
import { keep, type Role } from '../Store'

const JOBS = [1, 2, 3, 4]

export const unlit = (resetTime = 0): JobSkill => ({ level: 1, lightTime: 0, attr: { raw: {} }, M0: 0, P2: 0, resetTime })

/** What a role's guild skills have come to, by the jobs of its heroes. They stay with it when it loses its guild. */
export const guildSkillsOf = keep('guildSkills', (): Record<number, JobSkill> => Object.fromEntries(JOBS.map(job => [job, unlit()])))

/** What its skill adds to each hero of a job. */
export const guildSkillAttr = (role: Role, job: number): string =>
  Object.entries(guildSkillsOf(role)[job].attr.raw)
    .map(entry => entry.join(':'))
    .join('#')

/** What each light of a skill's level adds to the heroes of a job: the attribute and its value. */
export const lightsOf = (job: number, { level }: JobSkill): [type: number, value: number][] =>
  tables.GUILD_SKILL[level - 1][`job${(job - 1) as 0 | 1 | 2 | 3}`]
    .split('#')
    .map(entry => entry.split(':').map(Number) as [number, number])
