export const ArtifactMsg = {
  ARTIFACT_DATA_REC: '20.1',
  ARTIFACT_ONE_REC: '20.3',
  ARTIFACT_ENABELE_ASK: '20.4',
  ARTIFACT_ENABELE_REC: '20.5',
  ARTIFACT_LEVELUP_ASK: '20.11',
  ARTIFACT_LEVELUP_REC: '20.12',
  ARTIFACT_SKILLUP_ASK: '20.21',
  ARTIFACT_REFINEUP_ASK: '20.31',
  ARTIFACT_SEALUP_ASK: '20.41',
  ARTIFACT_REDO_ASK: '20.99',
} as const satisfies Record<string, keyof ArtifactBodies>

/** How far one of the player's artifacts is. */
export interface ArtifactRecord {
  tid: number
  /** It is unlocked. */
  enabled: boolean
  level: number
  /** What its levels have taken so far, since the first one. */
  levelWishValue: number
  skillLevel: number
  refineLevel: number
  sealNum: number
}

type Artifact = { tid: number }

export interface ArtifactBodies {
  /** All artifacts, then one that has changed. */
  '20.1': { data: ArtifactRecord[] }
  '20.3': { item: ArtifactRecord }
  '20.4': Artifact
  /** It is unlocked now. */
  '20.5': Artifact
  '20.11': Artifact
  /** Whether the request was carried out, and whether the level rose. */
  '20.12': { ok: boolean; levelChange: boolean }
  '20.21': Artifact
  '20.31': Artifact
  '20.41': Artifact & { num: number }
  '20.99': Artifact
}
