/*
 * Draws one errand and changes its buttons with its state: accept when offered, countdown and paid
 * finish while running, prize when finished. The state comes from RewardTaskData.stateOf, which
 * compares the end time with the server's clock, so a cell turns to finished without any message.
 * While a task runs, a timer calls showTime, and its last call fills the cell again.
 */
import type { List } from '../../engine'
import { GameData } from '../../frame/GameData'
import { LogicModule } from '../../frame/LogicModule'
import { CdTimer } from '../../frame/util/CdTimer'
import { ItemUtil } from '../../frame/util/ItemUtil'
import { WealthType } from '../../frame/util/WealthType'
import { type RewardTask, RewardTaskMsg } from '../../protocol'
import { ink, papers } from '../../ui/pieces'
import type { ProgBar } from '../../uiScript/ProgBar'
import { BaseCell } from '../common/BaseCell'
import type { MoneyCell } from '../common/cell/MoneyCell'
import { MoneyCellData } from '../common/cell/MoneyCellData'
import { GridFactory } from '../common/grid/GridFactory'
import { MsgBoxMan } from '../common/MsgBoxMan'
import { FINISHED, OFFERED, RewardTaskData, RUNNING } from './RewardTaskData'
import { RewardTaskDispatchMan } from './RewardTaskDispatchMan'

/** An errand, with what can be done about it now. */
export class RewardTaskCell extends BaseCell<RewardTask> {
  override built(): void {
    this.part('btnGet')!.on('click', this, this.get)
    this.part('btnMoneyGet')!.on('click', this, this.hurry)
  }

  protected override fill(task: RewardTask): void {
    const { name, grade, prize, cost, quickCost } = RewardTaskData.rowOf(task),
      state = RewardTaskData.stateOf(task)
    this.set('paper', { skin: papers[state === FINISHED ? 1 : 0] })
    // The pictures count from 0 and the grades from 1, so grade 3 takes sign_2.
    this.set('lineImg', { skin: `img/maoxian/sign_${grade - 1}.png` })
    this.set('taskName', { text: name })
    this.part<List>('prizeList')!.array = ItemUtil.splitStr2Arr(prize)
    this.set('moneyBox', { visible: state === OFFERED })
    this.part<MoneyCell>('costBox')!.dataSource = MoneyCellData.getWealthTypeData(WealthType.M2, cost)
    this.set('btnGet', {
      visible: state !== RUNNING,
      ...(state === OFFERED
        ? { label: '接取', skin: 'img/baseUI/btn2.png', labelColors: ink.blue }
        : { label: '领取', skin: 'img/baseUI/btn1.png', labelColors: ink.gold }),
    })
    this.set('timeProBox', { visible: state === RUNNING })
    this.set('btnMoneyGet', { visible: state === RUNNING })
    GridFactory.addWealthGrid(WealthType.M1, this.part('getMoneyBox')!)
    this.set('tipLab', { text: `${quickCost}加速` })
    // The cell may have shown another running task before; without this its timer would go on
    // writing into the new one.
    CdTimer.stop(this, this.showTime)
    if (state === RUNNING) CdTimer.start(task.endTime - GameData.getIns().serverTime, this, this.showTime)
  }

  private showTime(ms: number, isEnd: boolean, text: string) {
    if (isEnd) return this.fill(this.dataSource)
    this.set('cdTimeLab', { text })
    // The row gives seconds and the timer milliseconds: with 150000 left of a time of 600, the bar
    // stands at 1 - 150000 / 600000 = 0.75.
    this.part<ProgBar>('pro')!.value = 1 - ms / (RewardTaskData.rowOf(this.dataSource).time * 1000)
  }

  private get() {
    // This is the stored state, which can still be RUNNING after the time is up. Only OFFERED is
    // told apart, so such a task asks for its prize just like one stored as FINISHED.
    const { _idHex, state } = this.dataSource
    if (state === OFFERED) RewardTaskDispatchMan.getIns().show(this.dataSource)
    else LogicModule.sendMsg(RewardTaskMsg.REWARDTASK_PRIZE_ASK, { _idHex })
  }

  private hurry() {
    // Held from the moment of the tap, so the question and the message stay with this task even if
    // the cell is given another one meanwhile.
    const task = this.dataSource,
      { _idHex } = task,
      { quickCost } = RewardTaskData.rowOf(task)
    // The question is a function that looks the task up again by its id, and gives false once it
    // is finished or gone from the list.
    MsgBoxMan.confirm(
      () => RewardTaskData.isRunning(task) && `是否花费${quickCost}元宝立即完成任务？`,
      () => LogicModule.sendMsg(RewardTaskMsg.REWARDTASK_PRIZE_ASK, { _idHex, quick: true }),
      '',
      () => _idHex,
    )
  }
}
