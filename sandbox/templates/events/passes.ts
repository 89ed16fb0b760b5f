import type { Samples } from '../../../src/protocol/tables'

/** Steps and tasks of the battle passes. */
export const passes = {} satisfies Samples
