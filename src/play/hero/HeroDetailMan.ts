import { BaseMan, type Hears, type Taps } from '../../frame/BaseMan'
import type { HeroData } from '../../frame/data/HeroData'
import { GameCmd } from '../../frame/GameCmd'
import { GlobalConfig } from '../../frame/GlobalConfig'
import { TplMan } from '../../frame/tpl/TplMan'
import { GlobalId } from '../../protocol/GlobalId'
import { TplName } from '../../protocol/tables'
import { LaterMan } from '../LaterMan'
import { HeroLevelPage } from './HeroLevelPage'
import { HeroStage } from './HeroStage'
import { HeroUpGradeSuccMan } from './HeroUpGradeSuccMan'
import { HeroUtil } from './HeroUtil'

/** From one hanging tab to the next, and how much shorter the cord is that they hang on. */
const TAB = 171,
  CORD = 100

/** One of the player's heroes, with everything that improves it. */
export class HeroDetailMan extends BaseMan<'HeroDetail'> {
  private static _ins?: HeroDetailMan
  /** The heroes that the arrows lead through. */
  private _heroList: HeroData[] = []
  private _heroIndex = -1
  /** The hero that shows, whatever becomes of the list. */
  private _openIdHex = ''
  /** Only heroes of this camp, 0 for all. */
  private _openCamp = 0
  private stage!: HeroStage
  private levelPage!: HeroLevelPage

  static getIns(): HeroDetailMan {
    return (HeroDetailMan._ins ??= new HeroDetailMan('HeroDetail'))
  }

  openByHero(idHex = '', camp = 0): void {
    this._openIdHex = idHex
    this._openCamp = camp
    this.openUI()
  }

  /** The hero that shows. Nobody should ask while there is none. */
  get heroData(): HeroData | undefined {
    const { _heroList: list, _heroIndex: index, isOpen } = this
    if (!list[index])
      GlobalConfig.reportError('normalError', `HeroDetailMan get heroData，heroList:${list.length}，_heroIndex:${index} isOpen:${isOpen}`)
    return list[index]
  }

  get heroIndex(): number {
    return this._heroIndex
  }
  set heroIndex(index: number) {
    const hero = this._heroList[index]
    if (!hero) return
    this._heroIndex = index
    this._openIdHex = hero.idHex!
    this._ui.img0Prev.disabled = index === 0
    this._ui.img0Next.disabled = index === this._heroList.length - 1
    this.showHero(hero)
  }

  /** The arrows pass by the heroes that serve others as fetters. */
  prevHero(): void {
    this.heroIndex = this._heroList.findLastIndex((hero, i) => i < this._heroIndex && !hero.isFetterHero)
  }

  nextHero(): void {
    this.heroIndex = this._heroList.findIndex((hero, i) => i > this._heroIndex && !hero.isFetterHero)
  }

  /** Lists the heroes anew. Where the shown one is gone, the first takes its place. */
  override draw() {
    const { list } = this.data.bag.hero
    this._heroList = HeroUtil.sort(list.filter(({ baseTpl }) => !this._openCamp || baseTpl.camp === this._openCamp))
    const index = this._heroList.findIndex(({ idHex }) => idHex === this._openIdHex)
    this._heroIndex = -1
    this.heroIndex = index < 0 ? this._heroList.findIndex(hero => !hero.isFetterHero) : index
    this._ui.boxTween.visible = this._heroIndex >= 0
    if (this._heroIndex < 0) GlobalConfig.reportError('normalError', `HeroDetailMan-freshheroList，_openIdHex:${this._openIdHex}`)
  }

  protected override hears(): Hears {
    return {
      [GameCmd.HERO_GRADE_CHANGE]: ({ idHex, oldGrade, newGrade }) => {
        if (newGrade > oldGrade) HeroUpGradeSuccMan.getIns().show(idHex, oldGrade, newGrade)
      },
      [GameCmd.HERO_LEVEL_CHANGE]: ({ idHex, oldLevel }) => {
        if (this.isOpen && idHex === this._openIdHex) this.levelPage.showGain(oldLevel)
      },
    }
  }

  protected override initUI() {
    const { tabType } = this._ui
    this.setLayer(0, 1)
    this.stage = new HeroStage(this._ui)
    this.levelPage = new HeroLevelPage(this._ui)
    // the other pages are still to come
    tabType.checkHandler = index => index === 0 || LaterMan.getIns().checkOpen()
    for (const index of [1, 2, 3, 4]) tabType.getChildByName(`item${index}`)!.gray = true
  }

  protected override taps(): Taps<'HeroDetail'> {
    return { img0Prev: () => this.prevHero(), img0Next: () => this.nextHero(), ...this.levelPage.taps }
  }

  protected override afterOpen() {
    this._ui.tabType.selectedIndex = 0
  }

  protected override afterClose() {
    this._heroList = []
    this._heroIndex = -1
  }

  private showHero(hero: HeroData) {
    this.stage.show(hero, hero.baseTpl.star < 10 ? 26 : 34)
    this.levelPage.show(hero)
    this.freshTab(hero)
  }

  /** Hangs up the tabs that this hero has, without gaps. */
  private freshTab(hero: HeroData) {
    const { tabType, imgLine } = this._ui,
      { baseTpl } = hero,
      souls = TplMan.getTplInfo(TplName.MING_GE_POSITION, 1),
      has = [
        true,
        baseTpl.nextStarId !== 0,
        baseTpl.star >= TplMan.getGlobalValue(GlobalId.TALENT_STARS[0]),
        !!souls && this.data.master.level >= souls.masterLevel && baseTpl.star >= souls.heroStar,
        HeroUtil.canFetter(hero),
      ]
    let y = 0
    for (const [index, visible] of has.entries()) {
      tabType.getChildByName(`item${index}`)!.apply({ visible, y })
      if (visible) y += TAB
    }
    imgLine.height = y - CORD
    if (!has[tabType.selectedIndex]) tabType.selectedIndex = 0
  }
}
