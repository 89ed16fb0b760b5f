import { BaseMan } from '../../frame/BaseMan'
import { TplMan } from '../../frame/tpl/TplMan'
import { ItemType } from '../../protocol'
import { TplName } from '../../protocol/tables'
import { HeroUtil } from '../hero/HeroUtil'

/** Who waits on the enemies' side of a stage. */
export class SanctuaryPreviewMan extends BaseMan<'SanctuaryPreview'> {
  private static _ins?: SanctuaryPreviewMan
  protected override taps = () => ({})

  static getIns(): SanctuaryPreviewMan {
    return (SanctuaryPreviewMan._ins ??= new SanctuaryPreviewMan('SanctuaryPreview'))
  }

  /** @param sideId a row of the sides */
  show(sideId: number): void {
    const { heros = '' } = TplMan.getTplInfo(TplName.SIDE_INSTANCE, sideId) ?? {}
    this.openUI()
    this._ui.listHero.array = HeroUtil.getHeroListByStr(heros).map(({ tid, level }) => ({ type: ItemType.HERO, tid, level, num: 1 }))
  }

  protected override initUI() {
    this.setLayer(1, 1, 1, 1)
  }
}
