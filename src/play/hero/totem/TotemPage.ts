/*
 * Runs the totem part of the hero screen: a camp is selected, its totem is looked up, and two tabs
 * show how it gains levels and grades. Selecting a camp leads through change, which drops the
 * chosen heroes, to show, which redraws everything from the store. The heroes chosen for the next
 * grade live here until they are sent with the request. Without a totem both tabs stay hidden.
 */
import type { ScreenView } from '../../../frame/BaseMan'
import { GameData } from '../../../frame/GameData'
import { LogicModule } from '../../../frame/LogicModule'
import { AttrType } from '../../../frame/util/AttrType'
import { CampType } from '../../../frame/util/CampType'
import { ItemUtil } from '../../../frame/util/ItemUtil'
import { TotemMsg } from '../../../protocol'
import { ExplainTipsMan } from '../../common/ExplainTipsMan'
import { GridFactory } from '../../common/grid/GridFactory'
import { holdChanged } from '../../common/holdBack'
import { HeroMaterialMan } from '../HeroMaterialMan'
import { HeroUtil } from '../HeroUtil'
import { TotemAttrMan } from './TotemAttrMan'
import { nameOf, type TotemData, TotemStore } from './TotemStore'

/**
 * Must agree with the length of the camp list filled in the constructor, because stepping wraps
 * around by it.
 */
const CAMPS = 5
/** Where the icon of the present grade stands: beside the next one, or alone. */
const BESIDE = 149,
  ALONE = 259

/** The page on which the totems of the camps grow. */
export class TotemPage {
  /**
   * Set by show, and undefined while the selected camp has no totem.
   */
  private curTotemData?: TotemData
  /** Who is given to the next grade, until the totem changes or another one shows. */
  private selectHeroArr: string[] = []
  readonly taps = {
    btn2Left: () => this.step(-1),
    btn2Right: () => this.step(1),
    btn2Tips: () => ExplainTipsMan.showById(117),
    // The number of a camp doubles as the tid of its totem.
    btn20LvUp: () => LogicModule.sendAlone(TotemMsg.LEVEL_UP_REQ, { tid: this.camp }),
    btn21Preview: () => this.curTotemData && TotemAttrMan.getIns().show(this.camp, this.curTotemData.grade),
    btn21GradeUp: () => this.gradeUp(),
    box21Hero: () => this.chooseHeroes(),
  }

  constructor(private readonly ui: ScreenView<'Hero'>) {
    const { list2Camp, tab2Type } = ui
    list2Camp.array = [1, 2, 3, 4, 5]
    // Set before the handler is attached, so that building the page doesn't draw it yet.
    list2Camp.selectedIndex = 0
    list2Camp.selectHandler = () => this.change()
    tab2Type.selectHandler = () => this.showTab()
  }

  /** Begins with the first camp. */
  open(): void {
    this.ui.list2Camp.selectedIndex = 0
    this.ui.tab2Type.selectedIndex = 0
    // Called outright, so the page is drawn even if the first camp was selected already.
    this.change()
  }

  /** The totem has changed, or another one shows: nobody is chosen for it. */
  change(): void {
    this.selectHeroArr = []
    this.show()
  }

  show(): void {
    const { ui, camp } = this,
      totem = TotemStore.getTotemData(camp)
    // who was chosen may be gone
    this.selectHeroArr = this.selectHeroArr.filter(idHex => GameData.getIns().bag.hero.getItem(idHex))
    // Must be set before showTab, which decides by it whether a tab may be seen.
    this.curTotemData = totem
    ui.list2Camp.refresh()
    ui.lab2Type.text = `${CampType.getName(camp)}系英雄属性加成：`
    for (const part of [ui.img2Totem, ui.tab2Type]) part.visible = !!totem
    ui.lab2Name.text = totem ? `${nameOf(camp)}Lv.${totem.level}` : ''
    ui.list2Attr.array = totem ? AttrType.sort(AttrType.attrDic2Arr(TotemStore.getTotalAttr(totem))) : []
    this.showTab()
    // The tabs are hidden by now, so what they still hold from another camp does no harm.
    if (!totem) return
    ui.img2Totem.skin = `common/${totem.baseTpl.icon}.png`
    ui.dot20.visible = ui.imgDot20.visible = TotemStore.checkLevelDot(camp)
    ui.dot21.visible = ui.imgDot21.visible = TotemStore.checkGradeDot(camp)
    this.showLevel(totem)
    this.showGrade(totem)
  }

  private get camp(): number {
    return this.ui.list2Camp.selectedIndex + 1
  }

  private step(by: number) {
    const { list2Camp } = this.ui
    // Adding the count first keeps the remainder from going negative: from index 0 a step back
    // gives (0 - 1 + 5) % 5 = 4, and from 4 a step on gives 0.
    list2Camp.selectedIndex = (list2Camp.selectedIndex + by + CAMPS) % CAMPS
  }

  private showTab() {
    const { box20, box21, tab2Type } = this.ui
    // Switching tabs just toggles the boxes, since show has filled both.
    box20.visible = !!this.curTotemData && tab2Type.selectedIndex === 0
    box21.visible = !!this.curTotemData && tab2Type.selectedIndex === 1
  }

  private showLevel(totem: TotemData) {
    const { ui } = this,
      row = TotemStore.getLevelTpl(totem),
      isFull = TotemStore.isFull(totem)
    if (!row) return
    // Both counts are turned into experience: 4 of 10 times at 5 each read 20/50, and the bar
    // stands at 0.4.
    const [done, needed] = [totem.injectNum, row.needTimes].map(times => times * row.onceExp)
    ui.list20Attr.array = AttrType.sort(TotemStore.getLevelAttr(totem))
    ui.lab20Lv.text = `LV.${totem.level}`
    ui.lab20Prog.text = `${done}/${needed}`
    ui.prog20.value = done / needed
    ui.box20Cost.visible = !isFull
    ui.lab20Max.parent!.visible = isFull
    ui.list20Cost.array = [row.costItem, row.costM0]
  }

  private showGrade({ tid, grade, baseTpl: { maxGrade } }: TotemData) {
    // There are three cases. At grade 0 the first grade stands alone in grey, as it isn't reached
    // yet. Below the maximum the present and the next grade stand side by side. At the maximum the
    // present one stands alone again.
    const { ui } = this,
      isMax = grade >= maxGrade,
      isAlone = !grade || isMax,
      now = GridFactory.addTotemGrid({ tid, grade: grade || 1 }, ui.ctn21Cur)
    Object.assign(now, { showLevel: true, gray: !grade })
    ui.ctn21Cur.x = isAlone ? ALONE : BESIDE
    ui.ctn21Next.visible = ui.box21Arrow.visible = !isAlone
    if (!isAlone) GridFactory.addTotemGrid({ tid, grade: grade + 1 }, ui.ctn21Next).showLevel = true
    // The next grade gets one more than the present, so grade 2 leads to 3; at the maximum the
    // number stays.
    ui.list21Next.repeatX = isMax ? grade : grade + 1
    ui.list21Cur.repeatX = grade
    ui.list21Cur.visible = grade > 0
    ui.box21UnMax.visible = !isMax
    ui.lab21Max.parent!.visible = isMax
    // The key changes with the totem as well as with its grade, so switching camps counts as a
    // change too.
    holdChanged(`${tid}:${grade}`, ui.btn21GradeUp)
    if (!isMax) this.showPrice(tid, grade)
  }

  /**
   * The row of the present grade holds the price for leaving it, so grade 0 needs a row as well.
   * It isn't called at the maximum.
   */
  private showPrice(tid: number, grade: number) {
    const { ui } = this,
      { needLevel, costItem, costHero } = TotemStore.getGradeTpl(tid, grade)!,
      hero = ItemUtil.parseItemStr(costHero)
    // The icon gets no number of its own, because the label below tells how many are chosen, such
    // as 1/3.
    GridFactory.addItemGrid({ ...hero, num: 0 }, ui.ctn21Hero).mouseEnabled = false
    ui.lab21HeroNum.text = `${this.selectHeroArr.length}/${hero.num}`
    ui.lab21NeedLevel.text = `${needLevel}级可进阶`
    ui.box21Cost.dataSource = costItem
  }

  private chooseHeroes() {
    const { curTotemData: totem } = this
    if (!totem) return
    const { tid, num } = ItemUtil.parseItemStr(TotemStore.getGradeTpl(totem.tid, totem.grade)!.costHero),
      heroes = HeroUtil.getTargetHeroArr(tid, GameData.getIns().bag.hero.list),
      materials = heroes.map(heroData => ({ heroData, selected: this.selectHeroArr.includes(heroData.idHex!) }))
    // Confirming replaces the whole choice. It then calls show and not change, which would drop
    // the heroes just chosen.
    HeroMaterialMan.getIns().show(materials, tid, num, heroIds => {
      this.selectHeroArr = heroIds
      this.show()
    })
  }

  /** The server knows whether all is there. */
  private gradeUp() {
    const { curTotemData: totem, selectHeroArr: _idHexList } = this
    if (!totem) return
    // Takes the first two parts of the item string: '3:100032:20' would give type 3 and limit
    // 100032. The number behind them isn't compared with the choice here.
    const [type, limit] = TotemStore.getGradeTpl(totem.tid, totem.grade)!.costHero.split(':').map(Number)
    LogicModule.sendAlone(TotemMsg.GRADE_UP_REQ, { tid: totem.tid, cs: { options: [{ type, limit, _idHexList }] } })
  }
}
