import type { Samples } from '../../../src/protocol/tables'

/** What tokens buy, and the gifts of summer days. */
export const tokens = {} satisfies Samples
