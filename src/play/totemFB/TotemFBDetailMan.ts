/*
 * Shows one sanctuary at a time, either as a list of levels or as the fight going on in the trial.
 * show sets the type before opening, since afterOpen picks the pictures, texts and scroll position
 * by it. Which of the two faces is visible depends on whether a fight of the trial is being
 * watched, and is checked on drawing and whenever the battle screen opens or closes.
 */
import { BaseMan, type Hears, type Taps } from '../../frame/BaseMan'
import { GameCmd } from '../../frame/GameCmd'
import { single } from '../../frame/single'
import { TplMan } from '../../frame/tpl/TplMan'
import { CampType } from '../../frame/util/CampType'
import { type Body, TotemFBMsg } from '../../protocol'
import { FuncId } from '../../protocol/FuncId'
import { type Row, TplName } from '../../protocol/tables'
import { FightOwner } from '../battle/FightOwner'
import { Managers } from '../Managers'
import { SkillCell } from '../skill/SkillCell'
import { TotemFBData } from './TotemFBData'

/** The beast of a sanctuary and the levels on which it waits; fights play before its ground. */
export class TotemFBDetailMan extends BaseMan<'TotemFBDetail'> {
  static readonly getIns = single(() => new TotemFBDetailMan('TotemFBDetail'))
  private type = 1
  private readonly fights = new FightOwner<Body<'86.8'>>(this, {
    owns: funcId => funcId === FuncId.TOTEM_FB,
    platform: () => this._ui.platform,
    // The ground follows the fight's own subType and not the sanctuary last opened here, as the
    // two may differ; a fight without one gets the ground of type 1.
    ground: ({ subType }) => TotemFBDetailMan.getBattleBg(subType ?? 1),
  })

  static getBattleBg(subType: number): string {
    return `common/${bossOf(subType).bg}.jpg`
  }

  show(type: number): void {
    this.type = type
    this.openUI()
  }

  protected override hears(): Hears {
    // Other screens opening or closing do not matter, and while this one is closed nothing is
    // touched; afterOpen draws the right face later.
    const faceOf = ({ uiName }: { uiName: string }) => uiName === 'Battle' && this.isOpen && this.showFace()
    return {
      // A sweep has no fight to play, so its result is not handed to the fight owner.
      [TotemFBMsg.RESULT_REC]: result => !result.mop && this.fights.end(result),
      [GameCmd.OPEN_UI]: faceOf,
      [GameCmd.CLOSE_UI]: faceOf,
    }
  }

  protected override taps(): Taps<'TotemFBDetail'> {
    return { btnBuy: () => TotemFBData.tries.buy() }
  }

  override draw() {
    const passLevel = TotemFBData.getPassLevel(this.type)
    this._ui.leftTimes.text = TotemFBData.leftTimes
    this._ui.listLevel.array = TotemFBData.levelsOf(this.type).map(tpl => ({ tpl, passLevel }))
    this.showFace()
  }

  protected override initUI() {
    this.setLayer(0)
  }

  /** On the next level. */
  protected override afterOpen() {
    const { imgBg, imgBoss, imgCamp, imgName, buffDesc, bossSkill, listLevel } = this._ui,
      { pic, camp, weak, heroId } = bossOf(this.type),
      stronger = strongerIn(this.type)
    imgBg.skin = TotemFBDetailMan.getBattleBg(this.type)
    imgBoss.skin = `icon/${pic}.png`
    imgCamp.skin = `icon/camp${camp}.png`
    imgName.skin = `icon/totemName${this.type}.png`
    // The second line appears just for a boss with a weak camp.
    buffDesc.text = weak ? `${stronger}\n${CampType.getName(weak)}族英雄伤害降低` : stronger
    bossSkill.array = SkillCell.getSkills(TplMan.getTplInfo(TplName.HERO, heroId)!.skill)
    this.draw()
    // The index counts from 0 and levels from 1, so with 3 levels cleared index 3 is level 4, the
    // next to fight. The list must be filled by draw first.
    listLevel.scrollTo(TotemFBData.getPassLevel(this.type))
  }

  /** The levels, or the fight: that may be one of another sanctuary. */
  private showFace() {
    const { battleMan } = Managers,
      isFighting = battleMan.checkWatching(FuncId.TOTEM_FB)
    this._ui.battle.visible = isFighting
    // Takes the type from the running fight, so a fight of sanctuary 1 keeps its text while
    // sanctuary 2 is open.
    if (isFighting) this._ui.buffDesc1.text = strongerIn(battleMan.play?.origin.story?.subType ?? 1)
    this._ui.panel.visible = !isFighting
  }
}

const bossOf = (type: number): Row<'TOTEM_FB_BOSS'> => TplMan.getTplInfo(TplName.TOTEM_FB_BOSS, type)!
const strongerIn = (type: number) => `${CampType.getName(bossOf(type).strong)}族英雄伤害提高`
