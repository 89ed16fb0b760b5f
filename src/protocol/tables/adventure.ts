import { int, listTable, table, text } from './table'

export const adventure = {
  ADVENTURE: table('冒险推图关卡', {
    id: int('关卡ID'),
    monsterSideId: int('怪物方实例ID'),
    exp: int('挂机冒险经验'),
    heroExp: int('挂机英雄经验'),
    m0: int('挂机金币'),
    m2: int('挂机银两'),
    chapterId: int('章节ID'),
    rwdDropShow: text('掉落展示'),
    bossDropShow: int('是否BOSS掉落'),
    bossNeedLv: int('BOSS限制等级'),
    rwdEx: text('额外通关奖励'),
    rwdTipUrl: text('奖励说明图片'),
    rwdTip: text('奖励说明文字'),
  }),
  ADV_CHAPTER: table('冒险推图章节', { id: int('章节ID'), name: text('名称'), pic: text('背景') }),
  /** For `num` stages cleared. */
  ADV_TG_RWD: table('冒险通关奖励', { id: int('ID'), num: int('通关数量'), rwd: text('奖励') }),
  /** What allies say before the fight against a stage's boss; `pic` is their picture among the common ones. By stage. */
  ADV_PLOT: listTable('援助英雄', { id: int('ID'), stage: int('关卡'), pic: text('形象'), content: text('内容') }, 'stage'),
  /** For so many seconds online. */
  ONLINE_REWARD_CONF: table('在线奖励', { id: int('ID'), time: int('在线时间'), rwd: text('奖励') }),
  /** The gate's trials: the function that opens one, the behaviour that leads there, and its red dot. */
  LI_LIAN: table('历练副本', {
    id: int('ID'),
    pic: text('图片'),
    rwd: text('奖励展示'),
    desc: text('描述'),
    funcId: int('功能ID'),
    actionId: int('行为ID'),
    dotId: int('红点ID'),
  }),
}
