import { clock, type TapEvent } from '../../engine'
import { BaseMan } from '../../frame/BaseMan'
import type { Bag } from '../../frame/data/Bag'
import type { HeroData } from '../../frame/data/HeroData'
import { type CmdName, type Command, GameCmd, heroCmds } from '../../frame/GameCmd'
import { Logger } from '../../frame/Logger'
import { SoundMan } from '../../frame/SoundMan'
import { TplMan } from '../../frame/tpl/TplMan'
import { WealthType } from '../../frame/util/WealthType'
import {
  ActHeroBackMsg,
  BagMsg,
  type Body,
  ForgeMsg,
  type Handlers,
  HeroMsg,
  ItemType,
  type MsgId,
  PersonalMsg,
  type Received,
  SystemMsg,
  TalentMsg,
} from '../../protocol'
import { FuncId } from '../../protocol/FuncId'
import { GlobalId } from '../../protocol/GlobalId'
import { TplName } from '../../protocol/tables'
import { MsgBoxMan } from '../common/MsgBoxMan'
import { LaterMan } from '../LaterMan'
import { Managers } from '../Managers'
import { AddCPMan } from '../master/AddCPMan'
import { PositionStore } from '../position/PositionStore'
import { DotId } from '../redDot/DotId'
import { RedDotMan } from '../redDot/RedDotMan'
import { HeroDetailMan } from './HeroDetailMan'
import type { HandbookEntry } from './HeroTJCell'
import { HeroTJDetailMan } from './HeroTJDetailMan'
import { HeroTJStore } from './HeroTJStore'
import { HeroUtil } from './HeroUtil'

/**
 * What each message does to the player's heroes. Some tell of worn pieces and of those in the bag alike:
 * those that name no hero are left to the bag.
 */
const handlers: Handlers<Bag> = {
  [BagMsg.HERO_INIT_REC]: ({ hero }, { data }) => hero.init(data),
  [BagMsg.HERO_NEW_REC]: ({ hero }, { list }) => hero.addNew(list),
  [BagMsg.CAPACITY_REC]: (bag, body) => bag.updateCapacity(body),
  [HeroMsg.UPDATE_BASE_REC]: ({ hero }, body) => hero.updateBase(body),
  [HeroMsg.EQUIP_ON_REC]: ({ hero }, body) => hero.equipOn(body),
  [HeroMsg.EQUIP_OFF_REC]: ({ hero }, body) => hero.equipOff(body),
  [TalentMsg.UPDATE_REC]: ({ hero }, body) => hero.talentUpdate(body),
  [TalentMsg.FORGET_REC]: ({ hero }, body) => hero.talentForget(body),
  [HeroMsg.RUNE_ON_REC]: ({ hero }, body) => hero.runeOn(body),
  [HeroMsg.RUNE_OFF_REC]: ({ hero }, body) => hero.runeOff(body),
  [HeroMsg.RUNE_TUPO_REC]: ({ hero }, body) => hero.runeTupo(body),
  [HeroMsg.RUNE_LEVEL_UP_REC]: ({ hero }, body) => hero.runeLevelUp(body),
  [HeroMsg.HERO_REBORN_REC]: ({ hero }, body) => hero.reborn(body),
  [HeroMsg.HERO_BACK_REC]: ({ hero }, body) => hero.back(body),
  [ActHeroBackMsg.BACK_REC]: ({ hero }, body) => hero.back(body),
  [SystemMsg.LOCK_STATUS_REC]: ({ hero }, body) => body.lock?.ownerObjType === ItemType.HERO && hero.lockStatus(body),
  [PersonalMsg.DECORATE_DATA_REC]: (_, { show }) => HeroTJStore.init(show.heroIntroduction),
  [PersonalMsg.ACTIVE_TJ_REC]: (_, body) => HeroTJStore.gotNew(body),
  [PersonalMsg.CHANGE_SKIN_REC]: ({ hero }, body) => hero.changeSkin(body),
  [ForgeMsg.EQUIP_REFINE_HERO_REC]: ({ hero }, body) => hero.equipRefine(body),
  [ForgeMsg.EQUIP_RECAST_REC]: ({ hero }, body) => body.result || hero.equipRecast(body),
  [ForgeMsg.EQUIP_MARK_REC]: ({ hero }, body) => body.result || hero.equipMark(body),
  [HeroMsg.FAIRY_ON_REC]: ({ hero }, body) => hero.fairyOn(body),
  [HeroMsg.FAIRY_OFF_REC]: ({ hero }, body) => hero.fairyOff(body),
  [HeroMsg.FAIRY_LEVELUP_REC]: ({ hero }, body) => hero.fairyLevelUp(body),
  [HeroMsg.FETTER_ON_REC]: ({ hero }, body) => hero.fetterOn(body),
  [HeroMsg.FETTER_OFF_REC]: ({ hero }, body) => hero.fetterOff(body),
}
/** Messages that can make a hero stronger, which is told. */
const risers: MsgId[] = [
  HeroMsg.UPDATE_BASE_REC,
  HeroMsg.EQUIP_ON_REC,
  TalentMsg.UPDATE_REC,
  HeroMsg.RUNE_ON_REC,
  HeroMsg.FAIRY_ON_REC,
  HeroMsg.FETTER_ON_REC,
]
/** What changes the look of a hero in the roster, but neither who is there nor in which order. */
const lookCmds: CmdName[] = [
  GameCmd.HERO_SKIN_CHANGE,
  GameCmd.HERO_LOCKSTATUS,
  GameCmd.HERO_TALENT_CHANGE,
  GameCmd.HERO_RUNE_TUPO,
  GameCmd.HERO_RUNE_LEVEL_UP,
  GameCmd.HERO_EQUIP_REFINE,
  GameCmd.HERO_EQUIP_RECAST,
  GameCmd.HERO_EQUIP_MARK,
]

/** The tabs. */
const ROSTER = 0,
  TOTEMS = 2

/** The player's heroes: keeps them, lists them, and shows all that there are. */
export class HeroMan extends BaseMan<'Hero'> {
  /** The tab that shows when the screen opens: the last one, unless somebody asks for another. */
  private _openType = ROSTER
  /** The handbook, made when it is first opened. */
  private _tjList?: HandbookEntry[]

  constructor() {
    super('Hero')
    // its news count from the start, whether it is ever opened or not
    HeroDetailMan.getIns()
    RedDotMan.regCheckFun(() => this.checkDot())
  }

  openByType(type: number): void {
    this._openType = type
    this.openUI()
  }

  openTotem(): void {
    if (this.typeCheck(TOTEMS)) this.openByType(TOTEMS)
  }

  protected override getMsgs(): MsgId[] {
    return Object.keys(handlers) as MsgId[]
  }

  protected override getCmds(): CmdName[] {
    return [...heroCmds, GameCmd.POSITION_CHANGE]
  }

  protected override exeMsg<I extends MsgId>(...[body, id]: Received<I>) {
    const apply = () => handlers[id]!(this.data.bag, body)
    if (risers.includes(id)) this.tellRise(body as Body<'5.1' | '5.12'>, apply)
    else apply()
    if (id === BagMsg.CAPACITY_REC && this.isOpen) this.freshCapacity()
  }

  /** Whatever happens to heroes, the roster is drawn anew once, in the next frame. */
  protected override exeCmd(...[data, name]: Command) {
    if (name === GameCmd.POSITION_CHANGE && data.funcId !== FuncId.ADVENTURE_BOSS) return
    clock.nextFrame(this, lookCmds.includes(name) ? this.freshLooks : this.freshRoster)
  }

  protected override initUI() {
    const { tabType, list0Camp, list0Hero, list1Camp, list1Hero, imgDot0, imgDot2, imgDotPosition } = this._ui
    tabType.checkHandler = index => this.typeCheck(index)
    tabType.selectHandler = index => this.typeSelect(index)
    list0Camp.array = [0, 1, 2, 3, 4, 5]
    list0Camp.selectHandler = camp => camp >= 0 && this.freshRoster()
    list0Hero.mouseHandler = (event, index) => event.type === 'click' && this.openHero(list0Hero.array![index])
    list1Camp.array = [1, 2, 3, 4, 5]
    list1Camp.selectHandler = index => index >= 0 && this.freshHandbook(list1Camp.array![index])
    list1Hero.mouseHandler = (event, index) => event.type === 'click' && HeroTJDetailMan.getIns().openByHero(list1Hero.array!, index)
    RedDotMan.regDot(DotId.HERO_TAB, imgDot0)
    RedDotMan.regDot(DotId.HERO_POSITION, imgDotPosition)
    RedDotMan.regDot(DotId.TOTEM, imgDot2)
    Managers.funcMan.regFuncImg(FuncId.TOTEM, tabType.getChildByName('item2')!)
  }

  protected override afterOpen() {
    Managers.bottomBarMan.selectEnter(1)
    this._ui.tabType.selectedIndex = -1
    this._ui.tabType.selectedIndex = this._openType
  }

  protected override onClick({ target }: TapEvent) {
    const { btnClose, btnPosition, btnStrong, btnAddCap } = this._ui
    if (target === btnClose) Managers.mainCityMan.openUI()
    else if (target === btnPosition) Managers.positionMan.openUI()
    else if (target === btnStrong) LaterMan.getIns().openUI()
    else if (target === btnAddCap) this.askForRoom()
  }

  private typeCheck(index: number): boolean {
    // the totems are still to come
    return index !== TOTEMS || (Managers.funcMan.checkFuncOpen(FuncId.TOTEM) && LaterMan.getIns().checkOpen())
  }

  private typeSelect(index: number) {
    if (index < 0) return
    const { box0, box1, list0Camp, list1Camp } = this._ui,
      camps = index === ROSTER ? list0Camp : list1Camp
    this._openType = index
    box0.visible = index === ROSTER
    box1.visible = !box0.visible
    camps.selectedIndex = -1
    camps.selectedIndex = 0
  }

  private freshRoster() {
    if (!this.isOpen) return
    const { list0Camp, list0Hero, noAnythingBox } = this._ui,
      camp = list0Camp.selectedIndex
    list0Hero.array = HeroUtil.sort(this.data.bag.hero.list.filter(({ baseTpl }) => !camp || baseTpl.camp === camp))
    list0Hero.scrollTo(0)
    noAnythingBox.visible = !list0Hero.array!.length
    this.freshCapacity()
  }

  private freshLooks() {
    if (this.isOpen) this._ui.list0Hero.refresh()
  }

  private freshCapacity() {
    const { list, capacity } = this.data.bag.hero
    this._ui.labCapacity.text = `${list.length}/${capacity}`
  }

  private freshHandbook(camp: number) {
    const { list1Hero } = this._ui
    this._tjList ??= TplMan.getTplInfo(TplName.HERO, null, { tjShow: 1 })!.map(baseTpl => {
      const { id: tid, maxLevel: level, maxGrade: grade } = baseTpl
      return { type: ItemType.HERO, tid, baseTpl, level, grade }
    })
    list1Hero.array = this._tjList
      .filter(({ baseTpl }) => baseTpl.camp === camp)
      .sort((a, b) => a.baseTpl.star - b.baseTpl.star || a.tid - b.tid)
    list1Hero.scrollTo(0)
  }

  private openHero(hero: HeroData) {
    if (hero.isFetterHero) return Managers.noticeMan.showNotice('该英雄是副将，不可操作')
    Logger.log('你正在观察英雄：', hero.tid)
    HeroDetailMan.getIns().openByHero(hero.idHex, this._ui.list0Camp.selectedIndex)
  }

  /** Offers more room for heroes. The server knows whether the player can pay. */
  private askForRoom() {
    const { getGlobalValue } = TplMan,
      steps = Math.floor(this.data.bag.hero.expandTimes / getGlobalValue(GlobalId.HERO_SLOT_TIMES)),
      price = getGlobalValue(GlobalId.HERO_SLOT_PRICE) + steps * getGlobalValue(GlobalId.HERO_SLOT_PRICE_STEP),
      question = `是否花费${price}${WealthType.toName(WealthType.M1)}扩充${getGlobalValue(GlobalId.HERO_SLOT_NUM)}个英雄位置数量上限？`
    MsgBoxMan.show(question, sure => sure && this.sendMsg(BagMsg.ADD_CAPACITY_REQ, { type: ItemType.HERO }))
  }

  /** Compares a hero before and after a message. What is told of a hero that the player no longer has is left alone. */
  private tellRise(body: { _idHex?: string; heroIdHex?: string }, apply: () => void) {
    const hero = this.data.bag.hero.getItem(body._idHex ?? body.heroIdHex)
    if (!hero) return
    const { level } = hero,
      power = HeroUtil.getCP(hero)
    apply()
    const gain = HeroUtil.getCP(hero) - power
    if (hero.level > level) SoundMan.playSound('se_hero_levelup.wav')
    if (gain > 0) AddCPMan.getIns().show(power, gain)
  }

  /** Whether one of those who fight in the story can be improved. */
  private checkDot() {
    const on = PositionStore.getAdvHeroDataArr().some(HeroUtil.canOprateBetter)
    RedDotMan.setDot(DotId.HERO_TAB, this, on)
    RedDotMan.setDot(DotId.HERO_ENTER, DotId.HERO_TAB, on)
  }
}
