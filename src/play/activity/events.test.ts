/*
 * Plays one shared world through the four weeks of events and checks that what runs can be reached
 * and that what is over is gone. `gm` sets the week and `pass` lets time go by. After that the
 * tests read which screens are open, which buttons can be seen and which red dots are lit. The
 * world is entered once for the whole module, so level, week and clock carry over from one test to
 * the next. Many expectations have the week and the name or index beside the result, so that a
 * failure tells which round of a loop it was.
 */
import { expect, test, vi } from 'vitest'
import { calendar } from '../../../sandbox/templates/events/calendar'
import { backToCity, enterWorld, gm, pass, press, tap } from '../../../test/world'
import type { Sprite } from '../../engine'
import { GameData } from '../../frame/GameData'
import { LogicModule } from '../../frame/LogicModule'
import { Screens } from '../../frame/Screens'
import { TplMan } from '../../frame/tpl/TplMan'
import { type Act, ActivityMsg, DailyLimitMsg } from '../../protocol'
import { FuncId } from '../../protocol/FuncId'
import { TplName } from '../../protocol/tables'
import { actions, GameAction, open } from '../action/GameAction'
import { ExpeditionChooseMan } from '../expedition/ExpeditionChooseMan'
import { entries } from '../mainCity/entries'
import { type Feature, Managers, Popups } from '../Managers'
import { LevelUpMan } from '../master/LevelUpMan'
import { OfferMan } from '../offer/OfferMan'
import { DotId } from '../redDot/DotId'
import { RedDotMan } from '../redDot/RedDotMan'
import { run } from './run'
import { TimeUtil } from '../../frame/util/TimeUtil'

enterWorld()
const { limitTimeMan, mainCityMan, actShopMan, actDailyLimitMan, actWeekShopMan } = Managers
gm('level', 100)
// The jump to level 100 may leave the popup about the new level open, and it would lie over the
// city in the first test.
LevelUpMan.getIns().closeUI()

/** The signs of the holder that can be seen, by their pictures. */
const signs = () =>
  limitTimeMan.uiView.tabMain.children.flatMap(tab =>
    tab.visible ? [/\d+/.exec((tab.getChildByName('sign') as unknown as { skin: string }).skin)![0]] : [],
  )

test('each event of the calendar has somebody who shows it', () => {
  // Managers without a `funcId` give undefined here, which matches no id. The list compared with
  // the empty one holds the ids that nobody shows, so a failure names them.
  const shown = Object.values(Managers).map(man => (man as { funcId?: number }).funcId)
  expect(Object.keys(calendar).filter(id => !shown.includes(Number(id)))).toEqual([])
})

test('the end of a run is told by the record, by days of the server, or as a date', () => {
  const rows: Record<number, object> = {
      1: { endDay: 7, endTime: '24:00' },
      2: { endTime: '2024-07-10 05:00:00' },
    },
    at = (text: string) => TimeUtil.getActTimeByStr(text).getTime(),
    find = vi.spyOn(TplMan, 'getTplInfo').mockImplementation(((_table: string, id: number) => rows[id] ?? null) as never)
  // Day 1 is the day on which the server opened, whatever the hour. Opened on July 1 at 15:00, day
  // 7 is July 7, and its 24:00 is the midnight with which July 8 begins.
  GameData.getIns().openSrvTimeBase = at('2024-07-01 15:00')
  const cases: [record: Act, end?: number][] = [
    [{ activityId: 1 }, at('2024-07-08')],
    [{ activityId: 2 }, at('2024-07-10 5:00')],
    [{ activityId: 1, end: at('2024-07-03') }, at('2024-07-03')],
    [{ activityId: 0, end: 0 }],
    [{ activityId: 3 }],
  ]
  // An end in the record goes before the one in the table: row 1 would give July 8, but the record
  // says July 3. Without an activity, or with an id that has no row, there is no run at all, hence
  // undefined.
  for (const [record, end] of cases) expect([record, run('ACT_SHOP_BASE')(record)?.end]).toEqual([record, end])
  // The tables are read through this very method, also by later tests, so the two made-up rows
  // must not stay.
  find.mockRestore()
})

test('behaviours lead to their pages, and say why not while these are closed', () => {
  const notice = vi.spyOn(Managers.noticeMan, 'showNotice')
  const cases: [action: number, weeks: number[], target: Feature][] = [
    [61, [1, 2, 3, 4], 'limitTimeMan'],
    [73, [1, 2, 3, 4], 'notepadMan'],
    [78, [2], 'eliteCallMan'],
    [82, [4], 'actSecretBoxMall'],
    [86, [1, 2, 3, 4], 'palaceNotepadMan'],
    [88, [3], 'limitEliteCallMan'],
  ]
  for (const week of [1, 2, 3, 4]) {
    // The first round takes the world as entering left it; only the later ones set their week.
    if (week > 1) gm('eventWeek', week)
    for (const [action, weeks, target] of cases) {
      GameAction.do(action)
      pass(16)
      expect([week, action, Managers[target].isOpen]).toEqual([week, action, weeks.includes(week)])
      // The notice is looked at only where the page stays shut. `lastCall` keeps older calls, so
      // in an open week it could still hold the text of an earlier action.
      if (!weeks.includes(week)) expect(notice.mock.lastCall).toEqual(['活动已结束或暂未开启'])
      mainCityMan.openUI()
    }
  }
})

test('where something counts for an event, a button leads to it while it runs, and is gone else', () => {
  // One of these managers is found among the popups, so it is put beside the others before they
  // are taken apart. Screen and button are given as functions because a view is asked for only
  // after its screen has been opened.
  const { actTaskQuickBattleMan: quick, mingGePrayMan, ...on } = { ...Managers, mingGePrayMan: Popups.MingGePrayMan.getIns() },
    doors: [week: number, event: { isOpen: boolean }, open: () => void, button: () => Sprite][] = [
      [1, on.actCTTowerMan, () => on.raceTowerMan.openUI(), () => on.raceTowerMan.uiView.btnActTower],
      [1, on.actCTRwdTaskMan, () => on.rewardTaskMan.openUI(), () => on.rewardTaskMan.uiView.btnActRwdTask],
      [2, on.actCTExpeditionMan, () => on.expeditionMan.openUI(), () => on.expeditionMan.uiView.btnActExpedtion],
      [2, quick, () => Popups.AdvQuickMan.getIns().openUI(), () => Popups.AdvQuickMan.getIns().uiView.btnActQuick],
      [2, on.soulGift, () => mingGePrayMan.openUI(), () => mingGePrayMan.uiView.btnDailyBuy],
      [3, on.actCTEndlessMan, () => on.endlessMan.openUI(), () => on.endlessMan.uiView.btnActEndless],
      [3, on.actCTGoldMan, () => Popups.GoldMan.getIns().openUI(), () => Popups.GoldMan.getIns().uiView.btnActGold],
      [4, on.actCTArenaMan, () => on.arena.openUI(), () => on.arena.uiView.btnActArena],
      [4, on.actHeroBackMan, () => on.sacrificeMan.openByType(3), () => on.sacrificeMan.uiView.btn3HeroBack],
    ]
  for (const week of [1, 2, 3, 4]) {
    gm('eventWeek', week)
    // Each door is tried in each week, not just in its own, since a button that stays after its
    // event is as wrong as one that is missing.
    for (const [i, [during, event, open, button]] of doors.entries()) {
      open()
      pass(200)
      // the expedition asks how hard it shall be
      ExpeditionChooseMan.getIns().closeUI()
      pass(200)
      expect([week, i, button().visible]).toEqual([week, i, week === during])
      // The button is pressed only in the right week. In the others the check below makes sure
      // that opening the screen alone has not opened the event.
      if (week === during) press(button())
      pass(200)
      expect([week, i, event.isOpen]).toEqual([week, i, week === during])
      backToCity()
    }
  }
})

test('an event that ends gives way to the next one, a new one hangs its sign beside it, and after the last one the city stands there', () => {
  gm('eventWeek', 1)
  // All ends are counted from this one moment, not from when a message is told. The third run,
  // told after about 5 seconds with 11, therefore has about 6 left.
  const begin = GameData.getIns().serverTime,
    tell = (id: string, funcId: number, seconds: number) =>
      LogicModule.exeMsg(id, { activityId: seconds && funcId * 1000 + 1, end: seconds && begin + seconds * 1000, items: [] })
  // whatever else has a sign is over
  for (const page of limitTimeMan.pages) (page as OfferMan<never>).srvData = undefined
  tell(ActivityMsg.ACTSHOP_DATA_REC, FuncId.ACT_SHOP, 4)
  tell(DailyLimitMsg.DATA_REC, FuncId.DAILY_LIMIT, 9)
  // The number is the place of the open page among the three, and -1 if none of them is open.
  const state = () => [signs(), [actShopMan, actDailyLimitMan, actWeekShopMan].findIndex(({ isOpen }) => isOpen)]
  pass(16)
  tap(mainCityMan.uiView.btnLimitTime)
  expect(state()).toEqual([['1056', '1057'], 0])
  // About 5 seconds are over now: the first run ended at 4, the second goes on until 9.
  pass(5000)
  expect(state()).toEqual([['1057'], 1])
  tell(ActivityMsg.WEEK_SHOP_REC, FuncId.CYCLE_WEEK_LIMIT, 11)
  pass(16)
  // The new sign comes last and the open page stays the same; a run that begins must not take the
  // player away from what he looks at.
  expect(state()).toEqual([['1057', '1064'], 1])
  // That makes about 10 seconds, past the 9 of the second run and short of the 11 of the third.
  pass(5000)
  expect(state()).toEqual([['1064'], 2])
  // At about 12 seconds nothing is left to show, so the page closes and the button that led to it
  // goes too.
  pass(2000)
  expect([limitTimeMan.isOpen, mainCityMan.isOpen, mainCityMan.uiView.btnLimitTime.visible]).toEqual([false, true, false])
})

test('in every week the dots of what is on offer can be followed from the city, or from the gate of trials', () => {
  // An entry of the city without a dot counts as 0. The doors are the dots of these entries
  // together with those in the table of trials.
  const inCity = entries.map(([, , dotId = 0]) => dotId),
    doors = [...inCity, ...TplMan.getTplInfo(TplName.LI_LIAN)!.map(({ dotId }) => dotId)],
    offers = Object.values(Managers).filter(man => man instanceof OfferMan) as unknown as { uiClass: string; rules: { dots: number[] } }[],
    lost: string[] = []
  for (const week of [1, 2, 3, 4]) {
    gm('eventWeek', week)
    gm('merge')
    pass(16)
    // An offer may name several dots. If one of them is lit, at least one lit dot must also be on
    // a door, or the player sees no way to it from outside.
    for (const { uiClass, rules } of offers)
      if (rules.dots.some(RedDotMan.isOn) && !rules.dots.some(dot => doors.includes(dot) && RedDotMan.isOn(dot)))
        lost.push(`${week} ${uiClass}`)
    // The other way round: the dot for the whole city must not be lit unless one of its entries
    // shows why, and the same goes for the folded buttons.
    if (RedDotMan.isOn(DotId.CITY_ENTER) && !inCity.some(RedDotMan.isOn)) lost.push(`${week} city`)
    if (RedDotMan.isOn(DotId.COMSER_ENTER) && !RedDotMan.isOn(DotId.ACT_FOLD2)) lost.push(`${week} folded`)
  }
  expect(lost).toEqual([])
})

test('in one week or another, every behaviour and every button of the city opens something', () => {
  // What has not opened anything yet, by name: the ids of actions and the buttons of the city,
  // each with the way to try it. Entries without a target are left out.
  const shut = new Map([
    ...Object.keys(actions).map((id): [string, () => void] => [id, () => GameAction.do(Number(id))]),
    ...entries.flatMap(([button, target]): [string, () => void][] =>
      target ? [[button, () => open(typeof target === 'string' ? [target] : target)]] : [],
    ),
  ])
  gm('guildPost', 2)
  for (const week of [1, 2, 3, 4]) {
    if (week > 1) gm('eventWeek', week)
    else gm('opening')
    gm('merge')
    for (const [name, go] of shut) {
      backToCity()
      go()
      pass(16)
      // Whatever puts another screen on top of the city is done with and is not tried in later
      // weeks. A Map allows its current entry to be deleted during the loop without skipping the
      // next.
      if (Screens.open.at(-1) !== mainCityMan) shut.delete(name)
    }
  }
  // the city itself, what only new servers have, and packs for what has just been reached
  expect([...shut.keys()]).toEqual(['90', 'btnSevenDay', 'btnSevenDay1', 'btnSevenDay2', 'btnHugeGift'])
})
