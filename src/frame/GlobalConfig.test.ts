/*
 * Runs the version check and the error report against a stubbed `fetch`, with settings written
 * straight into the shared `GlobalConfig`.
 */
import { afterEach, expect, test, vi } from 'vitest'
import { faults } from '../engine/fault'
import { GlobalConfig } from './GlobalConfig'
import { Logger } from './Logger'

afterEach(() => vi.unstubAllGlobals())

test('a client is outdated only when the metadata server says so', async () => {
  Object.assign(GlobalConfig, { metaDataServer: 'http://meta/', clientVersion: '1.2.21' })
  // Versions compare number by number: 1.10.0 is above 1.2.21, though as text it would sort below.
  // A null reply stands for a failed request.
  const cases: [reply: string | null, outdated: boolean][] = [
    ['{"leastVersion":"1.2.3"}', false],
    ['{"leastVersion":"1.2.21"}', false],
    ['{"leastVersion":"1.10.0"}', true],
    ['{}', false],
    ['not JSON', false],
    [null, false],
  ]
  vi.spyOn(Logger, 'warn').mockReturnValue()
  for (const [reply, outdated] of cases) {
    vi.stubGlobal('fetch', async () => new Response(reply, { status: reply === null ? 503 : 200 }))
    expect([reply, await new Promise(GlobalConfig.checkClientVersionOutOfDate)]).toEqual([reply, outdated])
  }
})

test('error reports go to the log, each once to the configured address, and never fail their sender', () => {
  const log = vi.spyOn(Logger, 'error').mockReturnValue(),
    fetch = vi.fn(async () => Promise.reject(new Error('offline')))
  vi.stubGlobal('fetch', fetch)
  faults.report('normalError', 'before')
  // No address is set yet, so the report is logged but neither sent nor remembered as sent.
  expect(fetch).not.toHaveBeenCalled()
  GlobalConfig.reportUrl = 'http://reports/'
  for (let frame = 0; frame < 3; frame++) GlobalConfig.reportError('normalError', 'every frame')
  // One log entry from before and three from the frames; the three equal reports are sent once.
  expect([log.mock.calls.length, fetch.mock.calls.length]).toEqual([4, 1])
})
