/*
 * Shows how far the server is towards its next target and what that brings. The list of targets
 * comes with the event's own data, while the server's points come in a separate message, requested
 * at each opening. The picture of the reward leads to the window with all targets.
 */
import { ItemUtil } from '../../frame/util/ItemUtil'
import { CombinedSerMsg } from '../../protocol'
import { FuncId } from '../../protocol/FuncId'
import { event } from '../activity/event'
import { ProgBarBox } from '../common/ProgBarBox'
import { TopBtnId } from '../mainCity/TopBtnId'
import { isWaiting } from '../offer/quests'
import { findRow } from '../offer/rows'
import { DotId } from '../redDot/DotId'
import { ComSerTargetPrizeMan } from './ComSerTargetPrizeMan'

/** What the whole server reaches together. */
export class ComSerTargetMan extends event('ComSerTarget', {
  funcId: FuncId.COMSER_TARGET,
  dots: [DotId.COMSER_TARGET_ENTER, DotId.COMSER_ENTER],
  button: TopBtnId.COMSER,
  data: CombinedSerMsg.TARGET_DATA_REC,
  read: record => record,
}) {
  /** The points of the whole server. */
  private point = 0

  protected override hears() {
    // Spreading the inherited handlers first keeps them working beside the one for the points.
    return { ...super.hears(), [CombinedSerMsg.SRVDATA_REC]: ({ point }: { point: number }) => void (this.point = point) }
  }

  protected override taps = () => ({ rwdImage: () => ComSerTargetPrizeMan.getIns().openUI() })

  protected override afterOpen() {
    this.sendMsg(CombinedSerMsg.SRVDATA_REQ)
  }

  /** The next target, or the last one when all are reached. */
  override draw() {
    const { progBox, listRwd, dotPrize } = this._ui,
      { list } = this.srvData!,
      { tid, num } = list.find(({ done }) => !done) ?? list.at(-1)!,
      { num: target, rwd } = findRow('COM_SER_TARGET', tid)!
    // Takes the higher count: num 1200 and point 1500 show 1500. Before the points arrive, point
    // is 0 and num stands.
    progBox.dataSource = ProgBarBox.getProgBarData(Math.max(num, this.point), target, false)
    listRwd.array = ItemUtil.splitStr2Arr(rwd)
    dotPrize.visible = this.ready
  }

  protected override get ready(): boolean {
    return this.srvData!.list.some(isWaiting)
  }
}
