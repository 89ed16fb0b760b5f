/*
 * Draws one function in the level-up list, from the table row and the open flag that
 * functionsAbove() in LevelUpMan pairs up.
 */
import type { Label } from '../../engine'
import { ColorDef } from '../../frame/def/ColorDef'
import { ResMan } from '../../frame/ResMan'
import { ResType } from '../../frame/ResType'
import type { Row } from '../../protocol/tables'
import { BaseCell } from '../common/BaseCell'

/** A function that a level has opened, or will open. */
export class LevelUpCell extends BaseCell<{ funOpenTpl: Row<'FUNC_OPEN'>; open: boolean }> {
  protected override fill({ funOpenTpl: { icon, name, desc, level }, open }: LevelUpCell['_dataSource']): void {
    const labName = this.part<Label>('labName')!
    this.set('imgFun', { skin: ResMan.getUrl(ResType.IMAGE_ICON, `func${icon}`) })
    this.set('labDesc', { text: desc })
    labName.text = name
    // The state follows directly behind the name, so the name must have its text before textWidth
    // is read here.
    this.set('labState', {
      x: labName.x + labName.textWidth,
      text: open ? '（已开启）' : `（${level}级开启）`,
      color: open ? ColorDef.NORMAL_GREEN : ColorDef.NORMAL_RED,
    })
  }
}
