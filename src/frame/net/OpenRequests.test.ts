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
    ['a second passes', () => clock.step(1000), false],
    ['another one', () => clock.step(1000), true],
    ['the connection is a new one', () => requests.forget(), true],
  ]
  for (const [what, happens, passes] of cases) {
    happens()
    expect([what, ask()]).toEqual([what, passes])
  }
})
