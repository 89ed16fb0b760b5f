import { answer, type Callback } from '../../engine'
import { PopupMan } from '../../frame/PopupMan'
import { single } from '../../frame/single'
import { ArtifactStore } from './ArtifactStore'

/** Chooses the artifact of a line-up. */
export class ArtifactReplaceMan extends PopupMan<'ArtifactReplace'> {
  static readonly getIns = single(() => new ArtifactReplaceMan('ArtifactReplace'))
  private tid = -1
  private chosen?: Callback<[tid: number]>
  protected override taps = () => ({})

  /** `tid`: what the line-up carries, -1 for none. `chosen` gets the artifact to carry, or -1 for none. */
  openUseTid(tid: number, chosen: Callback<[tid: number]>): void {
    this.tid = tid
    this.chosen = chosen
    this.openUI()
  }

  override draw() {
    const { artifactList, noAnythingBox } = this._ui,
      own = ArtifactStore.allArtifactArr.filter(ArtifactStore.isOneOk),
      choose = (tid: number) => this.choose(tid)
    artifactList.array = own.map(tid => ({ tid, isUsed: tid === this.tid, choose }))
    noAnythingBox.visible = !own.length
  }

  private choose(tid: number) {
    const { chosen } = this
    this.closeUI()
    answer(chosen, tid)
  }
}
