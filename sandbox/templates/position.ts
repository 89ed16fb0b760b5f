import type { Samples } from '../../src/protocol/tables'
import { formations } from '../art/pictures/zhandou'

const names = ['九宫阵', '十字阵', '五行阵', '铁壁阵', '锋矢阵', '鹤翼阵', '玄武阵', '飞龙阵', '北斗阵'],
  auras = ['五族同心', '众志成城', '仙风道骨', '群妖乱舞', '神威浩荡', '魔焰滔天']

/** What heroes of one camp add to each other's attack and health, in hundredths of a per cent. */
const strength = [500, 800, 1200, 1800]
const attr = (share: number) => `1003:${share}#1001:${share}`

export const position = {
  FORMATION: formations.map((pos, i) => ({ id: i + 1, name: names[i], icon: `${i + 1}`, pos })),
  POSITION_CAMP: [
    { id: 1, camp: 0, num: 5, attr: attr(1500), name: auras[0] },
    ...[1, 2, 3, 4, 5].flatMap(camp =>
      strength.map((share, i) => ({ id: camp * 10 + i, camp, num: i + 2, attr: attr(share), name: auras[camp] })),
    ),
  ],
} satisfies Samples
