import { int, table, text } from './table'

export const guild = {
  /** `memberNum`: as many a guild of the level may have. */
  GUILD: table('公会等级', { level: int('等级'), memberNum: int('人数上限') }),
  GUILDDONATE: table('公会捐献'),
  GUILDDONATEPRIZE: table('公会捐献活跃度奖励'),
  GUILD_LOGS: table('公会日志'),
  GUILD_ACTIVE: table('公会活跃等级'),
  GUILD_ACTIVE_TASK: table('公会活跃任务'),
  GUILD_SKILL: table('公会技能等级'),
  GUILD_SKILL_ATTR: table('公会技能图标', {
    id: int('ID'),
    job: int('职业'),
    lightTime: int('点亮次数'),
    icon: text('图标'),
  }),
  GUILD_BOSS: table('公会BOSS关卡'),
  GUILD_ENVELOPE: table('公会红包'),
  GUILD_INFO: table('公会公告'),
}
