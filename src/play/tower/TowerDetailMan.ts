import { PopupMan, type Hears, type Taps } from '../../frame/PopupMan'
import { single } from '../../frame/single'
import { ItemUtil } from '../../frame/util/ItemUtil'
import { BattleMsg, type Clear, type FloorRecord, RaceTowerMsg, TowerMsg } from '../../protocol'
import { holdChanged } from '../common/holdBack'
import { askRecords } from './askRecords'
import { sweepFace } from './sweepFace'
import { TowerData } from './TowerData'
import type { TowerFloor } from './TowerFloorList'
import { TowerVideoMan } from './TowerVideoMan'
import { towerFuncs, towers } from './towers'

/** Where the buttons stand, alone and beside each other. */
const MIDDLE = 340,
  LEFT = 200,
  RIGHT = 480

/** A floor of one of the six towers: who holds its records, what it brings, and the ways to get that. */
export class TowerDetailMan extends PopupMan<'TowerDetail'> {
  static readonly getIns = single(() => new TowerDetailMan('TowerDetail'))
  private tpl?: TowerFloor
  private type = 0
  private isShowFight = true
  private record?: FloorRecord

  /** @param isShowFight false for a floor that can't be fought on yet */
  show(tpl: TowerFloor, battleType: number, isShowFight = true): void {
    Object.assign(this, { tpl, type: battleType, isShowFight, record: undefined })
    this.openUI()
  }

  /** The challenge, with the popup or without it. */
  battleClick({ id }: TowerFloor, battleType: number): void {
    towers[battleType].fight(id)
  }

  sweepClick({ id }: TowerFloor, battleType: number): void {
    towers[battleType].sweep(id)
  }

  protected override hears(): Hears {
    return {
      [TowerMsg.RECORD_REC]: ({ recordList }) => this.take(recordList, 0),
      [RaceTowerMsg.RECORD_REC]: ({ recordList, type = this.type - 1 }) => this.take(recordList, type + 1),
      // the fight that began takes its place
      [BattleMsg.BATTLE_PLAY_REC]: ({ funcId }) => towerFuncs.includes(funcId as never) && this.closeUI(),
    }
  }

  protected override taps(): Taps<'TowerDetail'> {
    return {
      btnBattle: () => this.battleClick(this.tpl!, this.type),
      btnSweep: () => this.sweepClick(this.tpl!, this.type),
      btnTowerVedio: () => TowerVideoMan.getIns().show(this.tpl!, this.type),
    }
  }

  protected override afterOpen() {
    askRecords(this.tpl!.id, this.type)
  }

  override draw() {
    const { recCP, labFast, labLow, notice, btnBattle, btnSweep, imgM1, labSweep, listRwd } = this._ui,
      { tpl, type, isShowFight, record } = this,
      { id, rwd, firstRwd } = tpl!,
      isNew = id > towers[type].passed,
      face = sweepFace(TowerData.triesOf(type > 0)),
      items = (text: string, first: boolean) => ItemUtil.splitStr2Arr(text).map(item => ({ item, first }))
    recCP.text = tpl!.recCP
    labFast.text = record ? holderOf(record.fast) : ''
    labLow.text = record ? holderOf(record.lowest) : ''
    notice.visible = isNew && isShowFight
    btnBattle.apply({ visible: isNew ? isShowFight : !type, x: isNew ? MIDDLE : LEFT, gray: !isNew && face.gray })
    btnSweep.apply({ visible: !isNew, x: type ? MIDDLE : RIGHT, gray: face.gray })
    imgM1.visible = face.price
    holdChanged(face.price, btnSweep)
    labSweep.apply({ text: face.text, x: face.price ? 18 : 0 })
    // a camp's tower tells of the first clear alone
    listRwd.array = isNew ? [...items(firstRwd, true), ...(type ? [] : items(rwd, false))] : items(rwd, false)
  }

  /** Where nobody has cleared the floor there may be no record at all. */
  private take([record = {}]: FloorRecord[], type: number) {
    const { id = this.tpl?.id } = record
    if (id === this.tpl?.id && type === this.type) this.record = record
  }
}

const holderOf = (clear?: Clear) => (clear?.replayIdHex ? clear.owner.profile.name : '虚位以待')
