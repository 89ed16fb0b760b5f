import type { Task, TaskHistory } from '../../protocol'
import { GameCmd } from '../GameCmd'
import { LogicModule } from '../LogicModule'

/** The player's tasks, by the function that owns them. */
export class TaskStore {
  readonly history = new TaskHistoryStore()
  private _taskData: Record<number, Task[]> = {}

  get taskData(): Record<number, Task[]> {
    return this._taskData
  }
  set taskData(data: Record<number, Task[]>) {
    this._taskData = data
    LogicModule.sendCmd(GameCmd.TASK_INIT)
  }

  updateItem(funcId: number, changes: Task[]): void {
    const tasks = (this._taskData[funcId] ??= []),
      done = changes.filter(task => task.done && !task.got && this.find(funcId, task.tid)?.done === false).map(({ tid }) => tid)
    for (const task of changes) put(tasks, task)
    LogicModule.sendCmd(GameCmd.TASK_CHANGE_ITEM, { funcId, done })
  }

  /** Whether its reward was taken. */
  isCompleted(funcId: number, taskId: number): boolean {
    return !!this.find(funcId, taskId)?.got
  }

  /** Whether its condition is met. */
  checkComplete(funcId: number, taskId: number): boolean {
    return !!this.find(funcId, taskId)?.done
  }

  private find(funcId: number, taskId: number): Task | undefined {
    return this._taskData[funcId]?.find(({ tid }) => tid === taskId)
  }
}

/** How often things that tasks count have happened. */
class TaskHistoryStore {
  historyData: TaskHistory[] = []

  updateHistoryItem(item: TaskHistory): void {
    put(this.historyData, item)
  }
}

/** Replaces the entry of the same id, or adds a new one. */
function put<T extends { tid: number }>(list: T[], entry: T) {
  const known = list.find(({ tid }) => tid === entry.tid)
  if (known) Object.assign(known, entry)
  else list.push(entry)
}
