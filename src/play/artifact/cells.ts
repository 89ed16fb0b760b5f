/** The classes that layouts name by their paths. */
export { ArtifactReplaceCell as 'play/artifact/ArtifactReplaceCell' } from './ArtifactReplaceCell'
export { ArtifactTaskCell as 'play/artifact/ArtifactTaskCell' } from './ArtifactTaskCell'
