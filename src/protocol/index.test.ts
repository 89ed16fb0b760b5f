/*
 * Gathers the ids from all exports whose name ends in Msg and tests that they are unique and well
 * formed.
 */
import { expect, test } from 'vitest'
import * as protocol from '.'
import { ConnectMsg } from './'

test('no two messages share an id', () => {
  const ids = Object.entries(protocol).flatMap(([name, holder]) => (name.endsWith('Msg') ? Object.values(holder) : []))
  // An empty list would pass the next check, so one known id has to be there.
  expect(ids).toContain(ConnectMsg.SERVER_CONNECTED_REC)
  expect(ids.filter((id, i) => ids.indexOf(id) !== i || !/^[1-9]\d*\.(0|[1-9]\d*)$/.test(id))).toEqual([])
})
