import { type Bodies, type EquipRecord, type HeroRecord, ItemType } from '../../protocol'
import { type CmdName, type DataOf, GameCmd } from '../GameCmd'
import { LogicModule } from '../LogicModule'
import { type Equip, EquipParser } from '../util/EquipParser'
import { HeroData, wear } from './HeroData'
import { ItemBag } from './ItemBag'
import { RuneBag } from './RuneBag'

/** The commands that name a hero and nothing more. */
type HeroCmd = { [C in CmdName]: { idHex: string } extends DataOf<C> ? C : never }[CmdName]

/**
 * The player's heroes. Whatever happens to a hero, its object stays the same: who compares its power before and after
 * a message, or shows the hero while everything is sent anew, looks at the right one.
 */
export class HeroStore extends ItemBag<HeroData, HeroRecord> {
  /** How many heroes there is room for, and how often that was raised. */
  capacity = 0
  expandTimes = 0

  constructor() {
    super(ItemType.HERO)
  }

  /** Whether there is no room for one more. */
  get isFull(): boolean {
    return this.list.length >= this.capacity
  }

  get maxStar(): number {
    return Math.max(0, ...this.list.map(({ baseTpl }) => baseTpl?.star ?? 0))
  }

  override init(records: HeroRecord[]): void {
    super.init(records)
    LogicModule.sendCmd(GameCmd.HERO_INIT)
  }

  override addNew(records: HeroRecord[]): void {
    super.addNew(records)
    LogicModule.sendCmd(GameCmd.HERO_ADD_NEW)
  }

  override delete(idHexList: string[]): void {
    const gone = idHexList.filter(idHex => this.getItem(idHex))
    super.delete(idHexList)
    for (const idHex of gone) LogicModule.sendCmd(GameCmd.HERO_DELETE, { idHex })
  }

  updateBase({ _idHex: idHex, tid, level, grade }: Bodies['5.1']): void {
    const hero = this.getItem(idHex)
    if (!hero) return
    const { tid: oldTid, level: oldLevel, grade: oldGrade } = hero
    Object.assign(hero, { level: level ?? oldLevel, grade: grade ?? oldGrade })
    if (tid) hero.updateTid(tid)
    LogicModule.sendCmd(GameCmd.HERO_BASE_CHANGE, idHex)
    if (hero.level !== oldLevel) LogicModule.sendCmd(GameCmd.HERO_LEVEL_CHANGE, { idHex, oldLevel, newLevel: hero.level })
    if (hero.grade !== oldGrade) LogicModule.sendCmd(GameCmd.HERO_GRADE_CHANGE, { idHex, oldGrade, newGrade: hero.grade })
    if (hero.tid !== oldTid) LogicModule.sendCmd(GameCmd.HERO_TID_CHANGE, { idHex })
  }

  equipOn({ heroIdHex, equipList }: Bodies['5.12']): void {
    this.patch(heroIdHex, GameCmd.HERO_EQUIP_ON, ({ equipDic }) => {
      for (const equip of equipList) putOn(equipDic, equip)
    })
  }

  equipOff({ heroIdHex, posList }: Bodies['5.14']): void {
    this.patch(heroIdHex, GameCmd.HERO_EQUIP_OFF, ({ equipDic }) => {
      for (const part of posList) delete equipDic[part]
    })
  }

  equipRefine(body: Bodies['12.12']): void {
    this.changeEquip(body, GameCmd.HERO_EQUIP_REFINE)
  }

  equipRecast(body: Bodies['12.22']): void {
    this.changeEquip(body, GameCmd.HERO_EQUIP_RECAST)
  }

  equipMark(body: Bodies['12.42']): void {
    this.changeEquip(body, GameCmd.HERO_EQUIP_MARK)
  }

  runeOn({ heroIdHex, pos, rune }: Bodies['5.22']): void {
    this.patch(heroIdHex, GameCmd.HERO_RUNE_ON, ({ runeDic }) => wear(runeDic, pos, RuneBag.toRune(rune)))
  }

  runeOff({ heroIdHex, pos }: Bodies['5.24']): void {
    this.patch(heroIdHex, GameCmd.HERO_RUNE_OFF, ({ runeDic }) => delete runeDic[pos])
  }

  runeTupo(body: Bodies['5.32']): void {
    this.patch(body.heroIdHex, GameCmd.HERO_RUNE_TUPO, ({ runeDic }) => wear(runeDic, slotOf(runeDic, body), RuneBag.toRune(body.rune)))
  }

  runeLevelUp(body: Bodies['5.34']): void {
    const { heroIdHex: idHex } = body,
      worn = this.getItem(idHex)?.runeDic ?? {},
      pos = slotOf(worn, body),
      old = worn[pos]
    if (!old) return
    const rune = RuneBag.toRune(body.rune)
    wear(worn, pos, rune)
    LogicModule.sendCmd(GameCmd.HERO_RUNE_LEVEL_UP, { idHex: idHex!, rune })
    RuneBag.tellRisenSkills(old, rune)
  }

  talentUpdate({ heroIdHex, talent }: Bodies['19.8']): void {
    this.patch(heroIdHex, GameCmd.HERO_TALENT_CHANGE, ({ talentDic }) => (talentDic[talent.pos] = HeroData.toTalent(talent)))
  }

  talentForget({ heroIdHex, pos }: Bodies['19.6']): void {
    this.patch(heroIdHex, GameCmd.HERO_TALENT_CHANGE, ({ talentDic }) => delete talentDic[pos])
  }

  changeSkin({ heroIdHex, skin }: Bodies['98.94']): void {
    this.patch(heroIdHex, GameCmd.HERO_SKIN_CHANGE, hero => (hero.skin = skin))
  }

  // slots that tell of their changes themselves
  fairyOn(body: Bodies['5.302']): void {
    this.getItem(body.heroIdHex)?.takeOnFairy(body)
  }

  fairyOff(body: Bodies['5.304']): void {
    this.getItem(body.heroIdHex)?.takeOffFairy(body)
  }

  fairyLevelUp(body: Bodies['5.312']): void {
    this.getItem(body.heroIdHex)?.levelUpFairy(body)
  }

  fetterOn(body: Bodies['5.502']): void {
    this.getItem(body.heroIdHex)?.takeOnFetter(body)
  }

  fetterOff(body: Bodies['5.504']): void {
    this.getItem(body.heroIdHex)?.takeOffFetter(body)
  }

  lockStatus({ lock: { ownerObjType, ownerIdHex, ...lock } }: Bodies['10000.20']): void {
    const hero = this.getItem(ownerIdHex)
    if (!hero) return
    hero.lock = lock
    LogicModule.sendCmd(GameCmd.HERO_LOCKSTATUS, { ownerIdHex })
  }

  reborn({ hero }: Bodies['5.201']): void {
    this.patch(hero._idHex, GameCmd.HERO_REBORN, known => known.read(hero))
  }

  /** The hero falls back to fewer stars, and so becomes the hero of another row. What it wore lies in the bag again. */
  back({ hero }: Bodies['5.211']): void {
    const idHex = hero._idHex,
      known = this.getItem(idHex)
    if (!known) return
    known.read(hero)
    known.clearStar()
    LogicModule.sendCmd(GameCmd.HERO_BASE_CHANGE, idHex)
    LogicModule.sendCmd(GameCmd.HERO_TID_CHANGE, { idHex })
    LogicModule.sendCmd(GameCmd.HERO_BACK)
  }

  protected override complete(record: HeroRecord): HeroData {
    const known = this.getItem(record._idHex)
    known?.read(record)
    return known ?? new HeroData(record)
  }

  protected override idOf(hero: HeroData): string {
    return hero.idHex!
  }

  private changeEquip({ heroIdHex, equip }: { heroIdHex?: string; equip?: EquipRecord }, command: HeroCmd) {
    if (equip) this.patch(heroIdHex, command, ({ equipDic }) => putOn(equipDic, equip))
  }

  /** Changes a hero, then tells it. A hero that the player no longer has stays out of it. */
  private patch(idHex: string | undefined, command: HeroCmd, change: (hero: HeroData) => unknown) {
    const hero = this.getItem(idHex)
    if (!hero) return
    change(hero)
    LogicModule.sendCmd(command, { idHex: idHex! })
  }
}

/** Where a hero wears a rune, be it told or not. */
const slotOf = (runeDic: HeroData['runeDic'], { pos, rune }: Bodies['5.34']) =>
  pos ?? Number(Object.keys(runeDic).find(slot => runeDic[Number(slot)]._idHex === rune._idHex))

/** A piece belongs where its own row says. */
function putOn(equipDic: Record<number, Equip>, record: EquipRecord) {
  const equip = EquipParser.parseData(record)
  wear(equipDic, equip.baseTpl?.type, equip)
}
