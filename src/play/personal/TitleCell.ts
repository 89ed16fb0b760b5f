/*
 * Fills one row of the title list from a decoration: icon, worn mark, way to get it, attributes
 * and time left. The icon is grey and the time hidden while the title is not owned.
 */
import { ResMan } from '../../frame/ResMan'
import { ResType } from '../../frame/ResType'
import { AttrType } from '../../frame/util/AttrType'
import { CdTimer } from '../../frame/util/CdTimer'
import { TimeUtil } from '../../frame/util/TimeUtil'
import type { Row } from '../../protocol/tables'
import type { List } from '../../engine'
import { BaseCell } from '../common/BaseCell'
import { DecorateStore } from './DecorateStore'
import type { Decoration } from './DecorateTab'

/** A title to choose: what it gives, how to get it, and until when the player has it. */
export class TitleCell extends BaseCell<Decoration<Row<'TITLE'>>> {
  protected override fill({ tpl, got, use }: Decoration<Row<'TITLE'>>): void {
    const end = DecorateStore.getTitleExpireTime(tpl.id)
    this.set('imgTitle', { skin: ResMan.getUrl(ResType.IMAGE_ICON, `title${tpl.icon}`), gray: !got })
    this.set('imgUse', { visible: use })
    this.set('labGet', { text: tpl.needDesc })
    this.part<List>('listAttr')!.array = AttrType.splitStr2Arr(tpl.attr)
    // Stands for a title without an end. For one with an end the countdown writes over it, as
    // 倒计时:2天23小时, so this has to be set first.
    this.set('cdTimeLab', { visible: got, text: '永久有效' })
    CdTimer.showLeft(this.part('cdTimeLab')!, end, undefined, ms => `倒计时:${TimeUtil.getLeftStr(ms)}`)
  }
}
