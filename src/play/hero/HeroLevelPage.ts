import { clock, type Label } from '../../engine'
import type { ScreenView } from '../../frame/BaseMan'
import type { HeroData } from '../../frame/data/HeroData'
import { GameData } from '../../frame/GameData'
import { LogicModule } from '../../frame/LogicModule'
import { SoundMan } from '../../frame/SoundMan'
import { TplMan } from '../../frame/tpl/TplMan'
import { AttrType } from '../../frame/util/AttrType'
import { WealthType } from '../../frame/util/WealthType'
import { HeroMsg, ItemType, SystemMsg } from '../../protocol'
import { GlobalId } from '../../protocol/GlobalId'
import { TplName } from '../../protocol/tables'
import { HeroShareMan } from '../chat/HeroShareMan'
import { EffectUtil } from '../common/EffectUtil'
import { holdChanged } from '../common/holdBack'
import { Managers } from '../Managers'
import { SkillCell } from '../skill/SkillCell'
import { LihuiMan } from '../skinWear/LihuiMan'
import { HeroAttrDetailMan } from './HeroAttrDetailMan'
import { HeroChongShengMan } from './HeroChongShengMan'
import { HeroUpGradeMan } from './HeroUpGradeMan'
import { HeroUtil } from './HeroUtil'

/** Levels that one tap may bring. */
const MOST_LEVELS = 5
/** The way of the gains that float up beside the hero, in px and ms. */
const GAIN = { x: 235, y: 350, aside: 50, up: 20, come: 250, rise: 600 }
/** From one gain to the next, and what their plate needs besides. */
const LINE = 38,
  MARGIN = 60
/** The light is drawn for the small heroes of a battle. */
const LIGHT = 2.5

/** The first page of a hero: its level and grade, what it wears and what that is worth. */
export class HeroLevelPage {
  /** The hero that shows. */
  private hero!: HeroData
  /** The level that the button asks for. */
  private _targetLevel = 0
  readonly taps = {
    btn0Up: () => this.btn0UpClick(),
    btnOnAll: () => this.equipOnAll(),
    btnOffAll: () => this.equipOffAll(),
    btnAttrDetail: () => HeroAttrDetailMan.getIns().show(this.hero),
    btnSound: () => SoundMan.playUIVoice(this.hero.baseTpl.sound),
    btnLock: () => this.changeLock(),
    btnShare: () => this.share(),
    btnSkin: () => LihuiMan.getIns().show(this.hero),
    btnReborn: () => HeroChongShengMan.getIns().show(this.hero),
  }

  constructor(private readonly ui: ScreenView<'HeroDetail'>) {}

  show(hero: HeroData): void {
    const { ui } = this,
      { sound, character, protoId, skill } = hero.baseTpl
    if (hero !== this.hero) this.hideGain()
    this.hero = hero
    ui.btnSound.visible = sound !== '0'
    ui.btnLock.skin = `img/herocut/lock${hero.lock?.manual ? 0 : 1}.png`
    ui.btnSkin.visible = !!TplMan.getTplInfo(TplName.SKIN_WEAR, protoId)
    ui.btnReborn.visible = hero.level >= TplMan.getGlobalValue(GlobalId.REBORN_LEVEL)
    ui.lab0Character.text = `特点：${character}`
    ui.list0Skill.array = SkillCell.getSkills(skill, hero)
    this.freshSlots()
    this.freshLvGrade()
    ui.list0Attr.array = HeroUtil.getMainAttrs(HeroUtil.getAttr(hero))
  }

  /** Lets light rise about the hero, and what has grown float up. */
  showGain(oldLevel: number): void {
    const { hero } = this,
      { boxLvUpAttr, boxModel } = this.ui,
      before = HeroUtil.getAttr(hero.as({ level: oldLevel }))
    let lines = 0
    for (const [i, { type, value }] of HeroUtil.getMainAttrs(HeroUtil.getAttr(hero)).entries()) {
      const gain = Math.floor(value - (before[type] ?? 0)),
        text = `${AttrType.toName(type)}+${gain}`
      boxLvUpAttr.getChildByName<Label>(`attr${i}`)!.apply({ text, visible: gain > 0, y: lines * LINE })
      if (gain > 0) lines++
    }
    boxLvUpAttr.getChildByName('plate')!.height = lines * LINE + MARGIN
    EffectUtil.showEffect('UI/lvguang', boxModel, boxModel.width / 2, boxModel.height).scale(LIGHT)
    this.hideGain()
    boxLvUpAttr.apply({ x: GAIN.x, y: GAIN.y, alpha: 0, visible: true })
    clock.tween(boxLvUpAttr, { x: GAIN.x + GAIN.aside, alpha: 1 }, GAIN.come)
    clock.tween(boxLvUpAttr, { y: GAIN.y - GAIN.up }, GAIN.rise, () => (boxLvUpAttr.visible = false), undefined, GAIN.come)
  }

  /** Nothing floats on over the next hero. */
  private hideGain() {
    const { boxLvUpAttr } = this.ui
    clock.stopTween(boxLvUpAttr)
    boxLvUpAttr.visible = false
  }

  /** What the hero wears. Slots that it could not even open with its last star are not there. */
  private freshSlots() {
    const { ui, hero: heroData } = this,
      last = HeroUtil.getLastTpl(heroData)
    for (const pos of [1, 2, 3, 4] as const) ui[`imgEquip${pos}`].dataSource = { pos, heroData }
    for (const pos of [1, 2] as const) {
      ui[`boxRune${pos}`].dataSource = { pos, heroData }
      ui[`boxFairy${pos}`].dataSource = { pos, heroData }
      ui[`boxFairy${pos}`].visible = last.star >= TplMan.getTplInfo(TplName.FAIRY_POSTION, pos)!.heroStar
    }
    ui.boxRune1.visible = last.maxLevel >= TplMan.getGlobalValue(GlobalId.RUNE_LEVEL)
    ui.boxRune2.visible = last.star >= TplMan.getGlobalValue(GlobalId.RUNE_STAR)
    ui.btnOnAll.visible = HeroUtil.canEquipBetter(heroData)
    ui.btnOffAll.visible = !ui.btnOnAll.visible
    holdChanged(ui.btnOnAll.visible, ui.btnOnAll, ui.btnOffAll)
  }

  /** Level and grade, and what the next step takes: levels up to the cap, there a grade. */
  private freshLvGrade() {
    const { ui, hero } = this,
      { maxGrade } = hero.baseTpl,
      cap = HeroUtil.getLevelCap(hero),
      isCapped = hero.level >= cap
    ui.list0MaxGrade.repeatX = maxGrade
    ui.list0Grade.visible = hero.grade > 0
    ui.list0Grade.repeatX = hero.grade
    ui.lab0Level.text = `${hero.level}/${cap}`
    ui.box0cost.visible = !isCapped
    ui.img0Max.visible = isCapped
    ui.btn0Up.visible = !isCapped || hero.grade < maxGrade
    holdChanged(isCapped, ui.btn0Up)
    if (!isCapped) return this.showOffer(cap)
    ui.btn0Up.label = '进阶'
    ui.img0UpDot.visible = HeroUtil.canGradeUp(hero)
  }

  /** Offers as many levels as the wallet covers, or the next one with what it lacks. */
  private showOffer(cap: number) {
    const { ui } = this,
      { level } = this.hero,
      { m0, heroExp } = GameData.getIns().master.wallet,
      costs = Array.from({ length: MOST_LEVELS }, (_, i) => TplMan.getTplInfo(TplName.HERO_LEVEL, level + i + 1)),
      sum = { m0: 0, heroExp: 0 }
    let count = 0
    for (const cost of costs) {
      if (!cost || level + count >= cap || sum.m0 + cost.m0 > m0 || sum.heroExp + cost.heroExp > heroExp) break
      sum.m0 += cost.m0
      sum.heroExp += cost.heroExp
      count++
    }
    const asked = count ? sum : (costs[0] ?? sum)
    this._targetLevel = level + Math.max(1, count)
    ui.btn0Up.label = count > 1 ? `升${count}级` : '升级'
    ui.img0UpDot.visible = count > 0
    ui.list0Cost.array = [`${ItemType.WEALTH}:${WealthType.HERO_EXP}:${asked.heroExp}`, `${ItemType.WEALTH}:${WealthType.M0}:${asked.m0}`]
  }

  /** The server decides: what it refuses changes nothing. */
  private btn0UpClick() {
    const { hero } = this
    if (hero.level >= HeroUtil.getLevelCap(hero)) HeroUpGradeMan.getIns().show(hero)
    else LogicModule.sendMsg(HeroMsg.LEVEL_UP_REQ, { _idHex: hero.idHex!, level: this._targetLevel })
  }

  private equipOnAll() {
    const { hero } = this,
      equipIdHexList = [1, 2, 3, 4].flatMap(part => HeroUtil.getBetterEquip(hero, part)?._idHex ?? [])
    if (equipIdHexList.length) LogicModule.sendMsg(HeroMsg.EQUIP_ON_REQ, { heroIdHex: hero.idHex!, equipIdHexList })
  }

  private equipOffAll() {
    const { idHex, equipList } = this.hero,
      posList = equipList.map(({ baseTpl }) => baseTpl.type)
    if (posList.length) LogicModule.sendMsg(HeroMsg.EQUIP_OFF_REQ, { heroIdHex: idHex!, posList })
    else Managers.noticeMan.showNotice('没有可卸下的装备')
  }

  /** Offers the hero to a chat, from right above the button. */
  private share() {
    const { btnShare } = this.ui,
      { x, y } = btnShare.localToStage(btnShare.width / 2, btnShare.height / 2)
    HeroShareMan.getIns().show(this.hero, x, y - 20)
  }

  private changeLock() {
    const { idHex, lock } = this.hero
    LogicModule.sendMsg(SystemMsg.LOCK_CHANGE_REQ, { type: ItemType.HERO, idHex: idHex!, lock: !lock?.manual })
  }
}
