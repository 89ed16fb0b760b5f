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
    /** What three of this piece make, 0 for nothing, and the copper that making one of it takes. */
    makeId: int('makeId'),
    makeM0: int('makeM0'),
    /** What it costs to appraise one, to mark it and to recast its mark. */
    refineCost: text('refineCost'),
    markCost: text('markCost'),
    recastCost: text('recastCost'),
  }),
  /** By `suitType`, then the number of pieces worn. */
  EQUIP_SUIT: mapTable(
    '装备套装',
    { id: int('id'), suitType: int('suitType'), num: int('num'), name: text('name'), attr: text('attr') },
    'suitType',
    'num',
  ),
  /** By how many of the materials are marked: how often of a hundred times the piece made of them is. */
  EQUIP_JLDZ_CM_RATE: table('精炼合成印记概率', { id: int('id'), rate: int('rate') }),
}
