/*
 * Presents a skin with its model, its name and the hero that bestOf finds for it. The row is
 * looked up by id and handed to the inherited celebrate, and fill sets up the screen from it.
 */
import { JobType } from '../../frame/def/JobType'
import { ResMan } from '../../frame/ResMan'
import { ResType } from '../../frame/ResType'
import { single } from '../../frame/single'
import { TplMan } from '../../frame/tpl/TplMan'
import { type Row, TplName } from '../../protocol/tables'
import { CelebrationMan } from '../common/CelebrationMan'
import { UIRole } from '../common/UIRole'
import { bestOf } from './skins'

/** So large even wings stay on the screen. */
const WHOLE = 0.66

/** Presents a skin that the player has just got. */
export class SkinGetMan extends CelebrationMan<'SkinGet', Row<'SKIN'>> {
  static readonly getIns = single(() => new SkinGetMan('SkinGet'))

  showGetInfoSkin(skinTid: number): void {
    const skin = TplMan.getTplInfo(TplName.SKIN, skinTid)
    // An id without a row shows nothing.
    if (skin) this.celebrate(skin)
  }

  protected override fill({ id, name, heroProtoId }: Row<'SKIN'>) {
    // There may be none: the stars then fall to 0, and the icons of camp and job, which need a
    // hero's row, are left alone.
    const { _ui: ui } = this,
      hero = bestOf(heroProtoId)
    UIRole.addUIRole(id, ui.boxModel, hero?.star ?? 0).scale(WHOLE)
    ui.nameIcon.text = name
    ui.characterLab.text = hero?.character
    ui.starList.repeatX = hero?.star ?? 0
    if (!hero) return
    ui.heroTypeIcon.skin = ResMan.getUrl(ResType.IMAGE_BASEUI, `camp_hero${hero.camp}.png`)
    ui.heroPoint.skin = JobType.toSkin(hero.job)
  }
}
