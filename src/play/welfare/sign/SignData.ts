import type { Body } from '../../../protocol'
import type { Row } from '../../../protocol/tables'

/** How a day of the sign-in stands: its prize was taken, missed, is the first of the missed ones, waits today, or is still to come. */
export const SignState = { TAKEN: 0, MISSED: 1, NEXT: 2, TODAY: 3, LATER: 4 } as const
export type SignState = (typeof SignState)[keyof typeof SignState]

/** What the server last said of the sign-in. */
export const SignData = {
  record: { day: 0, got: [] } as Body<'16.3'>,

  curCfgSignType({ id }: Row<'ACTIVITY_SIGN'>): SignState {
    const { day, got } = SignData.record
    if (got.includes(id)) return SignState.TAKEN
    if (id >= day) return id === day ? SignState.TODAY : SignState.LATER
    return id === firstMissed(got) ? SignState.NEXT : SignState.MISSED
  },
}

/** Missed days are made up in their order. */
function firstMissed(got: number[]): number {
  let day = 1
  while (got.includes(day)) day++
  return day
}
