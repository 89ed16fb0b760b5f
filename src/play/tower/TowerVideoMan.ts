/*
 * Shows up to two fights for one floor, the fastest clear and the one with the least power. show()
 * notes the floor and tower, opening sends the request, and take() keeps the answer that draw()
 * turns into rows.
 */
import { PopupMan, type Hears, type Taps } from '../../frame/PopupMan'
import { single } from '../../frame/single'
import { TimeUtil } from '../../frame/util/TimeUtil'
import { type FloorRecord, RaceTowerMsg, TowerMsg } from '../../protocol'
import type { FightRecord } from '../video/RecordCell'
import { askRecords } from './askRecords'
import type { TowerFloor } from './TowerFloorList'

/** The fights that hold the records of a floor. */
export class TowerVideoMan extends PopupMan<'TowerVideo'> {
  static readonly getIns = single(() => new TowerVideoMan('TowerVideo'))
  private floor = 0
  private type = 0
  /** Missing until the answer has come. */
  private record?: FloorRecord

  show(tpl: TowerFloor, battleType: number): void {
    // The old record is dropped first, so that the holders of another floor don't show while the
    // answer is awaited.
    Object.assign(this, { floor: tpl.id, type: battleType, record: undefined })
    this.openUI()
  }

  protected override hears(): Hears {
    return {
      [TowerMsg.RECORD_REC]: ({ recordList }) => this.take(recordList, 0),
      // Messages number the camps from 0, this popup from 1: type 1 in a reply means tower 2 here.
      // A reply without a type counts for the tower that shows.
      [RaceTowerMsg.RECORD_REC]: ({ recordList, type = this.type - 1 }) => this.take(recordList, type + 1),
    }
  }

  protected override taps(): Taps<'TowerVideo'> {
    return {}
  }

  protected override afterOpen() {
    askRecords(this.floor, this.type)
  }

  override draw() {
    const { fast, lowest } = this.record ?? {},
      rows: FightRecord[] = []
    if (fast?.replayIdHex)
      rows.push({
        ...fast,
        replayIdHex: fast.replayIdHex,
        caption: '通关时间:',
        value: fast.ms ? TimeUtil.getCdTimeStrByMs(fast.ms) : '',
        best: 'fast',
      })
    if (lowest?.replayIdHex)
      rows.push({ ...lowest, replayIdHex: lowest.replayIdHex, caption: '通关战力:', value: lowest.power ?? '', best: 'low' })
    this._ui.towerList.array = rows
    this._ui.noAnythingBox.visible = !!this.record && !rows.length
  }

  /**
   * An empty list becomes an empty record for this floor, which lets draw() tell "nobody yet" from
   * "no answer yet". Replies for another floor or tower are dropped.
   */
  private take([record = {}]: FloorRecord[], type: number) {
    const { id = this.floor } = record
    if (id === this.floor && type === this.type) this.record = record
  }
}
