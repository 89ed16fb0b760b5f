/*
 * Carries hero messages from the server into the bag and shows the result on a screen with three
 * tabs: roster, handbook and totems. `hears` maps each message to a change of the stores, while
 * the commands listed in `movers` scroll an open roster to its top. `_openType` ties the rest
 * together: `openByType` sets it, `afterOpen` turns the tabs to it, `typeSelect` keeps it in step
 * with taps, and `draw` fills only what that tab needs. Messages arrive whether the screen is open
 * or not, so whatever touches the interface from `hears` has to check `isOpen` first.
 */
import { BaseMan, type Taps } from '../../frame/BaseMan'
import type { HeroData } from '../../frame/data/HeroData'
import { each, type Hears } from '../../frame/DataMan'
import { ColorDef } from '../../frame/def/ColorDef'
import { GameCmd } from '../../frame/GameCmd'
import { Logger } from '../../frame/Logger'
import { Screens } from '../../frame/Screens'
import { SoundMan } from '../../frame/SoundMan'
import { TplMan } from '../../frame/tpl/TplMan'
import { WealthType } from '../../frame/util/WealthType'
import {
  ActHeroBackMsg,
  BagMsg,
  type Bodies,
  ForgeMsg,
  HeroMsg,
  ItemType,
  PersonalMsg,
  SystemMsg,
  TalentMsg,
  TotemMsg,
} from '../../protocol'
import { FuncId } from '../../protocol/FuncId'
import { GlobalId } from '../../protocol/GlobalId'
import { TplName } from '../../protocol/tables'
import { MsgBoxMan } from '../common/MsgBoxMan'
import { ComStrongerMan } from '../ComStronger/ComStrongerMan'
import { Managers } from '../Managers'
import { AddCPMan } from '../master/AddCPMan'
import { PositionStore } from '../position/PositionStore'
import { DotId } from '../redDot/DotId'
import { RedDotMan } from '../redDot/RedDotMan'
import { HeroChongShengMan } from './HeroChongShengMan'
import { HeroDetailMan } from './HeroDetailMan'
import type { HandbookEntry } from './HeroTJCell'
import { HeroTJDetailMan } from './HeroTJDetailMan'
import { HeroTJStore } from './HeroTJStore'
import { HeroUpStarSuccMan } from './HeroUpStarSuccMan'
import { HeroUtil } from './HeroUtil'
import { oneTotemDataRec } from './totem/totemNews'
import { TotemPage } from './totem/TotemPage'
import { TotemStore } from './totem/TotemStore'

/** What may move heroes in the roster, which then shows its top again. */
const movers = [
  GameCmd.HERO_INIT,
  GameCmd.HERO_ADD_NEW,
  GameCmd.HERO_DELETE,
  GameCmd.HERO_BASE_CHANGE,
  GameCmd.HERO_EQUIP_ON,
  GameCmd.HERO_EQUIP_OFF,
  GameCmd.HERO_RUNE_ON,
  GameCmd.HERO_RUNE_OFF,
  GameCmd.HERO_FAIRY_ON,
  GameCmd.HERO_FAIRY_OFF,
  GameCmd.HERO_FAIRY_LEVEL_UP,
  GameCmd.HERO_FETTER_ON,
  GameCmd.HERO_FETTER_OFF,
  GameCmd.HERO_MING_GE_ON,
  GameCmd.HERO_MING_GE_OFF,
  GameCmd.HERO_REBORN,
] as const

/** The tabs. */
const ROSTER = 0,
  TOTEMS = 2

/** The player's heroes: keeps them, lists them, and shows all that there are. */
export class HeroMan extends BaseMan<'Hero'> {
  /** The tab that shows when the screen opens: the last one, unless somebody asks for another. */
  private _openType = ROSTER
  /**
   * Made in `initUI`. `taps` spreads its handlers, so `initUI` has to run before `taps` does.
   */
  private totemPage!: TotemPage
  /** The handbook, made when it is first opened. */
  private _tjList?: HandbookEntry[]

  constructor() {
    super('Hero')
    // its news count from the start, whether it is ever opened or not
    HeroDetailMan.getIns()
  }

  openByType(type: number): void {
    // Has to be set before the screen opens, because `afterOpen` turns the tabs to it.
    this._openType = type
    this.openUI()
  }

  openTotem(): void {
    // Asks before opening: while the totems are closed, the player gets the notice and stays where
    // he is.
    if (this.typeCheck(TOTEMS)) this.openByType(TOTEMS)
  }

  /** Some messages tell of worn pieces and of those in the bag alike: those that name no hero are left to the bag. */
  protected override hears(): Hears {
    const { bag } = this.data,
      { hero } = bag
    return {
      [BagMsg.HERO_INIT_REC]: ({ data }) => hero.init(data),
      [BagMsg.HERO_NEW_REC]: ({ list }) => hero.addNew(list),
      [BagMsg.CAPACITY_REC]: body => bag.updateCapacity(body),
      // The change is handed over as a function, so that `tellRise` can measure the hero's power
      // before it runs.
      [HeroMsg.UPDATE_BASE_REC]: body => this.tellRise(body._idHex, () => hero.updateBase(body)),
      [HeroMsg.STAR_UP_REC]: ({ _idHex, tidOld, tidNew }) => HeroUpStarSuccMan.getIns().show(_idHex, tidOld, tidNew),
      [HeroMsg.EQUIP_ON_REC]: body => this.tellRise(body.heroIdHex, () => hero.equipOn(body)),
      [HeroMsg.EQUIP_OFF_REC]: body => hero.equipOff(body),
      [TalentMsg.UPDATE_REC]: body => this.tellRise(body.heroIdHex, () => hero.talentUpdate(body)),
      [TalentMsg.FORGET_REC]: body => hero.talentForget(body),
      [HeroMsg.RUNE_ON_REC]: body => this.tellRise(body.heroIdHex, () => hero.runeOn(body)),
      [HeroMsg.RUNE_OFF_REC]: body => hero.runeOff(body),
      [HeroMsg.RUNE_TUPO_REC]: body => hero.runeTupo(body),
      [HeroMsg.RUNE_LEVEL_UP_REC]: body => hero.runeLevelUp(body),
      [HeroMsg.HERO_REBORN_DATA_REC]: body => (HeroChongShengMan.today = body),
      [HeroMsg.HERO_REBORN_REC]: body => hero.reborn(body),
      [HeroMsg.HERO_BACK_REC]: body => this.fallBack(body),
      [ActHeroBackMsg.BACK_REC]: body => this.fallBack(body),
      // Locks of other kinds of things come by the same message; only those of heroes are taken
      // here.
      [SystemMsg.LOCK_STATUS_REC]: body => body.lock?.ownerObjType === ItemType.HERO && hero.lockStatus(body),
      [PersonalMsg.DECORATE_DATA_REC]: ({ show }) => HeroTJStore.init(show.heroIntroduction),
      [PersonalMsg.ACTIVE_TJ_REC]: body => HeroTJStore.gotNew(body),
      [PersonalMsg.CHANGE_SKIN_REC]: body => hero.changeSkin(body),
      [ForgeMsg.EQUIP_REFINE_HERO_REC]: body => hero.equipRefine(body),
      // A `result` other than 0 ends the expression at once, and the hero stays as it was.
      [ForgeMsg.EQUIP_RECAST_REC]: body => body.result || hero.equipRecast(body),
      [ForgeMsg.EQUIP_MARK_REC]: body => body.result || hero.equipMark(body),
      [HeroMsg.FAIRY_ON_REC]: body => this.tellRise(body.heroIdHex, () => hero.fairyOn(body)),
      [HeroMsg.FAIRY_OFF_REC]: body => hero.fairyOff(body),
      [HeroMsg.FAIRY_LEVELUP_REC]: body => hero.fairyLevelUp(body),
      [HeroMsg.FETTER_ON_REC]: body => this.tellRise(body.heroIdHex, () => hero.fetterOn(body)),
      [HeroMsg.FETTER_OFF_REC]: body => hero.fetterOff(body),
      [TotemMsg.DATA_REC]: ({ data }) => TotemStore.setData(data),
      [TotemMsg.ONE_DATA_REC]: body => {
        oneTotemDataRec(body)
        // The new data is stored in any case. The page is touched only while it shows, since it
        // does not exist before the screen is first set up.
        if (this._openType === TOTEMS && this.isOpen) this.totemPage.change()
      },
      ...each(movers, () => this.rosterMoved()),
      // Of the line-ups only that of the story moves the roster, whose order puts its heroes
      // first.
      [GameCmd.POSITION_CHANGE]: ({ funcId }) => funcId === FuncId.ADVENTURE_BOSS && this.rosterMoved(),
    }
  }

  /** Shows what the chosen tab lists. */
  override draw() {
    const { list0Camp, list0Hero, noAnythingBox, labCapacity, list1Camp, list1Hero } = this._ui,
      { list, capacity, isFull } = this.data.bag.hero,
      camp = list0Camp.selectedIndex
    // The totem page draws itself, and the two hero lists are left as they were.
    if (this._openType === TOTEMS) return this.totemPage.show()
    if (this._openType !== ROSTER) {
      // Goes by `selectedItem`, because these camps begin at 1: index 1 is camp 2. The roster's
      // begin at 0, so there the index serves as the camp.
      list1Hero.array = this.handbook.filter(({ baseTpl }) => baseTpl.camp === list1Camp.selectedItem)
      return
    }
    // Camp 0 lets everybody through; with 4 only heroes of camp 4 remain.
    list0Hero.array = HeroUtil.sort(list.filter(({ baseTpl }) => !camp || baseTpl.camp === camp))
    list0Hero.visible = list0Hero.array.length > 0
    noAnythingBox.visible = !list0Hero.visible
    // Counts all heroes, whatever camp is chosen, for the capacity holds for all of them together.
    labCapacity.apply({ text: `${list.length}/${capacity}`, color: isFull ? ColorDef.NORMAL_RED : ColorDef.NORMAL_BASE2 })
  }

  /** Whether one of those who fight in the story can be improved, or a totem. */
  protected override tell() {
    // One hero that can be improved is enough, and the search stops there.
    const on = PositionStore.getAdvHeroDataArr().some(HeroUtil.canOprateBetter)
    RedDotMan.setDot(DotId.HERO_TAB, this, on)
    RedDotMan.setDot(DotId.HERO_ENTER, DotId.HERO_TAB, on)
    // Ends here while the totems are closed, so their dots are not touched.
    if (!Managers.funcMan.checkFuncOpen(FuncId.TOTEM, false)) return
    const canGrow = Object.keys(TotemStore.totems).some(tid => TotemStore.checkDot(Number(tid)))
    RedDotMan.setDot(DotId.TOTEM, this, canGrow)
    RedDotMan.setDot(DotId.HERO_ENTER, DotId.TOTEM, canGrow)
  }

  protected override initUI() {
    const { tabType, list0Camp, list0Hero, list1Camp, list1Hero, imgDot0, imgDot2, imgDotPosition } = this._ui
    // Comes first, as the tabs set up below may call on the page as soon as one is selected.
    this.totemPage = new TotemPage(this._ui)
    tabType.checkHandler = index => this.typeCheck(index)
    tabType.selectHandler = index => this.typeSelect(index)
    list0Camp.array = [0, 1, 2, 3, 4, 5]
    list1Camp.array = [1, 2, 3, 4, 5]
    // One handler serves both camp lists: `draw` finds out by the tab which of them counts.
    list0Camp.selectHandler = list1Camp.selectHandler = () => this.showTop()
    list0Hero.clickHandler = hero => this.openHero(hero)
    // Passes the filtered list along with the index, so that leafing through the details stays
    // within the chosen camp.
    list1Hero.clickHandler = (_, index) => HeroTJDetailMan.getIns().openByHero(list1Hero.array!, index)
    RedDotMan.regDot(DotId.HERO_TAB, imgDot0)
    RedDotMan.regDot(DotId.HERO_POSITION, imgDotPosition)
    RedDotMan.regDot(DotId.TOTEM, imgDot2)
    Managers.funcMan.regFuncImg(FuncId.TOTEM, tabType.getChildByName('item2')!)
  }

  protected override taps(): Taps<'Hero'> {
    return {
      btnPosition: () => Managers.positionMan.openUI(),
      btnStrong: () => ComStrongerMan.getIns().openUI(),
      btnAddCap: () => this.askForRoom(),
      ...this.totemPage.taps,
    }
  }

  protected override afterOpen() {
    Managers.bottomBarMan.selectEnter(1)
    // Turning the tab leads to `typeSelect`, which shows the right box and asks for the drawing.
    this._ui.tabType.turnTo(this._openType)
  }

  private typeCheck(index: number): boolean {
    // Only the totems can be closed. The other tabs pass without the question, and so without a
    // notice.
    return index !== TOTEMS || Managers.funcMan.checkFuncOpen(FuncId.TOTEM)
  }

  private typeSelect(index: number) {
    const { box0, box1, box2, list0Camp, list1Camp } = this._ui
    // Set before `showTop`, because the drawing that it asks for goes by this value.
    this._openType = index
    for (const [type, box] of [box0, box1, box2].entries()) box.visible = type === index
    if (index === TOTEMS) this.totemPage.open()
    // Index 0 is everybody in the roster, but camp 1 in the handbook. `showTop` follows in any
    // case, so a tab whose camps stood at 0 already is drawn as well.
    list0Camp.selectedIndex = list1Camp.selectedIndex = 0
    this.showTop()
  }

  private rosterMoved() {
    // A closed screen needs no scrolling, and one never opened has no list yet.
    if (this.isOpen) this._ui.list0Hero.scrollTo(0)
  }

  /** Another tab or camp was chosen: its heroes show from the first one on. */
  private showTop() {
    this._ui.list0Hero.scrollTo(0)
    this._ui.list1Hero.scrollTo(0)
    // The drawing is put off rather than done here, so the lists still hold their old entries when
    // this returns.
    Screens.drawLater(this)
  }

  /** All heroes that there are, each as far as it can be raised. */
  private get handbook(): HandbookEntry[] {
    // Built once and kept, since it rests on table rows and not on what the player owns. Only rows
    // with `tjShow` 1 get in.
    this._tjList ??= TplMan.getTplInfo(TplName.HERO, null, { tjShow: 1 })!
      .map(baseTpl => {
        // Level and grade are the row's highest, which is why an entry the player never owned
        // still reads 100/100, for example.
        const { id: tid, maxLevel: level, maxGrade: grade } = baseTpl
        return { type: ItemType.HERO, tid, baseTpl, level, grade }
      })
      .sort((a, b) => a.baseTpl.star - b.baseTpl.star || a.tid - b.tid)
    // Fewest stars come first, and among equals the lower id. The sorting works on the array that
    // `map` made, not on the table's own.
    return this._tjList
  }

  private openHero(hero: HeroData) {
    // A deputy serves another hero and has no detail screen of its own: the notice takes its
    // place.
    if (hero.isFetterHero) return Managers.noticeMan.showNotice('该英雄是副将，不可操作')
    Logger.log('你正在观察英雄：', hero.tid)
    // The camp goes along with the id, so that the detail screen knows which part of the roster
    // was showing.
    HeroDetailMan.getIns().openByHero(hero.idHex, this._ui.list0Camp.selectedIndex)
  }

  /** Offers more room for heroes. The server knows whether the player can pay. */
  private askForRoom() {
    // Taken off its object, so `getGlobalValue` has to work without `this`.
    const { getGlobalValue } = TplMan,
      question = () => {
        // Rounding down keeps the price level for a whole group of purchases. With groups of 2, a
        // price of 100 and a step of 50, purchases 0 and 1 so far give 100, and 2 give one step:
        // 150.
        const steps = Math.floor(this.data.bag.hero.expandTimes / getGlobalValue(GlobalId.HERO_SLOT_TIMES)),
          price = getGlobalValue(GlobalId.HERO_SLOT_PRICE) + steps * getGlobalValue(GlobalId.HERO_SLOT_PRICE_STEP)
        return `是否花费${price}${WealthType.toName(WealthType.M1)}扩充${getGlobalValue(GlobalId.HERO_SLOT_NUM)}个英雄位置数量上限？`
      }
    // The question goes in as a function, so its price can be worked out from the purchases made
    // by then. The request names no price, only that the room is for heroes.
    MsgBoxMan.confirm(question, () => this.sendMsg(BagMsg.ADD_CAPACITY_REQ, { type: ItemType.HERO }))
  }

  /** What he gives back lies in the bag, and the page on which he stood is empty: somebody has to say that all went well. */
  private fallBack(body: Bodies['5.211']) {
    // The hero is changed first, so the notice speaks of what has already happened in the bag.
    this.data.bag.hero.back(body)
    Managers.noticeMan.showNotice('回退成功')
  }

  /** Compares a hero's power before and after a change. What is told of a hero that the player no longer has is left alone. */
  private tellRise(idHex: string, change: () => void) {
    const hero = this.data.bag.hero.getItem(idHex)
    // Leaves without calling `change`, so the message is dropped altogether and not just kept
    // silent.
    if (!hero) return
    // Both are noted before the change, because the same `hero` object is read again after it.
    const { level } = hero,
      power = HeroUtil.getCP(hero)
    change()
    // From 1000 to 1200 the gain is 200, and `show` gets 1000 and 200. An equal or lower power
    // gives 0 or less and shows nothing.
    const gain = HeroUtil.getCP(hero) - power
    // Independent of the power: a new piece of equipment may raise that without a sound, since the
    // level stays.
    if (hero.level > level) SoundMan.playSound('se_hero_levelup.wav')
    if (gain > 0) AddCPMan.getIns().show(power, gain)
  }
}
