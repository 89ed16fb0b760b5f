/*
 * Plays whole visits against the server without a network: a fake socket unpacks what the server
 * sends into a plain object, and requests go straight to `answer`. Time stands still until
 * `passHours` moves it, so a test can step to seconds before or after a midnight, a season's end
 * or a payout and compare exact values. The tests share one store and one clock, so roles, world
 * state and elapsed hours carry over from test to test. Those that need a known weekday or weak
 * rivals open the server anew first, and those that move `store.openTime` for a special case put
 * it back at their end.
 */
import type { WebSocket } from 'ws'
import { expect, test } from 'vitest'
import {
  MasterMsg,
  GMMsg,
  SystemMsg,
  AdventureMsg,
  ShopMsg,
  FriendMsg,
  RewardTaskMsg,
  MingGePrayMsg,
  ChatMsg,
  TaskMsg,
  RecruitMsg,
  MailMsg,
  ArenaMsg,
  ActZoneLimitMsg,
  RechargeMsg,
  CombinedSerMsg,
  ChampionMsg,
  SkyBattleMsg,
  PersonalMsg,
  BattleMsg,
  WorldBossMsg,
  type Bodies,
  type Mail,
  type MsgId,
  type Sent,
} from '../../src/protocol'
import { FuncId } from '../../src/protocol/FuncId'
import { unpackMsg } from '../../src/protocol/wire'
import { samples } from '../templates'
import { contests } from '../templates/events/contests'
import { merge } from '../templates/events/merge'
import { passes } from '../templates/events/passes'
import { zonePacks } from '../templates/events/zonePacks'
import { Kind } from '../templates/kinds'
import { welfare } from '../templates/welfare'
import { answer } from './answer'
import { now, passHours } from './clock'
import { countOf } from './task/counts'
import { always, type During, midnight, thisWeek, today, weekday } from './offer/periods'
import { owns } from './personal/personal'
import { Player } from './Player'
import { tasksOf } from './task/task'
import { type Account, keepWorld, type Role, Store } from './Store'

/** A Monday at noon, on the servers' calendar. Only `passHours` lets time go by: moments that are told would differ by the ms in between. */
const begun = Date.UTC(2027, 0, 4, 4)
// 04:00 UTC is noon for the servers, whose calendar is eight hours ahead. With the system clock
// frozen, two readings without `passHours` between them are equal.
Date.now = () => begun

const store = new Store('')
/** On the next Monday at noon the server opens anew: whoever is invented there is weak again. */
function openAnew() {
  // Hours already gone in the current week are taken off a full one: 30 hours after a Monday noon,
  // 168 - 30 = 138 are passed. Exactly at Monday noon the remainder is 0, so a whole week goes by.
  passHours(24 * 7 - (((now() - begun) / 3600_000) % (24 * 7)))
  store.openTime = now()
}
/**
 * Ends the visit that is open now. A test that calls it sets it to an empty function afterwards,
 * so that the next login does not end the same visit twice; one that empties it without calling it
 * keeps that player online beside the next.
 */
let leave = () => {}

/** Comes back as a role, or begins as a new one. The phone has the last message of each id. */
function login(role?: Role) {
  // `unpackMsg` gives a pair of id and body, so a later message replaces the earlier one of its
  // id. Tests read this object afresh after each request, since it changes under them.
  const phone = {} as Bodies,
    socket = { send: (frame: Uint8Array) => Object.assign(phone, Object.fromEntries([unpackMsg(frame)])) },
    player = new Player(socket as WebSocket, store, { id: 'a' } as Account, 's1'),
    ask = <I extends MsgId>(id: I, ...[body]: Sent<I>) => answer(player, id, body)
  // The visit before ends first, which also settles what it left open, such as a fight. Only then
  // does the new player load the role.
  leave()
  leave = () => player.leave()
  // A known role must be set before the request for its data. A new one is made by the request
  // itself, and the count of roles in its name keeps names apart.
  if (role) player.role = role
  if (role) ask(MasterMsg.INIT_INFO_REQ)
  else ask(MasterMsg.CREATE_MASTER_REQ, { name: `青岚${store.roles.length}`, gender: 0 })
  return { phone, ask, role: player.role }
}
type Visit = ReturnType<typeof login>

/** A role that may do everything. */
function begin() {
  const visit = login()
  // Goes through the same test commands that the server answers: level 80, VIP 6 and 9999 ingots,
  // which rewards write as `0:1:` and the number.
  for (const [id, param] of Object.entries({ level: '80', vip: '6', gain: '0:1:9999' }))
    visit.ask(GMMsg.EXECUTE_REQ, { id, params: [param] })
  return visit
}

function stay({ ask }: Visit, hours: number) {
  // Time goes by in steps of one hour with a heartbeat after each, so the server gets a chance to
  // tell of a new day while the player is online. One jump of 24 hours would test something else.
  for (let hour = 0; hour < hours; hour++) {
    passHours(1)
    ask(SystemMsg.HEART_BEAT_REQ)
  }
}

/** What every day brings anew. */
const dailyOf = ({ phone }: Visit) => [
  phone[MasterMsg.VIP_DATA_REC].data.daily,
  phone[AdventureMsg.QUICK_TIMES_REC].free,
  phone[ShopMsg.SHOP_DATA_REC].data.list.find(({ id }) => id === 60)!.payTimes,
  phone[FriendMsg.FRIEND_GIFT_SEND_REC].ids,
  phone[RewardTaskMsg.REWARDTASK_DATA_REC].freeRefresh,
  phone[MingGePrayMsg.DATA_REC].free,
]

// Sleeping is a jump of 24 hours and a new login; staying is 24 heartbeats on the same connection.
// Both must lead back to the values of the first login.
test('a day brings everything anew, whether the player sleeps or stays', () => {
  const before = begin(),
    fresh = dailyOf(before)
  const useUp = ({ ask, phone }: Visit) => {
    ask(MasterMsg.VIP_GET_DAILY_REQ)
    ask(AdventureMsg.QUICK_REQ)
    ask(ShopMsg.SHOP_LIST_ASK, { mallID: 60, refreshType: 2, errorType: 0 })
    ask(FriendMsg.FRIEND_GIFT_SEND, { ids: [phone[FriendMsg.FRIEND_DATA_REC].data.list[0].it._idHex] })
    ask(RewardTaskMsg.REWARDTASK_REFRESH_ASK)
    ask(MingGePrayMsg.PRAY_REQ)
  }
  useUp(before)
  // Each of the values has to differ from its fresh state first, or the comparisons below would
  // hold even if nothing were reset.
  for (const [i, used] of dailyOf(before).entries()) expect(used).not.toEqual(fresh[i])
  passHours(24)
  const after = login(before.role)
  expect(dailyOf(after)).toEqual(fresh)
  // Used up once more on the new day, so that the heartbeats have something to bring back.
  useUp(after)
  stay(after, 24)
  expect(dailyOf(after)).toEqual(fresh)
})

test('whoever stays for a week knows what a login would tell him', () => {
  // Logs in a second time, so that the phone starts from what a login tells and not from what the
  // creation of a role tells.
  const visit = login(begin().role)
  stay(visit, 24 * 7)
  // changes of chats, friends and tasks are told line by line
  const {
    [ChatMsg.CHAT_DATA_REC]: _lines,
    [FriendMsg.FRIEND_DATA_REC]: _friends,
    [TaskMsg.TASK_DATA_REC]: _tasks,
    ...told
  } = login(visit.role).phone
  // The stayed phone may hold more messages than a login sends, but each one that the login told
  // must be equal on it. No time passes between the two, so moments agree as well.
  expect(visit.phone).toEqual(expect.objectContaining(told))
})

test('what a role does counts once, by day, by week and ever', () => {
  const visit = begin(),
    { role, ask, phone } = visit,
    { IDLE, QUICK, SPENT, GIFT, PRAY, RECRUIT, YUAN, PAY_DAY, LOGIN, LEVEL } = Kind,
    friends = phone[FriendMsg.FRIEND_DATA_REC].data.list.slice(0, 3).map(({ it }) => it._idHex)
  const gm = (id: string, ...params: string[]) => ask(GMMsg.EXECUTE_REQ, { id, params })
  function live() {
    // the second time there is nothing left to take, or it costs ingots
    for (const _ of [1, 2]) {
      // No hour passes between the two rounds, so the second claim finds no idle reward and is not
      // counted.
      ask(AdventureMsg.GET_HANG_RWD_REQ)
      ask(AdventureMsg.QUICK_REQ)
      ask(FriendMsg.FRIEND_GIFT_SEND, { ids: friends })
      ask(MingGePrayMsg.PRAY_REQ)
      gm('buy', '1001')
    }
    ask(RecruitMsg.RECRUIT_CALL_ASK, { value: 6 })
  }
  // Counts from the start of the given period on, in the order of the kinds above. The period must
  // exist for this role.
  const counts = (during: During) =>
    [IDLE, QUICK, SPENT, GIFT, PRAY, RECRUIT, YUAN, PAY_DAY, LOGIN, LEVEL].map(kind => countOf(role, kind, during(role)!.since))
  gm('gain', '3:100022:20')
  live()
  const day = counts(today)
  // Two rounds give one idle reward, two quick ones and three gifts, since each friend gets one a
  // day. Two purchases make 12 yuan but a single day with a payment, and the call brings ten
  // heroes. The level is the height reached, not a sum.
  expect(day).toEqual([1, 2, 50, 3, 2, 10, 12, 1, 1, 80])
  stay(visit, 24)
  live()
  // The second day alone looks like the first, while the total doubles: two quick rewards become
  // four. The level, at index 9, stays 80 in both.
  expect([counts(today), counts(always)]).toEqual([day, day.map((num, i) => (i < 9 ? num * 2 : num))])
  stay(visit, 24 * 7)
  // A week later nothing has been done in the new week. The slice drops the last two kinds, login
  // and level, which do not start from nothing for somebody who stays.
  expect(counts(thisWeek).slice(0, 8)).toEqual([0, 0, 0, 0, 0, 0, 0, 0])
  gm('count', `${QUICK}`, '5')
  gm('count', `${LEVEL}`, '5')
  // The command adds to what is there: 4 + 5 quick rewards and level 80 + 5.
  expect([countOf(role, QUICK), countOf(role, LEVEL)]).toEqual([9, 85])
})

test('a privilege gives its free uses also to who has paid for some on that day', () => {
  const { ask, phone } = begin()
  // Four requests of each sort use up the free ones and then go on to paid ones, until neither
  // free nor paid quick rewards are left.
  for (const id of [AdventureMsg.QUICK_REQ, RewardTaskMsg.REWARDTASK_REFRESH_ASK] as const) for (const _ of [1, 2, 3, 4]) ask(id)
  expect([phone[AdventureMsg.QUICK_TIMES_REC], phone[RewardTaskMsg.REWARDTASK_DATA_REC].freeRefresh]).toEqual([
    expect.objectContaining({ free: 0, buy: 0 }),
    0,
  ])
  for (const id of ['72102', '72104']) ask(GMMsg.EXECUTE_REQ, { id: 'buy', params: [id] })
  // The two free uses arrive in full, although more than two had been made that day: what was paid
  // for is not held against them.
  expect([phone[AdventureMsg.QUICK_TIMES_REC], phone[RewardTaskMsg.REWARDTASK_DATA_REC].freeRefresh]).toEqual([
    expect.objectContaining({ free: 2, buy: 8 }),
    2,
  ])
})

test('whoever comes back after days finds the prizes of his places once each, and who has attacked him', () => {
  const visit = begin(),
    letters = ({ ask, phone }: Visit) => {
      // The list on the phone is as old as the last request for it, so it is asked for before each
      // reading.
      ask(MailMsg.MAIL_LIST_REQ)
      return phone[MailMsg.MAIL_LIST_REC].list.map(({ title }) => title).filter(title => /^(演武场|图腾|无尽)/.test(title))
    }
  for (const type of ['8601', '8602']) visit.ask(GMMsg.EXECUTE_REQ, { id: 'floors', params: [type, '30'] })
  visit.ask(GMMsg.EXECUTE_REQ, { id: 'stages', params: ['150'] })
  // to the next Monday, and on
  const { seasonEnd, points } = visit.phone[ArenaMsg.ARENA_DATA_REC].data
  leave()
  leave = () => {}
  // Lands 70 hours after the end of the season, with nobody logging in on the way.
  passHours((seasonEnd - now()) / 3600_000 + 70)
  const after = login(visit.role),
    { records, ...arena } = after.phone[ArenaMsg.ARENA_DATA_REC].data
  // One letter for each sort of prize, however many daily payouts went by in those 70 hours.
  // Sorting keeps the test free of the order of delivery.
  expect(letters(after).sort()).toEqual(['图腾圣殿排行榜奖励', '无尽试炼排行榜奖励', '演武场每日奖励', '演武场赛季奖励'])
  // He began with 1000 points, and the changes in the two recorded attacks must add up exactly to
  // what he has now.
  expect([points, records.length, arena.points]).toEqual([1000, 2, 1000 + records.reduce((sum, { change }) => sum + change, 0)])
  // Another login at the same moment adds nothing, and one more day adds a single daily prize.
  expect(letters(login(after.role))).toHaveLength(4)
  stay(after, 24)
  expect(letters(after)).toHaveLength(5)
})

test('what was earned in events and not claimed comes by mail when they are over, once, however late', () => {
  const visit = begin(),
    [first, second] = contests.ACT_TASK_LIST.filter(({ kind }) => kind === Kind.FLOOR),
    ofWeek = passes.NOTEPAD_TASK.at(-1)!,
    gm = (id: string, ...params: string[]) => visit.ask(GMMsg.EXECUTE_REQ, { id, params })
  // Picks the letters with unclaimed prizes by the start of their text and maps title to prize.
  const letters = ({ ask, phone }: Visit) => {
    ask(MailMsg.MAIL_LIST_REQ)
    return Object.fromEntries(
      phone[MailMsg.MAIL_LIST_REC].list.filter(({ text }) => text.startsWith('未领取的奖励')).map(({ title, rwd }) => [title, rwd]),
    )
  }
  gm('eventWeek', '1')
  // Reaches the second goal of the contest. Only the first is claimed below, so the letter must
  // hold the prize of the second alone.
  gm('count', `${Kind.FLOOR}`, `${second.num}`)
  visit.ask(TaskMsg.TASK_ONE_GET, { funcId: first.funcId, taskId: first.id })
  gm('count', `${ofWeek.kind}`, `${ofWeek.num}`)
  gm('count', `${Kind.YUAN}`, `${welfare.DAILY_CHARGE[0].num}`)
  // While the event runs, prizes can still be claimed and no letter may come.
  expect(letters(visit)).not.toHaveProperty('登塔竞赛奖励')
  leave()
  leave = () => {}
  // each goes on again by then
  passHours(4 * 7 * 24)
  const after = login(visit.role),
    got = letters(after)
  expect(got).toMatchObject({
    登塔竞赛奖励: second.rwd,
    // opened by the points of tasks that were not claimed either
    试炼战令积分奖励: passes.NOTEPAD_PRIZE[0].baseRwd,
    // begins anew each day, but was paid for
    每日累充奖励: welfare.DAILY_CHARGE[0].rwd,
  })
  expect(letters(login(after.role))).toEqual(got)
})

test('what the fight earns with which his last visit ends comes by mail as well', () => {
  const { role, ask, phone } = begin(),
    [{ num, rwd }] = contests.ACT_TASK_LIST.filter(({ kind }) => kind === Kind.ARENA)
  // One short of the goal, so that the fight begun below is what reaches it.
  for (const [id, ...params] of [
    ['eventWeek', '4'],
    ['count', `${Kind.ARENA}`, `${num - 1}`],
  ])
    ask(GMMsg.EXECUTE_REQ, { id, params })
  ask(ArenaMsg.ARENA_FIGHTLIST_ASK)
  ask(ArenaMsg.ARENA_FIGHT_ASK, { _idHex: phone[ArenaMsg.ARENA_FIGHTLIST_REC].list[0].ms._idHex })
  // The fight has been started but not finished. Leaving settles it, and this must happen before
  // the week passes, while the event still counts it.
  leave()
  leave = () => {}
  passHours(7 * 24)
  const after = login(role)
  after.ask(MailMsg.MAIL_LIST_REQ)
  expect(after.phone[MailMsg.MAIL_LIST_REC].list).toContainEqual(expect.objectContaining({ title: '武斗竞赛奖励', rwd }))
})

test('chests that the whole server opens after his last visit come by mail, but for those that he has taken himself', () => {
  // For each event: the command that starts it, its name in the letter's title, the request that
  // claims a chest, the chests, the ingots of all of them, and those of the first chest alone.
  const events = [
    ['eventWeek', '全服限购', ActZoneLimitMsg.PRIZE_REQ, zonePacks.ACT_ZONELIMIT_PRIZE, 480, 20],
    ['opening', '开服限购', RechargeMsg.ZONE_LIMIT_PRIZE_REQ, zonePacks.ZONE_LIMIT_PRIZE, 360, 20],
    ['merge', '合服目标', CombinedSerMsg.TARGET_PRIZE_REQ, merge.COM_SER_TARGET, 850, 100],
  ] as const
  for (const [event, name, claim, chests, all, left] of events) {
    const first = begin()
    first.ask(GMMsg.EXECUTE_REQ, { id: event, params: ['4'] })
    const last = begin()
    // Stops one hour before `midnight(now(), 7)`, when chests can still be claimed. The 24 hours
    // after the claims then lead past the end.
    passHours((midnight(now(), 7) - now()) / 3600_000 - 1)
    // Takes all chests but the first, so his letter holds only that one: 20 of 480 ingots in the
    // first event.
    for (const { id } of chests.slice(1)) last.ask(claim, { tid: id })
    passHours(24)
    // Each must have one letter for the event; `0:1:480` is read as 480.
    const ingots = [first, last].map(({ role }) => {
      const { ask, phone } = login(role)
      ask(MailMsg.MAIL_LIST_REQ)
      return phone[MailMsg.MAIL_LIST_REC].list.flatMap(({ title, rwd }) =>
        title === `${name}奖励` ? parseInt(rwd.slice('0:1:'.length), 10) : [],
      )
    })
    expect(ingots).toEqual([[all], [left]])
  }
})

test('a battle pass that begins within a week begins with all its tasks', () => {
  const { openTime } = store,
    visit = begin(),
    [weekly] = passes.NOTEPAD_TASK.filter(({ type }) => type),
    got = () => tasksOf(visit.role, FuncId.WAR_ORDER).find(({ tid }) => tid === weekly.id)?.got
  // it ends on a Wednesday
  store.openTime = midnight(now(), 9 - weekday() - 4 * 7)
  // Goes to one hour before the change. The two hours passed further down lead to one hour after
  // it, still in the same week.
  passHours((store.openTime - now()) / 3600_000 + 4 * 7 * 24 - 1)
  visit.ask(GMMsg.EXECUTE_REQ, { id: 'count', params: [`${weekly.kind}`, `${weekly.num}`] })
  visit.ask(TaskMsg.TASK_ONE_GET, { funcId: FuncId.WAR_ORDER, taskId: weekly.id })
  const before = got()
  passHours(2)
  // The task was claimed in this very week, yet it is open again, because the new pass does not
  // take over what was claimed in the old one.
  expect([before, got()]).toEqual([true, false])
  // The store is shared, so the tests after this one need the former opening back.
  store.openTime = openTime
})

/** How often the championship has paid him. */
function championLetters({ ask, phone }: Visit) {
  ask(MailMsg.MAIL_LIST_REQ)
  return phone[MailMsg.MAIL_LIST_REC].list.filter(({ title }) => title.startsWith('三界争霸')).length
}

test('the championship pays whoever was in it once, however late he comes, and tells him how it went', () => {
  const visit = begin()
  visit.ask(GMMsg.EXECUTE_REQ, { id: 'cups', params: ['5000'] })
  visit.ask(GMMsg.EXECUTE_REQ, { id: 'champion', params: [] })
  leave()
  leave = () => {}
  // three seasons are over, and the fourth is fought: his own pays, and the last of those that nobody saw
  passHours(3 * 24 + 8)
  // At hour 80 the seasons that ended at hours 11, 35 and 59 are over, but only the first and the
  // third pay him. The fourth is eight hours old, which makes it round 9.
  const after = login(visit.role)
  expect([championLetters(after), after.phone[ChampionMsg.DATA_REC].data.round, after.phone[ChampionMsg.MY_RESULTDATA_REC].round]).toEqual([
    2,
    9,
    expect.any(Number),
  ])
  const again = login(after.role)
  // The result is told at one login only, and no letter is sent twice.
  expect([championLetters(again), again.phone[ChampionMsg.MY_RESULTDATA_REC]]).toEqual([2, undefined])
  // From hour 80 to 84, past the end of the fourth season at hour 83, which brings the third
  // letter.
  stay(again, 4)
  expect([championLetters(again), again.phone[ChampionMsg.DATA_REC].data.period]).toEqual([3, 4])
})

test('the championship pays every day, at whatever hour somebody looks in', () => {
  const { role, ask } = begin()
  ask(GMMsg.EXECUTE_REQ, { id: 'cups', params: ['5000'] })
  ask(GMMsg.EXECUTE_REQ, { id: 'champion', params: [] })
  // it is fought in the first eleven hours of each day
  const letters = [10, 26, 11.8, 24.4, 35.8, 24].map(hours => {
    passHours(hours)
    return championLetters(login(role))
  })
  expect(letters).toEqual([0, 2, 2, 3, 5, 6])
})

// The first season ends at hour 11 and the second at hour 35, so 12 hours fall under his title and
// 36 are too late for it.
test.each([
  [12, true],
  [36, false],
])('the title of a champion who comes back after %i hours is worn until the next season is over', (hours, isWorn) => {
  const { role, ask } = begin()
  ask(GMMsg.EXECUTE_REQ, { id: 'cups', params: ['5000'] })
  ask(GMMsg.EXECUTE_REQ, { id: 'champion', params: [] })
  // Reaches into the live state of the championship of server `s1`, so that raising his power
  // there decides the season. He must already be among the entrants.
  const { entrants } = keepWorld('champion', () => ({ entrants: [] as { idHex: string; power: number }[] }))('s1')
  entrants.find(({ idHex }) => idHex === role._idHex)!.power = 1e12
  leave()
  leave = () => {}
  passHours(hours)
  login(role)
  // Places count from 0 here, so a best of 0 is the first place.
  expect([(role.kept.champion as { best: number }).best, owns(role, 'titles', samples.CHAMPION_PRIZE![0].titleId!)]).toEqual([0, isWorn])
})

test('who stays away is paid for his places as they were at their end, though somebody else goes on and overtakes him', () => {
  openAnew()
  const titles = ['演武场每日奖励', '演武场赛季奖励', '无尽试炼排行榜奖励', '登塔竞赛排名奖励', '天梯争霸排名奖励', '三界争霸排名奖励'],
    visit = begin(),
    { role } = visit
  const gm = ({ ask }: Visit, id: string, ...params: number[]) => ask(GMMsg.EXECUTE_REQ, { id, params: params.map(String) }),
    lead = (visit: Visit, by: number) => {
      gm(visit, 'cups', 9000 * by)
      gm(visit, 'stages', 900 * by)
      gm(visit, 'count', Kind.FLOOR, 900 * by)
    },
    goOn = ({ ask }: Visit, days: number) => {
      for (let day = 0; day < days; day++) {
        passHours(24)
        ask(SystemMsg.HEART_BEAT_REQ)
      }
    },
    /** For which places he was paid, by the titles of letters, the last one first. */
    places = () =>
      titles.map(name =>
        (role.kept.mail as { letters: Mail[] }).letters.flatMap(({ title, text }) => (title === name ? parseInt(text.slice(7), 10) : [])),
      )

  gm(visit, 'eventWeek', 1)
  lead(visit, 1)
  for (const id of ['veteran', 'champion', 'ladder']) gm(visit, id)
  visit.ask(SkyBattleMsg.DATA_REQ)
  // the last place of the ladder, for which he would have to be strong
  const { order } = keepWorld('skyBattle', () => ({ order: [] as string[] }))('all'),
    place = order.push(role._idHex)
  leave()
  leave = () => {}
  const other = begin(),
    first = Array(7).fill(1)
  // From here on only the other player's heartbeats move the server past each end, and the absent
  // one is paid all the same.
  goOn(other, 1)
  expect(places()).toEqual([[1], [], [], [], [], [(role.kept.champion as { best: number }).best + 1]])
  goOn(other, 6)
  expect(places().slice(0, 5)).toEqual([first, [1], [1], [1], [place]])
  // Twice his cups, stages and floors, after the first week's prizes have been given.
  lead(other, 2)
  goOn(other, 7)
  // what the first wears comes off only where somebody else is first at the next end
  const { titleId } = samples.ARENA_SEASON_PRIZE![0]
  other.ask(PersonalMsg.CHANGE_TITLE_REQ, { titleId })
  goOn(other, 7)
  // Three weeks bring 21 daily prizes and 21 championships, and three each of the weekly ones. The
  // contest and the ladder were over after the first week and pay once.
  expect(places().map(list => list.length)).toEqual([21, 3, 3, 1, 1, 21])
  // Newest first: second place in the last two weeks, first in the week before he was overtaken.
  // The other one was first again at the last end, so the title stays on.
  expect([places()[1], other.role.profile.titleId]).toEqual([[2, 2, 1], titleId])
})

test('a ladder fight that has begun in time wins the place for which it was fought, though the season is over and the foe has climbed', () => {
  openAnew()
  const other = begin()
  // Without this, the next login would end the visit of the first player, and both are needed
  // online.
  leave = () => {}
  const visit = begin(),
    gm = ({ ask }: Visit, id: string, ...params: string[]) => ask(GMMsg.EXECUTE_REQ, { id, params }),
    begins = ({ ask, phone }: Visit, ladderLevel = Math.max(...phone[SkyBattleMsg.DATA_REC].data.list.map(({ rank }) => rank))) =>
      ask(SkyBattleMsg.FIGHT_REQ, { ladderLevel }),
    ends = ({ ask }: Visit) => ask(BattleMsg.BATTLE_RESULT_REQ, { funcId: 91000, skip: true })
  for (const who of [other, visit]) {
    for (const id of ['veteran', 'cups']) gm(who, id, '5000')
    gm(who, 'star', '青岚', '13')
  }
  gm(visit, 'ladder')
  other.ask(SkyBattleMsg.DATA_REQ)
  begins(other)
  ends(other)
  // one hero alone defends his place
  other.ask(BattleMsg.POSITION_LIST_REQ)
  const { tid, grids } = other.phone[BattleMsg.POSITION_LIST_REC].data[0],
    { rank } = other.phone[SkyBattleMsg.FIGHT_REC]
  // Weakens the defence of that place, so that the challenger wins the fight for it.
  other.ask(BattleMsg.POSITION_SET_REQ, { funcId: 91000, tid, grids: grids.slice(0, 1) })

  // Twenty seconds before hour 47. The 24 seconds further down end four seconds after it, so the
  // challenger's fight begins inside the season and is finished outside.
  passHours(47 - 20 / 3600)
  visit.ask(SkyBattleMsg.MEM_REQ)
  begins(visit, rank)
  other.ask(SkyBattleMsg.MEM_REQ)
  begins(other)
  ends(other)
  // The foe has left the contested place for a better one before the fight for it is finished.
  expect(other.phone[SkyBattleMsg.FIGHT_REC].rank).toBeLessThan(rank)
  other.ask(SkyBattleMsg.MEM_REQ)
  // This fight is left open on purpose; the end of the test looks for it.
  begins(other)
  passHours(24 / 3600)
  const { ladderScore = 0 } = visit.phone[MasterMsg.WALLET_REC].data
  ends(visit)
  // The win counts for the place as it was when challenged and pays the full 30 points.
  expect([visit.phone[SkyBattleMsg.FIGHT_REC], visit.phone[MasterMsg.WALLET_REC].data.ladderScore! - ladderScore]).toMatchObject([
    { win: true, rank },
    30,
  ])
  passHours(1 / 6)
  visit.ask(MailMsg.MAIL_LIST_REQ)
  expect(visit.phone[MailMsg.MAIL_LIST_REC].list.find(({ title }) => title === '天梯争霸排名奖励')!.text).toContain(`第${rank}名`)
  // what was left unfought is forgotten in the next season
  const { play } = other.phone[BattleMsg.BATTLE_PLAY_REC]
  // Starts a new season. Had the old fight been kept, the foe would be shown the same play again.
  gm(visit, 'ladder')
  other.ask(SkyBattleMsg.DATA_REQ)
  begins(other)
  expect(other.phone[BattleMsg.BATTLE_PLAY_REC].play).not.toEqual(play)
})

test('a fight that the player leaves counts at once, and the next one is against whom he chooses then', () => {
  openAnew()
  const visit = begin()
  for (const [id, ...params] of [['veteran'], ['cups', '5000'], ['ladder']]) visit.ask(GMMsg.EXECUTE_REQ, { id, params })
  /** Challenges somebody in the arena and on the ladder: whom, who came, and the tries that were used before. */
  function fight({ ask, phone }: Visit, used: number) {
    ask(ArenaMsg.ARENA_FIGHTLIST_ASK)
    const [{ ms }] = phone[ArenaMsg.ARENA_FIGHTLIST_REC].list
    ask(ArenaMsg.ARENA_FIGHT_ASK, { _idHex: ms._idHex })
    const inArena = phone[BattleMsg.BATTLE_PLAY_REC].play.b.ms
    ask(SkyBattleMsg.MEM_REQ)
    // Another rival in the second round than in the first, so a fight resumed by mistake would
    // show the wrong name.
    const rival = phone[SkyBattleMsg.DATA_REC].data.list[used]
    ask(SkyBattleMsg.FIGHT_REQ, { ladderLevel: rival.rank })
    return {
      chosen: [ms, rival.ms].map(({ profile }) => profile.name),
      came: [inArena, phone[BattleMsg.BATTLE_PLAY_REC].play.b.ms].map(({ profile }) => profile.name),
      used: [2 - phone[ArenaMsg.ARENA_DATA_REC].data.free, phone[SkyBattleMsg.DATA_REC].data.playTimes.freeTimes?.[1]],
    }
  }
  for (const used of [0, 1]) {
    // The second round begins with a login, which first ends the visit with its two open fights.
    const { chosen, came, ...fights } = fight(used ? login(visit.role) : visit, used)
    // A fight that is merely open has not used a try yet: 0 in the first round. After leaving,
    // both sorts show 1.
    expect([came, fights]).toEqual([chosen, { used: [used, used] }])
  }
})

test('the prizes of a day are for the places at its end, though a fight over it is left a moment later', () => {
  openAnew()
  const other = begin()
  leave = () => {}
  const visit = begin(),
    gm = ({ ask }: Visit, id: string, ...params: string[]) => ask(GMMsg.EXECUTE_REQ, { id, params })
  // One cup ahead of the challenger, so the fight between them is over the higher place.
  gm(other, 'cups', '5001')
  for (const [id, ...params] of [['veteran'], ['star', '青岚', '13'], ['cups', '5000']]) gm(visit, id, ...params)
  // the arena pays at nine in the evening
  passHours(9 - 10 / 3600)
  const { _idHex } = other.role
  // Asks for new lists of opponents until the one he has to fight is among them.
  do visit.ask(ArenaMsg.ARENA_FIGHTLIST_ASK)
  while (visit.phone[ArenaMsg.ARENA_FIGHTLIST_REC].list.every(({ ms }) => ms._idHex !== _idHex))
  visit.ask(ArenaMsg.ARENA_FIGHT_ASK, { _idHex })
  passHours(20 / 3600)
  leave()
  leave = () => {}
  other.ask(MailMsg.MAIL_LIST_REQ)
  expect(other.phone[MailMsg.MAIL_LIST_REC].list.find(({ title }) => title === '演武场每日奖励')!.text).toContain('第1名')
  expect(other.phone[ArenaMsg.ARENA_DATA_REC].data.rank).toBe(1)
})

test('a fight that goes on over midnight takes its try from the day on which it began', () => {
  const visit = begin(),
    { ask, phone } = visit,
    tries = () => [phone[ArenaMsg.ARENA_DATA_REC].data.free, phone[WorldBossMsg.DATA_REC].data.playTimes.freeTimes?.[1]]
  ask(GMMsg.EXECUTE_REQ, { id: 'veteran', params: [] })
  const fresh = tries()
  // Once over a single midnight and once over three, as the day on which the fight began is then
  // further back.
  for (const days of [1, 3]) {
    ask(ArenaMsg.ARENA_FIGHTLIST_ASK)
    ask(ArenaMsg.ARENA_FIGHT_ASK, { _idHex: phone[ArenaMsg.ARENA_FIGHTLIST_REC].list[0].ms._idHex })
    ask(WorldBossMsg.FIGHT_REQ)
    stay(visit, 24 * days)
    for (const funcId of [1090, 14200]) ask(BattleMsg.BATTLE_RESULT_REQ, { funcId, skip: true })
    // Both fights are finished and give a result, but the tries of the present day are untouched.
    expect([phone[ArenaMsg.ARENA_OVERDATA_REC].pointsChangeA, phone[WorldBossMsg.FIGHT_OVER_REC].level, tries()]).toEqual([
      expect.any(Number),
      expect.any(Number),
      fresh,
    ])
  }
})

test('whose clock was ahead at the first start, and was set right, enters before the servers have opened', () => {
  const { openTime } = store
  // The opening now lies in the future. The inner login creates a role and the outer one returns
  // as it, and it must get through to the end of the login.
  store.openTime = midnight(now(), 3)
  expect(login(login().role).phone).toHaveProperty([MasterMsg.INIT_COMPLETE_REC])
  store.openTime = openTime
})
