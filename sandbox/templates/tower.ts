/*
 * Lays out the floors of the main tower and of five race towers. The power worked out for a floor
 * goes into `recCP` and to `enemies`, which gives back the battle id. What is handed to `guardsAt`
 * grows three times as fast in the race towers, by 2.7 a floor against 0.9.
 */
import { FuncId } from '../../src/protocol/FuncId'
import type { Samples } from '../../src/protocol/tables'
import { enemies, guardsAt, leaderOf } from './battle'

/**
 * A multiple of 20 lets the milestones, FLOORS / 20 = 11 of them after 5 and 10, end on the top
 * floor. The tower fund counts up to it as well.
 */
export const FLOORS = 220
const RACE_FLOORS = 60
const camps = ['人', '仙', '妖', '神', '魔'],
  /** Weekdays of each camp's tower, from Monday 1 on, beside every weekend; and the stage of the story that opens it. */
  weekdays = ['1#4', '2#5', '3', '1#5', '2#4'],
  stages = [10, 30, 50, 70, 90]

/** The power of a floor's guards. */
const powerAt = (floor: number) => guardsAt(15 + 0.9 * floor),
  racePowerAt = (floor: number) => guardsAt(15 + 2.7 * floor)

/**
 * Floor 8 brings 2640, 1040 and 7 of the three items.
 */
const rwdOf = (floor: number) => `0:0:${2000 + 80 * floor}#0:4:${800 + 30 * floor}#3:100001:${5 + Math.floor(floor / 4)}`
/** Every tenth floor brings a scroll, all others ingots. */
const firstOf = (floor: number) => (floor % 10 ? '0:1:10' : '3:100022:1')

const raceFloors = (type: number) =>
  Array.from({ length: RACE_FLOORS }, (_, i) => {
    const id = i + 1,
      power = racePowerAt(id)
    return {
      id,
      type,
      level: id,
      recCP: power,
      camp: `${type}`,
      heroNum: Math.min(5, 1 + Math.floor(i / 10)),
      rwd: `0:0:${3000 + 250 * id}#3:100001:${10 + id}`,
      firstRwd: firstOf(id),
      battleId: enemies(FuncId.TOWER_TOTAL + type, id, { power }),
    }
  })

export const tower = {
  TOWER: Array.from({ length: FLOORS }, (_, i) => {
    // The battle has to come first, as its id is what the leader is looked up by.
    const id = i + 1,
      power = powerAt(id),
      battleId = enemies(FuncId.TOWER, id, { power })
    return { id, rwd: rwdOf(id), firstRwd: firstOf(id), recCP: power, battleId, heroId: leaderOf(battleId) }
  }),
  TOWER_TG_RWD: [5, 10, ...Array.from({ length: FLOORS / 20 }, (_, i) => 20 * (i + 1))].map(id => ({
    id,
    rwd: `0:1:${50 + id}#3:100022:${1 + Math.floor(id / 100)}#3:100044:1`,
  })),
  RACE_TOWER_BASE: camps.map((camp, i) => ({ type: i + 1, name: `${camp}族塔`, limitLevel: stages[i], openWeek: weekdays[i] })),
  RACE_TOWER_TYPE_1: raceFloors(1),
  RACE_TOWER_TYPE_2: raceFloors(2),
  RACE_TOWER_TYPE_3: raceFloors(3),
  RACE_TOWER_TYPE_4: raceFloors(4),
  RACE_TOWER_TYPE_5: raceFloors(5),
} satisfies Samples
