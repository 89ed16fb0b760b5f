import type { Samples } from '../../../src/protocol/tables'

/** Rare souls, and skins for a time. */
export const souls = {} satisfies Samples
