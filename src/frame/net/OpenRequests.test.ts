/*
 * Follows two requests of one message id, told apart by their content alone, through the queue.
 */
import { expect, test } from 'vitest'
import { MasterMsg } from '../../protocol'
import { OpenRequests } from './OpenRequests'

test('the same request goes out again once the server is done with it, whatever else it has answered', () => {
  const requests = new OpenRequests(),
    ask = (id = 7) => requests.begin(MasterMsg.CREATE_MASTER_REQ, { id })
  expect([ask(8), ask(), ask(), ask(8)]).toEqual([true, true, false, false])
  // The oldest leaves, here 8, so 7 is still refused while 8 may go out again.
  requests.end()
  expect([ask(), ask(8)]).toEqual([false, true])
  expect(requests.has(MasterMsg.INIT_INFO_REQ, MasterMsg.CREATE_MASTER_REQ)).toBe(true)
  requests.end()
  expect([ask(8), ask()]).toEqual([false, true])
  for (const _ of [1, 2]) requests.end()
  expect(requests.has(MasterMsg.CREATE_MASTER_REQ)).toBe(false)
})
