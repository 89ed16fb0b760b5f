/*
 * Turns short handwritten rows and the list of hero models into the tables for props, fragments,
 * places of use and gift packs. The rows name only what differs between props; one function fills
 * in the rest and lays the exceptions, looked up by id, on top. Each hero model yields a pair, a
 * prop row and a fragment row, and the two halves part again in the export. The tables are tied
 * together by plain numbers: a prop's id leads to its exceptions and its gift, and useInfo counts
 * places in the list of uses, so a changed id or order has to be followed through by hand.
 */
import type { Row, Sample, Samples } from '../../src/protocol/tables'
import { heroModels } from '../art/models'
import { heroId } from './hero'

/** What a prop does when it is used, by its `type`. */
const kinds: Record<number, string> = {
  1: '货币',
  2: '材料',
  3: '礼包',
  4: '碎片',
  5: '自选礼包',
  6: '召唤券',
  7: '皮肤道具',
  8: '头像框道具',
  9: '称号道具',
  11: '升星材料',
}

/** Props: id, name, picture, kind, quality, description, and ways to get it that no table tells. */
const props: [id: number, name: string, icon: string, type: number, quality: number, desc: string, getInfo?: string][] = [
  [100001, '进阶石', 'item10001', 2, 3, '用于英雄进阶和升星'],
  [100002, '小还丹', 'item10002', 3, 2, '使用后获得1000英雄经验'],
  [100003, '大还丹', 'item10003', 3, 3, '使用后获得10000英雄经验'],
  [100004, '九转金丹', 'item10004', 3, 4, '使用后获得100000英雄经验'],
  [100007, '魂丹', 'item10007', 2, 4, '用于兽魂祈祷，可代替铜钱'],
  [100008, '铜钥匙', 'item10008', 2, 1, '用于开启宝箱'],
  [100009, '金钥匙', 'item10009', 2, 4, '用于开启高级宝箱'],
  [100010, '藏宝图', 'item10010', 2, 3, '记载着宝藏的位置'],
  [100013, '改名帖', 'item10013', 2, 3, '用于修改角色名字'],
  [100014, '炼器鼎', 'item10014', 2, 4, '用于提升法宝等级'],
  [100016, '圣印', 'item10016', 2, 5, '用于提升法宝属性'],
  [100021, '普通召唤券', 'item10021', 6, 2, '用于普通召唤'],
  [100022, '高级召唤券', 'item10022', 6, 4, '用于高级召唤，有机会获得五星英雄'],
  [100023, '寻宝券', 'item10023', 6, 3, '用于幸运寻宝'],
  [100024, '演武券', 'item10024', 6, 4, '用于挑战演武场'],
  [100025, '符箓', 'item10025', 2, 3, '用于提升法宝技能、突破玺印'],
  [100026, '命格晶石', 'item10026', 1, 4, '用于兑换兽魂', '27'],
  [100031, '风之卷', 'item10031', 2, 2, '记载着初级技能'],
  [100032, '火之卷', 'item10032', 2, 3, '记载着中级技能'],
  [100033, '雷之卷', 'item10033', 2, 4, '记载着高级技能'],
  [100034, '天之卷', 'item10034', 2, 5, '记载着超级技能'],
  [100036, '兽魂碎片', 'item10036', 2, 4, '用于在兽魂商店兑换兽魂'],
  [100037, '小灵魄', 'item10005', 2, 1, '兽魂吞噬后获得100经验'],
  [100038, '大灵魄', 'item10006', 2, 3, '兽魂吞噬后获得1000经验'],
  [100041, '木宝箱', 'item10041', 3, 1, '打开后获得铜钱'],
  [100042, '铜宝箱', 'item10042', 3, 2, '打开后获得铜钱和进阶石'],
  [100043, '银宝箱', 'item10043', 3, 3, '打开后获得英雄经验和进阶石'],
  [100044, '金宝箱', 'item10044', 5, 4, '可从四种奖励中选择一种'],
  [100045, '女娲石', 'item10046', 2, 5, '在天界迷宫中恢复所有英雄的生命，并复活阵亡的英雄'],
  [100046, '宝玉匣', 'item10045', 5, 5, '可从五种奖励中选择两种', '26'],
  ...['人', '仙', '妖', '神', '魔'].map((camp, i): [number, string, string, number, number, string, string] => [
    100047 + i,
    `${camp}族灵胎`,
    `item${10047 + i}`,
    11,
    4,
    `升星时可代替一名五星${camp}族英雄`,
    '12',
  ]),
  [100052, '精炼石', 'item10052', 2, 4, '用于精炼法宝'],
  [100053, '灌魔之瓶', 'item10012', 2, 5, '高星英雄升星的材料'],
  [100063, '鉴定石', 'item10055', 2, 3, '用于鉴定装备'],
  [100064, '拓印符', 'item10056', 2, 4, '用于拓印和重铸装备的种族印记'],
  [100065, '星砂', 'item10065', 2, 4, '用于点亮星宿图'],
  [100071, '命签', 'item10071', 2, 4, '用于在知命观解签'],
  [100072, '转命符', 'item10072', 2, 4, '用于转换英雄'],
  [100061, '图腾灵石', 'item10061', 2, 3, '用于图腾注能'],
  [100062, '图腾圣物', 'item10062', 2, 4, '用于图腾进阶'],
  [100081, '神殿特权', 'func2120', 2, 2, '每日邮件赠送一枚命签，持续七天'],
  [100082, '快速作战特权', 'func1004', 2, 4, '每日可快速作战更多次，持续三十天'],
  [100083, '图腾特权', 'func2400', 2, 4, '每日邮件赠送五枚图腾灵石，持续三十天'],
  [100084, '悬赏初级特权', 'func1003', 2, 3, '每日多两次免费刷新，持续七天'],
  [100085, '悬赏高级特权', 'func1003', 2, 5, '每日多两个悬赏任务，永久有效'],
  [100089, '化形符', 'item10089', 7, 4, '使用后激活英雄的真身', '26'],
  [100091, '青玉头像框', 'item10091', 8, 3, '使用后获得青玉头像框', '26'],
  [100092, '小有名气', 'item10092', 9, 3, '使用后获得称号小有名气', '26'],
  [100090, '三十日化形符', 'item10089', 7, 4, '使用后获得英雄的真身三十天', '26'],
  [100209, '迷宫积分', 'item10209', 1, 4, '击败天界迷宫的首领获得'],
  [100210, '回退符', 'item10011', 2, 4, '用于英雄回退'],
  [100211, '天梯积分', 'item10211', 1, 4, '用于天梯商店兑换', '33'],
  [200001, '主角经验', 'wealth10001', 1, 2, '积累后提升主角等级', '3#21'],
  [200002, '英雄经验', 'wealth10002', 1, 2, '用于提升英雄等级', '3#6'],
  [200003, '铜钱', 'wealth10003', 1, 2, '三界通用的货币', '3#17'],
  [200004, '元宝', 'wealth10004', 1, 4, '珍贵的货币', '3#18#22'],
  [200005, '活跃度', 'wealth10005', 1, 2, '完成日常任务获得', '21'],
  [200006, '仙盟贡献', 'wealth10006', 1, 3, '用于仙盟商店兑换', '25'],
  [200007, '友情点', 'wealth10007', 1, 2, '用于友情召唤', '19'],
  [200008, '演武积分', 'wealth10008', 1, 3, '用于演武商店兑换', '9'],
  [200009, '天界玉', 'wealth10009', 1, 3, '用于天界迷宫的坊市'],
  [200011, '悬赏令', 'wealth10011', 1, 3, '用于刷新悬赏任务', '3'],
  [200012, '爬塔积分', 'wealth10012', 1, 3, '用于秘境商店兑换', '7'],
  [200013, '寻宝积分', 'wealth10013', 1, 3, '用于寻宝商店兑换', '16'],
  [200014, '英雄尘', 'wealth10014', 1, 3, '献祭英雄获得，用于兑换', '12'],
  [200015, '仙盟经验', 'wealth10015', 1, 2, '提升仙盟等级', '25'],
  [200016, 'VIP积分', 'wealth10016', 1, 4, '提升VIP等级', '18'],
  [200017, '槐阴叶', 'wealth10017', 1, 3, '用于知命观兑换', '31'],
  [200021, '周活跃度', 'wealth10021', 1, 2, '完成周常任务获得', '21'],
]

/** Where props are used, by id: name, text, function that must be open, behaviour that leads there. */
const uses: [title: string, info: string, funcId: number, actionId: number][] = [
  ['法宝升级', '提升法宝的等级', 2300, 48],
  ['法宝技能', '提升法宝的技能', 2300, 48],
  ['玺印突破', '在背包中选择玺印突破', 0, 52],
  ['英雄进阶', '提升英雄的阶数', 0, 44],
  ['装备鉴定', '在背包中选择装备', 0, 49],
  ['英雄召唤', '召唤新的英雄', 2100, 2],
]
/** What some props have besides. */
const more: Record<number, Partial<Sample<'PROP'>>> = {
  100001: { useInfo: '4' },
  100008: { sellItem: '0:0:500' },
  100010: { sellItem: '0:0:2000' },
  100014: { useInfo: '1' },
  100016: { useInfo: '1' },
  100021: { useInfo: '6' },
  100022: { useInfo: '6' },
  100025: { useInfo: '2#3' },
  100031: { sellItem: '0:0:1000' },
  100032: { sellItem: '0:0:2000' },
  100033: { sellItem: '0:0:4000' },
  100041: { sellItem: '0:0:5000' },
  100046: { batchUse: 1 },
  100052: { useInfo: '1' },
  100063: { useInfo: '5' },
  100064: { useInfo: '5' },
}

/**
 * Most columns follow from type and quality, and the exceptions are spread last so that they win.
 * Prop 100046 has type 5, which gives canUse 1 and batchUse 0, but its entry in more sets batchUse
 * to 1. Prop 100041 has type 3, so both are 1 already, and only sellItem is replaced. A type has
 * to have its name in kinds, or typeDesc is undefined. A row without getInfo gets '0'.
 */
const prop = ([id, name, icon, type, quality, desc, getInfo = '0']: (typeof props)[number]): Sample<'PROP'> => ({
  id,
  name,
  icon,
  type,
  typeDesc: kinds[type],
  level: 1,
  quality,
  quaEff: quality > 4 ? 1 : 0,
  brief: desc,
  desc,
  getInfo,
  canUse: [3, 5, 7, 8, 9].includes(type) ? 1 : 0,
  batchUse: type === 3 ? 1 : 0,
  useInfo: '0',
  sellItem: '0',
  ...more[id],
})

/** Fragments share their ids with the props that describe them. */
const fragments = heroModels.map(({ id, name, star }): [(typeof props)[number], Row<'FRAGMENT'>] => {
  // The star of the merged hero depends on the model's own star: below 5 it is 3, for 5 and 6 it
  // is 4, from 7 on it is 5. A model with 6 stars therefore needs 40 fragments for a hero of 4
  // stars, and its fragment has quality 3.
  const first = star < 5 ? 3 : star < 7 ? 4 : 5,
    cost = first * 10
  // The first half is a row like those in props and still goes through prop; the second is a
  // finished FRAGMENT row. Both take the id from the model, so model 7 would give 300007, and no
  // model may have the id 90005, which would meet the spirit 390005. Here mergeRule 0 goes with a
  // fixed hero, while the spirit has mergeRule 1 and mergeHeroId 0.
  return [
    [300000 + id, name, `shard${id}`, 4, first - 1, `集齐${cost}片可合成${first}星英雄${name}`],
    { id: 300000 + id, cost, star: first, camp: 0, mergeHeroId: heroId(id, first), mergeRule: 0, sacrificeItem: `0:6:${first}` },
  ]
})

/** What props give that are simply used. */
const gifts: [id: number, rwd: string][] = [
  [100002, '0:4:1000'],
  [100003, '0:4:10000'],
  [100004, '0:4:100000'],
  [100041, '0:0:20000'],
  [100042, '0:0:20000#3:100001:20'],
  [100043, '0:4:20000#3:100001:50'],
]

/** Fragments that make any hero of a star and camp. */
const spirits: typeof fragments = [
  [
    [390005, '五星灵魄', 'item10015', 4, 4, '集齐50片可合成随机五星英雄'],
    { id: 390005, cost: 50, star: 5, camp: 0, mergeHeroId: 0, mergeRule: 1, sacrificeItem: '0:6:5' },
  ],
]
/**
 * Both tables are drawn from this one list, so a fragment added to it gets its prop and its
 * merging rule together.
 */
const allFragments = [...fragments, ...spirits]

/**
 * The ids of PROP_USE_INFO are positions in uses, counted from 1: '2#3' on prop 100025 means the
 * second and third entries, and a new entry belongs at the end, or the later numbers shift. In
 * GIFT_PACK the type repeats the prop's own type, and every prop of type 3 or 5 has a row. For
 * type 5, num is how many rewards may be chosen from those parted by #: 100046 lists five and
 * allows two, as its description says, so the text has to change along with the row.
 */
export const bag = {
  PROP: [...props, ...allFragments.map(([described]) => described)].map(prop),
  FRAGMENT: allFragments.map(([, fragment]) => fragment),
  PROP_USE_INFO: uses.map(([title, info, funcId, actionId], i) => ({ id: i + 1, title, info, funcId, actionId })),
  GIFT_PACK: [
    ...gifts.map(([id, rwd]) => ({ id, type: 3, rwd, num: 0 })),
    { id: 100044, type: 5, rwd: '3:100022:5#3:100001:2000#0:1:500#3:100053:10', num: 1 },
    { id: 100046, type: 5, rwd: '3:100022:2#3:100001:500#0:1:200#3:100063:20#2:1004:1', num: 2 },
  ],
} satisfies Samples
