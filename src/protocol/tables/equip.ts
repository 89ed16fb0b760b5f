import { int, mapTable, table, text } from './table'

export const equip = {
  EQUIP: table('装备表', {
    id: int('id'),
    name: text('name'),
    icon: text('icon'),
    type: int('type'),
    quality: int('quality'),
    star: int('star'),
    attr: text('attr'),
    campMarkAttr: text('campMarkAttr'),
    campMarkAttrRate: text('campMarkAttrRate'),
    suitType: int('suitType'),
    isRefine: int('isRefine'),
    refineId: int('refineId'),
    price: int('price'),
  }),
  /** By `suitType`, then the number of pieces worn. */
  EQUIP_SUIT: mapTable(
    '装备套装',
    { id: int('id'), suitType: int('suitType'), num: int('num'), name: text('name'), attr: text('attr') },
    'suitType',
    'num',
  ),
  EQUIP_JLDZ_CM_RATE: table('精炼合成印记概率'),
}
