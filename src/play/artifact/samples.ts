/** How to open the popups about artifacts, by the names of their screens. */
import { ArtifactAllMan } from './ArtifactAllMan'
import { ArtifactDataMan } from './ArtifactDataMan'
import { ArtifactGetMan } from './ArtifactGetMan'
import { ArtifactReplaceMan } from './ArtifactReplaceMan'
import { ArtifactSealMan } from './ArtifactSealMan'
import { ArtifactStore } from './ArtifactStore'

/**
 * Each function here opens one artifact popup with fixed arguments, and nothing in it runs until
 * it is called. Only the one for replacing writes to the store first.
 */
export const ArtifactAll = () => ArtifactAllMan.getIns().openUI()
export const ArtifactData = () => ArtifactDataMan.getIns().openTidData(1, 1)
export const ArtifactGet = () => ArtifactGetMan.getIns().openTidUI(1)
export function ArtifactReplace() {
  // The spread keeps the other fields of both artifacts and overrides just these three.
  for (const tid of [1, 2]) ArtifactStore.updateItem({ ...ArtifactStore.getArtifactById(tid), enabled: true, level: 20, skillLevel: 10 })
  ArtifactReplaceMan.getIns().openUseTid(2, () => {})
}
export const ArtifactSeal = () => ArtifactSealMan.getIns().openTidSeal(1)
