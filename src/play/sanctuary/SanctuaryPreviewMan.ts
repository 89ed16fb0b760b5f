import { PopupMan } from '../../frame/PopupMan'
import { single } from '../../frame/single'
import { TplMan } from '../../frame/tpl/TplMan'
import { ItemType } from '../../protocol'
import { TplName } from '../../protocol/tables'
import { HeroUtil } from '../hero/HeroUtil'

/** Who waits on the enemies' side of a stage. */
export class SanctuaryPreviewMan extends PopupMan<'SanctuaryPreview'> {
  static readonly getIns = single(() => new SanctuaryPreviewMan('SanctuaryPreview'))
  protected override taps = () => ({})

  /** @param sideId a row of the sides */
  show(sideId: number): void {
    const { heros = '' } = TplMan.getTplInfo(TplName.SIDE_INSTANCE, sideId) ?? {}
    this.openUI()
    this._ui.listHero.array = HeroUtil.getHeroListByStr(heros).map(({ tid, level }) => ({ type: ItemType.HERO, tid, level, num: 1 }))
  }
}
