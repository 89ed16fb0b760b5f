/*
 * Writes and reads one text with a browser store that is missing, forbids everything, or can only
 * be read.
 */
import { afterEach, expect, test, vi } from 'vitest'

afterEach(() => vi.unstubAllGlobals())

test('what is stored holds for the run at least, whatever the browser allows', async () => {
  const forbid = () => {
    throw new Error('SecurityError')
  }
  const stores = [undefined, { getItem: forbid, setItem: forbid }, { getItem: () => '旧', setItem: forbid }]
  for (const store of stores) {
    // A fresh import starts with an empty `kept`; otherwise the text of the round before would
    // answer the first read.
    vi.resetModules()
    vi.stubGlobal('localStorage', store)
    const { Storage } = await import('./Storage')
    const before = Storage.get('a')
    Storage.set('a', '新')
    expect([before, Storage.get('a')]).toEqual([store === stores[2] ? '旧' : null, '新'])
  }
})
