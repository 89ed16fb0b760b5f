import { FuncId } from '../../src/protocol/FuncId'
import { PalaceCellType } from '../../src/protocol/palace'
import type { Sample, Samples } from '../../src/protocol/tables'
import { enemies, leaderOf } from './battle'

/** Of every guard; a run makes him as strong as the player needs him. */
const POWER = 50000
const GUARDS = 5,
  FLOORS = [1, 2, 3]

const types: [name: string, pic: string, ui: string][] = [
  ['入口', 'gate', 'PalaceChoose'],
  ['守卫', '', 'PalaceBoss'],
  ['首领', 'boss', 'PalaceBoss'],
  ['宝箱', 'baoxiang', ''],
  ['摘星楼', 'hire', 'PalaceAid'],
  ['灵泉', 'cure_min', 'PalaceCure'],
  ['复活圣殿', 'temple', 'PalaceCure'],
  ['坊市', 'market', 'PalaceShop'],
]

/** Two a floor, row by row from the foot: each way up leads through six fights or more. */
const maps = [
  '1 22 425 22 624 22 728 22 426 22 3',
  '1 22 452 22 222 82 624 22 274 22 3',
  '1 22 624 22 542 22 286 22 427 22 3',
  '1 22 242 26 222 22 457 22 824 22 3',
  '1 22 426 22 258 22 427 22 624 22 3',
  '1 22 524 22 222 62 842 22 724 22 3',
]

/** The four attributes: life, speed, attack, defence. */
const all = [1, 2, 3, 4]
/** Talismans by their pictures: name, quality, what they raise by how many per cent; without attributes it is health after each fight. */
const talismans: [name: string, quality: number, what: string, share: number, attrs: number[]][] = [
  ['破军', 3, '攻击', 12, [3]],
  ['长生', 3, '生命', 15, [1]],
  ['玄甲', 2, '防御', 20, [4]],
  ['轻羽', 2, '速度', 10, [2]],
  ['烈火', 4, '攻击', 16, [3]],
  ['甘露', 3, '', 4, []],
  ['天雷', 5, '攻击', 20, [3]],
  ['回春', 5, '', 8, []],
  ['天眼', 3, '攻击和速度', 7, [3, 2]],
  ['青藤', 4, '生命', 20, [1]],
  ['御风', 3, '速度', 15, [2]],
  ['月华', 5, '全部属性', 10, all],
]
/** How often a quality comes, from 2 on. */
const weights = { [PalaceCellType.GUARD]: [8, 6, 2, 1], [PalaceCellType.BOSS]: [1, 3, 4, 4] }

const goods: [item: string, cost: string, discount: number][] = [
  ['3:100045:1', '0:1:70', 7],
  ['3:100022:1', '0:14:90', 9],
  ['0:0:500000', '0:1:80', 8],
  ['3:100053:1', '0:14:130', 10],
  ['3:100001:100', '0:14:60', 6],
  ['3:100065:5', '0:1:100', 8],
  ['0:4:50000', '0:14:70', 7],
  ['3:100071:1', '0:1:54', 9],
  ['3:100065:5', '0:14:80', 8],
  ['3:100063:5', '0:1:60', 6],
  ['3:100061:5', '0:14:100', 10],
  ['3:100014:20', '0:1:70', 7],
]

function guards(level: number): Sample<'PALACE_GUARD_CONF'>[] {
  const { GUARD, BOSS } = PalaceCellType
  return Array.from({ length: GUARDS + 1 }, (_, i) => {
    const id = level * 10 + i,
      type = i < GUARDS ? GUARD : BOSS,
      fightId = enemies(FuncId.MAZE, id, { power: POWER }),
      rwd = type === GUARD ? `0:14:${8 + 2 * level}#0:0:${5000 * level}` : `3:100209:${50 * level}#3:100065:${5 * level}#0:14:${30 * level}`
    return { id, level, type, heroId: leaderOf(fightId), fightId, rwd }
  })
}

/** By professions: seven of ten stars each. */
const constellations = [
  '角木蛟 亢金龙 氐土貉 房日兔 心月狐 尾火虎 箕水豹',
  '奎木狼 娄金狗 胃土雉 昴日鸡 毕月乌 觜火猴 参水猿',
  '井木犴 鬼金羊 柳土獐 星日马 张月鹿 翼火蛇 轸水蚓',
  '斗木獬 牛金牛 女土蝠 虚日鼠 危月燕 室火猪 壁水貐',
]
const STARS = 70
/** What the principal stars raise by a hundredth, in turn: attack, life, defence, speed. */
const shares = [1003, 1001, 1004, 1002]
/** What the stars of a constellation give, the principal one first. */
function starAttrs(n: number): string {
  const plain = `3:${6 * n}#1:${50 * n}#4:${3 * n}#2:1`
  return `${shares[(n - 1) % 4]}:100#${plain}#${plain}#7:20`
}

export const palace = {
  PALACE_CELL_TYPE: types.map(([name, pic, ui], i) => ({ id: i + 1, name, pic, ui })),
  PALACE_LEVEL_CONF: FLOORS.map(id => ({
    id,
    group: id,
    chest: `3:100065:${2 + id}#0:1:${10 * id}`,
    rwd: id === FLOORS.length ? '0:1:300#3:100022:3#3:100065:20' : '',
  })),
  PALACE_MAP_GROUP_CONF: maps.map((_, i) => ({ id: i + 1, group: 1 + (i >> 1), mapId: i + 1 })),
  PALACE_MAP_CONF: maps.map((rows, i) => ({ id: i + 1, style: 1 + (i >> 1), cells: [...rows.replaceAll(' ', '')].join('#') })),
  PALACE_GUARD_CONF: FLOORS.flatMap(guards),
  PALACE_FUZHAO_CONF: talismans.map(([name, quality, what, share, attrs], i) => ({
    id: i + 1,
    name,
    icon: i + 1,
    quality,
    desc: what ? `${what}<c0392b#+${share}%>` : `战后恢复<c0392b#${share}%>生命`,
    attr: attrs.map(type => `${type}:${share}`).join('#'),
    heal: what ? 0 : share,
    cp: share,
  })),
  PALACE_FUZHAO_GROUP_CONF: Object.entries(weights).map(([id, byQuality]) => ({
    id: Number(id),
    list: talismans.map(([, quality], i) => `${i + 1}:${byQuality[quality - 2]}`).join('#'),
  })),
  PALACE_SHOP_CONF: goods.map(([item, cost, discount], i) => ({ id: i + 1, item, cost, discount })),
  PALACE_STAR_CONF: Array.from({ length: STARS }, (_, i) => ({
    id: i + 1,
    cost1: `3:100065:${1 + Math.floor(i / 5)}`,
    cost2: `0:0:${2000 * (i + 1)}`,
  })),
  PALACE_STAR_BASE_CONF: constellations.flatMap((names, job) =>
    names.split(' ').map((name, i) => ({ id: (job + 1) * 1000 + i + 1, name, attr: starAttrs(i + 1) })),
  ),
} satisfies Samples
