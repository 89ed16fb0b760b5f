import { BaseMan } from '../../frame/BaseMan'
import type { TaskStore } from '../../frame/data/TaskStore'
import { type Handlers, type MsgId, type Received, TaskHistoryMsg, TaskMsg } from '../../protocol'

const handlers: Handlers<TaskStore> = {
  [TaskHistoryMsg.HISTORY_DATA_REC]: ({ history }, { data }) => (history.historyData = data),
  [TaskHistoryMsg.HISTORY_ONE_REC]: ({ history }, { item }) => history.updateHistoryItem(item),
  [TaskMsg.TASK_DATA_REC]: (task, { data }) => (task.taskData = data),
  [TaskMsg.TASK_CHANGES_REC]: (task, { funcId, changes }) => task.updateItem(funcId, changes),
}

/** Keeps the player's tasks. */
export class TaskMan extends BaseMan<never> {
  protected override getMsgs(): MsgId[] {
    return Object.keys(handlers) as MsgId[]
  }

  protected override exeMsg<I extends MsgId>(...[body, id]: Received<I>) {
    handlers[id]!(this.data.task, body)
  }
}
