/*
 * Fills the celebration window for an unlocked artifact with its model, name and up to two
 * attributes. openTidUI passes the tid to celebrate of the base class, and fill turns it into what
 * shows.
 */
import { single } from '../../frame/single'
import { TplMan } from '../../frame/tpl/TplMan'
import { AttrType } from '../../frame/util/AttrType'
import { TplName } from '../../protocol/tables'
import { UIEffect } from '../../engine/anim'
import { CelebrationMan } from '../common/CelebrationMan'
import { ArtifactStore } from './ArtifactStore'

const SIZE = 0.7

/** Celebrates an artifact that is unlocked. */
export class ArtifactGetMan extends CelebrationMan<'ArtifactGet', number> {
  static readonly getIns = single(() => new ArtifactGetMan('ArtifactGet'))
  private model?: UIEffect

  openTidUI(tid: number): void {
    this.celebrate(tid)
  }

  protected override fill(tid: number) {
    const { artifactGrid, artifactName, attrNameValue0, attrNameValue1 } = this._ui,
      { name, model } = TplMan.getTplInfo(TplName.ARTIFACT_BASE, tid)!,
      attrs = ArtifactStore.getArtifactAttr(tid)
    // The model is created at the first celebration and used again later. The skin is therefore
    // set separately below, or a second artifact would show the first one's model.
    this.model ??= artifactGrid
      .addChild(new UIEffect(model, true))
      .pos(artifactGrid.width / 2, artifactGrid.height / 2)
      .scale(SIZE)
    this.model.skin = model
    artifactName.text = name
    // Where an artifact has no second attribute, the label gets undefined and the formatting isn't
    // called.
    for (const [i, label] of [attrNameValue0, attrNameValue1].entries()) label.text = attrs[i] && AttrType.toNameValueStr(attrs[i], '+')
  }
}
