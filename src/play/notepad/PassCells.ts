import type { Button, List } from '../../engine'
import { ItemUtil } from '../../frame/util/ItemUtil'
import type { Item } from '../../frame/util/TplQuery'
import { owedBy, type PassData } from '../../protocol'
import type { PassStep } from '../../protocol/tables/notepad'
import type { ProgBar } from '../../uiScript/ProgBar'
import { papers } from '../../ui/pieces'
import { BaseCell } from '../common/BaseCell'
import { GridFactory } from '../common/grid/GridFactory'
import { Managers } from '../Managers'

interface Prize {
  item: Item
  isTaken: boolean
  isLocked: boolean
}

/** A prize of a step. */
export class NotepadPrizeGridCell extends BaseCell<Prize> {
  protected override fill({ item, isTaken, isLocked }: Prize): void {
    GridFactory.addItemGrid(item, this.part('grid')!)
    this.set('got', { visible: isTaken })
    this.set('lock', { visible: isLocked })
  }
}

/** The threshold of a step, and its piece of the bar beside the ladder. */
export class NotepadPrizeUpCell extends BaseCell<{ point: number; isReached: boolean; filled: number }> {
  protected override fill({ point, isReached, filled }: { point: number; isReached: boolean; filled: number }): void {
    this.part<ProgBar>('prizeProImg')!.value = filled
    this.set('pointLab', { text: `${point}` })
    this.set('okTag', { visible: isReached })
  }
}

/** A step of a battle pass. */
export interface Step {
  step: PassStep
  pass: PassData
  /** How far its piece of the bar is filled, from 0 to 1; less and more are cut off. */
  filled: number
  /** Takes all that it owes. */
  claim(): unknown
}

/** A row of the ladder: gold while it owes something, pale when all is taken. */
export class NotepadPrizeCell extends BaseCell<Step> {
  override built(): void {
    this.part('btnGet')!.on('click', this, () => {
      const { step, pass, claim } = this.dataSource
      if (owedBy(pass, step)) claim()
      else Managers.noticeMan.showNotice('积分不足')
    })
  }

  protected override fill({ step, pass, filled }: Step): void {
    const { id, point, baseRwd, activeRwd } = step,
      { active, got, advanced } = pass,
      isReached = pass.point >= point,
      isOwing = !!owedBy(pass, step),
      isOver = isReached && !isOwing
    this.set('paper', { skin: papers[isOwing ? 1 : isOver ? 2 : 0] })
    this.part<NotepadPrizeUpCell>('threshold')!.dataSource = { point, isReached, filled }
    this.part<NotepadPrizeGridCell>('baseGrid')!.dataSource = {
      item: ItemUtil.parseItemStr(baseRwd),
      isTaken: got.includes(id),
      isLocked: false,
    }
    this.part<List<Prize>>('activeList')!.array = ItemUtil.splitStr2Arr(activeRwd).map(item => ({
      item,
      isTaken: advanced.includes(id),
      isLocked: !active,
    }))
    this.part<Button>('btnGet')!.apply({ visible: !isOver, gray: !isOwing, label: isOwing ? '领取' : '未达成' })
    this.set('got', { visible: isOver })
  }
}
