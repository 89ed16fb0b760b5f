/*
 * Makes the screen classes of the task events out of a few settings each. taskEvent ties an event
 * to one of two shared screens and picks its record out of messages that serve several events;
 * countTask adds the ranking and its prizes, while actTask fixes the plain screen.
 * LimitEliteUpStar is built directly on QuestPageMan, because its table, its message and its claim
 * are those of the limited call.
 */
import type { Image } from '../../../engine'
import type { Hears, Taps } from '../../../frame/BaseMan'
import { ActTaskMsg, type Calls, type Contest, LimitEliteCallMsg } from '../../../protocol'
import { FuncId } from '../../../protocol/FuncId'
import { QuestPageMan } from '../../offer/QuestPageMan'
import { DotId } from '../../redDot/DotId'
import { ActCountTaskRankMan } from '../actCountTask/ActCountTaskRankMan'
import { ActCountTaskRwdMan } from '../actCountTask/ActCountTaskRwdMan'
import { isTask, run } from '../run'

/**
 * What tells one task event from another. All of it but the banner is handed on to
 * QuestPageMan.of.
 */
interface TaskEvent {
  funcId: FuncId
  /** Its own, that of the holder, and that on the screen of what counts. */
  dots: readonly number[]
  sign: string
  banner: string
}

/** An event of tasks, on one of the two screens for such. */
const taskEvent = <S extends 'ActTask' | 'ActCountTask'>(screen: S, { banner, ...rules }: TaskEvent) =>
  class extends QuestPageMan.of(screen, {
    ...rules,
    table: 'ACT_TASK_LIST',
    data: ActTaskMsg.DATA_REC,
    // The message holds a list with the records of several events, so the one with this funcId is
    // looked up. If there is none, the result is undefined and run is not called.
    read: ({ data }: { data: Contest[] }) => {
      const record = data.find(({ funcId }) => funcId === rules.funcId)
      return record && run('ACT_TASK')(record)
    },
  }) {
    protected override hears(): Hears {
      return {
        ...super.hears(),
        // A single record comes without a list around it and so goes through run directly, not
        // through read. Every screen of this kind hears the message; without the test of funcId it
        // would take over the record of another event.
        [ActTaskMsg.ONE_DATA_REC]: ({ item }) => item.funcId === rules.funcId && this.receive(run('ACT_TASK')(item)),
      }
    }

    /**
     * Several events share one layout, so the picture is set here for each. The cast is needed
     * because the type of _ui depends on the generic screen and does not show imgBanner.
     */
    protected override initUI() {
      super.initUI()
      ;(this._ui as unknown as { imgBanner: Image }).imgBanner.skin = banner
    }
  }

const actTask = (event: TaskEvent) => taskEvent('ActTask', event)

/** With a ranking of those who have done most. */
const countTask = (event: TaskEvent) =>
  class extends taskEvent('ActCountTask', event) {
    /**
     * Each popup is a single instance that serves all contests, so it has to be told whose ranking
     * or prizes to show.
     */
    protected override taps(): Taps<'ActCountTask'> {
      return {
        ...super.taps(),
        btnRank: () => ActCountTaskRankMan.getIns().show(event.funcId),
        btnRwd: () => ActCountTaskRwdMan.getIns().show(event.funcId),
      }
    }

    /** Its popups go with it. */
    protected override afterClose() {
      // Without this a ranking or prize list would stay on the screen after the contest it belongs
      // to has closed, for instance when the event ends.
      for (const popup of [ActCountTaskRankMan, ActCountTaskRwdMan]) popup.getIns().closeUI()
    }
  }

/**
 * The contests with a ranking start here. The funcId has to be the one in the event's record,
 * because records are matched by it alone.
 */
export const ActCTTowerMan = countTask({
  funcId: FuncId.ACT_TASK_TOWER,
  dots: [DotId.ACT_TASK_TOWER, DotId.ACT_LIMIT_TIME, DotId.ACT_TASK_TOWER_FUNC],
  sign: 'icon/activity1002.png',
  banner: 'icon/hengfu10001.png',
})
export const ActCTExpeditionMan = countTask({
  funcId: FuncId.ACT_TASK_EXPEDITION,
  dots: [DotId.ACT_TASK_EXPEDITION, DotId.ACT_LIMIT_TIME, DotId.ACT_TASK_EXPEDITION_FUNC],
  sign: 'icon/activity1008.png',
  banner: 'icon/hengfu10002.png',
})
export const ActCTEndlessMan = countTask({
  funcId: FuncId.ACT_TASK_ENDLESS,
  dots: [DotId.ACT_TASK_ENDLESS, DotId.ACT_LIMIT_TIME, DotId.ACT_TASK_ENDLESS_FUNC],
  sign: 'icon/activity1009.png',
  banner: 'icon/hengfu10004.png',
})
export const ActCTRwdTaskMan = countTask({
  funcId: FuncId.ACT_TASK_RWD_TASK,
  dots: [DotId.ACT_TASK_RWD_TASK, DotId.ACT_LIMIT_TIME, DotId.ACT_TASK_RWD_TASK_FUNC],
  sign: 'icon/activity1010.png',
  banner: 'icon/hengfu10005.png',
})
export const ActCTArenaMan = countTask({
  funcId: FuncId.ACT_TASK_ARENA,
  dots: [DotId.ACT_TASK_ARENA, DotId.ACT_LIMIT_TIME, DotId.ACT_TASK_ARENA_FUNC],
  sign: 'icon/activity1011.png',
  banner: 'icon/hengfu10006.png',
})
export const ActCTGoldMan = countTask({
  funcId: FuncId.ACT_TASK_GOLD,
  dots: [DotId.ACT_TASK_GOLD, DotId.ACT_LIMIT_TIME, DotId.ACT_TASK_GOLD_FUNC],
  sign: 'icon/activity1015.png',
  banner: 'icon/hengfu10007.png',
})
/**
 * Gives two dots, without the third that the contests above have on the screen of what counts.
 */
export const ActCTSoulMan = countTask({
  funcId: FuncId.ACT_SOUL_PRAY,
  dots: [DotId.ACT_SOUL_PRAY, DotId.ACT_LIMIT_TIME],
  sign: 'icon/activity1055.png',
  banner: 'icon/hengfu10012.png',
})

/**
 * The events from here on use the plain screen, without ranking or rank prizes.
 */
export const ActTaskSignMan = actTask({
  funcId: FuncId.ACT_TASK_SIGN,
  dots: [DotId.ACT_TASK_SIGN, DotId.ACT_LIMIT_TIME],
  sign: 'icon/activity1051.png',
  banner: 'icon/hengfu10003.png',
})
export const ActTaskUpStarMan = actTask({
  funcId: FuncId.ACT_TASK_UP_STAR,
  dots: [DotId.ACT_TASK_UP_STAR, DotId.ACT_LIMIT_TIME],
  sign: 'icon/activity1052.png',
  banner: 'icon/hengfu10008.png',
})
/**
 * The only event of this group with a third dot.
 */
export const ActTaskQuickBattleMan = actTask({
  funcId: FuncId.ACT_TASK_QUICK_BATTLE,
  dots: [DotId.ACT_TASK_QUICK_BATTLE, DotId.ACT_LIMIT_TIME, DotId.ACT_TASK_QUICK_BATTLE_FUNC],
  sign: 'icon/activity1012.png',
  banner: 'icon/hengfu10009.png',
})
export const ActTaskRechargeMan = actTask({
  funcId: FuncId.ACT_TASK_RECHARGE,
  dots: [DotId.ACT_TASK_RECHARGE, DotId.ACT_LIMIT_TIME],
  sign: 'icon/activity1053.png',
  banner: 'icon/hengfu10010.png',
})
export const ActTaskRuneReforgeMan = actTask({
  funcId: FuncId.ACT_RUNE_REFORGE,
  dots: [DotId.ACT_RUNE_REFORGE, DotId.ACT_LIMIT_TIME],
  sign: 'icon/activity1054.png',
  banner: 'icon/hengfu10011.png',
})

/** Tasks for the stars of the hero whom the limited call brings. Their record is that of the call. */
export const LimitEliteUpStar = QuestPageMan.of('LimitEliteUpStar', {
  funcId: FuncId.LIMIT_HERO_STAR,
  dots: [DotId.ACT_LIMITELITECALL_UPSTAR, DotId.ACT_LIMIT_TIME],
  sign: 'icon/activity1069.png',
  table: 'LIMITELITECALLTASK',
  data: LimitEliteCallMsg.DATA_REC,
  claim: LimitEliteCallMsg.TIMES_PRIZE_REQ,
  // The list of the call is narrowed to the entries that isTask accepts. The result is a new
  // object with a new list, so the call's own list stays whole. Without a running call the empty
  // result of run is passed on.
  read: (record: Calls) => {
    const call = run('LIMITELITECALLBASE')(record)
    return call && { ...call, list: call.list.filter(isTask) }
  },
})
