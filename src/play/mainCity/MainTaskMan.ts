import { clock, type Sprite } from '../../engine'
import { BaseMan, type Hears } from '../../frame/BaseMan'
import { GameCmd } from '../../frame/GameCmd'
import { single } from '../../frame/single'
import { TplMan } from '../../frame/tpl/TplMan'
import { ItemUtil } from '../../frame/util/ItemUtil'
import { type Task, TaskMsg } from '../../protocol'
import { FuncId } from '../../protocol/FuncId'
import { TplName } from '../../protocol/tables'
import { GameAction } from '../action/GameAction'
import { GridFactory } from '../common/grid/GridFactory'
import { ProgBarBox } from '../common/ProgBarBox'
import { Managers } from '../Managers'

/** The behaviour of a task that names none. */
const ADVENTURE = 33
/** Ms in which a reward comes, and in which a tap still means it when it has closed. */
const ANSWER = 2000,
  REST = 600

/** Shows the next task of the main line in the city, with its reward and how far it is. A tap leads on, or takes the reward. */
export class MainTaskMan extends BaseMan<'MainTask'> {
  static readonly getIns = single(() => new MainTaskMan())
  private task?: Task
  /** Until then, in ms, taps are meant for the reward that was taken last. */
  private rest = 0
  protected override taps = () => ({})

  constructor() {
    super('MainTask')
  }

  /** Shows itself in a box of the city. */
  showIn(box: Sprite): void {
    this.setLayer(0, 2, 0, 0, box)
    this.openUI()
  }

  protected override hears(): Hears {
    return { [GameCmd.CLOSE_UI]: ({ uiName }) => uiName === Managers.comRwdMan.uiClass && (this.rest = clock.now + REST) }
  }

  protected override onClick() {
    const { task } = this
    if (task?.done) {
      this.rest = clock.now + ANSWER
      this.sendMsg(TaskMsg.TASK_ONE_GET, { funcId: FuncId.MAINTASK, taskId: task.tid })
    } else if (task && clock.now >= this.rest) GameAction.do(Number(TplMan.getTplInfo(TplName.MAINTASK, task.tid)?.actionId) || ADVENTURE)
  }

  override draw() {
    const { back, taskTip, prizeGrid, progBarBox, imgGet, dotPrize } = this._ui,
      tasks = this.data.task.taskData[FuncId.MAINTASK] ?? []
    this.task = tasks.filter(({ got }) => !got).sort((a, b) => a.tid - b.tid)[0]
    const row = this.task && TplMan.getTplInfo(TplName.MAINTASK, this.task.tid)
    this._ui.visible = !!row
    if (!this.task || !row) return
    taskTip.text = row.desc
    back.skin = `img/mainCity/main_di${this.task.done ? '1' : ''}.png`
    dotPrize.visible = imgGet.visible = this.task.done
    progBarBox.visible = !this.task.done
    GridFactory.addItemGrid(ItemUtil.parseItemStr(row.rwd), prizeGrid).hideBg()
    progBarBox.dataSource = ProgBarBox.getProgBarData(this.task.num, Number(row.num), false)
  }
}
