import { BaseMan, type Hears, type Taps } from '../../frame/BaseMan'
import type { HeroData } from '../../frame/data/HeroData'
import { each } from '../../frame/DataMan'
import { JobType } from '../../frame/def/JobType'
import { GameCmd } from '../../frame/GameCmd'
import { GlobalConfig } from '../../frame/GlobalConfig'
import { single } from '../../frame/single'
import { TplMan } from '../../frame/tpl/TplMan'
import { GlobalId } from '../../protocol/GlobalId'
import { TplName } from '../../protocol/tables'
import { Managers } from '../Managers'
import { HeroFetterPage } from './HeroFetterPage'
import { HeroLevelPage } from './HeroLevelPage'
import { HeroSoulPage } from './HeroSoulPage'
import { HeroStage } from './HeroStage'
import { HeroStarPage } from './HeroStarPage'
import { HeroTalentPage } from './HeroTalentPage'
import { HeroUpGradeSuccMan } from './HeroUpGradeSuccMan'
import { HeroUtil } from './HeroUtil'

/** From one hanging tab to the next, and how much shorter the cord is that they hang on. */
const TAB = 171,
  CORD = 100
const FETTERS = 4

/** What gives the heroes another order, or takes some away. A new level doesn't: the arrows would lead back to those already seen. */
const movers = [GameCmd.HERO_INIT, GameCmd.HERO_DELETE, GameCmd.HERO_TID_CHANGE] as const

/** One of the player's heroes, with everything that improves it. */
export class HeroDetailMan extends BaseMan<'HeroDetail'> {
  static readonly getIns = single(() => new HeroDetailMan('HeroDetail'))
  /** The heroes that the arrows lead through. */
  private _heroList: HeroData[] = []
  private _heroIndex = -1
  /** The hero that shows, whatever becomes of the list. */
  private _openIdHex = ''
  /** Only heroes of this camp, 0 for all. */
  private _openCamp = 0
  private stage!: HeroStage
  /** By tab. */
  private pages!: readonly [HeroLevelPage, HeroStarPage, HeroTalentPage, HeroSoulPage, HeroFetterPage]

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
    this.pages[1].forget()
    this.showHero(hero)
  }

  /** The arrows pass by the heroes that serve others as fetters. */
  prevHero(): void {
    this.heroIndex = this._heroList.findLastIndex((hero, i) => i < this._heroIndex && !hero.isFetterHero)
  }

  nextHero(): void {
    this.heroIndex = this._heroList.findIndex((hero, i) => i > this._heroIndex && !hero.isFetterHero)
  }

  /** Those of the last tab lead only to heroes that can have fetters. */
  prev4Hero(): void {
    this.heroIndex = this._heroList.findLastIndex((hero, i) => i < this._heroIndex && HeroUtil.canFetter(hero))
  }

  next4Hero(): void {
    this.heroIndex = this._heroList.findIndex((hero, i) => i > this._heroIndex && HeroUtil.canFetter(hero))
  }

  override draw() {
    const hero = this._heroList[this._heroIndex]
    this._ui.boxTween.visible = !!hero
    if (hero) this.showHero(hero)
    else GlobalConfig.reportError('normalError', `HeroDetailMan-freshheroList，_openIdHex:${this._openIdHex}`)
  }

  protected override hears(): Hears {
    return {
      [GameCmd.HERO_GRADE_CHANGE]: ({ idHex, oldGrade, newGrade }) => {
        if (newGrade > oldGrade) HeroUpGradeSuccMan.getIns().show(idHex, oldGrade, newGrade)
      },
      [GameCmd.HERO_LEVEL_CHANGE]: ({ idHex, oldLevel }) => {
        if (this.isOpen && idHex === this._openIdHex) this.pages[0].showGain(oldLevel)
      },
      ...each(movers, () => this.isOpen && this.listHeroes()),
    }
  }

  protected override initUI() {
    const { _ui: ui } = this
    this.setLayer(0, 1)
    this.stage = new HeroStage(ui)
    this.pages = [new HeroLevelPage(ui), new HeroStarPage(ui), new HeroTalentPage(ui), new HeroSoulPage(ui), new HeroFetterPage(ui)]
    ui.tabType.selectHandler = () => this._heroIndex >= 0 && this.showPage()
  }

  protected override taps(): Taps<'HeroDetail'> {
    const [level, star, talent, soul, fetter] = this.pages,
      prev = () => this.prevHero(),
      next = () => this.nextHero()
    return {
      ...{ img0Prev: prev, img1Prev: prev, img2Prev: prev, img3Prev: prev, img4Prev: () => this.prev4Hero() },
      ...{ img0Next: next, img1Next: next, img2Next: next, img3Next: next, img4Next: () => this.next4Hero() },
      ...level.taps,
      ...star.taps,
      ...talent.taps,
      ...soul.taps,
      ...fetter.taps,
      btnMerge: () => this.merge(),
    }
  }

  protected override afterOpen() {
    this._ui.tabType.selectedIndex = 0
    this.listHeroes()
  }

  protected override afterClose() {
    this._heroList = []
    this._heroIndex = -1
    this.pages[1].forget()
  }

  /** Where the shown hero is gone, the first takes its place. */
  private listHeroes() {
    const { list } = this.data.bag.hero,
      heroes = HeroUtil.sort(list.filter(({ baseTpl }) => !this._openCamp || baseTpl.camp === this._openCamp)),
      index = heroes.findIndex(({ idHex }) => idHex === this._openIdHex)
    this._heroList = heroes
    this._heroIndex = index < 0 ? heroes.findIndex(hero => !hero.isFetterHero) : index
    this._openIdHex = heroes[this._heroIndex]?.idHex ?? this._openIdHex
  }

  private showHero(hero: HeroData) {
    this.stage.show(hero, hero.baseTpl.star < 10 ? 26 : 34)
    this._ui.img0Job.skin = JobType.toSkin(hero.baseTpl.job)
    this.freshTab(hero)
    this.showPage()
  }

  /** Shows the page of the chosen tab, with the arrows and the power that every page has. */
  private showPage() {
    const { _ui: ui, _heroList: list, _heroIndex: index } = this,
      hero = list[index],
      tab = ui.tabType.selectedIndex,
      power = HeroUtil.getCP(hero),
      canGo = (heroes: HeroData[]) => heroes.length > 0 && (tab !== FETTERS || heroes.some(HeroUtil.canFetter))
    for (const page of [0, 1, 2, 3, 4] as const) {
      ui[`box${page}`].visible = page === tab
      ui[`img${page}Prev`].disabled = !canGo(list.slice(0, index))
      ui[`img${page}Next`].disabled = !canGo(list.slice(index + 1))
      ui[`lab${page}CP`].text = power
    }
    this.pages[tab].show(hero)
  }

  /** The merging that gives a hero of the next star. */
  private merge() {
    const { nextStarId } = this.heroData!.baseTpl
    if (!Managers.sacrificeMan.checkOpen()) return
    this.closeUI()
    Managers.sacrificeMan.openMergeHeroId(nextStarId)
  }

  /** Hangs up the tabs that this hero has, without gaps. */
  private freshTab(hero: HeroData) {
    const { tabType, imgLine, imgDot0, imgDot1, imgDot2, imgDot3 } = this._ui,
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
    imgDot0.visible = [HeroUtil.canLevelOrGradeUp, HeroUtil.canEquipBetter, HeroUtil.canRuneOn, HeroUtil.canFairyOn].some(can => can(hero))
    imgDot1.visible = HeroUtil.canUpStar(hero)
    imgDot2.visible = HeroUtil.canTalentLearnOrUp(hero)
    imgDot3.visible = HeroUtil.canMingGeOn(hero)
  }
}
