/*
 * Adds a level to the themed page: the number of reward rows whose `num` has been reached, with a
 * bar towards the next one.
 */
import { ItemUtil } from '../../../frame/util/ItemUtil'
import { TaskEventMsg } from '../../../protocol'
import { FuncId } from '../../../protocol/FuncId'
import { TopBtnId } from '../../mainCity/TopBtnId'
import { rowsOf } from '../../offer/rows'
import { DotId } from '../../redDot/DotId'
import { ThemedMan } from './ThemedMan'

/** Merit raises the level of a book, and each level pays. */
export class GlbMan extends ThemedMan.of('ActivityMXRZ', {
  funcId: FuncId.ACT_GLB,
  dots: [DotId.ACT_GLB],
  rwdDot: DotId.ACT_GLB_RWD,
  button: TopBtnId.GLB,
  data: TaskEventMsg.GLB_DATA_REC,
  claim: TaskEventMsg.GLB_GET_RWD_REQ,
  tasks: 'ACT_GLB_TASK',
  rewards: 'ACT_GLB_RWD',
  prop: 100222,
  tip: 1514,
}) {
  override draw() {
    super.draw()
    // The rows must rise by `num`, since the count of those reached is also the index of the next.
    // With rows at 100 and 300 and 150 gathered, the level is 1 and the bar stands at 50/200, a
    // quarter.
    const { _ui: ui, gathered } = this,
      levels = rowsOf('ACT_GLB_RWD'),
      level = levels.filter(({ num }) => num <= gathered).length,
      next = levels[level],
      from = levels[level - 1]?.num ?? 0
    ui.labLevel.text = `${level}级`
    ui.progBar.value = next ? (gathered - from) / (next.num - from) : 1
    ui.labProg.text = next ? `${gathered - from}/${next.num - from}` : '已满级'
    ui.labNext.visible = !!next
    ui.listRwd.array = ItemUtil.splitStr2Arr(next?.rwd ?? '')
  }
}
