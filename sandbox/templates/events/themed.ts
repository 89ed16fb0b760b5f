import type { Samples } from '../../../src/protocol/tables'

/** Brocade bags, wonderland, merit book. */
export const themed = {} satisfies Samples
