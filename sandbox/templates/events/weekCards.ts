import type { Samples } from '../../../src/protocol/tables'

/** Cards of a week. */
export const weekCards = {} satisfies Samples
