import { PopupMan, type Taps } from '../../frame/PopupMan'
import { ColorDef } from '../../frame/def/ColorDef'
import { single } from '../../frame/single'
import { TplMan } from '../../frame/tpl/TplMan'
import { ItemUtil } from '../../frame/util/ItemUtil'
import { StrUtil } from '../../frame/util/StrUtil'
import type { Item } from '../../frame/util/TplQuery'
import { ActHeroBackMsg, HeroMsg } from '../../protocol'
import { TplName } from '../../protocol/tables'
import { MsgBoxMan } from '../common/MsgBoxMan'
import { Managers } from '../Managers'
import { backReturns } from './backReturns'

/** To how many stars a hero falls, and the price where the tables have none. */
const STAR = 9,
  PRICE = '3:100210:20',
  PRICE_OF_NOBODY = '3:100210:5'

/** The ordinary way back, and that of the event: who may take it, and to how many stars it leads. `tip` is its explanation text. */
export const falls = [
  {
    from: 10,
    to: 15,
    star: () => STAR,
    costOf: (idHex: string) => Heroback1.getIns().getHeroBackCost(idHex),
    request: HeroMsg.HERO_BACK_REQ,
    tip: 159,
  },
  {
    from: 6,
    to: 9,
    star: () => Managers.actHeroBackMan.actTpl?.backStar ?? 0,
    costOf: (idHex: string) => Managers.actHeroBackMan.getHeroBackCost(idHex),
    request: ActHeroBackMsg.BACK_REQ,
    tip: 1531,
  },
] as const

/** Shows what a hero returns that falls back to fewer stars, and lets it fall. */
export class Heroback1 extends PopupMan<'Heroback1'> {
  static readonly getIns = single(() => new Heroback1('Heroback1'))
  private _idHex = ''
  private type: 0 | 1 = 0

  /** `type` 1 is the event with a star and a price of its own. */
  show(idHex: string, type: 0 | 1 = 0): void {
    if (!this.data.bag.hero.getItem(idHex)) return void Managers.noticeMan.showNotice('英雄选择出问题了')
    Object.assign(this, { _idHex: idHex, type })
    this.openUI()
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
    const { star, tip } = this.fall,
      hero = this.data.bag.hero.getItem(this._idHex)
    // the hero has gone or has fallen already, or the event is over
    if (!star() || !hero || hero.baseTpl.star <= star()) return this.closeUI()
    this._ui.htmlDesc.innerHTML = StrUtil.str2Html(StrUtil.getExplainTipById(tip), 2468)
    this._ui.listItem.array = backReturns(hero, star())
  }

  protected override initUI() {
    this._ui.htmlDesc.bold = true
  }

  protected override taps(): Taps<'Heroback1'> {
    return { btnSure: () => this.ask(), btnCancel: () => this.closeUI() }
  }

  protected override afterClose() {
    // the question of the price lies over it
    MsgBoxMan.dismiss()
  }

  private get fall() {
    return falls[this.type]
  }

  private ask() {
    const { _idHex } = this,
      { request, star, costOf } = this.fall,
      question = () => {
        const { baseTpl, num } = ItemUtil.parseItemStr(costOf(_idHex)),
          cost = StrUtil.getHtmlByColor(`${baseTpl.name}*${num}`, ColorDef.TIP_GREEN)
        return `${StrUtil.getHtmlSpace()}是否消耗${cost}对英雄进行回退？操作无法撤回，请谨慎操作。`
      }
    MsgBoxMan.confirm(question, () => {
      this.sendMsg(request, { _idHex, tarStar: star() })
      this.closeUI()
    })
  }
}
