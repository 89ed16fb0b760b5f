/*
 * Lists the attributes that the client reckons for one hero. The hero is stored before the page
 * opens, since drawing needs him, and each drawing reckons anew, so it shows him as he is then.
 */
import { PopupMan } from '../../frame/PopupMan'
import type { HeroData } from '../../frame/data/HeroData'
import { single } from '../../frame/single'
import { HeroUtil } from './HeroUtil'
import { listsOf } from './heroAttrLists'

/** All attributes of one of the player's heroes. */
export class HeroAttrDetailMan extends PopupMan<'HeroAttr'> {
  static readonly getIns = single(() => new HeroAttrDetailMan('HeroAttr'))
  private hero!: HeroData
  protected override taps = () => ({})

  show(hero: HeroData): void {
    this.hero = hero
    this.openUI()
  }

  override draw() {
    const { listBase, listSpecial } = listsOf(HeroUtil.getAttr(this.hero))
    this._ui.listBase.array = listBase
    this._ui.listSpecial.array = listSpecial
  }
}
