/*
 * Feeds task messages straight to the handlers of TaskMan and notes, in order, what the two task
 * commands report and how the task stands at that moment. The order of the messages is the point:
 * a change is sent before the full data, then the full data, then changes again.
 */
import { expect, test } from 'vitest'
import { GameCmd } from '../../frame/GameCmd'
import { GameData } from '../../frame/GameData'
import { LogicModule } from '../../frame/LogicModule'
import { TaskMsg, TaskHistoryMsg } from '../../protocol'
import { TaskMan } from './TaskMan'

test('tasks and what they count, also when a change comes before the data', () => {
  const { task } = GameData.getIns(),
    news: unknown[] = [],
    state = (funcId: number, tid: number) => [task.checkComplete(funcId, tid), task.isCompleted(funcId, tid)]
  // Built for its handlers alone; without it the messages below would change nothing.
  new TaskMan()
  LogicModule.regCmd(GameCmd.TASK_INIT, news, () => news.push(state(2300, 1)))
  LogicModule.regCmd(GameCmd.TASK_CHANGE_ITEM, news, (data: unknown) => news.push(data, state(2300, 1)))

  LogicModule.exeMsg(TaskMsg.TASK_CHANGES_REC, { funcId: 2300, changes: [{ tid: 1, num: 3, done: true, got: false }] })
  LogicModule.exeMsg(TaskMsg.TASK_DATA_REC, { data: { 2300: [{ tid: 1, num: 1, done: false, got: false }] } })
  for (const got of [false, true])
    LogicModule.exeMsg(TaskMsg.TASK_CHANGES_REC, { funcId: 2300, changes: [{ tid: 1, num: 3, done: true, got }] })
  // The early change marks the task done but reports no fresh completion. The full data then sets
  // it back, so the next change reports [1], and the last, which merely collects the prize,
  // reports none.
  expect(news).toEqual([
    { funcId: 2300, done: [] },
    [true, false],
    [false, false],
    { funcId: 2300, done: [1] },
    [true, false],
    { funcId: 2300, done: [] },
    [true, true],
  ])
  expect(state(2300, 2)).toEqual([false, false])

  LogicModule.exeMsg(TaskHistoryMsg.HISTORY_ONE_REC, { item: { tid: 5, num: 1 } })
  LogicModule.exeMsg(TaskHistoryMsg.HISTORY_DATA_REC, { data: [{ tid: 5, num: 2 }] })
  LogicModule.exeMsg(TaskHistoryMsg.HISTORY_ONE_REC, { item: { tid: 5, num: 3 } })
  // The full list replaces the early entry, and the later one overwrites num 2 with 3 instead of
  // adding a second entry.
  expect(task.history.historyData).toEqual([{ tid: 5, num: 3 }])
})
