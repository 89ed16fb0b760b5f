import { expect, test, vi } from 'vitest'
import { clock } from '../../engine'
import { LogicModule } from '../../frame/LogicModule'
import { RankMan } from './RankMan'

test('each who asks gets his own reply, also when the connection was lost meanwhile, and a late one hears nothing', () => {
  const man = new RankMan(),
    heard = vi.fn(),
    ask = (limit: number) => man.ask('97.201', { limit }, ({ myRank }) => heard(limit, myRank)),
    reply = (myRank: number) => LogicModule.exeMsg('97.202', { list: [], myRank })
  ask(3)
  ask(100)
  for (const myRank of [7, 8, 9]) reply(myRank)
  expect(heard.mock.calls.splice(0)).toEqual([
    [3, 7],
    [100, 8],
  ])
  ask(3)
  clock.step(11_000)
  ask(5)
  reply(1)
  expect(heard.mock.calls.splice(0)).toEqual([[5, 1]])
  const sendMsg = vi.fn()
  LogicModule.connection = { sendMsg }
  for (const limit of [3, 4]) ask(limit)
  clock.step(60_000)
  LogicModule.exeCmd('socket_reconnected')
  expect(sendMsg.mock.calls.map(([, { limit }]) => limit)).toEqual([3, 4, 3, 4])
  for (const myRank of [1, 2]) reply(myRank)
  expect(heard.mock.calls).toEqual([
    [3, 1],
    [4, 2],
  ])
})
