/*
 * Drives clocks by hand, with no real time involved, and checks when timers and tweens end and in
 * which order. Callbacks write into plain arrays, which are then compared whole, so a missing,
 * extra or misplaced call fails a test. Each test makes its own clock, so none depends on another.
 */
import { expect, test, vi } from 'vitest'
import { Clock } from './Clock'

/** Frames of 16 ms, as a screen shows them. */
function run(clock: Clock, ms: number) {
  // The last step is cut short: 130 ms are eight steps of 16 and one of 2.
  for (let left = ms; left > 0; left -= 16) clock.step(Math.min(16, left))
}

test('a chain of short delays does not drift, and each callback sees the time at which it fell due', () => {
  const clock = new Clock(),
    seen: number[] = []
  const next = () => {
    seen.push(clock.now)
    if (seen.length < 5) clock.once(25, null, next)
  }
  clock.once(25, null, next)
  run(clock, 130)
  expect(seen).toEqual([25, 50, 75, 100, 125])
})

test('a battle clock has its own rate and pause, and a change of the rate acts at once', () => {
  const clock = new Clock(),
    box = { x: 0 },
    ends: string[] = []
  clock.playRate = 1.3
  clock.tween(box, { x: 130 }, 1300, () => ends.push('done'))
  run(clock, 500)
  // 500 real ms at rate 1.3 are 650 of the clock's 1300, so half the way.
  expect(box.x).toBeCloseTo(65)
  clock.paused = true
  run(clock, 1000)
  clock.paused = false
  run(clock, 499)
  expect(ends).toEqual([])
  run(clock, 2)
  expect([box.x, ends]).toEqual([130, ['done']])
  clock.once(1000, null, () => (clock.playRate = 2))
  clock.once(3000, null, () => ends.push('late'))
  clock.playRate = 1
  // The rate doubles after 1000 ms; the other 999 count as 1998, which makes 2998 of 3000.
  clock.step(1999)
  expect(ends).toHaveLength(1)
  clock.step(1)
  expect(ends).toHaveLength(2)
})

test('a new tween of a property replaces the old one, whose end is never told; other properties go on', () => {
  const clock = new Clock(),
    box = { x: 0, y: 0 },
    ends: string[] = []
  clock.tween(box, { x: 100 }, 100, () => ends.push('x'))
  clock.tween(box, { y: 100 }, 100, () => ends.push('y'))
  clock.step(50)
  clock.tween(box, { x: 0 }, 100, () => ends.push('back'))
  clock.step(50)
  // The new tween left from 50, and half its time brings it to 25.
  expect([box.x, box.y, ends]).toEqual([25, 100, ['y']])
  clock.tween(box, { y: 0 }, 10, () => ends.push('later'), undefined, 500)
  // Stopped during its delay, the tween must not start later.
  clock.stopTween(box)
  clock.step(1000)
  expect([box.x, box.y, ends]).toEqual([25, 100, ['y']])
})

test('a timer started again replaces itself; one that throws or clears others harms nobody', () => {
  const clock = new Clock(),
    calls: string[] = [],
    faults: unknown[] = []
  vi.stubGlobal('reportError', (error: unknown) => faults.push(error))
  const a = () => calls.push('a'),
    b = () => calls.push('b')
  clock.once(10, null, a)
  clock.once(20, null, a)
  clock.once(5, null, () => {
    clock.clear(null, b)
    throw new Error('broken')
  })
  clock.once(6, null, b)
  clock.loop(10, null, () => calls.push('tick'))
  clock.nextFrame(null, () => calls.push('frame'))
  clock.step(10)
  clock.step(10)
  // At 20 both `a` and the loop are due; the one registered earlier runs first.
  expect(calls).toEqual(['tick', 'frame', 'a', 'tick'])
  expect(faults).toHaveLength(1)
})
