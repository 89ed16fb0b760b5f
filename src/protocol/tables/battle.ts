import { int, table, text } from './table'

/** Monsters, grounds and effects of battles. */
export const battle = {
  HERO_INSTANCE: table('英雄实例', {
    id: int('ID'),
    heroId: int('英雄ID'),
    level: int('等级'),
  }),
  SIDE_INSTANCE: table('一方实例', {
    id: int('ID'),
    heros: text('英雄阵容'),
  }),
  /** Where the battles of a function take place: "common/" + `pic` + ".jpg". */
  BATTLE_BG: table('战斗场景配置', { funcId: int('功能ID'), pic: text('背景图') }),
  /** What the battle lab offers: a line-up as "slot:hero" joined by "#", or a fight that the server has ready. */
  BATTLE_TEST: table('战斗测试', { id: int('ID'), name: text('名称'), heros: text('阵容'), play: text('剧本') }),
  FRAME_EFFECT_CONFIG: table('序列帧特效参数'),
  SPINE_EFFECT_CONFIG: table('Spine特效参数'),
}
