/*
 * Checks callOdds on small made-up pools of one group, comparing the chances as per cent texts
 * with two decimals.
 */
import { expect, test } from 'vitest'
import { callOdds } from './callOdds'

const A = 5,
  B = 4,
  C = 3
const percent = (chance: number) => (100 * chance).toFixed(2)

test('the weight of the chosen hero makes him likelier, and everybody in his group rarer', () => {
  const poolOf = (...powers: [heroId: number, power: number][]) => ({
    allPower: 1,
    groupArr: [
      {
        power: 1,
        groupPower: powers.reduce((sum, [, power]) => sum + power, 0),
        heroArr: powers.map(([heroId, power]) => ({ heroId, power })),
      },
    ],
  })
  // With 100 added for A, the group weighs 200 + 100 = 300. B gets 40/300 and C 100/300, rounded
  // to 0.1333 and 0.3333, and A the rest: 0.5334, not the 0.5333 of 160/300.
  const all = poolOf([A, 60], [B, 40], [C, 100])
  for (const [pool, chosen, up, five, four, three] of [
    [all, A, '53.34', '0.00', '13.33', '33.33'],
    // who can't be drawn has no chance, and none below that
    [all, 9, '0.00', '30.00', '20.00', '50.00'],
    [poolOf([A, 1], [A, 1], [B, 1]), A, '99.51', '0.00', '0.49', '0.00'],
    [poolOf([B, 1], [C, 5]), 9, '0.00', '0.00', '16.67', '83.33'],
  ] as const) {
    // The id serves as the number of stars, which is why A, B and C are 5, 4 and 3.
    const odds = callOdds(pool, { heroId: chosen, power: 100 }, heroId => heroId)
    expect([odds.up, odds.others[5], odds.others[4], odds.others[3]].map(percent)).toEqual([up, five, four, three])
  }
})
