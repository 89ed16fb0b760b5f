/*
 * Checks random whole numbers and angles, with Math.random replaced where chance would decide.
 */
import { afterEach, expect, test, vi } from 'vitest'
import { MathUtil } from './MathUtil'

afterEach(() => vi.restoreAllMocks())

test('both ends of a random number can come, nothing beyond', () => {
  const random = vi.spyOn(Math, 'random')
  const drawn = [0, 0.25, 0.999999].map(chance => {
    random.mockReturnValue(chance)
    return MathUtil.randomInt(3, 6)
  })
  // Four values are possible: 3 + floor(0.25 × 4) = 4, and 0.999999 still gives 6.
  expect(drawn).toEqual([3, 4, 6])
})

test('angles are those of a rotation: right is 0, down 90', () => {
  expect(
    [
      [1, 0],
      [0, 1],
      [-1, 0],
      [0, -1],
    ].map(([x, y]) => MathUtil.getAngleByTwoPos(5, 5, 5 + x, 5 + y)),
  ).toEqual([0, 90, 180, -90])
})
