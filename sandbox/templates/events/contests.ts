import type { Samples } from '../../../src/protocol/tables'

/** Contests and tasks. */
export const contests = {} satisfies Samples
