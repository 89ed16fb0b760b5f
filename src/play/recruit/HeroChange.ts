import type { ScreenView } from '../../frame/BaseMan'
import { HeroData } from '../../frame/data/HeroData'
import { GameData } from '../../frame/GameData'
import { MoneyCellData } from '../common/cell/MoneyCellData'
import { EffectUtil } from '../common/EffectUtil'
import { holdChanged } from '../common/holdBack'
import { HeroMaterialMan } from '../hero/HeroMaterialMan'
import { HeroStage } from '../hero/HeroStage'
import { Managers } from '../Managers'

/** A hero, and whom he would become; the server keeps that until the player has decided. */
interface Change {
  heroIdHex: string
  tid: number
}

interface Rules {
  /** Who can become another one. */
  isFit(hero: HeroData): boolean
  /** What that costs, by his stars, or nothing where it can't be. */
  costOf(star: number): string | undefined
  ask(heroIdHex: string): unknown
  decide(save: boolean): unknown
  /** Leads to what it costs. */
  buy(): unknown
}

/** Stands for any hero that could change. */
const ANYBODY = 50

/** Two stands made with `heroChange`: a hero, and whom he would become. */
export class HeroChange {
  private ui?: ScreenView<'ActTimechange'>
  private stages!: HeroStage[]
  private heroIdHex = ''
  private change?: Change

  constructor(private readonly rules: Rules) {}

  /** Takes the screen that has the stands, when it has been built. */
  build(screen: object): void {
    const ui = (this.ui = screen as ScreenView<'ActTimechange'>)
    this.stages = [
      new HeroStage({ boxModel: ui.heroModel0, imgCamp: ui.campImg0, labName: ui.nameLab0, boxStar: ui.starList0 }),
      new HeroStage({ boxModel: ui.heroModel1, imgCamp: ui.campImg1, labName: ui.nameLab1, boxStar: ui.starList1 }),
    ]
  }

  readonly taps = {
    btnAddHero: () => this.pick(),
    heroModel0: () => this.change || this.pick(),
    btnChange: () => {
      if (this.heroIdHex) this.rules.ask(this.heroIdHex)
      else Managers.noticeMan.showNotice('请先选择要转换的英雄')
    },
    btnChangePropBuy: () => this.rules.buy(),
    btnChangeCancel: () => this.rules.decide(false),
    btnChangeSave: () => this.rules.decide(true),
  }

  /** Shows who is to change, whom he would become, and what is to be decided. */
  show(): void {
    const { change, rules } = this,
      ui = this.ui!,
      hero = GameData.getIns().bag.hero.getItem(change?.heroIdHex ?? this.heroIdHex),
      other = hero && change && new HeroData({ tid: change.tid, level: hero.level }),
      cost = rules.costOf(hero?.baseTpl.star ?? 5)
    for (const part of [ui.heroModel0, ui.heroNameBox0, ui.levelLab0, ui.starList0]) part.visible = !!hero
    for (const part of [ui.heroModel1, ui.heroNameBox1, ui.levelLab1, ui.starList1]) part.visible = !!other
    ui.btnAddHero.visible = !hero
    ui.changeNullAni1.visible = !other
    if (hero) this.stages[0].show(hero, 34)
    if (other) this.stages[1].show(other, 34)
    ui.levelLab0.text = ui.levelLab1.text = `${hero?.level ?? ''}级`
    ui.btnChange.visible = ui.btnChangePropBuy.visible = !change
    ui.btnChangeCancel.visible = ui.btnChangeSave.visible = !!change
    holdChanged(!!change, ui.btnChange, ui.btnChangeCancel, ui.btnChangeSave)
    ui.changeBtnMoney.visible = !change && !!cost
    if (cost) ui.changeBtnMoney.dataSource = MoneyCellData.getStrTypeData(cost, true)
  }

  /** Takes what the server says of the change. While the player looks on, light tells when there is an offer, and when it is decided. */
  receive(change?: Change): void {
    const had = this.change
    this.change = change
    if (!this.ui?.onStage || !had === !change) return
    const { changeEffect0, changeEffect1 } = this.ui
    EffectUtil.showEffect('UI/lvguang', change ? changeEffect1 : changeEffect0, 0, 0).scale(2)
  }

  /** Nobody is chosen any more. */
  leave(): void {
    this.heroIdHex = ''
  }

  /** Lets the player choose who is to change: whoever is held comes last. */
  private pick() {
    const heroes = GameData.getIns().bag.hero.list.filter(this.rules.isFit),
      candidates = heroes.map(heroData => ({ heroData, selected: heroData.idHex === this.heroIdHex }))
    const choose = ([idHex = '']: string[]) => {
      this.heroIdHex = idHex
      this.show()
    }
    HeroMaterialMan.getIns().show(candidates, ANYBODY, 1, choose, false)
  }
}
