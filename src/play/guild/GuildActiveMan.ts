/*
 * Draws the activity window from `MyGuildStore.active` and the level tables, and sends the request
 * for a level prize. Each `draw` rebuilds the window: level and progress first, then tasks,
 * attributes and the prize. The prize on show and the one asked for come from the same getter, so
 * they agree as long as the store does.
 */
import type { Taps } from '../../frame/PopupMan'
import { single } from '../../frame/single'
import { TplMan } from '../../frame/tpl/TplMan'
import { AttrType } from '../../frame/util/AttrType'
import { ItemUtil } from '../../frame/util/ItemUtil'
import { GuildMsg } from '../../protocol'
import { type Row, TplName } from '../../protocol/tables'
import { ProgBarBox } from '../common/ProgBarBox'
import { guildDots } from './guildDots'
import { GuildPopMan } from './GuildPopMan'
import { GuildRewardMan } from './GuildRewardMan'
import { levelRow } from './levelRow'
import { MyGuildStore } from './MyGuildStore'

/** The player's activity in his guild: its level, what that gives his heroes, its prizes, and the tasks that raise it. */
export class GuildActiveMan extends GuildPopMan<'GuildActive'> {
  static readonly getIns = single(() => new GuildActiveMan('GuildActive'))

  protected override taps(): Taps<'GuildActive'> {
    return {
      // The id is a level, that of the lowest unclaimed prize, which may lie below the present
      // level.
      btnPrizeGet: () => this.sendMsg(GuildMsg.GUILD_ACTIVE_PRIZE_ASK, { id: this.prize!.id }),
      btnPrePrize: () => GuildRewardMan.getIns().openUI(),
    }
  }

  override draw() {
    const ui = this._ui,
      { level, point, day, week, times } = MyGuildStore.active!,
      row = levelRow('GUILD_ACTIVE', level),
      next = TplMan.getTplInfo(TplName.GUILD_ACTIVE, level + 1)
    ui.activeLevelLab.text = `活跃等级:Lv.${level}`
    // Without a row for the next level the bar gives way to the tip.
    ui.activeProgBox.visible = !!next
    ui.activeProgTip.visible = !next
    // Keeps the bar's maximum from being 0 where the row asks for no points.
    ui.activeProgBox.dataSource = ProgBarBox.getProgBarData(point, row.exp || 1)
    ui.dayActiveVal.text = `${day}`
    ui.weekActiveValue.text = `${week}`
    // A task without an entry in `times` counts as 0. The rows are copied, so the shared table
    // doesn't take up `done`.
    ui.activeList.array = (TplMan.getTplInfo(TplName.GUILD_ACTIVE_TASK) ?? []).map(task => ({ ...task, done: times[task.id] ?? 0 }))
    this.showAttrs(row, next)
    this.showPrize(level)
  }

  /** A level that gives nothing yet shows what the next one will begin. */
  private showAttrs({ attr }: Row<'GUILD_ACTIVE'>, next: Row<'GUILD_ACTIVE'> | null) {
    const { nowAttrList, nextAttrBox, nextAttrList, attrArrow } = this._ui,
      later = AttrType.splitStr2Arr(next?.attr)
    // If the next level brings two attributes and this one none, two rows with the value 0 stand
    // here.
    nowAttrList.array = attr ? AttrType.splitStr2Arr(attr) : later.map(({ type }) => ({ type, value: 0 }))
    nextAttrList.array = later
    nextAttrBox.visible = attrArrow.visible = !!next
  }

  private showPrize(level: number) {
    const { levelPrizeBox, levelPrize, nextLevelPrizeTip, btnPrizeGet, dotActivePrize } = this._ui,
      { prize } = this
    levelPrizeBox.visible = !!prize
    if (!prize) return
    levelPrize.array = ItemUtil.splitStr2Arr(prize.prize)
    nextLevelPrizeTip.text = `活跃等级${prize.id}级可领`
    // At level 3 with 1 and 2 claimed, prize 3 is lit; once that is claimed too, prize 4 shows in
    // grey.
    btnPrizeGet.gray = prize.id > level
    dotActivePrize.visible = guildDots.dotActive()
  }

  /** That of the lowest level whose prize is still there. */
  private get prize(): Row<'GUILD_ACTIVE'> | undefined {
    // Takes the first match in table order, so the rows must ascend by level. Undefined when all
    // are claimed.
    return TplMan.getTplInfo(TplName.GUILD_ACTIVE)?.find(({ id }) => !MyGuildStore.active!.got.includes(id))
  }
}
