import type { Row } from '../../../protocol/tables'

/** An artifact that takes part in a fight. */
export interface BattleArtifact {
  /** Its id within the script. */
  pid: number
  team: number
  /** `model` names how it looks on the artifact screen; in battles "_battle" stands for "_UI". */
  tpl: Row<'ARTIFACT_BASE'>
}
