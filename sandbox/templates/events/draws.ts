import type { Samples } from '../../../src/protocol/tables'

/** The lucky draw, and that of the koi. */
export const draws = {} satisfies Samples
