import { ItemUtil } from '../../../frame/util/ItemUtil'
import { BaseCell } from '../../common/BaseCell'
import { GridFactory } from '../../common/grid/GridFactory'

/** A grand prize: how often it was won of how often it can be, and what chooses it. */
export interface GrandPrize {
  rwd: string
  times: number
  num: number
  isLocked: boolean
  selected: boolean
  choose(): void
}

/** A grand prize to choose. Of one that can't be had now a tap tells what it is. */
export class ActSecretBoxChooseCell extends BaseCell<GrandPrize> {
  override built(): void {
    this.on('click', this, () => {
      if (this.isFree) this.dataSource.choose()
    })
  }

  protected override fill({ rwd, times, num, isLocked, selected }: GrandPrize): void {
    const { isFree } = this
    GridFactory.addItemGrid(ItemUtil.parseItemStr(rwd), this.part('propGrid')!).mouseEnabled = !isFree
    this.set('imgMask', { visible: !isFree })
    this.set('imgLock', { visible: isLocked })
    this.set('imgGot', { visible: !isLocked && !isFree })
    this.set('chooseRadio', { visible: isFree, selected })
    this.set('chooseNumLab', { text: `${times}/${num}` })
  }

  private get isFree(): boolean {
    const { isLocked, times, num } = this.dataSource
    return !isLocked && times < num
  }
}
