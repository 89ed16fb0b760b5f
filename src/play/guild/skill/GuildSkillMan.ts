/*
 * Shows the guild skill of one job at a time and asks the server for its next light. The chosen
 * tab decides the job, and drawing takes level, lights and attributes from the guild store and the
 * texts and icons from tables. A tap on the light button sends a request through the guild
 * manager. When the answer reports a light, a short rest begins in which further taps bring a
 * notice.
 */
import { clock } from '../../../engine'
import type { Hears, Taps } from '../../../frame/PopupMan'
import { Screens } from '../../../frame/Screens'
import { single } from '../../../frame/single'
import { TplMan } from '../../../frame/tpl/TplMan'
import { AttrType } from '../../../frame/util/AttrType'
import { WealthType } from '../../../frame/util/WealthType'
import { GuildMsg } from '../../../protocol'
import { TplName } from '../../../protocol/tables'
import { AttrCell } from '../../common/AttrCell'
import { MoneyCellData } from '../../common/cell/MoneyCellData'
import { ExplainTipsMan } from '../../common/ExplainTipsMan'
import { Managers } from '../../Managers'
import { GuildPopMan } from '../GuildPopMan'
import { levelRow } from '../levelRow'
import { MyGuildStore } from '../MyGuildStore'
import { GuildSkillCell } from './GuildSkillCell'
import { GuildSkillResetMan } from './GuildSkillResetMan'

const RULES = 114,
  /** Ms after a light in which no other one is asked for. */
  REST = 50,
  GAP = 4

/** What the player's guild adds to his heroes, job by job, and the next of the lights that add more. */
export class GuildSkillMan extends GuildPopMan<'GuildSkill'> {
  static readonly getIns = single(() => new GuildSkillMan('GuildSkill'))
  private isLightMove = false

  protected override hears(): Hears {
    // The answer starts a rest only while the page is open and only if it tells of a light.
    return { [GuildMsg.GUILD_SKILL_ONE_REC]: ({ isLight }) => this.isOpen && isLight && this.rest() }
  }

  protected override taps(): Taps<'GuildSkill'> {
    return {
      btnLight: () => {
        if (this.isLightMove) Managers.noticeMan.showNotice('请稍后！！！')
        else Managers.guildMan.lightGuildSkill(this.nowJob)
      },
      btnReset: () => GuildSkillResetMan.getIns().openJobReset(this.nowJob),
      btnTips: () => ExplainTipsMan.showById(RULES),
    }
  }

  protected override initUI() {
    this._ui.tabType.selectHandler = () => {
      // Another job may be lit at once, so the choice of a tab ends the rest. The page is then
      // drawn later for the new job.
      this.isLightMove = false
      Screens.drawLater(this)
    }
  }

  protected override afterOpen() {
    // A rest left from the last time must not hold up the first tap, and the page starts again
    // with job 1.
    this.isLightMove = false
    this._ui.tabType.selectedIndex = 0
  }

  /**
   * Jobs count from 1 and arrays from 0, hence the - 1. The icon rows of a job are matched to the
   * boxes by their order in the table, and the lights of the level by their order in the split
   * text.
   */
  override draw() {
    const { _ui: ui, nowJob } = this,
      { level, lightTime, attr } = MyGuildStore.getMyJobSkill(nowJob),
      name = TplMan.getGlobalValue(MyGuildStore.GUILDSKILLNAME[nowJob - 1], 1),
      icons = TplMan.getTplInfo(TplName.GUILD_SKILL_ATTR)!.filter(({ job }) => job === nowJob),
      texts = levelRow('GUILD_SKILL', level),
      lights = AttrType.splitStr2Arr([texts.job0, texts.job1, texts.job2, texts.job3][nowJob - 1]),
      boxes = [ui.skillBox0, ui.skillBox1, ui.skillBox2, ui.skillBox3, ui.skillBox4, ui.skillBox5]
    ui.attrLevelLab.text = `${name}${level}重天(${level}/40)`
    // With lightTime 4, boxes 0 to 3 are lit, box 4 is marked as next and box 5 stays dark. With 6
    // all are lit and none is next.
    for (const [i, box] of boxes.entries()) box.dataSource = GuildSkillCell.getSKillData(level, lightTime > i, icons[i], lightTime === i)
    ui.skillAttrList.array = lights.map(({ type }) => AttrCell.getAttrData(type, attr.raw[type] ?? 0))
    ui.btnReset.visible = level > 1 || lightTime > 0
    // Once all six lights burn there is no entry at this index, and the undefined hides the box in
    // the ring.
    this.showNext(lights[lightTime])
    this.showCost()
    for (const [i, dot] of [ui.dotJob1, ui.dotJob2, ui.dotJob3, ui.dotJob4].entries()) dot.visible = MyGuildStore.canLightJobSkill(i + 1)
  }

  private get nowJob(): number {
    return this._ui.tabType.selectedIndex + 1
  }

  /** What the next light adds stands in the middle of the ring. */
  private showNext(next?: { type: number; value: number }) {
    const { nextAttrBox, nextLabType, nextLabValue } = this._ui
    nextAttrBox.visible = !!next
    if (!next) return
    nextLabType.text = AttrType.toName(next.type)
    nextLabValue.text = `+${AttrType.toStr(next.type, next.value)}`
    // Centres name and value as a pair, so both texts must be set before their widths are read. In
    // a box of 200 with widths 60 and 36, the name starts at (200 - 60 - 4 - 36) / 2 = 50 and the
    // value at 114.
    nextLabType.x = (nextAttrBox.width - nextLabType.width - GAP - nextLabValue.width) / 2
    nextLabValue.x = nextLabType.x + nextLabType.width + GAP
  }

  private showCost() {
    const { costBox0, costBox1, btnLight } = this._ui,
      cost = MyGuildStore.getLightCost(this.nowJob),
      canLight = MyGuildStore.canLightJobSkill(this.nowJob)
    costBox0.visible = costBox1.visible = !!cost
    if (cost) {
      costBox0.dataSource = MoneyCellData.getWealthTypeData(WealthType.M0, cost.m0, true)
      costBox1.dataSource = MoneyCellData.getWealthTypeData(WealthType.P2, cost.p2, true)
    }
    btnLight.disabled = !canLight
    // The button is disabled in two cases, and the label tells them apart: a cost that can't be
    // met, or no cost because nothing is left to light.
    btnLight.label = canLight ? '点亮' : cost ? '消耗不足' : '已满级'
  }

  private rest() {
    this.isLightMove = true
    clock.once(REST, this, () => (this.isLightMove = false))
  }
}
