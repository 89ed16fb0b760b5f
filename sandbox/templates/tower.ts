import { FuncId } from '../../src/protocol/FuncId'
import type { Samples } from '../../src/protocol/tables'
import { heroModels } from '../art/models'
import { enemies, leaderOf } from './battle'

const FLOORS = 200,
  RACE_FLOORS = 60
const camps = ['人', '仙', '妖', '神', '魔'],
  /** Weekdays of each camp's tower, from Monday 1 on, beside every weekend; and the stage of the story that opens it. */
  weekdays = ['1#4', '2#5', '3', '1#5', '2#4'],
  stages = [10, 30, 50, 70, 90]

/** Heroes whose lines end before the stars of the higher floors don't guard them. */
const lasting = heroModels.filter(({ star }) => star > 6)

/**
 * Who guards a floor: a new player's team clears the first ten, the strongest heroes he is given the first forty.
 * @param n the side's number, where other stages are as strong as a floor
 * @param leader somebody who has to be there
 */
export function guardsOf(funcId: number, floor: number, n = floor, leader = ''): number {
  const star = Math.min(14, 3 + Math.floor(floor / 4)),
    count = Math.min(5, 2 + Math.floor(floor / 5)),
    able = (star > 5 ? lasting : heroModels).map(({ name }) => name).filter(name => name !== leader),
    guards = Array.from({ length: count }, (_, i) => able[(funcId + floor * 3 + i) % able.length])
  return enemies(funcId, n, {
    level: Math.round(2 + Math.min(floor, 10) * 0.6 + Math.max(0, floor - 10) * 7),
    star,
    heroes: leader ? [leader, ...guards.slice(1)] : guards,
  })
}
/** What a team needs there. */
export const powerOf = (floor: number) => 2500 + 600 * Math.min(floor, 10) + 7000 * Math.max(0, floor - 10)

const rwdOf = (floor: number) => `0:0:${4000 + 400 * floor}#0:4:${3000 + 300 * floor}#3:100001:${10 + floor}`
/** Every tenth floor brings a scroll, all others ingots. */
const firstOf = (floor: number) => (floor % 10 ? `0:1:${10 + floor}` : `3:100022:${1 + Math.floor(floor / 50)}`)

const raceFloors = (type: number) =>
  Array.from({ length: RACE_FLOORS }, (_, i) => {
    const id = i + 1
    return {
      id,
      type,
      level: id,
      recCP: powerOf(id),
      camp: `${type}`,
      heroNum: Math.min(5, 1 + Math.floor(i / 10)),
      rwd: `0:0:${6000 + 600 * id}#3:100001:${20 + 2 * id}`,
      firstRwd: id % 5 ? `0:1:${20 + id}` : '3:100022:1',
      battleId: guardsOf(FuncId.TOWER_TOTAL + type, id),
    }
  })

export const tower = {
  TOWER: Array.from({ length: FLOORS }, (_, i) => {
    const id = i + 1,
      battleId = guardsOf(FuncId.TOWER, id)
    return { id, rwd: rwdOf(id), firstRwd: firstOf(id), recCP: powerOf(id), battleId, heroId: leaderOf(battleId) }
  }),
  TOWER_TG_RWD: [5, 10, ...Array.from({ length: FLOORS / 20 }, (_, i) => 20 * (i + 1))].map(id => ({
    id,
    rwd: `0:1:${50 + 2 * id}#3:100022:${1 + Math.floor(id / 40)}`,
  })),
  RACE_TOWER_BASE: camps.map((camp, i) => ({ type: i + 1, name: `${camp}族塔`, limitLevel: stages[i], openWeek: weekdays[i] })),
  RACE_TOWER_TYPE_1: raceFloors(1),
  RACE_TOWER_TYPE_2: raceFloors(2),
  RACE_TOWER_TYPE_3: raceFloors(3),
  RACE_TOWER_TYPE_4: raceFloors(4),
  RACE_TOWER_TYPE_5: raceFloors(5),
} satisfies Samples
