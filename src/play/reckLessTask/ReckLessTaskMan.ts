/*
 * Runs the page of a boss trial and its fights, and keeps the city's buttons and dots for both
 * activities. Server messages go into `ReckLessTaskStore`; `draw` and `tell` read from there, so
 * no trial is held here. `activeId` picks the one on the page, and `openTrial` sets it before
 * opening because `checkOpen` already looks it up. `VolumePage` does the showing and decides what
 * the main button means, while `FightOwner` handles results and the way to the next fight.
 */
import { BaseMan, type Hears, type Taps } from '../../frame/BaseMan'
import { GameCmd } from '../../frame/GameCmd'
import { TplMan } from '../../frame/tpl/TplMan'
import { type Bodies, ReckLessTaskMsg, type Trial } from '../../protocol'
import { TplName } from '../../protocol/tables'
import { FightOwner } from '../battle/FightOwner'
import { ExplainTipsMan } from '../common/ExplainTipsMan'
import { VolumePage } from '../common/VolumePage'
import { TopBtnId } from '../mainCity/TopBtnId'
import { Managers } from '../Managers'
import { DotId } from '../redDot/DotId'
import { RedDotMan } from '../redDot/RedDotMan'
import { SanctuaryPreviewMan } from '../sanctuary/SanctuaryPreviewMan'
import { Manhuang1Man } from './Manhuang1Man'
import { ReckLessTaskStore } from './ReckLessTaskStore'
import { ReckLessVIdeoMan } from './ReckLessVIdeoMan'
import { prizeOf, stagesOf } from './trialRows'

const RULES = 403
/** Where the city leads to each activity, and tells of it. */
const places = [
  { activeId: 1, button: TopBtnId.RECK_LESS_TASK1, dot: DotId.RECK_LESS_TASK_ENTER1 },
  { activeId: 2, button: TopBtnId.RECK_LESS_TASK2, dot: DotId.RECK_LESS_TASK_ENTER2 },
]

/** Boss stages in volumes, for a limited time. Two such trials can run at once. */
export class ReckLessTaskMan extends BaseMan<'Manhuang'> {
  private activeId = 1
  private page!: VolumePage
  private readonly fights = new FightOwner<Bodies['1027.8']>(this, {
    // Each activity has its own function id, and this one manager answers for all in the base
    // table.
    owns: funcId => baseRows().some(({ funId }) => funId === funcId),
    shown: () => baseRows().find(({ id }) => id === this.activeId)?.funId ?? 0,
    // No further fight is offered when the volume is done or the next one waits to be unlocked.
    hasNext: () => !!this.trial && !this.trial.next && isOpen(this.trial),
    // The next fight needs both a win and the wish to go on. The activity comes from the result,
    // as the page may show another by then.
    closed: ({ activeId, win }, { further }) => win && further && this.sendMsg(ReckLessTaskMsg.RECKLESSTASK_FIGHT_REQ, { activeId }),
  })

  constructor() {
    super('Manhuang')
  }

  /** Opens one of the activities that run. */
  openTrial(activeId: number): void {
    this.activeId = activeId
    this.openUI()
  }

  override checkOpen() {
    if (this.trial) return true
    Managers.noticeMan.showNotice('活动已结束')
    return false
  }

  protected override hears(): Hears {
    return {
      [ReckLessTaskMsg.RECKLESSTASK_DATA_REC]: ({ list }) => (ReckLessTaskStore.trials = list),
      [ReckLessTaskMsg.RECKLESSTASK_SINGLE_DATA_REC]: ({ item }) => ReckLessTaskStore.update(item),
      [ReckLessTaskMsg.RECKLESSTASK_OVER_REC]: result => this.fights.end(result),
      // the dots look at it
      [GameCmd.CP_CHANGE]: () => {},
    }
  }

  protected override taps(): Taps<'Manhuang'> {
    return {
      btnTips: () => ExplainTipsMan.showById(RULES),
      btnVideo: () => ReckLessVIdeoMan.getIns().show(this.activeId),
      btnPreview: () => this.page.stage && SanctuaryPreviewMan.getIns().show(this.page.stage.fightId),
      chooseBuff: () => Manhuang1Man.getIns().show(this.activeId),
      btnFight: () => {
        // Kept for the callbacks, so that a later request still goes to the activity that was on
        // the page at the tap.
        const { activeId } = this
        this.page.press(
          () => this.sendMsg(ReckLessTaskMsg.RECKLESSTASK_FIGHT_REQ, { activeId }),
          () => this.sendMsg(ReckLessTaskMsg.RECKLESSTASK_NEXT_REQ, { activeId }),
        )
      },
    }
  }

  override draw() {
    const { trial, _ui: ui } = this
    // The trial is gone from the store when its time is up, and the page goes with it.
    if (!trial) return this.closeUI()
    const stages = stagesOf(trial),
      [volume] =
        TplMan.getTplInfo(TplName.RECK_LESS_TASK_LEVEL_BASE, null, { actGroup: trial.activeId, levelGroup: trial.levelGroup }) ?? []
    // With every stage cleared there is nothing left to strengthen for.
    ui.chooseBuff.visible = trial.level < stages.length
    // `level` counts cleared stages, so as an index into the sorted rows it points at the next
    // one: at level 1, `stages[1]` is stage 2.
    ui.chooseBuff.text = trial.buff ? `Buff +${stages[trial.level]?.[`buff${trial.buff as 1 | 2 | 3}`]}%` : '选择Buff'
    // The grade cuts the prize of the next stage alone. At level 1 with grade 2, stage 2 shows
    // `rwd3` and `rwd4`, and the others show all four.
    this.page.show({
      title: volume?.name ?? '',
      stages: stages.map(row => ({
        ...row,
        prize: prizeOf(row, row.level === trial.level + 1 ? trial.buff : 0),
        isPassed: ReckLessTaskStore.isPassLevel(trial.activeId, row.level),
      })),
      endTime: trial.endTime,
      unlock: trial.next ? volume?.unlock : '',
    })
  }

  /** A dot calls only those whose heroes are strong enough. */
  protected override tell() {
    for (const { activeId, button, dot } of places) {
      const trial = ReckLessTaskStore.find(activeId)
      // A missing trial counts as ending at 0. Dropping it from the store is what takes it off the
      // page and out of the dots.
      Managers.mainCityMan.holdUntil(button, this, trial?.endTime ?? 0, () => ReckLessTaskStore.drop(activeId))
      // `isOpen` has to come before the lookup: in a finished volume `stages[level]` is undefined,
      // and reading its power would throw.
      RedDotMan.setDot(dot, this, !!trial && isOpen(trial) && this.data.master.cp >= stagesOf(trial)[trial.level].power)
    }
  }

  protected override initUI() {
    this.setLayer(0)
    // Built here because it needs the finished layout, and `draw` relies on it.
    this.page = new VolumePage(this._ui)
  }

  private get trial(): Trial | undefined {
    return ReckLessTaskStore.find(this.activeId)
  }
}

/** There is a stage to be fought. */
const isOpen = (trial: Trial) => trial.level < stagesOf(trial).length

const baseRows = () => TplMan.getTplInfo(TplName.RECK_LESS_TASK_BASE) ?? []
