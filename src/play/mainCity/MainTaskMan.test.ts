import { expect, test, vi } from 'vitest'
import { useRows } from '../../../test/rows'
import { Sprite, stage } from '../../engine'
import { GameData } from '../../frame/GameData'
import { TaskMsg } from '../../protocol'
import { FuncId } from '../../protocol/FuncId'
import { GameAction } from '../action/GameAction'
import { tap } from './fixture'
import { MainTaskMan } from './MainTaskMan'

useRows({
  MAINTASK: [
    { id: '1', desc: '招募一位英雄', num: '1', rwd: '0:1:50' },
    { id: '2', desc: '通关关卡3关', num: '3', rwd: '0:1:100', actionId: '7' },
  ],
})

test('shows the first task whose reward was not taken; a tap takes the reward, or leads to where the task is done', () => {
  const man = MainTaskMan.getIns(),
    { task } = GameData.getIns(),
    send = vi.spyOn(man, 'sendMsg').mockReturnValue()
  man.showIn(stage.addChild(new Sprite()))
  expect(man.uiView.visible).toBe(false)
  task.taskData = { [FuncId.MAINTASK]: [2, 1].map(tid => ({ tid, num: 1, done: tid === 1, got: false })) }
  const { taskTip, progBarBox, dotPrize } = man.uiView,
    shown = () => [taskTip.text, (progBarBox.getChildByName('lab') as unknown as { text: string }).text, dotPrize.visible]
  expect(shown()).toEqual(['招募一位英雄', '1/1', true])
  tap(taskTip)
  expect(send.mock.calls).toEqual([[TaskMsg.TASK_ONE_GET, { funcId: FuncId.MAINTASK, taskId: 1 }]])
  task.updateItem(FuncId.MAINTASK, [{ tid: 1, num: 1, done: true, got: true }])
  expect(shown()).toEqual(['通关关卡3关', '1/3', false])
  const lead = vi.spyOn(GameAction, 'do').mockReturnValue()
  tap(taskTip)
  expect([lead.mock.calls, send.mock.calls.length]).toEqual([[[7]], 1])
})
