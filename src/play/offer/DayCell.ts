import { ItemUtil } from '../../frame/util/ItemUtil'
import { BaseCell } from '../common/BaseCell'
import { GridFactory } from '../common/grid/GridFactory'

/** What there is on one of seven days. */
export interface DayGift {
  /** An item string; the first thing stands for all. */
  rwd: string
  isTaken: boolean
  isChosen: boolean
  /** Chooses the day. */
  press(): unknown
}

/** The boxes of the layout `sevenDays`. */
export class DayCell extends BaseCell<DayGift> {
  override built(): void {
    this.on('click', this, () => this.dataSource.press())
  }

  protected override fill({ rwd, isTaken, isChosen }: DayGift): void {
    const item = ItemUtil.parseItemStr(rwd),
      icon = GridFactory.addItemGrid({ ...item, num: 0 }, this.part('boxCtn')!)
    icon.hideBg()
    icon.mouseEnabled = false
    this.set('boxCtn', { gray: isTaken })
    this.set('labName', { text: item.baseTpl.name })
    this.set('imgGot', { visible: isTaken })
    this.set('imgChose', { visible: isChosen })
  }
}
