/*
 * Draws one level from its table row and the highest level cleared, and passes taps on to the
 * floors of its type. Those floors handle tries and requests; the cell itself changes no progress.
 */
import type { List } from '../../engine'
import { CampType } from '../../frame/util/CampType'
import { ItemUtil } from '../../frame/util/ItemUtil'
import type { Row } from '../../protocol/tables'
import { BaseCell } from '../common/BaseCell'
import { holdChanged } from '../common/holdBack'
import { sanctuaries, TotemFBData } from './TotemFBData'

export interface TotemLevel {
  tpl: Row<'TOTEM_FB_LEVEL'>
  /** The highest level cleared of its type. */
  passLevel: number
}

/** A level of the totem trial: swept once it is cleared, fought when it is the next. */
export class TotemFBLevelCell extends BaseCell<TotemLevel> {
  override built(): void {
    // The handlers are set once, while the row is read from dataSource at the tap, so a reused
    // cell acts on the level it shows then.
    this.part('btnSweep')!.on('click', this, () => this.onSweep())
    this.part('btnBattle')!.on('click', this, () => this.onBattle())
  }

  onSweep(): void {
    const { type, level } = this.dataSource.tpl
    sanctuaries[type - 1].sweep(level)
  }

  onBattle(): void {
    const { type, level } = this.dataSource.tpl
    sanctuaries[type - 1].fight(level)
  }

  protected override fill({ tpl, passLevel }: TotemLevel): void {
    // With passLevel 5, level 5 can be swept, level 6 fought, and level 7 is locked.
    const { level, recCP, needNum, needCamp, firstRwd, rwd } = tpl,
      isCleared = level <= passLevel,
      isNext = level === passLevel + 1
    this.set('labLevel', { text: `${level}` })
    this.set('labCP', { text: `${recCP}` })
    this.set('labNeed', { visible: needNum > 0, text: `本关需上阵${needNum}位${CampType.getName(needCamp)}系英雄` })
    this.set('imgFirst', { visible: !isCleared })
    this.set('btnSweep', { visible: isCleared })
    // The value is whether tries are left, not how many: going from 2 to 1 hands over the same
    // value, from 1 to 0 a different one.
    holdChanged(TotemFBData.leftTimes > 0, this.part('btnSweep')!)
    this.set('btnBattle', { visible: isNext })
    this.set('imgLock', { visible: !isCleared && !isNext })
    this.part<List>('listRwd')!.array = ItemUtil.splitStr2Arr(isCleared ? rwd : firstRwd)
  }
}
