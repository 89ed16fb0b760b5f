/*
 * Lets the player hire friends' heroes for the expedition, up to a daily limit. The list and the
 * hiring itself come from `AidMan`; this class adds the expedition's own checks, a question before
 * the hire, and the count on the screen.
 */
import { single } from '../../frame/single'
import { TplMan } from '../../frame/tpl/TplMan'
import { FuncId } from '../../protocol/FuncId'
import { GlobalId } from '../../protocol/GlobalId'
import { MsgBoxMan } from '../common/MsgBoxMan'
import { Managers } from '../Managers'
import { DotId } from '../redDot/DotId'
import { AidMan } from '../trial/AidMan'

/** Friends' heroes for the expedition: some every day, who stay until its end. */
export class ExpeditionAidMan extends AidMan<'ExpeditionAid'> {
  static readonly getIns = single(() => new ExpeditionAidMan('ExpeditionAid'))
  protected override readonly funcId = FuncId.EXPEDITION
  protected override readonly dotId = DotId.EXPEDITION_MY_AID
  /**
   * Read when the instance is made, so `Managers.expeditionMan` must exist before the first
   * `getIns`.
   */
  override checkHireHero = Managers.expeditionMan.checkHireHero
  protected override setHireHero = Managers.expeditionMan.setHireHero

  override hire(heroIdHex: string): void {
    // A function rather than a value, because the count is checked twice: now, and again in the
    // condition handed to the message box. With a limit of 3, a count of 2 passes and 3 brings the
    // notice.
    const mayHire = () => this.hired < this.most
    if (!mayHire()) Managers.noticeMan.showNotice('今日雇佣次数已用完')
    else
      MsgBoxMan.confirm(
        () => mayHire() && !this.checkHireHero(heroIdHex) && '是否确认雇佣该英雄？',
        () => super.hire(heroIdHex),
        '',
        () => heroIdHex,
      )
  }

  override draw() {
    super.draw()
    this._ui.labHireNum.text = `${this.hired}/${this.most}`
  }

  /** Today's hires, and how many a day may have. */
  private get hired(): number {
    return Managers.expeditionMan.getCanHireHeros().length
  }
  private get most(): number {
    return TplMan.getGlobalValue(GlobalId.EXPEDITION_HIRES)
  }
}
