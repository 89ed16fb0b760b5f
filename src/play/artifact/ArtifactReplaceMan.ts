import { answer, type Callback } from '../../engine'
import { PopupMan, type Taps } from '../../frame/PopupMan'
import { single } from '../../frame/single'
import { GameAction } from '../action/GameAction'
import { ArtifactStore } from './ArtifactStore'

/** The behaviour that leads to all artifacts. */
const ARTIFACTS = 48

/** Chooses the artifact of a line-up. */
export class ArtifactReplaceMan extends PopupMan<'ArtifactReplace'> {
  static readonly getIns = single(() => new ArtifactReplaceMan('ArtifactReplace'))
  private tid = -1
  private chosen?: Callback<[tid: number]>
  protected override taps = (): Taps<'ArtifactReplace'> => ({ btnGet: () => GameAction.do(ARTIFACTS) })

  /** `tid`: what the line-up carries, -1 for none. `chosen` gets the artifact to carry, or -1 for none. */
  openUseTid(tid: number, chosen: Callback<[tid: number]>): void {
    this.tid = tid
    this.chosen = chosen
    this.openUI()
  }

  override draw() {
    const { artifactList, noAnythingBox, btnGet } = this._ui,
      own = ArtifactStore.allArtifactArr.filter(ArtifactStore.isOneOk),
      choose = (tid: number) => this.choose(tid)
    artifactList.array = own.map(tid => ({ tid, isUsed: tid === this.tid, choose }))
    noAnythingBox.visible = btnGet.visible = !own.length
  }

  private choose(tid: number) {
    const { chosen } = this
    this.closeUI()
    answer(chosen, tid)
  }
}
