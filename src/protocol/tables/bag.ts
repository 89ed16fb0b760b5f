import { derived, int, table, text } from './table'

export const bag = {
  PROP: table('基础物品', {
    id: int('物品ID'),
    name: text('名称'),
    icon: text('图标'),
    type: int('类型'),
    typeDesc: text('类型说明'),
    useDesc: derived(text('类型说明')),
    level: int('等级'),
    quality: int('品质'),
    quaEff: int('品质特效'),
    brief: text('简述'),
    desc: text('描述'),
    getInfo: text('产出途径'),
    canUse: int('是否可直接使用'),
    batchUse: int('是否可批量使用'),
    useInfo: text('使用途径'),
    sellItem: text('出售'),
  }),
  GIFT_PACK: table('礼包', {
    id: int('道具ID'),
    type: int('道具小类'),
    rwd: text('产出配置'),
    num: int('种类'),
  }),
  /** What fragments merge into: one hero, or with `mergeRule` any of a star and camp. Name and picture stand in the prop of the same id. */
  FRAGMENT: table('碎片', {
    id: int('id'),
    cost: int('cost'),
    star: int('star'),
    camp: int('camp'),
    mergeHeroId: int('mergeHeroId'),
    mergeRule: int('mergeRule'),
    sacrificeItem: text('sacrificeItem'),
  }),
}
