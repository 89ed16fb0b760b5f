/*
 * Checks ratesOf by writing each group as its share, a colon and the chances of its prizes.
 */
import { expect, test } from 'vitest'
import { ratesOf } from './odds'

const groupOf = (power: number, ...prizes: number[]) => ({ power, heroArr: prizes.map(power => ({ power })) })

test('the prizes of a group add up to its share, whatever rounding does', () => {
  // In the second case seven equal prizes share 12: each rounds to 1.71, six of them make 10.26,
  // and the first takes 1.74.
  for (const [groups, expected] of [
    [
      [groupOf(10, 1, 1, 2), groupOf(90, 5)],
      ['10: 2.50 2.50 5.00', '90: 90.00'],
    ],
    [
      [groupOf(12, 1, 1, 1, 1, 1, 1, 1), groupOf(88, 1, 3)],
      ['12: 1.74 1.71 1.71 1.71 1.71 1.71 1.71', '88: 22.00 66.00'],
    ],
    [
      [groupOf(1, 1), groupOf(2, 1, 1)],
      ['33: 33.33', '67: 33.34 33.33'],
    ],
  ] as const)
    expect(ratesOf(groups, 2).map(({ gl, heroArr }) => `${gl}: ${heroArr.map(prize => prize.gl).join(' ')}`)).toEqual(expected)
})
