/*
 * Shows the tasks on offer and those under way on two tabs, and keeps `RewardTaskData` in step
 * with the server. Taps send requests, answers change the shared data through `hears`, and `draw`
 * reads the lists and prices from there. `tell` keeps the red dot right from the same data without
 * touching the popup's view, so it also works while the popup is closed.
 */
import { PopupMan, type Hears, type Taps } from '../../frame/PopupMan'
import { Screens } from '../../frame/Screens'
import { TplMan } from '../../frame/tpl/TplMan'
import { WealthType } from '../../frame/util/WealthType'
import { type ItemCount, RewardTaskMsg } from '../../protocol'
import { FuncId } from '../../protocol/FuncId'
import { GlobalId } from '../../protocol/GlobalId'
import { MoneyCellData } from '../common/cell/MoneyCellData'
import { ExplainTipsMan } from '../common/ExplainTipsMan'
import { GridFactory } from '../common/grid/GridFactory'
import { holdChanged } from '../common/holdBack'
import { Managers } from '../Managers'
import { findRow } from '../offer/rows'
import { DotId } from '../redDot/DotId'
import { RedDotMan } from '../redDot/RedDotMan'
import { OFFERED, RewardTaskData } from './RewardTaskData'

/** Its rules. */
const TIP = 402

/** Errands for heroes: what is offered, who is out, and what has been earned. */
export class RewardTaskMan extends PopupMan<'RewardTask'> {
  constructor() {
    super('RewardTask')
    // `tell` sets REWARDTASK_COM alone; through this link the dot of ADV_REWARDTASK follows it.
    RedDotMan.collect(DotId.ADV_REWARDTASK, DotId.REWARDTASK_COM)
  }

  override checkOpen() {
    return Managers.funcMan.checkFuncOpen(FuncId.REWARDTASK)
  }

  /**
   * `RewardTaskData.set` is handed over as a bare function for both lists, so it must not count on
   * being called on `RewardTaskData`.
   */
  protected override hears(): Hears {
    return {
      [RewardTaskMsg.REWARDTASK_DATA_REC]: RewardTaskData.set,
      [RewardTaskMsg.REWARDTASK_REFRESH_REC]: RewardTaskData.set,
      [RewardTaskMsg.REWARDTASK_GET_REC]: ({ task }) => RewardTaskData.start(task),
      // One prize and all prizes end in the same method, so the single id is wrapped in a list.
      [RewardTaskMsg.REWARDTASK_PRIZE_REC]: ({ _idHex, reward }) => this.paid([_idHex], reward.items),
      [RewardTaskMsg.REWARDTASK_ALLPRIZE_REC]: ({ ids, reward }) => this.paid(ids, reward.items),
      // The message carries the new total, which replaces the old one and isn't added to it.
      [RewardTaskMsg.REWARDTASK_M2_REC]: ({ m2 }) => (this.data.master.wallet.m2 = m2),
    }
  }

  protected override taps(): Taps<'RewardTask'> {
    return {
      btnRefresh: () => this.sendAlone(RewardTaskMsg.REWARDTASK_REFRESH_ASK),
      btnGetAllPrize: () => this.takeAll(),
      btnHelp: () => ExplainTipsMan.showById(TIP),
      btnPrivilege: () => Managers.privilegeShopMan.openUI(),
      btnActRwdTask: () => {
        this.closeUI()
        Managers.actCTRwdTaskMan.openUI()
      },
    }
  }

  protected override tell() {
    RedDotMan.setDot(DotId.REWARDTASK_COM, this, RewardTaskData.hasFinished)
    // No message is heard here when an errand ends, so the next end has to be looked at by the
    // clock for the dot to appear in time.
    this.lookAgainAt(RewardTaskData.nextEnd)
  }

  protected override initUI() {
    const { tabType, taskList, dotComTask, dotAct, m2MoneyGrid } = this._ui
    RedDotMan.regDot(DotId.REWARDTASK_COM, dotComTask)
    RedDotMan.regDot(DotId.ACT_TASK_RWD_TASK_FUNC, dotAct)
    GridFactory.addWealthGrid(WealthType.M2, m2MoneyGrid)
    tabType.selectHandler = () => {
      taskList.scrollTo(0)
      Screens.drawLater(this)
    }
  }

  protected override afterOpen() {
    // Opening starts on the offers, whichever tab was left last; `draw` takes index 0 for them.
    this._ui.tabType.selectedIndex = 0
    this.sendMsg(RewardTaskMsg.REWARDTASK_DATA_ASK)
  }

  override draw() {
    // A task is kept when being on offer agrees with the tab and its `tid` has a row; one without
    // a row would have nothing to show. Higher states come first, and among equal ones the earlier
    // end. `stateOf` is taken off its object here, so it must work without `this`.
    const {
        tabType,
        taskList,
        noAnythingBox,
        btnRefresh,
        refreshBtn,
        refreshMoney,
        btnGetAllPrize,
        moneyBox,
        m2MoneyValue,
        btnActRwdTask,
      } = this._ui,
      { wallet } = this.data.master,
      { freeRefresh, refreshCost, list, stateOf } = RewardTaskData,
      isOffers = tabType.selectedIndex === 0,
      tasks = list.filter(({ tid, state }) => (state === OFFERED) === isOffers && findRow('REWARDTASK_DATA', tid))
    // what is finished comes first
    taskList.array = tasks.toSorted((a, b) => stateOf(b) - stateOf(a) || a.endTime - b.endTime)
    noAnythingBox.visible = !tasks.length
    btnRefresh.visible = isOffers
    btnGetAllPrize.visible = !isOffers
    refreshBtn.visible = freeRefresh > 0
    refreshMoney.visible = !freeRefresh
    // The key changes when the free refreshes run out or another task heads the list, which are
    // the signs of an answered refresh.
    holdChanged(`${freeRefresh > 0} ${tasks[0]?._idHex}`, btnRefresh)
    // Without a known cost the price shown before is left alone.
    if (refreshCost) refreshMoney.dataSource = MoneyCellData.getStrTypeData(refreshCost)
    moneyBox.dataSource = MoneyCellData.getWealthTypeData(WealthType.M1, wallet.m1)
    m2MoneyValue.text = `${wallet.m2}/${TplMan.getGlobalValue(GlobalId.MOST_TOKENS)}`
    btnActRwdTask.visible = Managers.actCTRwdTaskMan.actOpen
  }

  private takeAll() {
    if (RewardTaskData.hasFinished) this.sendMsg(RewardTaskMsg.REWARDTASK_ALLPRIZE_ASK)
    else Managers.noticeMan.showNotice('没有可领取的奖励')
  }

  private paid(ids: string[], prize: ItemCount[]) {
    // The paid tasks leave the list before the prize is shown, so they can't be claimed from it
    // again.
    RewardTaskData.remove(...ids)
    Managers.comRwdMan.show(prize)
  }
}
