import { GameData } from '../../frame/GameData'
import { TplMan } from '../../frame/tpl/TplMan'
import type { Bodies, PlayTimes } from '../../protocol'
import { FuncId } from '../../protocol/FuncId'
import { GlobalId } from '../../protocol/GlobalId'
import { Tries } from '../floors/Tries'

/** Sweeps of the tower, and those that the towers of the camps share. */
const tries = new Tries(FuncId.TOWER, () => GameData.getIns().master.vipTpl?.towerBuyTimes ?? 0),
  raceTries = new Tries(FuncId.TOWER_TOTAL)
let tower: Bodies['87.2']['data'] = { passed: 0, tgRwds: [] },
  races: Bodies['200.11']['data'] = { passed: [], passedToday: 0 }

/** How far the player is in the tower (type 0) and in those of the five camps (types 1 to 5). */
export const TowerData = {
  /** The record of the tower, or with `isRace` that of the camps' towers. */
  setData(data: typeof tower | typeof races, isRace: boolean): void {
    if (isRace) races = data as typeof races
    else tower = data as typeof tower
    TowerData.setPlayTimes(data.playTimes, isRace)
  },

  setPlayTimes: (playTimes: PlayTimes | undefined, isRace: boolean): void => triesOf(isRace).set(playTimes),

  triesOf,

  /** The highest floor cleared, 0 before the first; then the same for the towers of the camps. */
  getPassLevel: (): number => tower.passed,
  getTargetLevel: (): number => tower.passed + 1,
  getNewPassLevel: (type: number): number => races.passed[type - 1] ?? 0,
  getNewTargetLevel: (type: number): number => TowerData.getNewPassLevel(type) + 1,

  /** Sweeps left, how many more can be bought today, and the price of the next. */
  getLeftTimes: (isRace: boolean): number => triesOf(isRace).left,
  getLeftBuyTimes: (isRace: boolean): number => triesOf(isRace).leftToBuy,
  getBuyTimesCost: (isRace: boolean): number => triesOf(isRace).price,

  /** How many floors of the camps' towers can still be cleared today. */
  getCanPassedNum: (): number => Math.max(0, TplMan.getGlobalValue(GlobalId.RACE_FLOORS) - races.passedToday),

  /** Whether the reward for so many floors was taken. */
  tgRwdGot: (id: number): boolean => tower.tgRwds.includes(id),
  setTgRwdGot: (id: number) => tower.tgRwds.push(id),
}

function triesOf(isRace: boolean): Tries {
  return isRace ? raceTries : tries
}
