/*
 * Lays out five artifacts in fixed places, where the place with index i stands for the artifact
 * with tid i + 1. Names and pictures are set once, when the window is built, while each draw only
 * works out anew which are grey. A tap closes this window and opens the artifact's own view,
 * provided the one before it is unlocked.
 */
import { BaseMan, type Taps } from '../../frame/BaseMan'
import { single } from '../../frame/single'
import { TplMan } from '../../frame/tpl/TplMan'
import { TplName } from '../../protocol/tables'
import { GridFactory } from '../common/grid/GridFactory'
import { Managers } from '../Managers'
import { ArtifactStore } from './ArtifactStore'

/** All artifacts in their places; a tap leads to one. */
export class ArtifactAllMan extends BaseMan<'ArtifactAll'> {
  static readonly getIns = single(() => new ArtifactAllMan('ArtifactAll'))

  /** Those that are locked are grey. */
  override draw() {
    for (const [i, { place }] of this.places.entries()) place.gray = !ArtifactStore.isOneOk(i + 1)
  }

  protected override initUI() {
    this.setLayer(0, 1, 0, 2)
    for (const [i, { place, name }] of this.places.entries()) {
      // The picture ignores the mouse, as the taps are bound to the place that holds it.
      GridFactory.addArtifactGrid({ tid: i + 1 }, place).mouseEnabled = false
      name.text = TplMan.getTplInfo(TplName.ARTIFACT_BASE, i + 1)?.name
    }
  }

  protected override taps(): Taps<'ArtifactAll'> {
    return {
      artifactGrid0: () => this.lead(1),
      artifactGrid1: () => this.lead(2),
      artifactGrid2: () => this.lead(3),
      artifactGrid3: () => this.lead(4),
      artifactGrid4: () => this.lead(5),
    }
  }

  private get places() {
    const { artifactGrid0, artifactGrid1, artifactGrid2, artifactGrid3, artifactGrid4, name0, name1, name2, name3, name4 } = this._ui,
      names = [name0, name1, name2, name3, name4]
    return [artifactGrid0, artifactGrid1, artifactGrid2, artifactGrid3, artifactGrid4].map((place, i) => ({ place, name: names[i] }))
  }

  /** They are unlocked one after another. */
  private lead(tid: number) {
    // Looks at the one before, not at the artifact itself: 3 opens as soon as 2 is unlocked, even
    // while 3 is still grey. The first has none before it and opens without a check.
    if (tid > 1 && !ArtifactStore.isOneOk(tid - 1)) return Managers.noticeMan.showNotice('上一级还未激活')
    this.closeUI()
    Managers.artifactMan.openUiTid(tid)
  }
}
