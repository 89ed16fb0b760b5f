import { goods } from './offer'
import { int, table, text } from './table'

/** The bosses of the world and of the whole server. */
export const boss = {
  WORLD_BOOS_BASE: table('世界BOSS活动'),
  WORLD_BOOS_LEVEL: table('世界BOSS关卡'),
  WORLD_BOOS_PRIZE: table('世界BOSS伤害奖励组'),
  WORLD_BOOS_GET: table('世界BOSS兑换奖励', { id: int('id'), cost: text('cost'), rwd: text('rwd'), limitNum: int('limitNum') }),
  WORLD_BOOS_SHOP: goods('世界BOSS商店'),
  QUANFU_BOSS_BASE: table('全服BOSS基础'),
  QUANFU_BOSS_LEVEL: table('全服BOSS关卡'),
  QUANFU_BOSS_HURT_RWD: table('全服BOSS伤害奖励'),
  QUANFU_BOSS_HP_RWD: table('全服BOSS血量奖励'),
  QUANFU_BOSS_RANK_RWD: table('全服BOSS排行榜奖励'),
  QUANFU_BOSS_BUFF: table('全服BOSS攻击BUFF'),
}
