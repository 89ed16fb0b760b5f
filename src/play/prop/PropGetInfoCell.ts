import { TplMan } from '../../frame/tpl/TplMan'
import { TplName } from '../../protocol/tables'
import { GameAction } from '../action/GameAction'
import { BaseCell } from '../common/BaseCell'
import { Managers } from '../Managers'
import { PropGetInfoMan } from './PropGetInfoMan'
import type { Way, WayTable } from './ways'

/** One way to get an item, with the button that leads there or with what it still takes. */
export class PropGetInfoCell extends BaseCell<Way> {
  protected table: WayTable = TplName.PROPGETINFO

  override built(): void {
    this.part('gotoBtn')?.on('click', this, this.goTo)
  }

  protected override fill({ open, isRecommend }: Way): void {
    const { title, info, funcId, actionId } = this.row
    this.set('title', { text: title })
    this.set('info', { text: info })
    this.set('openLab', { visible: !open, text: Managers.funcMan.getOpenTip(funcId) })
    this.set('recommendTag', { visible: open && isRecommend })
    this.set('gotoBtn', { visible: open && !!actionId })
  }

  /** The popup that it stands in. */
  protected get popup(): { closeUI(): void } {
    return PropGetInfoMan.getIns()
  }

  private get row() {
    return TplMan.getTplInfo(this.table, this.dataSource.id)!
  }

  private goTo() {
    GameAction.do(this.row.actionId)
    this.popup.closeUI()
  }
}
