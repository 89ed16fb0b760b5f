import type { Samples } from '../../../src/protocol/tables'

const days = ['0:1:200', '3:100022:3', '3:100001:500', '0:0:300000', '3:100071:5', '3:100022:5', '3:100053:5']

/** What happens after servers were joined. */
export const merge = {
  COM_SER_SIGN: days.map((rwd, i) => ({ day: i + 1, rwd })),
} satisfies Samples
