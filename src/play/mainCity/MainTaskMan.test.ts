/*
 * Follows the main task through a whole round: hidden without data, done, rewarded, then replaced
 * by the next one. Server messages are fed in by hand and outgoing ones are caught by a spy. The
 * steps build on one another, and the clock decides what a tap means.
 */
import { expect, test, vi } from 'vitest'
import { useRows } from '../../../test/rows'
import '../../../test/stage'
import { clock, type Label, Sprite, stage } from '../../engine'
import { LogicModule } from '../../frame/LogicModule'
import { TaskMsg } from '../../protocol'
import { FuncId } from '../../protocol/FuncId'
import { tap } from '../../workbench/hand'
import { GameAction } from '../action/GameAction'
import { TaskMan } from '../task/TaskMan'
import { MainTaskMan } from './MainTaskMan'

useRows({
  MAINTASK: [
    { id: '1', desc: '招募一位英雄', num: '1', rwd: '0:1:50' },
    { id: '2', desc: '冒险通关3关', num: '3', rwd: '0:1:100', actionId: '7' },
  ],
})

test('shows the first task whose reward was not taken; a tap takes the reward, or leads to where the task is done', () => {
  const man = MainTaskMan.getIns(),
    send = vi.spyOn(man, 'sendMsg').mockReturnValue(true),
    funcId = FuncId.MAINTASK
  // Built for its effect alone: it takes in the task messages that the view draws from.
  new TaskMan()
  man.showIn(stage.addChild(new Sprite()))
  expect(man.uiView.visible).toBe(false)
  const { taskTip, progBarBox, dotPrize } = man.uiView,
    after = (id: string, body: object) => {
      LogicModule.exeMsg(id, body)
      clock.step(16)
      return [taskTip.text, progBarBox.getChildByName<Label>('lab')!.text, dotPrize.visible]
    }
  // The tasks come in reverse order, so showing task 1 first proves that they are sorted by `tid`.
  const data = { [funcId]: [2, 1].map(tid => ({ tid, num: 1, done: tid === 1, got: false })) }
  expect(after(TaskMsg.TASK_DATA_REC, { data })).toEqual(['招募一位英雄', '1/1', true])
  tap(taskTip)
  expect(send.mock.calls).toEqual([[TaskMsg.TASK_ONE_GET, { funcId, taskId: 1 }]])
  const changes = [{ tid: 1, num: 1, done: true, got: true }]
  // Task 1 is now taken and drops out; task 2 has 1 of 3 and no reward to show.
  expect(after(TaskMsg.TASK_CHANGES_REC, { funcId, changes })).toEqual(['冒险通关3关', '1/3', false])
  const lead = vi.spyOn(GameAction, 'do').mockReturnValue()
  // a quick one still means the reward
  tap(taskTip)
  expect([lead.mock.calls, send.mock.calls.length]).toEqual([[], 1])
  // The tap for the reward reserved the following 2000 ms; once they are over, a tap leads to
  // action 7, as the row of task 2 says.
  clock.step(2000)
  tap(taskTip)
  expect([lead.mock.calls, send.mock.calls.length]).toEqual([[[7]], 1])
})
