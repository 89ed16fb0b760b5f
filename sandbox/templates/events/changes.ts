import type { Samples } from '../../../src/protocol/tables'

/** Heroes who fall back, and those who become others. */
export const changes = {} satisfies Samples
