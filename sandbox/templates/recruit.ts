import type { Sample, Samples } from '../../src/protocol/tables'
import { hero } from './hero'

const HOUR = 3600
/** What a kind of draw is paid with, and the groups that it draws from. */
const draw = (id: number, groups: string, price: Partial<Sample<'RECRUIT'>>): Sample<'RECRUIT'> => ({
  id,
  freeTime: 0,
  propNum: 0,
  friendship: 0,
  m1: 0,
  moneyExp: 0,
  points: 0,
  vip: 0,
  groups,
  ...price,
})
const basic = '1:400#2:350#3:200#4:45#5:5',
  friendly = '2:45#3:40#4:13#5:2',
  advanced = '3:60#4:32#5:8'

/** Group n holds everybody with n stars, this one those who never had fewer than five. */
const RARE = 6
const heroes = hero.HERO.filter(({ protoId, star }) => protoId && star <= 5),
  rare = heroes.filter(({ star, preStarId }) => star === 5 && !preStarId)
const grouped = [...heroes.map(row => ({ row, group: row.star })), ...rare.map(row => ({ row, group: RARE }))]

/** The last star of each line. */
const lastStar = new Map(hero.HERO.map(({ protoId, star }) => [protoId, star]))
/** Those who can rise far come with five stars, those who end early with four. By the cards: human, immortal, spirit, then gods and demons. */
const fortunes = [[1], [2], [3], [4, 5]].map(camps =>
  [5, 4].map(stars =>
    heroes.filter(({ star, camp, protoId }) => star === stars && camps.includes(camp) && lastStar.get(protoId)! > 5 === stars > 4),
  ),
)
const groupId = (type: number, star: number) => type * 10 + star

export const recruit = {
  RECRUIT: [
    draw(1, basic, { freeTime: 8 * HOUR, propNum: 1 }),
    draw(2, basic, { propNum: 10 }),
    draw(3, friendly, { friendship: 10 }),
    draw(4, friendly, { friendship: 100 }),
    draw(5, advanced, { freeTime: 48 * HOUR, propNum: 1, m1: 250, moneyExp: 2500 }),
    draw(6, advanced, { propNum: 10, m1: 2250, moneyExp: 25000 }),
    draw(7, `${RARE}:1`, { points: 1000, vip: 3 }),
  ],
  RECRUIT_GROUP: grouped.map(({ row, group }, i) => ({ id: i + 1, heroId: row.id, power: 10, show: row.star > 4 ? 1 : 0, group })),
  TEMPLE_TYPE: [1, 2, 3, 4].map(id => ({ id, group: `${groupId(id, 5)}:12#${groupId(id, 4)}:88`, cost: '3:100071:1', leaf: 10 })),
  // the hero himself, or ten of his fragments
  TEMPLE_GROUP: fortunes
    .flatMap((stars, i) =>
      stars.flatMap((rows, j) =>
        rows.flatMap(({ id, protoId }) => [
          { prize: `1:${id}:1`, group: groupId(i + 1, 5 - j), power: 1, type: 0 },
          { prize: `4:${300000 + protoId}:10`, group: groupId(i + 1, 5 - j), power: 3, type: 1 },
        ]),
      ),
    )
    .map((row, i) => ({ id: i + 1, ...row })),
  TEMPLE_HERO_CHANGE: [
    { star: 4, cost: '3:100072:5' },
    { star: 5, cost: '3:100072:20' },
  ],
} satisfies Samples
