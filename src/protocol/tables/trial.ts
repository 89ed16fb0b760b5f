import { int, table, text } from './table'

/** Daily and destiny dungeons, endless trial, expedition and totem trial. */
export const trial = {
  DAILYFB: table('日常副本', {
    id: int('id'),
    type: int('type'),
    level: int('level'),
    name: text('name'),
    hardType: int('hardType'),
    firstPrize: text('firstPrize'),
    mopUpPrize: text('mopUpPrize'),
    mopUpPrice: text('mopUpPrice'),
    openLevel: int('openLevel'),
    openPower: int('openPower'),
    battleId: int('battleId'),
  }),
  MING_GE_FB_MISSION: table('命格副本关卡'),
  MING_GE_FB_CHAPTER: table('命格副本章节'),
  MING_GE_FB_CHEST: table('命格副本宝箱'),
  MING_GE_FB_CHALLENGE: table('命格关卡挑战'),
  MING_GE_FB_PATH: table('命格章节路径'),
  ENDLESS: table('无尽试炼关卡'),
  ENDLESS_RANK_RWD: table('无尽试炼排行榜奖励'),
  ENDLESS_BUFF: table('无尽试炼buff选项'),
  ENDLESS_RWD_SHOW: table('无尽试炼奖励展示'),
  EXPEDITION: table('英雄远征关卡'),
  EXPEDITION_DIFF: table('远征难度选择'),
  TOTEM_FB: table('图腾圣殿类型'),
  TOTEM_FB_BOSS: table('图腾圣殿boss方案'),
  TOTEM_FB_LEVEL: table('图腾圣殿副本'),
  TOTEM_FB_RANK_RWD: table('图腾圣殿排行榜奖励'),
}
