/*
 * Checks that guilds are kept per server and come back from the store's file.
 */
import { join } from 'node:path'
import { expect, test } from 'vitest'
import { tempFolder } from '../../../test/folder'
import { isFull } from './guildMembers'
import { guildsOf } from './guilds'
import { Store } from '../Store'

test('what belongs to a server is its own, and outlives a restart', () => {
  const file = join(tempFolder(), 'players.json'),
    store = new Store(file)
  expect(guildsOf('s1').list.map(isFull)).toEqual([true, ...Array(11).fill(false)])
  // The first guild starts with 700 * 0 = 0 experience, so 4321 can only come from this line or
  // the file.
  guildsOf('s1').list[0].exp = 4321
  store.save()
  store.flush()
  new Store('')
  expect(guildsOf('s1').list[0].exp).toBe(0)
  new Store(file)
  expect([guildsOf('s1').list[0].exp, guildsOf('s2').list[0].exp]).toEqual([4321, 0])
})
