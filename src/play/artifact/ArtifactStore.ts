import type { Attr } from '../../frame/util/AttrType'
import type { ArtifactRecord } from '../../protocol'

/** How far each of the player's artifacts is. */
export const ArtifactStore = {
  records: [] as ArtifactRecord[],

  /** Whether any is unlocked. */
  haveArtifact: (): boolean => ArtifactStore.records.some(({ enabled }) => enabled),

  /** What an artifact adds to each hero of the line-up that carries it; nothing for -1, 0 or one that is not there. */
  getArtifactCpAttr: (_tid: number): Attr[] => [],
}
