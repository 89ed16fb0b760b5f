/*
 * Each exported function here opens one popup of an event in a state worth looking at: some
 * thresholds taken, some ready to claim, some out of reach. Apart from the first two, they hand a
 * made-up record to LogicModule.exeMsg, in the shape the server would send, and only then open the
 * popup, so it finds its data when it draws. The helpers return functions, so end times and
 * managers are read when a sample is opened and not while the module loads. The records end one
 * day after the server time of that moment, so the event still runs.
 */
import { GameData } from '../../frame/GameData'
import { LogicModule } from '../../frame/LogicModule'
import { TimeUtil } from '../../frame/util/TimeUtil'
import { FuncId } from '../../protocol/FuncId'
import { ActSoulUpRwdMan } from '../actSoulUp/ActSoulUpRwdMan'
import { Managers } from '../Managers'
import { ActCountTaskRankMan } from './actCountTask/ActCountTaskRankMan'
import { ActCountTaskRwdMan } from './actCountTask/ActCountTaskRwdMan'
import { ActivityAwardMan } from './jnzm/ActivityAwardMan'
import { ActivityRechargeTaskMan } from './jnzm/ActivityRechargeTaskMan'
import { EliteCallRwdMan, LimitEliteCallRwdMan } from './eliteCall/CallRwdMan'
import { ComSerTargetPrizeMan } from '../combinedSer/ComSerTargetPrizeMan'
import { ActPersonChooseMan } from './actPerson/ActPersonChooseMan'
import { EliteCallChooseMan } from './eliteCall/EliteCallChooseMan'
import { EliteCallTipsMan } from './eliteCall/EliteCallTipsMan'
import { GoldenEggBuyMan } from '../goldenEgg/GoldenEggBuyMan'
import { GoldenEggTipsMan } from '../goldenEgg/GoldenEggTipsMan'
import { SecretBoxChooseMan } from './actSecretBox/SecretBoxChooseMan'
import { SecretBoxTipsMan } from './actSecretBox/SecretBoxTipsMan'
import {
  ActPersonMsg,
  ActivityMsg,
  CombinedSerMsg,
  EliteCallMsg,
  GoldenEggMsg,
  LimitEliteCallMsg,
  SoulUpMsg,
  TaskEventMsg,
} from '../../protocol'

/**
 * These two open by the id of their function alone and put no record in place first.
 */
export const ActCountTaskRank = () => ActCountTaskRankMan.getIns().show(FuncId.ACT_TASK_TOWER)
export const ActCountTaskRwd = () => ActCountTaskRwdMan.getIns().show(FuncId.ACT_TASK_TOWER)

/**
 * Counted from the server's clock, by which the game measures, and anew at each call.
 */
const tomorrow = () => GameData.getIns().serverTime + TimeUtil.ONEDAYMILLISECONDS
/** What is paid at some counts, of which the player has reached so much. The first has been taken. */
const milestones = (reached: number, ...counts: number[]) =>
  counts.map((num, i) => ({ tid: 1001 + i, num: Math.min(num, reached), done: num <= reached, got: !i }))

export const ComSerTargetPrize = () => {
  // Reached 3000: the entry for 1000 is taken, the one for 2500 can be claimed, and the one for
  // 5000 stands at 3000 and is not done.
  const list = milestones(3000, 1000, 2500, 5000)
  LogicModule.exeMsg(CombinedSerMsg.TARGET_DATA_REC, { end: tomorrow(), list })
  ComSerTargetPrizeMan.getIns().openUI()
}

export const ActSoulUpRwd = () => {
  // Of the five counts 10 is taken and 30 can be claimed; 60, 100 and 200 all show 45, since num
  // never goes above its own count.
  const list = milestones(45, 10, 30, 60, 100, 200),
    end = tomorrow()
  // The times must repeat the 45 given to milestones, or the total and the rows would disagree.
  LogicModule.exeMsg(SoulUpMsg.DATA_REC, { activityId: FuncId.SOUL_CALL_UP * 1000 + 2, end, list, items: [], times: 45, m0: 90_000 })
  ActSoulUpRwdMan.getIns().openUI()
}

export const ActPersonChoose = () => {
  const pack = { tid: 1, purchaseNum: 0, picks: [1, 2] },
    end = tomorrow()
  // The same pack goes into the record and to the popup, so what is shown is an entry the record
  // knows.
  LogicModule.exeMsg(ActPersonMsg.DATA_REC, { activityId: FuncId.ACT_PRESON * 1000 + 4, end, items: [pack] })
  ActPersonChooseMan.getIns().show(pack)
}

/** Opens a popup of calls in the midst of a run. */
const during =
  (data: '1003.1' | '1017.1', activityId: number, open: () => void, waits = 0) =>
  () => {
    // With 70 reached, 30 is taken, 50 can be claimed, and the last three stand at 70; times below
    // says the same.
    const list = milestones(70, 30, 50, 100, 200, 300)
    // Both kinds of call take a record of this shape, so only the message and the activity differ.
    // Without a wait freeTime is 0; with 3600_000 it lies an hour after the server time.
    LogicModule.exeMsg(data, {
      activityId,
      end: tomorrow(),
      list,
      items: [1, 2, 3, 4].map(tid => ({ tid, purchaseNum: 0 })),
      heroId: 0,
      times: 70,
      left: 80,
      freeTime: waits && GameData.getIns().serverTime + waits,
    })
    open()
  }
/**
 * These samples share one activity; the one from five heroes names its own.
 */
const elite = (open: () => void) => during(EliteCallMsg.DATA_REC, FuncId.ELITE_CALL * 1000 + 2, open)
/** From five heroes, and the free call is gone. */
export const EliteCallFive = during(EliteCallMsg.DATA_REC, FuncId.ELITE_CALL * 1000 + 10, () => Managers.eliteCallMan.openUI(), 3600_000)
export const EliteCallRwd = elite(() => EliteCallRwdMan.getIns().showDetail())
export const EliteCallChoose = elite(() => EliteCallChooseMan.getIns().openUI())
export const EliteCallTips = elite(() => EliteCallTipsMan.getIns().showDetail())
export const LimitEliteCallRwd = during(LimitEliteCallMsg.DATA_REC, FuncId.LIMIT_HERO_CALL * 1000 + 3, () =>
  LimitEliteCallRwdMan.getIns().showDetail(),
)

/** Opens a popup of the secret box in the midst of its second round. */
const inBox = (pick: number, open: () => void) => () => {
  // One argument sets two states: a pick of 0 leaves the cards empty and got at 102 alone, while
  // 202 lays out five cards and adds 202 to what was got.
  LogicModule.exeMsg(ActivityMsg.SECRET_DATA_REC, {
    activityId: FuncId.SECRETBOX * 1000 + 4,
    end: tomorrow(),
    turn: 2,
    pick,
    cards: pick ? { 2: 205, 9: 0, 10: 230, 17: 222, 24: 201 } : {},
    got: pick ? [102, pick] : [102],
  })
  open()
}
export const SecretBox1 = inBox(202, () => Managers.actSecretBoxMan.openUI())
export const SecretBoxEmpty = inBox(0, () => Managers.actSecretBoxMan.openUI())
export const SecretBoxChoose = inBox(0, () => SecretBoxChooseMan.getIns().openUI())
export const SecretBoxTips = inBox(202, () => SecretBoxTipsMan.getIns().showDetail())

const inEggs = (open: () => void) => () => {
  // All three popups of the eggs open on the same figures.
  LogicModule.exeMsg(GoldenEggMsg.DATA_REC, {
    activityId: FuncId.GOLDEN_EGG * 1000 + 2,
    end: tomorrow(),
    rmb: 984,
    m1: 1200,
    times: 19,
    bought: 3,
  })
  open()
}
export const GoldenEgg = inEggs(() => Managers.goldenEggMan.openUI())
export const GoldenEggBuy = inEggs(() => GoldenEggBuyMan.getIns().show())
export const GoldenEggTips = inEggs(() => GoldenEggTipsMan.getIns().openUI())

/** Opens a popup of brocade bags in the midst of a run. */
const bags = (open: (event: typeof Managers.jnzmMan) => void) => () => {
  // The index decides the state, not the id: the first is done and taken, the next two are done
  // and can be claimed, the last two stand at 0. As it starts again with the second list, 101 and
  // 1001 are alike.
  const { jnzmMan } = Managers,
    taskOf = (tid: number, i: number) => ({ tid, num: i < 3 ? 100 : 0, done: i < 3, got: i < 1 })
  LogicModule.exeMsg(TaskEventMsg.JNZM_DATA_REC, {
    activityId: FuncId.ACT_JNZM * 1000 + 2,
    end: tomorrow(),
    list: [...[101, 102, 103, 104, 105].map(taskOf), ...[1001, 1002, 1003, 1004, 1005].map(taskOf)],
  })
  // The event's own popup opens first, and the second is then opened over it with the same
  // manager.
  jnzmMan.openUI()
  open(jnzmMan)
}
export const ActivityAward = bags(event => ActivityAwardMan.getIns().show(event))
export const ActivityRechargeTask = bags(event => ActivityRechargeTaskMan.getIns().show(event))
