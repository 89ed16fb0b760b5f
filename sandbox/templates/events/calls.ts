import type { Samples } from '../../../src/protocol/tables'

/** Calls for a chosen hero. */
export const calls = {} satisfies Samples
