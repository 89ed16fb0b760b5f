import { animAddress, clock, loader, type TapEvent } from '../../engine'
import { UIEffect } from '../../engine/anim'
import { BaseMan, type Taps } from '../../frame/BaseMan'
import { HeroData } from '../../frame/data/HeroData'
import { JobType } from '../../frame/def/JobType'
import { SoundMan } from '../../frame/SoundMan'
import { single } from '../../frame/single'
import { ItemUtil } from '../../frame/util/ItemUtil'
import type { AnimInfo } from '../../protocol/assets'
import { ItemType, type RecruitResult } from '../../protocol'
import type { Money } from '../common/cell/MoneyCellData'
import { EffectUtil } from '../common/EffectUtil'
import { holdChanged, pressAhead } from '../common/holdBack'
import { HeroStage } from '../hero/HeroStage'
import { findRow } from '../offer/rows'
import { SkillCell } from '../skill/SkillCell'
import type { RecruitGetHeroCell } from './RecruitGetHeroCell'

/** Heroes of so many stars get a show of their own. */
const RARE = 5
/** Ms between two cards that are dealt, until the first one turns, between two that turn, and for which the table shakes before a rare one. */
const DEAL = 60,
  PAUSE = 300,
  TURN = 120,
  SHAKE = 300
const effects = { ground: 'zhaomu/choujiang', light: 'UI/shengli_4', flash: 'UI/shengli_3', twinkles: 'UI/shengli_1' }

/** How a draw is repeated, and what that costs. */
interface Again {
  cost: Money
  run(): unknown
}

/** Shows whom a draw has brought: cards that turn one after another, rare heroes and whoever comes alone larger, and then everything together. */
export class RecruitGetMan extends BaseMan<'RecruitGet'> {
  static readonly getIns = single(() => new RecruitGetMan('RecruitGet'))
  /** Whether this result was closed for the next draw, which is on its way. */
  isNeting = false
  private result!: RecruitResult
  private again?: Again
  private cards: RecruitGetHeroCell[] = []
  private turned = 0
  /** A hero whose card has just turned and who is shown alone next. */
  private awaited = 0
  private stage!: HeroStage

  preLoadEffect(): void {
    for (const name of Object.values(effects))
      loader.loadAhead(animAddress(name), info => info && loader.loadAhead((info as AnimInfo).image))
  }

  /** Without `again` the draw can't be repeated from here. */
  showGetInfoList(result: RecruitResult, again?: Again): void {
    this.isNeting = false
    Object.assign(this, { result, again })
    this.openUI()
    this.deal()
  }

  protected override initUI() {
    const { btnAgain, boxModel, heroTypeIcon, nameIcon, starList, superBackEffectBox, zhuanEffectBox } = this._ui
    this.setLayer(1, 1, 2)
    holdChanged(undefined, btnAgain)
    this.stage = new HeroStage({ boxModel, imgCamp: heroTypeIcon, labName: nameIcon, boxStar: starList })
    superBackEffectBox.addChild(new UIEffect(effects.ground, true))
    zhuanEffectBox.addChild(new UIEffect(effects.light, true)).scale(1.5)
  }

  protected override taps(): Taps<'RecruitGet'> {
    return { btnSure: () => this.closeUI(), btnAgain: () => this.again?.run() }
  }

  /** A tap goes on to the next rare hero, or to the end. */
  protected override onClick(event: TapEvent) {
    if (this._ui.btnShowBox.visible) return
    pressAhead(this._ui.btnAgain, event)
    this.rest()
    if (this.awaited) return this.present()
    while (this.turned < this.cards.length) {
      this.turn()
      if (this.awaited) return this.present()
    }
    this.finish()
  }

  protected override afterClose() {
    this.rest()
  }

  private deal() {
    const { superBackBox, superHeroBox, showPrizeBox, btnShowBox, showOneBox, upHerosBox } = this._ui,
      { heroes } = this.result
    this.rest()
    for (const box of [superBackBox, superHeroBox, showPrizeBox, btnShowBox]) box.visible = false
    showOneBox.visible = heroes.length === 1
    upHerosBox.visible = !showOneBox.visible
    this.cards = showOneBox.visible ? [showOneBox] : (upHerosBox.children as RecruitGetHeroCell[])
    this.turned = this.awaited = 0
    for (const [i, card] of this.cards.entries()) {
      card.dataSource = heroes[i]
      card.deal(i * DEAL)
    }
    clock.once(this.cards.length * DEAL + PAUSE, this, this.turnNext)
  }

  private turnNext() {
    if (this.turned === this.cards.length) return this.finish()
    this.turn()
    if (!this.awaited) return clock.once(TURN, this, this.turnNext)
    clock.everyFrame(this, this.shake)
    clock.once(SHAKE, this, this.present)
  }

  private turn() {
    const tid = this.result.heroes[this.turned],
      hero = findRow('HERO', tid)
    this.cards[this.turned++].turn()
    if (hero && (this.cards.length === 1 || hero.star >= RARE)) this.awaited = tid
  }

  private shake() {
    this._ui.shakeBox.x = 8 * Math.sin(clock.now / 12)
  }

  /** Shows a hero until the player has seen enough of him. */
  private present() {
    const { superBackBox, superHeroBox, heroPoint, characterLab, skillList, upEffectBox } = this._ui,
      hero = new HeroData({ tid: this.awaited }),
      { job, character, skill, sound } = hero.baseTpl
    this.rest()
    this.awaited = 0
    superBackBox.visible = superHeroBox.visible = true
    this.stage.show(hero, 34)
    heroPoint.skin = JobType.toSkin(job)
    characterLab.text = character
    skillList.array = SkillCell.getSkills(skill)
    for (const effect of [effects.flash, effects.twinkles]) EffectUtil.showEffect(effect, upEffectBox, 0, 0)
    SoundMan.playUIVoice(sound)
  }

  /** All heroes together, what came with them, and the way to the next draw. */
  private finish() {
    const { showPrizeBox, btnShowBox, heroList, propCtn, btnAgain, btnSure, ...ui } = this._ui,
      { again } = this,
      { heroes, items } = this.result
    for (const box of [ui.showOneBox, ui.upHerosBox, ui.superBackBox, ui.superHeroBox]) box.visible = false
    showPrizeBox.visible = btnShowBox.visible = true
    heroList.array = [...heroes.map(tid => ({ type: ItemType.HERO, tid, num: 1 })), ...ItemUtil.splitStr2Arr(items)]
    btnAgain.visible = propCtn.visible = !!again
    btnAgain.label = heroes.length > 1 ? '再抽十次' : '再抽一次'
    btnSure.x = btnAgain.visible ? 490 : 375
    // whoever taps on wants to see these first
    holdChanged(this.result, btnAgain)
    if (again) propCtn.dataSource = again.cost
    SoundMan.playSound('se_gift.wav')
  }

  private rest() {
    clock.clearAll(this)
    this._ui.shakeBox.x = 0
  }
}
