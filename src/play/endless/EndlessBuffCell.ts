/*
 * Shows one buff with its picture and text, and sends the choice to the server when its button is
 * tapped.
 */
import { LogicModule } from '../../frame/LogicModule'
import { ResMan } from '../../frame/ResMan'
import { ResType } from '../../frame/ResType'
import { TplMan } from '../../frame/tpl/TplMan'
import { EndlessMsg } from '../../protocol'
import { TplName } from '../../protocol/tables'
import { BaseCell } from '../common/BaseCell'

/** A blessing to take into the next stage. */
export class EndlessBuffCell extends BaseCell<{ buff: number; stage: number }> {
  override built(): void {
    // The cell's data is itself the request, so buff and stage must both be in it although only
    // buff is drawn.
    this.part('btnChose')!.on('click', this, () => LogicModule.sendMsg(EndlessMsg.BATTLE_REQ, this.dataSource))
  }

  protected override fill({ buff }: { buff: number }): void {
    // The id must be in the table, as a missing row would make this line throw.
    const { icon, desc } = TplMan.getTplInfo(TplName.ENDLESS_BUFF, buff)!
    this.set('icon', { skin: ResMan.getUrl(ResType.IMAGE_ICON, icon) })
    this.set('labDesc', { text: desc })
  }
}
