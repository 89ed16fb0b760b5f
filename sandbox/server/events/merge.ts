/*
 * Runs what follows a merge of servers: tasks, a shared target, sign-in days, a daily gift for
 * paying and a gift for everybody. All of it hangs on the afterMerge period. The two gifts each
 * keep a got flag, which the shows, the claims and the mail for unclaimed gifts read together, so
 * a gift claimed by hand is not mailed as well.
 */
import { CombinedSerMsg, HefuGiftMsg } from '../../../src/protocol'
import { FuncId } from '../../../src/protocol/FuncId'
import { merge as tables } from '../../templates/events/merge'
import { Kind } from '../../templates/kinds'
import { afterMerge, dailyIn, othersDo } from '../offer/calendar'
import { mergeTime, now } from '../clock'
import { countOf } from '../task/counts'
import { days, GONE, quests } from '../offer/offers'
import { keepDuring, midnight, termsOf } from '../offer/periods'
import type { Feature, Player } from '../Player'
import type { Role } from '../Store'
import { refuse, reward } from '../system'
import { giveTasks, tasksOf } from '../task/task'
import { mailUnclaimed } from '../offer/unclaimed'

/** What everybody gets once after a merge. */
const GIFT = '0:1:1000#3:100022:10#3:100001:1000'
/**
 * Only the first row of the table is used, for both the threshold and the reward.
 */
const [gift] = tables.COM_SER_REPAY

giveTasks(FuncId.COMSER_TASK, tables.COM_SER_TASK, afterMerge)

/** What the whole server has reached together: all there is to reach on the sixth day. */
const points = (at = now()) => othersDo(tables.COM_SER_TARGET.at(-1)!.num, mergeTime(), midnight(mergeTime(), 6), at)

/**
 * The same flag with two spans: this one starts anew each day of the period, the next one holds
 * for the whole period.
 */
const ofTheDay = keepDuring('mergeRepay', dailyIn(afterMerge), () => ({ got: false })),
  ofTheWeek = keepDuring('mergeGift', afterMerge, () => ({ got: false }))
const paidToday = (role: Role) => countOf(role, Kind.YUAN, midnight(now()))
mailUnclaimed({
  funcId: FuncId.COMSER_REPAY,
  during: dailyIn(afterMerge),
  // An empty list means that there is nothing to mail: the gift was claimed, or too little was
  // paid. Paying exactly gift.rmb is enough.
  ready: ({ role }) => (ofTheDay(role).got || paidToday(role) < gift.rmb ? [] : [gift.rwd]),
})
mailUnclaimed({
  funcId: FuncId.COMSER_TARGET,
  title: '合服好礼',
  during: afterMerge,
  ready: ({ role }) => (ofTheWeek(role).got ? [] : [GIFT]),
})

/** Gives what is there once in a period. */
function giveOnce(player: Player, kept: { got: boolean }, rwd: string) {
  // Takes the kept record itself and not a copy, since setting got on it is what blocks a second
  // claim. Conditions of a single gift, such as the amount paid, are up to the caller.
  if (!afterMerge(player.role)) return refuse(player, GONE)
  if (kept.got) return refuse(player, '已领取')
  kept.got = true
  reward(player, rwd)
}

/** What happens after servers were joined. */
export const merge: Feature[] = [
  quests({
    funcId: FuncId.COMSER_TARGET,
    data: CombinedSerMsg.TARGET_DATA_REC,
    claim: CombinedSerMsg.TARGET_PRIZE_REQ,
    rows: tables.COM_SER_TARGET.map(row => ({ ...row, kind: 0 })),
    during: afterMerge,
    // Progress is the total of the server at the given moment, so player and row are ignored and
    // everybody reaches a target at the same time.
    num: (_player, _row, _before, at) => points(at),
  }),
  days({
    funcId: FuncId.COMSER_SIGN,
    data: CombinedSerMsg.SIGN_DATA_REC,
    claim: CombinedSerMsg.SIGN_PRIZE_REQ,
    rows: tables.COM_SER_SIGN,
    during: afterMerge,
  }),
  {
    funcId: FuncId.COMSER_TARGET,
    shows: {
      [CombinedSerMsg.DATA_REC]: ({ role }) => ({ ...termsOf(afterMerge(role)), list: tasksOf(role, FuncId.COMSER_TASK) }),
      [CombinedSerMsg.REPAY_DATA_REC]: ({ role }) => ({
        ...termsOf(afterMerge(role)),
        paid: paidToday(role),
        got: ofTheDay(role).got,
      }),
      [HefuGiftMsg.RWD_DATA_REC]: ({ role }) => ({ ...termsOf(afterMerge(role)), rwd: GIFT, got: ofTheWeek(role).got }),
    },
    answers: {
      [CombinedSerMsg.SRVDATA_REQ]: player => player.send(CombinedSerMsg.SRVDATA_REC, { point: points() }),
      [CombinedSerMsg.REPAY_PRIZE_REQ](player) {
        // giveOnce knows nothing of payments, so the threshold has to be tested before it is
        // called.
        if (paidToday(player.role) < gift.rmb) return refuse(player, '尚未达成')
        giveOnce(player, ofTheDay(player.role), gift.rwd)
      },
      [HefuGiftMsg.GET_RWD_REQ]: player => giveOnce(player, ofTheWeek(player.role), GIFT),
    },
  },
]
