/*
 * Shows one hero out of a list, with arrows that lead to its neighbours. Both ways of opening end
 * in the heroIndex setter, which builds a HeroData from the entry and has fill draw figure,
 * attributes, power and skills. The setter writes to the view and the stage, so openUI comes
 * before it.
 */
import { BaseMan, type Taps } from '../../frame/BaseMan'
import { HeroData } from '../../frame/data/HeroData'
import { JobType } from '../../frame/def/JobType'
import { SoundMan } from '../../frame/SoundMan'
import { single } from '../../frame/single'
import { TplMan } from '../../frame/tpl/TplMan'
import { ItemType } from '../../protocol'
import { TplName } from '../../protocol/tables'
import { SkillCell } from '../skill/SkillCell'
import { HeroStage } from './HeroStage'
import type { HandbookEntry } from './HeroTJCell'
import { HeroUtil } from './HeroUtil'

/** What the hero is worth by itself, whoever owns it. */
const BY_ITSELF = { jobSkillArg: 'ignore', activeLevelArg: 'ignore', totemArg: 'ignore', titleArg: 'ignore', skinArg: 'ignore' } as const
/**
 * Width that one grade takes in the list: a maxGrade of 6 would give 6 * 35 = 210.
 */
const PIP = 35

/** A hero of the handbook as far as it can be raised. */
export class HeroTJDetailMan extends BaseMan<'HeroTJDetail'> {
  static readonly getIns = single(() => new HeroTJDetailMan('HeroTJDetail'))
  private _heroList: readonly HandbookEntry[] = []
  private _heroIndex = -1
  private _heroData!: HeroData
  private stage!: HeroStage

  /** Opens one entry; the arrows lead through the others. */
  openByHero(list: readonly HandbookEntry[], index: number): void {
    this.openUI()
    this._heroList = list
    // Without this reset, opening a new list at the index shown last would count as no change, and
    // the former hero would stay on screen.
    this._heroIndex = -1
    this.heroIndex = index
  }

  /** Opens a hero alone, as far as he can be raised. */
  showHero(tid: number): void {
    // An id without a row opens nothing. Otherwise the list has one entry, which disables both
    // arrows.
    const baseTpl = TplMan.getTplInfo(TplName.HERO, tid)
    if (baseTpl) this.openByHero([{ type: ItemType.HERO, tid, baseTpl, level: baseTpl.maxLevel, grade: baseTpl.maxGrade }], 0)
  }

  get heroIndex(): number {
    return this._heroIndex
  }
  set heroIndex(index: number) {
    const entry = this._heroList[index]
    // Stepping past either end finds no entry and changes nothing, so the arrows need no check of
    // their own.
    if (!entry || index === this._heroIndex) return
    this._heroIndex = index
    this._ui.imgPrev.disabled = index === 0
    this._ui.imgNext.disabled = index === this._heroList.length - 1
    this._heroData = new HeroData(entry)
    this.fill(this._heroData)
  }

  protected override initUI() {
    this.setLayer(0, 1)
    this.stage = new HeroStage(this._ui)
  }

  protected override taps(): Taps<'HeroTJDetail'> {
    return {
      // The decrement reads the getter and writes through the setter, which redraws the screen.
      imgPrev: () => this.heroIndex--,
      imgNext: () => this.heroIndex++,
      btnSound: () => SoundMan.playUIVoice(this._heroData.baseTpl.sound),
    }
  }

  private fill(hero: HeroData) {
    const { _ui: ui } = this,
      { sound, character, maxGrade, maxLevel, job, skill } = hero.baseTpl,
      attrs = HeroUtil.getAttr(hero, BY_ITSELF)
    this.stage.show(hero, 34)
    ui.btnSound.visible = sound !== '0'
    ui.labCharacter.text = `特点：${character}`
    ui.listGrade.width = maxGrade * PIP
    ui.labLevel.text = `${maxLevel}/${maxLevel}`
    ui.imgJob.skin = JobType.toSkin(job)
    ui.listAttr.array = HeroUtil.getMainAttrs(attrs)
    // Takes the attributes reckoned above, so that the power rests on the same figures as the
    // list, without the owner's bonuses.
    ui.labCP.text = HeroUtil.getCP(hero, attrs)
    ui.listSkill.array = SkillCell.getSkills(skill)
  }
}
