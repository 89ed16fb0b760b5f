import { LogicModule } from '../../frame/LogicModule'
import { TplMan } from '../../frame/tpl/TplMan'
import { type Bodies, TotemFBMsg } from '../../protocol'
import { FuncId } from '../../protocol/FuncId'
import { type Row, TplName } from '../../protocol/tables'
import { Floors } from '../floors/Floors'
import { Tries } from '../floors/Tries'
import { TotemFBPositionMan } from '../position/TotemFBPositionMan'

/** Fights and sweeps of all five types take the same tries. */
const tries = new Tries(FuncId.TOTEM_FB)
let passed: Bodies['86.2']['data']['passed'] = {}

/** How far the player is in the totem trial. */
export const TotemFBData = {
  tries,

  setData({ data }: Bodies['86.2']): void {
    passed = data.passed
    tries.set(data.playTimes)
  },
  setPassLevel({ type, passLevel }: Bodies['86.4']): void {
    passed[type] = passLevel
  },

  /** The highest level cleared of a type, 0 before the first. */
  getPassLevel: (type: number): number => passed[type] ?? 0,
  /** All levels cleared together. */
  get total(): number {
    return Object.values(passed).reduce((sum, level) => sum + level, 0)
  },

  get leftTimes(): number {
    return tries.left
  },
  get leftBuyTimes(): number {
    return tries.leftToBuy
  },
  get buyTimesCost(): number {
    return tries.price
  },

  levelsOf: (type: number): Row<'TOTEM_FB_LEVEL'>[] => TplMan.getTplInfo(TplName.TOTEM_FB_LEVEL, null, { type }) ?? [],
}

/** The levels of each type as floors, by type − 1. */
export const sanctuaries = [1, 2, 3, 4, 5].map(
  type =>
    new Floors({
      passed: () => TotemFBData.getPassLevel(type),
      count: () => TotemFBData.levelsOf(type).length,
      tries,
      fightTries: tries,
      soldOut: '本日购买次数已达上限',
      request: (combatNum, mop) => LogicModule.sendAlone(TotemFBMsg.BATTLE_REQ, { roomId: type, combatNum, mop }),
      lineUp(level, go) {
        const { needNum, needCamp } = TotemFBData.levelsOf(type)[level - 1]
        TotemFBPositionMan.getIns().showTotemFB((FuncId.TOTEM_FB + type) as FuncId, go, needNum, needCamp)
      },
    }),
)
