import type { Samples } from '../../../src/protocol/tables'

/** Golden eggs and the secret box. */
export const eggs = {} satisfies Samples
