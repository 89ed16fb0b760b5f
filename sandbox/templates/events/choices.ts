import type { Samples } from '../../../src/protocol/tables'

/** Super gifts, packs whose contents are chosen, what boss money becomes. */
export const choices = {} satisfies Samples
