import type { Samples } from '../../src/protocol/tables'
import { treasureNames } from '../art/treasures'

/** In the order of their pictures. */
const names = ['乾坤鼎', '镇妖塔', '震天钟', '开山刃', '长明灯']

export const artifact = {
  ARTIFACT_BASE: treasureNames.artifact.map((picture, i) => ({ id: i + 1, name: names[i], model: `artifact/${picture}_UI`, task: '' })),
} satisfies Samples
