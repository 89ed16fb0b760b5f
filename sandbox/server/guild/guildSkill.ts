/*
 * Lights a job's guild skill one paid step at a time and resets it against a refund. Both requests
 * turn away a player without a guild and change the record that guildSkillsOf keeps for the role,
 * where M0 and P2 sum up the payments that a reset later refunds from.
 */
import { GuildMsg, lightCost } from '../../../src/protocol'
import { GlobalId } from '../../../src/protocol/GlobalId'
import { guild as tables } from '../../templates/guild'
import { Kind } from '../../templates/kinds'
import { globalNumber } from '../../templates/rows'
import { pay } from '../bag/bag'
import { guildOf } from './guilds'
import { guildSkillsOf, lightsOf, unlit } from './guildSkills'
import { now } from '../clock'
import type { Feature, Player } from '../Player'
import { refuse, reward } from '../system'

const LIGHTS = 6

/** The player's skill for the heroes of a job; without a guild he is told that he needs one. */
function skillOf(player: Player, job: number) {
  if (guildOf(player.role)) return guildSkillsOf(player.role)[job]
  refuse(player, '你还没有仙盟')
}

/** Members strengthen their heroes, job by job: six lights make a level. */
export const guildSkill: Feature = {
  shows: { [GuildMsg.GUILD_MYPERFORMANCE_REC]: ({ role }) => ({ skills: guildSkillsOf(role) }) },
  answers: {
    [GuildMsg.GUILD_SKILL_LIGHT_ASK](player, { job }) {
      const skill = skillOf(player, job)
      if (!skill) return
      if (skill.lightTime >= LIGHTS) return void refuse(player, '已满级')
      // lightTime counts the lit lights and so is also the index of the next one: with 2 lit, the
      // third entry is bought.
      const { m0, p2 } = lightCost(tables.GUILD_SKILL[skill.level - 1], skill.lightTime),
        [type, value] = lightsOf(job, skill)[skill.lightTime],
        { raw } = skill.attr
      if (!pay(player, `0:0:${m0}#0:12:${p2}`)) return
      raw[type] = (raw[type] ?? 0) + value
      skill.M0 += m0
      skill.P2 += p2
      skill.lightTime++
      // The sixth light of level 1 leads to level 2 with none lit. On the table's last row
      // lightTime stays at 6, which the check above refuses.
      if (skill.lightTime === LIGHTS && skill.level < tables.GUILD_SKILL.length)
        Object.assign(skill, { level: skill.level + 1, lightTime: 0 })
      player.send(GuildMsg.GUILD_SKILL_ONE_REC, { job, skill, isLight: true })
      player.changed('heroes')
      player.changed('counted', { kind: Kind.LIGHT, num: 1 })
    },

    /** The first time has a price of its own. */
    [GuildMsg.GUILD_SKILL_RESET_ASK](player, { job }) {
      const skill = skillOf(player, job)
      if (!skill) return
      const { level, M0, P2, resetTime } = skill
      if (!M0) return void refuse(player, '技能尚未点亮')
      if (!pay(player, `0:1:${resetTime ? tables.GUILD_SKILL[level - 1].resetm1 : globalNumber(GlobalId.GUILD_RESET_PRICE)}`)) return
      // M0 is 0 again, so another reset is refused until something is paid, and the resetTime set
      // here makes that one cost resetm1.
      const fresh = (guildSkillsOf(player.role)[job] = unlit(now()))
      reward(
        player,
        `0:0:${Math.floor(M0 * globalNumber(GlobalId.GUILD_RESET_M0))}#0:12:${Math.floor(P2 * globalNumber(GlobalId.GUILD_RESET_P2))}`,
      )
      player.send(GuildMsg.GUILD_SKILL_ONE_REC, { job, skill: fresh })
      player.changed('heroes')
    },
  },
}
