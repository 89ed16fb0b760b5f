import type { Samples } from '../../../src/protocol/tables'

/** The seven-day trial carnival. */
export const carnival = {} satisfies Samples
