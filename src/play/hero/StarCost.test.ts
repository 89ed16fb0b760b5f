/*
 * Checks who may pay for a star and what request results, using the heroes of a test world. The
 * first test puts made-up costs on a copy of a hero and looks at a single slot. The second fills
 * two slots that compete for the same heroes, then locks one and deletes another to see the choice
 * shrink without being set again.
 */
import { expect, test } from 'vitest'
import { enterWorld } from '../../../test/world'
import type { HeroData } from '../../frame/data/HeroData'
import { GameData } from '../../frame/GameData'
import { LogicModule } from '../../frame/LogicModule'
import { GMMsg, SystemMsg, BagMsg } from '../../protocol'
import { HeroUtil } from './HeroUtil'
import { StarCost } from './StarCost'

enterWorld()
/**
 * costOf gives the copy a new baseTpl, so the made-up cost never reaches the hero in the bag.
 */
const { bag } = GameData.getIns(),
  command = (id: string, ...params: string[]) => LogicModule.sendMsg(GMMsg.EXECUTE_REQ, { id, params }),
  byPower = (heroes: HeroData[]) => heroes.sort((a, b) => HeroUtil.getCP(a) - HeroUtil.getCP(b)),
  all = (name: string, stars: number) => bag.hero.list.filter(({ baseTpl: row }) => row.name === name && row.star === stars),
  costOf = (hero: HeroData, cost1: string) => new StarCost(Object.assign(hero.as({}), { baseTpl: { ...hero.baseTpl, cost1 } })),
  counts = (cost: StarCost) => cost.slots.map(({ selectedNum, canSelectNum }) => [selectedNum, canSelectNum])

test('who fits a slot: a given hero, any of stars and camp, any of stars; units only where nobody is named', () => {
  const [hero] = all('玄烛', 8)
  command('gain', '3:100051:3')
  const { tid } = all('玄烛', 5)[0],
    cases: [cost: string, heroes: string, units: number][] = [
      [`1:${tid}:2#`, '玄烛 玄烛 玄烛', 0],
      ['1:55:1', '玄烛 玄烛 玄烛 夜罗', 3],
      ['12:55:1', '玄烛 玄烛 玄烛 夜罗', 3],
      ['1:54:1', '赤羽', 0],
      // 青岚 and 赤羽 fight in the story, and so come last
      ['11:5:1', '玄烛 玄烛 玄烛 松翁 夜罗 青岚 赤羽', 3],
    ]
  for (const [text, heroes, units] of cases) {
    const cost = costOf(hero, text),
      free = cost.getCanSelectHero(0).filter(other => !HeroUtil.checkLock(other)).length
    expect([
      text,
      cost
        .getCanSelectHero(0)
        .map(({ baseTpl }) => baseTpl.name)
        .join(' '),
    ]).toEqual([text, heroes])
    // Heroes held by the story are listed but not counted: seven names in the last case, but five
    // free ones and three units make 8.
    expect([text, cost.getCanSelectProp(0).length, cost.slots[0].canSelectNum]).toEqual([text, units, free + units])
  }
})

test('nobody stands in two slots, and who leaves or is locked drops out', () => {
  const [hero] = all('玄烛', 8),
    [weakest, second, third] = byPower(all('玄烛', 5)),
    cost = costOf(hero, `1:${weakest.tid}:1#1:55:3`)
  // Only the first slot is filled, as it names a hero. The second could take the two others, 夜罗
  // and three units, which makes 6.
  cost.setDefaultUpStarHero()
  expect([counts(cost), cost.getCanSelectHero(1).includes(weakest), cost.request]).toEqual([
    [
      [1, 3],
      [0, 6],
    ],
    false,
    undefined,
  ])
  const [unit] = cost.getCanSelectProp(1)
  // Two heroes and one unit make up the three that are asked for, so a request appears.
  cost.setSelectHero(1, [second.idHex!, third.idHex!], [unit.key])
  expect(cost.request).toEqual({
    _idHex: hero.idHex,
    cs: {
      options: [
        { type: 1, limit: weakest.tid, _idHexList: [weakest.idHex] },
        { type: 1, limit: 55, _idHexList: [second.idHex, third.idHex] },
      ],
    },
    dogCost: [{ index: 1, _idHex: unit.key.split(':')[0], num: 1 }],
  })
  LogicModule.sendMsg(SystemMsg.LOCK_CHANGE_REQ, { type: 1, idHex: second.idHex!, lock: true })
  LogicModule.exeMsg(BagMsg.DELETE_REC, { type: 1, _idHexList: [third.idHex!] })
  // Only the unit is left of the second choice. 夜罗 and the three units could still go in, but 1 of
  // 3 is too few for a request.
  expect([counts(cost), cost.request]).toEqual([
    [
      [1, 1],
      [1, 4],
    ],
    undefined,
  ])
})
