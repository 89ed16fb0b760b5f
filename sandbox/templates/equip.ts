import type { Row, Samples } from '../../src/protocol/tables'

/** The five tiers of each part: their names, and the attribute they give most of. */
const parts: [names: string, attribute: number, value: number][] = [
  ['青竹剑 寒铁剑 流云剑 赤霄剑 轩辕剑', 3, 60],
  ['粗布衣 犀皮甲 锁子甲 龙鳞甲 天蚕衣', 1, 500],
  ['竹斗笠 铁头盔 银翎盔 紫金冠 九龙冠', 4, 30],
  ['草履 皮靴 云纹靴 踏雪靴 步云履', 1, 300],
]
const suits = ['', '', '', '赤霄', '轩辕']

/** The plain piece of a part and a tier, both from 0. Above the last tier there is no better one. */
export const pieceId = (part: number, tier: number) => 1001 + part * suits.length + Math.min(tier, suits.length - 1)

/** Appraised pieces have ids above 2000 and a third more strength. */
function equipRow(part: number, tier: number, refined: boolean): Row<'EQUIP'> {
  const [names, attribute, value] = parts[part],
    id = pieceId(part, tier),
    strength = Math.round(value * 2 ** tier * (refined ? 1.33 : 1))
  return {
    id: refined ? id + 1000 : id,
    name: names.split(' ')[tier],
    icon: `equip${id}`,
    type: part + 1,
    quality: tier + 1,
    star: tier + 1,
    attr: `${attribute}:${strength}`,
    campMarkAttr: refined ? `${attribute}:${Math.round(strength / 4)}` : '',
    campMarkAttrRate: refined ? '25%' : '',
    suitType: suits[tier] ? tier - 2 : 0,
    isRefine: refined ? 1 : 0,
    refineId: refined ? 0 : id + 1000,
    price: 500 * 2 ** tier,
    makeId: tier < 4 ? id + (refined ? 1001 : 1) : 0,
    makeM0: tier && 2000 * 4 ** (tier - 1) * (refined ? 3 : 1),
    refineCost: refined ? '' : `3:100063:${2 ** tier}#0:0:${2000 * 2 ** tier}`,
    markCost: refined ? `3:100064:${2 * (tier + 1)}` : '',
    recastCost: refined ? '3:100064:1' : '',
  }
}

export const equip = {
  EQUIP: [false, true].flatMap(refined => parts.flatMap((_, part) => suits.map((_, tier) => equipRow(part, tier, refined)))),
  EQUIP_JLDZ_CM_RATE: [10, 30, 60, 100].map((rate, id) => ({ id, rate })),
  EQUIP_SUIT: [1, 2].flatMap(suitType =>
    [2, 3, 4].map(num => ({
      id: suitType * 10 + num,
      suitType,
      num,
      name: `${suits[suitType + 2]}套装`,
      // each further piece adds a step
      attr: ['1001:1000', '1003:800', '7:500'].slice(0, num - 1).join('#'),
    })),
  ),
} satisfies Samples
