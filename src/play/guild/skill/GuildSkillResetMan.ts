/*
 * Asks for confirmation before one job's guild skill is reset, showing the price and what comes
 * back. The job is stored before the page opens, because both drawing and the confirm button use
 * it. So the page has to be opened through openJobReset, or it would treat the job of the last
 * time.
 */
import type { Taps } from '../../../frame/PopupMan'
import { single } from '../../../frame/single'
import { TplMan } from '../../../frame/tpl/TplMan'
import { StrUtil } from '../../../frame/util/StrUtil'
import { WealthType } from '../../../frame/util/WealthType'
import { ItemType } from '../../../protocol'
import { GlobalId } from '../../../protocol/GlobalId'
import { TplName } from '../../../protocol/tables'
import { holdBack } from '../../common/holdBack'
import { Managers } from '../../Managers'
import { GuildPopMan } from '../GuildPopMan'
import { MyGuildStore } from '../MyGuildStore'

/** Texts of the first reset of a job, and of later ones. */
const FIRST = 129,
  LATER = 131,
  /** Seconds. */
  THOUGHT = 5

/** Gives back most of what a guild skill has cost, after some seconds of thought. */
export class GuildSkillResetMan extends GuildPopMan<'GuildSkillReset'> {
  static readonly getIns = single(() => new GuildSkillResetMan('GuildSkillReset'))
  private nowJob = 1

  openJobReset(job: number): void {
    this.nowJob = job
    this.openUI()
  }

  protected override taps(): Taps<'GuildSkillReset'> {
    return {
      btnSure: () => {
        Managers.guildMan.resetGuildSkill(this.nowJob)
        this.closeUI()
      },
      btnCancel: () => this.closeUI(),
    }
  }

  protected override afterOpen() {
    // Runs at each opening, so closing the page and coming back starts the countdown again.
    holdBack(this._ui.btnSure, '重置', THOUGHT, '确定重置')
  }

  override draw() {
    // The price from the level's row holds only if there is one and the job has been reset before.
    // Otherwise the text and the global price of a first reset are used.
    const { level, M0, P2, resetTime } = MyGuildStore.getMyJobSkill(this.nowJob),
      price = TplMan.getTplInfo(TplName.GUILD_SKILL, level)?.resetm1,
      [tip, cost] = price && resetTime ? [LATER, price] : [FIRST, TplMan.getGlobalValue(GlobalId.GUILD_RESET_PRICE, 1)],
      back = (tid: number, spent: number, share: number) => ({
        type: ItemType.WEALTH,
        tid,
        num: Math.floor(spent * TplMan.getGlobalValue(share, 2)),
      })
    this._ui.resetTip.innerHTML = StrUtil.replaceDS(StrUtil.getHtmlExplainTipById(tip), [cost])
    // Shares are rounded down: of 366 spent at a share of 0.8, which is 292.8, 292 come back.
    this._ui.getList.array = [back(WealthType.M0, M0, GlobalId.GUILD_RESET_M0), back(WealthType.P2, P2, GlobalId.GUILD_RESET_P2)]
  }
}
