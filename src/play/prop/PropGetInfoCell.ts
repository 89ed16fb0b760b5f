import { TplMan } from '../../frame/tpl/TplMan'
import { TplName } from '../../protocol/tables'
import { GameAction } from '../action/GameAction'
import { BaseCell } from '../common/BaseCell'
import { Managers } from '../Managers'
import { PropGetInfoMan } from './PropGetInfoMan'

export interface Way {
  id: number
  /** Whether its function is open to the player. */
  open: boolean
  isRecommend: boolean
}

/** One way to get an item, with the button that leads there or with what it still takes. */
export class PropGetInfoCell extends BaseCell<Way> {
  override built(): void {
    this.part('gotoBtn')?.on('click', this, this.goTo)
  }

  protected override fill({ id, open, isRecommend }: Way): void {
    const { title, info, funcId, actionId } = TplMan.getTplInfo(TplName.PROPGETINFO, id)!
    this.set('title', { text: title })
    this.set('info', { text: info })
    this.set('openLab', { visible: !open, text: Managers.funcMan.getOpenTip(funcId) })
    this.set('recommendTag', { visible: open && isRecommend })
    this.set('gotoBtn', { visible: open && !!actionId })
  }

  private goTo() {
    GameAction.do(TplMan.getTplInfo(TplName.PROPGETINFO, this.dataSource.id)!.actionId)
    PropGetInfoMan.getIns().closeUI()
  }
}
