/** How to open the screens that show a given hero, by their names. */
import { HeroData } from '../../frame/data/HeroData'
import { GameData } from '../../frame/GameData'
import { LogicModule } from '../../frame/LogicModule'
import { type HeroRecord, MasterMsg, TotemMsg } from '../../protocol'
import { Managers } from '../Managers'
import { SkillPreviewMan } from '../skill/SkillPreviewMan'
import { SkillTipsMan } from '../skill/SkillTipsMan'
import { HeroAttrDetailMan } from './HeroAttrDetailMan'
import { HeroAttrMan } from './HeroAttrMan'
import { HeroChongShengMan } from './HeroChongShengMan'
import { HeroDetailMan } from './HeroDetailMan'
import { HeroEquipOnMan } from './HeroEquipOnMan'
import { HeroMaterialMan } from './HeroMaterialMan'
import { HeroNewSkillMan } from './HeroNewSkillMan'
import { HeroObserveMan } from './HeroObserveMan'
import { HeroTJDetailMan } from './HeroTJDetailMan'
import { HeroUpGradeMan } from './HeroUpGradeMan'
import { HeroUpGradeSuccMan } from './HeroUpGradeSuccMan'
import { HeroUpStarSuccMan } from './HeroUpStarSuccMan'
import { HeroUtil } from './HeroUtil'
import { HeroyokeMan } from './HeroyokeMan'
import { TalentLearnMan } from './talent/TalentLearnMan'
import { TalentUpMan } from './talent/TalentUpMan'
import { TotemAttrMan } from './totem/TotemAttrMan'
import { TotemGradeUp as TotemGradeUpMan } from './totem/TotemGradeUp'
import { TotemTipsMan } from './totem/TotemTipsMan'

/**
 * Looks for the first hero in HeroUtil's order that is no fetter hero and has ten stars or more.
 * The `!` counts on the bag holding one; without it the callers fail on undefined.
 */
const strongest = () => HeroUtil.sort(GameData.getIns().bag.hero.list).find(hero => !hero.isFetterHero && hero.baseTpl.star > 9)!

export const HeroAttr = () => HeroAttrDetailMan.getIns().show(strongest())
export const HeroDetail = () => HeroDetailMan.getIns().openByHero(strongest().idHex)
/** The other pages of a hero. */
const page =
  (index: number, star = 0) =>
  () => {
    // The star must match exactly, and without a match the strongest hero stands in. So page(1, 7)
    // takes the first hero of seven stars in the bag, or else one of at least ten.
    const { list } = GameData.getIns().bag.hero
    // Runs before the screen opens, so that whatever the message changes is in place for the first
    // drawing.
    LogicModule.exeMsg(MasterMsg.LEVEL_EXP_REC, { level: 60, exp: 0 })
    HeroDetailMan.getIns().openByHero((list.find(({ baseTpl }) => baseTpl.star === star) ?? strongest()).idHex)
    // Set after opening, so that it overrides the tab that the screen begins with.
    HeroDetailMan.getIns().uiView.tabType.selectedIndex = index
  }
export const HeroStar = page(1, 7)
export const HeroStarTop = page(1)
export const HeroTalent = page(2)
/**
 * Ten stars are one short of the eleven that the lock of the second talent slot names.
 */
export const HeroTalentLocked = page(2, 10)
export const HeroSoul = page(3)
export const HeroFetter = page(4)
export const HeroFetterOne = page(4, 10)
export const HeroMaterial = () => {
  const { list } = GameData.getIns().bag.hero
  // Offers the last nine heroes, or fewer in a small bag, with two ticked of the four that are
  // asked for. Confirming changes nothing.
  HeroMaterialMan.getIns().show(
    list.slice(-9).map((heroData, i) => ({ heroData, selected: i < 2 })),
    55,
    4,
    () => {},
  )
}
/**
 * The id of the star before goes in ahead of the present tid, so the hero looks as if it had just
 * risen.
 */
export const HeroUpStarSucc = () => {
  const { idHex, tid, baseTpl } = strongest()
  HeroUpStarSuccMan.getIns().show(idHex!, baseTpl.preStarId, tid)
}
/**
 * Compares the hero at two neighbouring grades; the `!` counts on a skill that opens between them.
 */
export const HeroNewSkill = () =>
  HeroNewSkillMan.getIns().show(HeroUtil.getNewSkill(strongest().as({ grade: 1 }), strongest().as({ grade: 2 }))!)
export const HeroTJDetail = () => {
  // The list handed over below belongs to this screen's view, so the screen must be open first.
  Managers.heroMan.openByType(1)
  HeroTJDetailMan.getIns().openByHero(Managers.heroMan.uiView.list1Hero.array!, 3)
}
/**
 * The skill field joins several ids with '#', and the second one is taken: '11#22#33' would give
 * 22.
 */
export const SkillTips = () => SkillTipsMan.show({ tid: Number(strongest().baseTpl.skill.split('#')[1]), heroData: strongest() })
export const SkillPreview = () => SkillPreviewMan.getIns().openTab(2)
export const TalentLearn = () => {
  // as if it knew nothing
  const { tid, idHex } = strongest()
  // The new hero carries no talents over from the owned one, so the slot counts as empty. It still
  // needs the id of an owned hero, because the popup closes when the bag doesn't know it.
  TalentLearnMan.getIns().show(0, Object.assign(new HeroData({ tid }), { idHex }))
}
/**
 * The popup reads the talent from the bag and closes at once if the hero has none at this
 * position.
 */
export const TalentUp = () => TalentUpMan.getIns().show(1, strongest())
export const TalentUpMax = () => TalentUpMan.getIns().show(0, strongest())
export const HeroObserve = () => HeroObserveMan.getIns().show(strongest())
/** Somebody else's hero, as the server would send it. */
const foreign = () => {
  // The computed attributes are wrapped in the shape of a server record; the cast covers the
  // fields that are left out.
  const { origin } = strongest(),
    raw = HeroUtil.getAttr(strongest()),
    attr = { total: { raw } } as HeroRecord['attr']
  // The order matters: attr and power come after the spread and so replace those of the player's
  // own record.
  return new HeroData({ ...origin, attr, power: 98765 })
}
const heroBg = {
  heroIdHex: '',
  guildSkillJob: 2,
  guildSkillLevel: 3,
  guildSkillLightTime: 2,
  totemCamp: 5,
  totemLevel: 12,
  totemGrade: 1,
  starChartLightTime: 0,
}
export const HeroObserveForeign = () => HeroObserveMan.getIns().show(foreign(), heroBg)
export const HeroAttrForeign = () => HeroAttrMan.getIns().show(foreign(), heroBg)
export const Heroyoke = () => HeroyokeMan.getIns().show(1, strongest())
export const HeroEquipOn = () => HeroEquipOnMan.getIns().show(null, 1, strongest())
export const HeroEquipOnEmpty = () => HeroEquipOnMan.getIns().show(null, 1, GameData.getIns().bag.hero.list[1])
export const HeroChongSheng = () => HeroChongShengMan.getIns().show(strongest())
/**
 * Camps count from 1 but the list from 0, so camp 3 selects index 2. The screen is opened first
 * because both selections are made on its view.
 */
const totems = (tab: number, camp: number) => () => {
  Managers.heroMan.openByType(2)
  Managers.heroMan.uiView.list2Camp.selectedIndex = camp - 1
  Managers.heroMan.uiView.tab2Type.selectedIndex = tab
}
export const HeroTotem = totems(0, 1)
export const HeroTotemGrade = totems(1, 2)
export const HeroTotemGraded = () => {
  // Hands the client a totem of grade 3 for camp 3, the camp that is opened below. A celebration
  // that this may bring up is closed before the page shows.
  LogicModule.exeMsg(TotemMsg.ONE_DATA_REC, { item: { tid: 3, level: 40, grade: 3, injectNum: 4, totalInjectNum: 0 }, isLevelUp: false })
  TotemGradeUpMan.getIns().closeUI()
  totems(1, 3)()
}
export const TotemAttr = () => TotemAttrMan.getIns().show(2, 3)
export const TotemTips = () => TotemTipsMan.getIns().show({ tid: 2, grade: 3 })
export const TotemGradeUp = () => TotemGradeUpMan.getIns().show(2, 3)
export const HeroUpGrade = () => HeroUpGradeMan.getIns().show(strongest().as({ grade: 1 }))
export const HeroUpGradeSucc = () => HeroUpGradeSuccMan.getIns().show(strongest().idHex!, 2, 3)
