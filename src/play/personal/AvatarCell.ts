/*
 * Draws a figure in a list: its face, gray until the player has it, its name, and a mark if worn.
 */
import { ResMan } from '../../frame/ResMan'
import { ResType } from '../../frame/ResType'
import { TplMan } from '../../frame/tpl/TplMan'
import { type Row, TplName } from '../../protocol/tables'
import { BaseCell } from '../common/BaseCell'
import type { Decoration } from './DecorateTab'

/** A figure to choose, by its face. */
export class AvatarCell extends BaseCell<Decoration<Row<'AVATAR'>>> {
  protected override fill({ tpl, got, use }: Decoration<Row<'AVATAR'>>): void {
    // With needType 3 the name is that of the skin needValue; otherwise the first hero of the same
    // model gives it.
    const { needType, needValue, model } = tpl,
      who = needType === 3 ? TplMan.getTplInfo(TplName.SKIN, needValue) : TplMan.getTplInfo(TplName.HERO, null, { model })?.[0]
    this.set('imgHead', { skin: ResMan.getUrl(ResType.IMAGE_ICON, `head${model}`), gray: !got })
    this.set('labName', { text: who?.name ?? '' })
    this.set('imgUse', { visible: use })
  }
}
