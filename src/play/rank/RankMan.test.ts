/*
 * Plays both sides of `RankMan.ask`: questions go in with different limits, and hand-made replies
 * are fed through `LogicModule`, so that `heard` shows which asker got which reply.
 */
import { expect, test, vi } from 'vitest'
import { clock } from '../../engine'
import { LogicModule } from '../../frame/LogicModule'
import { RankMsg } from '../../protocol'
import { RankMan } from './RankMan'

test('each who asks gets his own reply, a late one hears nothing, and whoever lost it with the connection is not forgotten', () => {
  const man = new RankMan(),
    heard = vi.fn(),
    ask = (limit: number) => man.ask(RankMsg.ARENA_RANK_ASK, { limit }, ({ myRank }) => heard(limit, myRank)),
    reply = (myRank: number) => LogicModule.exeMsg(RankMsg.ARENA_RANK_REC, { list: [], myRank })
  ask(3)
  ask(100)
  for (const myRank of [7, 8, 9]) reply(myRank)
  expect(heard.mock.calls.splice(0)).toEqual([
    [3, 7],
    [100, 8],
  ])
  // 11 seconds outlast the patience of 10, so asking for 5 drops this request and the reply goes
  // to 5.
  ask(3)
  clock.step(11_000)
  ask(5)
  reply(1)
  expect(heard.mock.calls.splice(0)).toEqual([[5, 1]])
  ask(3)
  clock.step(11_000)
  // Nobody asked in between, so the expired request is still listed and gets a fresh term here.
  LogicModule.exeCmd('socket_reconnected')
  reply(1)
  expect(heard).toHaveBeenCalledExactlyOnceWith(3, 1)
})
