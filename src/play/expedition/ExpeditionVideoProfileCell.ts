import { TplMan } from '../../frame/tpl/TplMan'
import type { VideoEntry } from '../../protocol'
import { FuncId } from '../../protocol/FuncId'
import { TplName } from '../../protocol/tables'
import { Managers } from '../Managers'
import { VideoCell } from '../video/VideoCell'

/** A recorded fight for a level of the expedition. */
export class ExpeditionVideoProfileCell extends VideoCell {
  protected override readonly funcId = FuncId.EXPEDITION

  protected override fill(entry: VideoEntry): void {
    const difficulty = TplMan.getTplInfo(TplName.EXPEDITION_DIFF, Managers.expeditionMan.getChoseDiff())?.name
    super.fill(entry)
    this.set('replayProfileName', { text: `录像(${difficulty})-${entry.data.replayProfile.story?.combat}关` })
  }
}
