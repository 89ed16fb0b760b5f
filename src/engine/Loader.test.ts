/*
 * Runs the loader against a stubbed fetch and checks how often it asks, in what order, and what
 * its callbacks get. Two kinds of time are at work: clock.step fires the loader's silence and
 * retry timers, while settle lets real promises and response streams finish. A settle must come
 * between two steps, or the next timer is not set yet when the clock moves on.
 */
import { beforeEach, expect, test, vi } from 'vitest'
import { clock } from './Clock'
import { Loader } from './Loader'

type Reply = () => Response | Promise<Response>
const ok: Reply = () => new Response('there'),
  none: Reply = () => new Response('', { status: 404 }),
  busy: Reply = () => new Response('', { status: 503 }),
  lost: Reply = () => Promise.reject(new TypeError('network')),
  never = new Promise<Response>(() => {}),
  silent: Reply = () => never

let asked: string[]
/** What the server answers to one request after the other; the last answer stays. */
function serve(replies: Reply[]) {
  asked = []
  vi.stubGlobal('fetch', (address: string, { signal }: { signal: AbortSignal }) => {
    asked.push(address)
    const reply = replies[Math.min(asked.length, replies.length) - 1]
    // Rejects on abort as a real fetch does; otherwise a silent reply would outlast the loader's
    // time limit and no retry would follow.
    const stopped = new Promise<Response>((_, reject) => signal.addEventListener('abort', () => reject(signal.reason)))
    return Promise.race([stopped, reply()])
  })
}
const settle = () => new Promise(resolve => setTimeout(resolve, 5))
beforeEach(() => clock.reset())

/**
 * Null means the server has no such file, undefined that the tries ran out: five waits after the
 * first request make six.
 */
const cases: [name: string, replies: Reply[], waits: number[], requests: number, file: string | null | undefined][] = [
  ['is there', [ok], [], 1, 'there'],
  ['does not exist', [none], [], 1, null],
  ['fails a few times', [lost, busy, ok], [500, 1000], 3, 'there'],
  ['never answers', [silent, ok], [15_000, 500], 2, 'there'],
  ['fails for good', [lost], [500, 1000, 2000, 4000, 8000], 6, undefined],
]
test.each(cases)('a file that %s', async (_, replies, waits, requests, file) => {
  serve(replies)
  const done = vi.fn()
  new Loader().load('a.txt', done)
  await settle()
  for (const wait of waits) {
    expect(done).not.toHaveBeenCalled()
    clock.step(wait)
    await settle()
  }
  expect([asked.length, done.mock.calls]).toEqual([requests, [[file]]])
})

test('what somebody waits for comes first, and a few at a time', async () => {
  const ends: (() => void)[] = []
  serve([() => new Promise(resolve => ends.push(() => resolve(new Response('there'))))])
  const loader = new Loader(),
    /** Answers what has been asked. */
    end = async () => {
      const names = asked.splice(0).join('')
      for (const answer of ends.splice(0)) answer()
      await settle()
      return names
    }
  for (const name of 'abcd') loader.loadAhead(name)
  for (const name of 'tuvwxyzd') loader.load(name)
  // Loads ahead stop at three (a, b, c), then t and u fill the five places. Loading d again makes
  // it wanted, and it goes before v because it kept its earlier place in the map.
  expect([await end(), await end(), await end(), await end()]).toEqual(['abctu', 'dvwxy', 'z', ''])
})

test('a file that came within another one is there for whoever waits for it, and is not asked for again', async () => {
  serve([silent])
  const loader = new Loader(),
    done = vi.fn()
  loader.load('a.json', done)
  for (const name of ['a.json', 'b.json']) {
    loader.put(name, name)
    loader.load(name, done)
  }
  // Gives the aborted request time to reject: its entry is gone by then, so it neither calls back
  // nor tries again.
  await settle()
  expect([done.mock.calls.flat(), asked]).toEqual([['a.json', 'a.json', 'b.json'], ['a.json']])
})
