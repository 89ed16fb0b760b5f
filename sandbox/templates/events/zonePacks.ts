import type { Samples } from '../../../src/protocol/tables'

/** Packs that the whole server buys. */
export const zonePacks = {} satisfies Samples
