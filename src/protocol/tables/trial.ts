import { int, intOr0, table, text } from './table'
import { tier } from './tier'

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
  /** The enemies of a trial's stage are the side function id × 1000 + stage. */
  MING_GE_FB_MISSION: table('命格副本关卡', {
    id: int('id'),
    chapter: int('chapter'),
    mission: int('mission'),
    heroId: int('heroId'),
    recCP: int('recCP'),
    challenge: text('challenge'),
    firstRwd: text('firstRwd'),
    rwd: text('rwd'),
    battleId: int('battleId'),
  }),
  MING_GE_FB_CHAPTER: table('命格副本章节', { id: int('id'), name: text('name'), pic: text('pic'), path: int('path'), bg: text('bg') }),
  MING_GE_FB_CHEST: table('命格副本宝箱', { id: int('id'), chapter: int('chapter'), star: int('star'), rwd: text('rwd') }),
  /** What a mission asks for besides a victory; `num` and `camp` mean what `kind` makes of them. */
  MING_GE_FB_CHALLENGE: table('命格关卡挑战', { id: int('id'), desc: text('desc'), kind: int('kind'), num: int('num'), camp: int('camp') }),
  /** Where the nodes of a chapter stand on its picture, from the first mission on: "120:830#300:860". */
  MING_GE_FB_PATH: table('命格章节路径', { id: int('id'), pic: text('pic'), points: text('points') }),
  ENDLESS: table('无尽试炼关卡', { id: int('id'), rwd: text('rwd'), firstRwd: text('firstRwd'), battleId: int('battleId') }),
  ENDLESS_RANK_RWD: table('无尽试炼排行榜奖励', tier),
  /** What a blessing adds to attributes, how much of their health it gives back to all, and how many of the fallen it wakes. */
  ENDLESS_BUFF: table('无尽试炼buff选项', {
    id: int('id'),
    icon: text('icon'),
    desc: text('desc'),
    boost: text('boost'),
    heal: int('heal'),
    revive: int('revive'),
  }),
  ENDLESS_RWD_SHOW: table('无尽试炼奖励展示', { id: int('id'), rwd: text('rwd') }),
  EXPEDITION: table('英雄远征关卡', {
    id: int('id'),
    diff: int('diff'),
    level: int('level'),
    rwd: text('rwd'),
    chest: text('chest'),
  }),
  EXPEDITION_DIFF: table('远征难度选择', { id: int('id'), name: text('name'), cp: intOr0('cp') }),
  /** `openDay` counts from Sunday 0. */
  TOTEM_FB: table('图腾圣殿类型', { type: int('type'), name: text('name'), openDay: int('openDay') }),
  /** Heroes of the camp `strong` deal more to it, those of `weak` less. */
  TOTEM_FB_BOSS: table('图腾圣殿boss方案', {
    type: int('type'),
    pic: text('pic'),
    name: text('name'),
    camp: int('camp'),
    strong: int('strong'),
    weak: int('weak'),
    bg: text('bg'),
    heroId: int('heroId'),
    skin: int('skin'),
  }),
  TOTEM_FB_LEVEL: table('图腾圣殿副本', {
    id: int('id'),
    type: int('type'),
    level: int('level'),
    recCP: int('recCP'),
    needNum: int('needNum'),
    needCamp: int('needCamp'),
    firstRwd: text('firstRwd'),
    rwd: text('rwd'),
    battleId: int('battleId'),
  }),
  TOTEM_FB_RANK_RWD: table('图腾圣殿排行榜奖励', tier),
}
