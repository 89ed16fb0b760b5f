import { goods } from './offer'
import { int, table, text } from './table'
import { tier } from './tier'

/** The bosses of the world and of the whole server. */
export const boss = {
  /** Who wears the shape of a beast, a skin, and fights alone. */
  WORLD_BOOS_BASE: table('世界BOSS活动', { id: int('id'), name: text('name'), skin: int('skin'), fightId: int('fightId') }),
  /** `hurt`: the damage of a whole fight that fells a level. */
  WORLD_BOOS_LEVEL: table('世界BOSS关卡', { id: int('id'), prizeGroup: int('prizeGroup'), hurt: int('hurt') }),
  WORLD_BOOS_PRIZE: table('世界BOSS伤害奖励组', { id: int('id'), group: int('group'), rwd: text('rwd') }),
  WORLD_BOOS_GET: table('世界BOSS兑换奖励', { id: int('id'), cost: text('cost'), rwd: text('rwd'), limitNum: int('limitNum') }),
  WORLD_BOOS_SHOP: goods('世界BOSS商店'),
  QUANFU_BOSS_BASE: table('全服BOSS基础', { id: int('id'), days: int('days') }),
  /** One a day. */
  QUANFU_BOSS_LEVEL: table('全服BOSS关卡', {
    id: int('id'),
    name: text('name'),
    heroId: int('heroId'),
    fightId: int('fightId'),
    health: int('health'),
  }),
  /** For the damage of a day. */
  QUANFU_BOSS_HURT_RWD: table('全服BOSS伤害奖励', { id: int('id'), hurt: int('hurt'), rwd: text('rwd') }),
  /** For everybody, when so many per cent of the health are left. */
  QUANFU_BOSS_HP_RWD: table('全服BOSS血量奖励', { id: int('id'), hp: int('hp'), rwd: text('rwd') }),
  QUANFU_BOSS_RANK_RWD: table('全服BOSS排行榜奖励', tier),
  /** `id` is the level, `add` what attack gains by it in per cent, for so many s. */
  QUANFU_BOSS_BUFF: table('全服BOSS攻击BUFF', { id: int('id'), add: int('add'), cost: text('cost'), time: int('time') }),
}
