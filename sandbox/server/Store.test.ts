/*
 * Takes a Store through a failed write and its retry on fake time.
 */
import { existsSync, rmSync, writeFileSync } from 'node:fs'
import { join } from 'node:path'
import { expect, test, vi } from 'vitest'
import { tempFolder } from '../../test/folder'
import { Store } from './Store'

test('players who can not be saved now are saved later, and play on', () => {
  vi.useFakeTimers()
  const told = vi.spyOn(console, 'error').mockReturnValue(),
    folder = join(tempFolder(), 'players'),
    file = join(folder, 'players.json'),
    store = new Store(file)
  // Makes mkdirSync throw. Only after the constructor, which accepts ENOENT but no ENOTDIR.
  writeFileSync(folder, 'in the way')
  store.save()
  vi.advanceTimersByTime(100)
  expect(told.mock.calls).toEqual([[expect.stringContaining('players are not saved')]])
  rmSync(folder)
  // The write failed at 50 ms, so the retry is due at 5050; this reaches 5100.
  vi.advanceTimersByTime(5000)
  expect(existsSync(file)).toBe(true)
  vi.useRealTimers()
})
