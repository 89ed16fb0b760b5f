/*
 * Passes the server's task messages on to the shared task data: full lists replace what was held,
 * while single history items and task changes are worked into it.
 */
import { DataMan, type Hears } from '../../frame/DataMan'
import { TaskHistoryMsg, TaskMsg } from '../../protocol'

/** Keeps the player's tasks. */
export class TaskMan extends DataMan {
  protected override hears(): Hears {
    const { task } = this.data
    return {
      [TaskHistoryMsg.HISTORY_DATA_REC]: ({ data }) => (task.history.historyData = data),
      [TaskHistoryMsg.HISTORY_ONE_REC]: ({ item }) => task.history.updateHistoryItem(item),
      [TaskMsg.TASK_DATA_REC]: ({ data }) => (task.taskData = data),
      [TaskMsg.TASK_CHANGES_REC]: ({ funcId, changes }) => task.updateItem(funcId, changes),
    }
  }
}
