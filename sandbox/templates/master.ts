/*
 * Builds 120 levels whose required experience grows quadratically, with `NaN` at the last.
 */
import type { Samples } from '../../src/protocol/tables'

const TOP_LEVEL = 120

export const master = {
  LEVEL: Array.from({ length: TOP_LEVEL }, (_, i) => ({
    level: i + 1,
    exp: i + 1 < TOP_LEVEL ? 100 + 50 * i + 9 * i * (i - 1) : Number.NaN,
  })),
} satisfies Samples
