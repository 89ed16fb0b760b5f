/*
 * Fills a cell for a shared skill: the row's skill id yields the icon and the name, its type the
 * tier picture.
 */
import { ResMan } from '../../frame/ResMan'
import { ResType } from '../../frame/ResType'
import { TplMan } from '../../frame/tpl/TplMan'
import { type Row, TplName } from '../../protocol/tables'
import { BaseCell } from '../common/BaseCell'
import { GridFactory } from '../common/grid/GridFactory'

/** One of the skills that talents and runes share. */
export class SkillPreviewCell extends BaseCell<Row<'SKILL_PREVIEW'>> {
  protected override fill({ type, skillId: tid }: Row<'SKILL_PREVIEW'>): void {
    GridFactory.addSkillGrid({ tid }, this.part('boxCtn')!)
    // Types count from 0 and the pictures from 1, so type 0 shows tier1.png.
    this.set('imgRare', { skin: ResMan.getUrl(ResType.IMAGE_BASEUI, `tier${type + 1}.png`) })
    this.set('labName', { text: TplMan.getTplInfo(TplName.SKILL, tid)?.name ?? '' })
  }
}
