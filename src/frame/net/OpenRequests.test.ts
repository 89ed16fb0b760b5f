import { expect, test } from 'vitest'
import { clock } from '../../engine'
import { MasterMsg } from '../../protocol'
import { OpenRequests } from './OpenRequests'

test('the same request goes out again once its answer may have come', () => {
  const requests = new OpenRequests(),
    ask = (id = 7) => requests.begin(MasterMsg.CREATE_MASTER_REQ, { id })
  expect([ask(), ask(), ask(8), ask(8), ask()]).toEqual([true, false, true, false, true])
  const cases: [what: string, happens: () => void, passes: boolean][] = [
    ['somebody chats', () => requests.hear('666.12'), false],
    ['a message comes', () => requests.hear('10000.15'), true],
    ['the answer to a heartbeat sent before', () => requests.hear('10000.10'), false],
    ['nothing comes, however long', () => clock.step(60_000), false],
    ['the answer to a heartbeat sent later', () => requests.hear('10000.10'), true],
    ['the connection is a new one', () => requests.forget(), true],
  ]
  for (const [what, happens, passes] of cases) {
    happens()
    expect([what, ask()]).toEqual([what, passes])
  }
})

test('where answers take long, that to an older heartbeat ends no request', () => {
  const requests = new OpenRequests(),
    ask = () => requests.begin(MasterMsg.CREATE_MASTER_REQ)
  requests.beat()
  expect(ask()).toBe(true)
  requests.beat()
  clock.step(5000)
  requests.hear('10000.10')
  expect(ask()).toBe(false)
  requests.hear('10000.10')
  expect(ask()).toBe(true)
})
