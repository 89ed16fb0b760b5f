/*
 * Celebrates what idling or a quick fight has paid: the caller hands a Profit to show, and fill
 * writes the level, the experience, the time and the items from it.
 */
import { single } from '../../frame/single'
import { TplMan } from '../../frame/tpl/TplMan'
import { TimeUtil } from '../../frame/util/TimeUtil'
import type { Profit } from '../../protocol'
import { FuncId } from '../../protocol/FuncId'
import { TplName } from '../../protocol/tables'
import { CelebrationMan } from '../common/CelebrationMan'

const MINUTE = 60_000

/** What idle time or a quick fight has paid. */
export class AdvProfitMan extends CelebrationMan<'AdvProfit', Profit> {
  static readonly getIns = single(() => new AdvProfitMan('AdvProfit'))
  protected override sound = 'se_gift.wav'

  show(profit: Profit): void {
    this.celebrate(profit)
  }

  protected override fill({ funcId, level, exp, times, reward }: Profit) {
    const { backImage, labLv, labExp, pbExp, labTime, listRwd } = this._ui,
      need = TplMan.getTplInfo(TplName.LEVEL, level)?.exp
    // The picture of the title tells a quick fight from idle time.
    backImage.skin = `common/Title_${funcId === FuncId.ADVENTURE_QUICK ? 8 : 6}.png`
    labLv.text = `Lv.${level}`
    // the highest level needs no more
    labExp.text = need ? `${exp}/${need}` : `${exp}`
    // With no need for a further level the bar is full, which also avoids dividing by nothing.
    pbExp.value = need ? exp / need : 1
    // The times are minutes: 480 show as 08:00:00.
    labTime.text = TimeUtil.getCdTimeStrByMs(times * MINUTE)
    this.reveal(listRwd, reward.items)
  }

  protected override afterClose() {
    this._ui.listRwd.hideEffect()
  }
}
