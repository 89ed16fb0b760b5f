import { BaseMan, type Taps } from '../../frame/BaseMan'
import { Screens } from '../../frame/Screens'
import { FuncId } from '../../protocol/FuncId'
import { ExplainTipsMan } from '../common/ExplainTipsMan'
import { Managers } from '../Managers'
import { DotId } from '../redDot/DotId'
import { RedDotMan } from '../redDot/RedDotMan'
import { merging } from './merging'
import { SacrificeBackPage } from './SacrificeBackPage'
import { SacrificeFragPage } from './SacrificeFragPage'
import { SacrificeHeroPage } from './SacrificeHeroPage'
import { SacrificeMergePage } from './SacrificeMergePage'

const MERGE = 0,
  HEROES = 1,
  BACK = 3
/** The rules of each tab. */
const rules = [311, 312, 313, 159]
/** In the shop that takes hero ash. */
const SHOP = 1

/** Turns heroes and fragments into resources, merges heroes and takes their stars back. */
export class SacrificeMan extends BaseMan<'Sacrifice'> {
  /** To how many stars a hero falls back, and the prop that pays for it. */
  static readonly HEROBACKPSTAR = 9
  static readonly HEROBACKPROPID = 100210
  private tab = HEROES
  private heroPage!: SacrificeHeroPage
  private fragPage!: SacrificeFragPage
  private mergePage!: SacrificeMergePage
  private backPage!: SacrificeBackPage

  constructor() {
    super('Sacrifice')
  }

  /** 1 for heroes, 2 for fragments, 3 for the way back. */
  openByType(type: number): void {
    if (!this.mayChoose(type)) return
    this.tab = type
    this.openUI()
  }

  /** Opens the merging of a hero, by its template. */
  openMergeHeroId(heroTid: number): void {
    if (!this.checkOpen()) return
    this.openByType(MERGE)
    this._ui.list2Camp.selectedIndex = 0
    this.mergePage.lead(heroTid)
  }

  override checkOpen() {
    return Managers.funcMan.checkFuncOpen(FuncId.SACRIFICE)
  }

  override draw() {
    const { _ui: ui, tab } = this
    // the pages stand in the order in which they were drawn, not in that of the tabs
    ui.box0.visible = tab === HEROES
    ui.box1.visible = tab === 2
    ui.box2.visible = tab === MERGE
    ui.box3.visible = tab === BACK
    ;[this.mergePage, this.heroPage, this.fragPage, this.backPage][tab].show()
  }

  /** Whether somebody can be made. */
  protected override tell() {
    const on = Managers.funcMan.checkFuncOpen(FuncId.SACRIFICE, false) && merging.getMakeable().length > 0
    RedDotMan.setDot(DotId.SACRIFICE_ENTER, this, on)
  }

  protected override initUI() {
    const { _ui: ui } = this,
      { tabType } = ui
    this.setLayer(0, 1)
    this.heroPage = new SacrificeHeroPage(ui)
    this.fragPage = new SacrificeFragPage(ui)
    this.mergePage = new SacrificeMergePage(ui)
    this.backPage = new SacrificeBackPage(ui)
    tabType.checkHandler = index => this.mayChoose(index)
    tabType.selectHandler = index => this.choose(index)
    for (const camps of [ui.list0Camp, ui.list1Camp, ui.list2Camp]) {
      camps.array = [0, 1, 2, 3, 4, 5]
      camps.selectedIndex = 0
      camps.selectHandler = () => this.chooseCamp()
    }
    Managers.funcMan.regFuncImg(FuncId.HEROBACK, tabType.getChildByName('item3')!)
    RedDotMan.regDot(DotId.SACRIFICE_ENTER, ui.imgDot0)
  }

  protected override taps(): Taps<'Sacrifice'> {
    return {
      btnTip: () => ExplainTipsMan.showById(rules[this.tab]),
      btnShop: () => Managers.shopMan.openTabUi(SHOP),
      ...this.heroPage.taps,
      ...this.fragPage.taps,
      ...this.mergePage.taps,
      ...this.backPage.taps,
    }
  }

  protected override afterOpen() {
    this._ui.tabType.selectedIndex = this.tab
  }

  /** What was chosen on one visit would go with the next sacrifice, unseen. */
  protected override afterClose() {
    this.heroPage.forget()
    this.mergePage.forget()
  }

  /** Its list begins at the top. */
  private chooseCamp() {
    const { list0Hero, list1Frag, list2MergeHero } = this._ui
    for (const list of [list0Hero, list1Frag, list2MergeHero]) list.scrollTo(0)
    Screens.draw(this)
  }

  private mayChoose(tab: number): boolean {
    return tab !== BACK || Managers.funcMan.checkFuncOpen(FuncId.HEROBACK)
  }

  private choose(tab: number) {
    this.tab = tab
    Screens.drawLater(this)
  }
}
