import { ActivityPoints } from '../../frame/data/ActivityPoints'
import { LogicModule } from '../../frame/LogicModule'
import { type TaskActivity, TaskMsg } from '../../protocol'
import type { QuestRow } from '../../protocol/tables/offer'
import type { Milestone } from '../common/ChestCell'
import { findRow, rowsOf } from '../offer/rows'

/** What is different for the tasks of a day and those of a week. */
const kinds = {
  daily: {
    points: 'active',
    /** Activity points as an item, without their count. */
    item: '0:15',
    tasks: 'ACHIEVEMENT_DAILY',
    chests: 'ACHIEVEMENT_BOXPRIZE',
    ask: TaskMsg.TASK_BOXPRIZE_ASK,
  },
  weekly: {
    points: 'weekActive',
    item: '0:17',
    tasks: 'ACHIEVEMENT_WEEK',
    chests: 'ACHIEVEMENT_WEEKPRIZE',
    ask: TaskMsg.TASK_WEEKBOXPRIZE_ASK,
  },
} as const

/** The activity points of a day or a week, and the chests that they open. */
export class Activity {
  private boxes: number[] = []
  private readonly kind: (typeof kinds)[keyof typeof kinds]

  constructor(kind: keyof typeof kinds) {
    this.kind = kinds[kind]
  }

  get points(): number {
    return ActivityPoints[this.kind.points]
  }

  receive({ active, boxes }: TaskActivity): void {
    ActivityPoints[this.kind.points] = active
    this.boxes = boxes
  }

  get chests(): Milestone[] {
    const { chests, ask } = this.kind
    return rowsOf(chests).map(({ id, num, rwd }) => ({
      num,
      rwd,
      state: this.boxes.includes(id) ? 2 : num <= this.points ? 1 : 0,
      claim: () => LogicModule.sendMsg(ask, { boxId: id }),
    }))
  }

  /** A task, with the points that it brings first among its rewards. */
  rowOf(tid: number): QuestRow | undefined {
    const row = findRow('TASK_DATA', tid),
      active = findRow(this.kind.tasks, tid)?.active
    return row && { ...row, rwd: `${this.kind.item}:${active}#${row.rwd}` }
  }
}
