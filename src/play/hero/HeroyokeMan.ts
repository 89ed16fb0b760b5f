/*
 * Lets the player pick a deputy for one slot of a hero and previews the attributes it would give.
 * show notes slot and hero, draw hands the candidates to the list, and a change in the list comes
 * back through showGain, which records the pick in selectId. The two buttons work from that pick
 * and from what the hero has in the slot, and send a request without changing the hero themselves.
 */
import { PopupMan, type Taps } from '../../frame/PopupMan'
import type { HeroData } from '../../frame/data/HeroData'
import { single } from '../../frame/single'
import { HeroMsg } from '../../protocol'
import { ExplainTipsMan } from '../common/ExplainTipsMan'
import { GridFactory } from '../common/grid/GridFactory'
import { Managers } from '../Managers'
import { type Choice, HeroChoice } from './HeroChoice'
import { HeroUtil } from './HeroUtil'

/** Chooses the deputy of a hero, and shows what it would give. */
export class HeroyokeMan extends PopupMan<'Heroyoke'> {
  static readonly getIns = single(() => new HeroyokeMan('Heroyoke'))
  private pos = 0
  private hero!: HeroData
  private choice!: HeroChoice
  private selectId?: string

  show(pos: number, hero: HeroData): void {
    // The old pick is cleared, since it may belong to another hero or slot.
    Object.assign(this, { pos, hero, selectId: undefined })
    this.openUI()
  }

  override draw() {
    if (!this.data.bag.hero.getItem(this.hero.idHex)) return this.closeUI()
    // A redraw keeps the player's pick; only without one does the present deputy become the
    // selected one.
    this.selectId ??= this.hero.fetterDic[this.pos]?.heroIdHex
    this.choice.show(this.candidates)
  }

  protected override initUI() {
    this.choice = new HeroChoice(this._ui.listHero, { keeps: true, changed: () => this.showGain() })
  }

  protected override taps(): Taps<'Heroyoke'> {
    return { btnOn: () => this.putOn(), btnOff: () => this.takeOff(), btnTips: () => ExplainTipsMan.showById(194) }
  }

  /** The weakest first, locked ones last. The present one is free for the slot. */
  private get candidates(): Choice[] {
    // Being a deputy is itself a lock, so the present one is exempted below by its id.
    const row = HeroUtil.getFetterTpl(this.hero, this.pos),
      present = this.hero.fetterDic[this.pos]?.heroIdHex
    return (row ? HeroUtil.getDeputies(this.hero, row) : [])
      .map((heroData): Choice & { heroData: HeroData } => ({
        heroData,
        selected: heroData.idHex === this.selectId,
        lock: heroData.idHex !== present && HeroUtil.checkLock(heroData) ? 1 : 0,
      }))
      .sort(({ heroData: a, lock: aLock }, { heroData: b, lock: bLock }) => {
        return aLock! - bLock! || a.baseTpl.star - b.baseTpl.star || a.level - b.level || a.baseTpl.camp - b.baseTpl.camp
      })
  }

  private showGain() {
    const { boxCtn, listAttr, noAnythingBox } = this._ui,
      deputy = this.choice.chosen[0]?.heroData
    this.selectId = deputy?.idHex
    if (deputy) GridFactory.addItemGrid(deputy, boxCtn).mouseEnabled = false
    else GridFactory.removeGrid(boxCtn)
    listAttr.array = deputy ? HeroUtil.getFetterAttr(this.hero, this.pos, deputy.tid) : []
    noAnythingBox.visible = !listAttr.array!.length
  }

  private putOn() {
    const { pos, hero, selectId } = this
    if (!selectId) return Managers.noticeMan.showNotice('请选择英雄')
    this.sendMsg(HeroMsg.FETTER_ON_REQ, { heroIdHex: hero.idHex!, pos, fetterHeroIdHex: selectId })
    this.closeUI()
  }

  private takeOff() {
    const { pos, hero } = this
    // Three outcomes: a bound slot sends the request, an empty slot with somebody picked just
    // closes, and an empty slot with no pick tells the player and stays open.
    if (hero.fetterDic[pos]) this.sendMsg(HeroMsg.FETTER_OFF_REQ, { heroIdHex: hero.idHex!, pos })
    else if (!this.selectId) return Managers.noticeMan.showNotice('暂无英雄可卸下')
    this.closeUI()
  }
}
