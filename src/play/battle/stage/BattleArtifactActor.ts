import type { BattleArtifact } from '../script/BattleArtifact'
import { EffectAnim } from './EffectAnim'

/** An artifact that floats beside the battlefield. */
export class BattleArtifactActor extends EffectAnim {
  data!: BattleArtifact

  init(artifact: BattleArtifact) {
    this.data = artifact
  }
}
