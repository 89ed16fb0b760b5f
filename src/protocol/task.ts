export const TaskMsg = {
  TASK_DATA_REC: '100.1',
  TASK_ITEM_REC: '100.3',
  TASK_CHANGES_REC: '100.5',
  TASK_ONE_GET: '100.10',
  TASK_ACTIVE_REC: '100.12',
  TASK_BOXPRIZE_ASK: '100.13',
  TASK_BOXPRIZE_REC: '100.14',
  TASK_WEEKACTIVE_REC: '100.21',
  TASK_WEEKBOXPRIZE_ASK: '100.22',
  TASK_WEEKBOXPRIZE_REC: '100.23',
} as const satisfies Record<string, keyof TaskBodies>

export const TaskHistoryMsg = {
  HISTORY_DATA_REC: '99.1',
  HISTORY_ONE_REC: '99.3',
} as const satisfies Record<string, keyof TaskBodies>

export interface Task {
  tid: number
  /** How far it is. */
  num: number
  /** Its condition is met. */
  done: boolean
  /** Its reward was taken. */
  got: boolean
}

/** Activity points and the chests opened for them. */
export interface TaskActivity {
  active: number
  boxes: number[]
}

/** How often something that tasks count has happened since the role exists. */
export interface TaskHistory {
  tid: number
  num: number
}

export interface TaskBodies {
  /** All tasks, by the function that owns them. */
  '100.1': { data: Record<number, Task[]> }
  '100.3': { funcId: number; item: Task }
  '100.5': { funcId: number; changes: Task[] }
  '100.10': { funcId: number; taskId: number }
  '100.12': TaskActivity
  '100.13': { boxId: number }
  '100.14': TaskActivity
  '100.21': TaskActivity
  '100.22': { boxId: number }
  '100.23': TaskActivity
  '99.1': { data: TaskHistory[] }
  '99.3': { item: TaskHistory }
}
