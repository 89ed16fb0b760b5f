/*
 * Fills a video cell as its base class does, then titles it from the recording's story, which must
 * be present: difficulty 1 and level 1 give 录像(普通)-1关.
 */
import { TplMan } from '../../frame/tpl/TplMan'
import type { VideoEntry } from '../../protocol'
import { TplName } from '../../protocol/tables'
import { VideoCell } from '../video/VideoCell'

/** A recorded fight for a level of the expedition. */
export class ExpeditionVideoProfileCell extends VideoCell {
  protected override fill(entry: VideoEntry): void {
    const { subType = 0, combat } = entry.data.replayProfile.story!,
      difficulty = TplMan.getTplInfo(TplName.EXPEDITION_DIFF, subType)?.name
    super.fill(entry)
    this.set('replayProfileName', { text: `录像(${difficulty})-${combat}关` })
  }
}
