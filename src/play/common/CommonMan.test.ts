/*
 * Feeds commands and messages to a CommonMan and compares the texts that come out, in their order.
 * The replaced managers and the three period commands write into one list, which starts empty for
 * each test. The server time and the loop that checks it every second carry over, and each step of
 * the first test builds on the time that the one before left.
 */
import { beforeEach, expect, test, vi } from 'vitest'
import { useRows } from '../../../test/rows'
import { clock, type Sprite } from '../../engine'
import { GameCmd } from '../../frame/GameCmd'
import { GameData } from '../../frame/GameData'
import { LogicModule } from '../../frame/LogicModule'
import { TimeUtil } from '../../frame/util/TimeUtil'
import { MasterMsg, SystemMsg, type Bodies } from '../../protocol'
import { Managers } from '../Managers'
import { PropGetInfoMan } from '../prop/PropGetInfoMan'
import { CommonMan } from './CommonMan'
import { MsgBoxMan } from './MsgBoxMan'

let told: string[]
const strip: Sprite[] = []
const tell = (text: string) => told.push(text)
useRows({
  PROP: [
    { id: 9, name: '灵石', getInfo: '4' },
    { id: 8, name: '青竹剑', getInfo: '0' },
  ],
  PROPGETINFO: [{ id: 4 }],
})
Object.assign(Managers, {
  noticeMan: { showNotice: tell, announce: tell },
  mainCityMan: { openUI: () => tell('city') },
  payMan: { openUI: () => tell('pay') },
  topBarMan: {
    addChildBulletin: (sprite: Sprite) => strip.push(sprite),
    showBulletinBack: () => tell('strip'),
    hideBulletinBack: () => tell('no strip'),
  },
})
const data = GameData.getIns()
// Five and a half hours in ms, so the zone's midnight falls on no full hour of UTC.
data.zone = 5.5 * 3600_000
new CommonMan()
for (const name of [GameCmd.CROSS_DAY, GameCmd.CROSS_WEEK, GameCmd.CROSS_MONTH]) LogicModule.regCmd(name, data, () => tell(name))
beforeEach(() => {
  told = []
})

test('day, week and month turn once, by the server’s time', () => {
  // a Sunday, the last day of its month
  data.serverTime = TimeUtil.getActTimeByStr('2024-06-30 23:59:58').getTime()
  LogicModule.sendCmd(GameCmd.SERVER_CONNECTED)
  clock.step(1000)
  expect(told).toEqual([])
  clock.step(1000)
  expect(told).toEqual(['crossDay', 'crossWeek', 'crossMonth'])
  // the server corrects the client's clock to just before midnight
  data.serverTime -= 500
  // The clock passes the same midnight again, but the end of the day already stands at the next
  // one, and half a second is within the slack of a minute, so it stays there.
  clock.step(3000)
  expect(told).toHaveLength(3)
  // the next midnight passes while the connection is lost
  data.serverTime += 24 * 3600_000
  LogicModule.sendCmd(GameCmd.SERVER_CONNECTED)
  // Only the day has ended: the new week and month began a day earlier.
  expect([told.slice(3), data.isArriving]).toEqual([['crossDay'], true])
  LogicModule.exeMsg(MasterMsg.INIT_COMPLETE_REC)
  expect(data.isArriving).toBe(false)
  // the phone's date was wrong by two days, until the server said so
  data.serverTime += 48 * 3600_000
  clock.step(1000)
  told = []
  data.serverTime -= 48 * 3600_000
  clock.step(1000)
  // The wrong date had moved the end of the day to July 5. The tick after the correction brings it
  // back to July 3, or this midnight would pass unnoticed.
  data.serverTime = TimeUtil.getDayEndTimeStamp(data.serverTime)
  clock.step(1000)
  expect(told).toEqual(['crossDay'])
  // the server's day ends as well, at the midnight that the client knows or at an hour of its own
  for (const [hour, ...days] of [[0], [8, 'crossDay']] as const) {
    told = []
    // At 0 the day has 24 hours left, so nothing is sent; at 8 it has 16, fewer than 23, so the
    // command goes out.
    LogicModule.exeMsg(SystemMsg.CROSS_TIME_REC, { timestamp: TimeUtil.getActTimeByStr(`2024-07-02 ${hour}`).getTime() })
    expect([hour, told]).toEqual([hour, days])
  }
})

test('what the server has to say', () => {
  vi.spyOn(PropGetInfoMan.getIns(), 'showGetInfoDetail').mockImplementation((tid, type) => void tell(`more of ${type}:${tid}`))
  const cases: [message: Partial<Bodies>, told: string[]][] = [
    [{ [SystemMsg.NOTICE_REC]: { text: '服务器即将维护' } }, ['服务器即将维护']],
    [{ [SystemMsg.MINI_REWARD_REC]: { rwd: '3:9:2#' } }, ['灵石×2']],
    [{ [SystemMsg.SHORTAGE_REC]: { type: 3, tid: 9 } }, ['more of 3:9']],
    [{ [SystemMsg.SHORTAGE_REC]: { type: 3, tid: 8 } }, ['青竹剑不足']],
  ]
  for (const [message, texts] of cases) {
    told = []
    for (const [id, body] of Object.entries(message)) LogicModule.exeMsg(id, body)
    expect(told).toEqual(texts)
  }
  const ask = vi.spyOn(MsgBoxMan, 'show').mockReturnValue()
  LogicModule.exeMsg(SystemMsg.SHORTAGE_REC, { type: 0, tid: 1 })
  const [text, answer] = ask.mock.lastCall!
  told = []
  // Refusing adds nothing to the list, so both entries come from the yes.
  for (const sure of [false, true]) (answer as (sure: boolean) => void)(sure)
  expect([text, told]).toEqual(['元宝不够，是否前往充值', ['city', 'pay']])
})

test('announcements run one after the other, then the strip is gone', () => {
  for (const text of ['恭喜青岚', '获得五星英雄']) LogicModule.exeMsg(SystemMsg.BULLETIN_REC, { text })
  expect(strip).toHaveLength(1)
  // Each text travels more than 483 px at 90 px a second, over five seconds, and the second waits
  // for the first, so both need more than ten.
  for (let i = 0; i < 20; i++) clock.step(1000)
  expect([strip.length, strip.every(({ destroyed }) => destroyed), told]).toEqual([2, true, ['strip', 'strip', 'no strip']])
})
