import type { Samples } from '../../../src/protocol/tables'

/** What happens after servers were joined. */
export const merge = {} satisfies Samples
