import { PopupMan, type Taps } from '../../frame/PopupMan'
import { ColorDef } from '../../frame/def/ColorDef'
import { single } from '../../frame/single'
import { TplMan } from '../../frame/tpl/TplMan'
import { ItemUtil } from '../../frame/util/ItemUtil'
import { StrUtil } from '../../frame/util/StrUtil'
import type { Item } from '../../frame/util/TplQuery'
import { HeroMsg } from '../../protocol'
import { TplName } from '../../protocol/tables'
import { MsgBoxMan } from '../common/MsgBoxMan'
import { Managers } from '../Managers'
import { backReturns } from './backReturns'

/** To how many stars a hero falls, and the price where the tables have none. */
const STAR = 9,
  PRICE = '3:100210:20',
  PRICE_OF_NOBODY = '3:100210:5'

/** Shows what a hero returns that falls back to fewer stars, and lets it fall. */
export class Heroback1 extends PopupMan<'Heroback1'> {
  static readonly getIns = single(() => new Heroback1('Heroback1'))
  private _idHex = ''

  /** `type` 1 is the event with a star and a price of its own, which is still to come. */
  show(idHex: string, _type = 0): void {
    if (!this.data.bag.hero.getItem(idHex)) return void Managers.noticeMan.showNotice('英雄选择出问题了')
    this._idHex = idHex
    this.openUI()
    this._ui.listItem.scrollTo(0)
  }

  /** What a hero returns, itself first. */
  getBackPropList(idHex: string, targetStar = -1): Item[] {
    const hero = this.data.bag.hero.getItem(idHex)
    return hero ? backReturns(hero, targetStar > 0 ? targetStar : STAR) : []
  }

  getHeroBackCost(idHex: string): string {
    const hero = this.data.bag.hero.getItem(idHex)
    if (!hero) return PRICE_OF_NOBODY
    return TplMan.getTplInfo(TplName.HERO_BACK_COST, null, { star: hero.baseTpl.star, backStar: STAR })?.[0]?.cost ?? PRICE
  }

  override draw() {
    const returns = this.getBackPropList(this._idHex)
    if (returns.length) this._ui.listItem.array = returns
    else this.closeUI()
  }

  protected override initUI() {
    this._ui.htmlDesc.apply({ bold: true, innerHTML: StrUtil.str2Html(StrUtil.getExplainTipById(159), 2468) })
  }

  protected override taps(): Taps<'Heroback1'> {
    return { btnSure: () => this.ask(), btnCancel: () => this.closeUI() }
  }

  private ask() {
    const { _idHex } = this,
      { baseTpl, num } = ItemUtil.parseItemStr(this.getHeroBackCost(_idHex)),
      cost = StrUtil.getHtmlByColor(`${baseTpl.name}*${num}`, ColorDef.TIP_GREEN)
    MsgBoxMan.show(`${StrUtil.getHtmlSpace()}是否消耗${cost}对英雄进行回退？操作无法撤回，请谨慎操作。`, sure => {
      if (!sure) return
      this.sendMsg(HeroMsg.HERO_BACK_REQ, { _idHex, tarStar: STAR })
      this.closeUI()
    })
  }
}
