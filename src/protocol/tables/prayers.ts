/**
 * What a prayer may bring, with the chance of each, in all 1. While an event raises the rarest souls, these come `rate` times as often,
 * and all else so much less.
 */
export function chancesOf<R extends { weight: number }>(
  rows: readonly R[],
  isRarest: (row: R) => boolean,
  rate = 1,
): (R & { chance: number })[] {
  const sum = (list: readonly R[]) => list.reduce((total, { weight }) => total + weight, 0),
    all = sum(rows),
    rare = sum(rows.filter(isRarest)),
    others = (all - rare * rate) / (all - rare)
  return rows.map(row => ({ ...row, chance: (row.weight / all) * (isRarest(row) ? rate : others) }))
}
