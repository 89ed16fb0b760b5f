/** After which time a limit counts anew. The goods of shops count their periods otherwise: see the time types of `TimeUtil`. */
export const LimitPeriod = {
  PERMANENT: 0,
  DAY: 1,
  WEEK: 2,
  MONTH: 3,
} as const
