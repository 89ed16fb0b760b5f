/*
 * Plays the trials through their screens in a simulated world, from the first fight to the end of
 * their time. The two tests share that world and run in order: the second starts with the page
 * still open on activity 1, where the first left it. Taps and GM commands drive the play, `pass`
 * moves the clock on, and results are read from the screens, the store and the wallet.
 */
import { expect, test } from 'vitest'
import { answerLate, enterWorld, gm, pass, tap, textOf } from '../../../test/world'
import { GameData } from '../../frame/GameData'
import { LogicModule } from '../../frame/LogicModule'
import { Screens } from '../../frame/Screens'
import { FuncId } from '../../protocol/FuncId'
import { ReckLessTaskMsg } from '../../protocol'
import { BattleVictoryMan } from '../battle/BattleVictoryMan'
import { Managers } from '../Managers'
import { Manhuang1Man } from './Manhuang1Man'
import { Manhuang2Man } from './Manhuang2Man'
import { ReckLessTaskStore } from './ReckLessTaskStore'
import { ReckLessVIdeoMan } from './ReckLessVIdeoMan'

enterWorld()
const { reckLessTaskMan: man, battleMan, mainCityMan } = Managers,
  { wallet } = GameData.getIns().master,
  victory = BattleVictoryMan.getIns()
const passed = () => man.uiView.heroList.array!.filter(({ isPassed }) => isPassed).length
/** The fight is skipped, and its result read. */
function win(button: 'btnSure' | 'btnReturn') {
  // The spoils are read before the tap, which leaves the victory screen. `btnReturn` goes on to
  // the next fight, `btnSure` goes back to the page.
  battleMan.skip()
  const spoils = textOf(victory.uiView.listRwd)
  tap(victory.uiView[button])
  pass(16)
  return spoils
}

test('stages are fought one after the other; a grade strengthens for one of them and costs its first rewards', () => {
  const { dotMangHuang1 } = mainCityMan.uiView
  expect(dotMangHuang1.visible).toBe(false)
  gm('star', '青岚', '10')
  // its rise is celebrated
  Screens.open.at(-1)!.closeUI()
  // without pictures it has no size
  tap(mainCityMan.uiView.btnMangHuang1.size(90, 90))
  expect(dotMangHuang1.visible).toBe(true)
  const { btnFight, chooseBuff, heroList, killPrizeList } = man.uiView,
    prizes = () => killPrizeList.array!.length
  expect([passed(), prizes(), textOf(chooseBuff)]).toEqual([0, 4, '选择Buff'])
  // The third stage can't be fought while none is cleared.
  heroList.selectedIndex = 2
  tap(btnFight)
  expect(battleMan.isOpen).toBe(false)
  man.closeUI()
  man.openTrial(1)
  // Opening again selects the next stage instead of the one left selected.
  expect(heroList.selectedIndex).toBe(0)

  tap(chooseBuff)
  const trial = ReckLessTaskStore.find(1)!
  // it would cost the next stage's rewards, or bring nothing
  for (const news of [{ level: 1 }, { buff: 2 }]) {
    // The question is open when the news comes, and must close by itself: once because the stage
    // was cleared, once because the grade is already held.
    tap(Manhuang1Man.getIns().uiView.btnOk2)
    LogicModule.exeMsg(ReckLessTaskMsg.RECKLESSTASK_SINGLE_DATA_REC, { item: { ...trial, ...news } })
    pass(16)
    expect(Manhuang2Man.getIns().isOpen).toBe(false)
    // Puts the old trial back, so that the next round and the real choice start from level 0
    // without a grade.
    LogicModule.exeMsg(ReckLessTaskMsg.RECKLESSTASK_SINGLE_DATA_REC, { item: trial })
  }
  tap(Manhuang1Man.getIns().uiView.btnOk2)
  tap(Manhuang2Man.getIns().uiView.btnSure)
  Manhuang1Man.getIns().closeUI()
  pass(16)
  // Grade 2 gives up the first two of four rewards.
  expect([prizes(), textOf(chooseBuff)]).toEqual([2, 'Buff +40%'])
  tap(btnFight)
  expect(battleMan.checkWatching(FuncId.RECK_LESS_TASK)).toBe(true)
  expect(win('btnReturn')).toBe('50 进阶石 20000 铜钱')
  // the next fight has begun at once
  expect([ReckLessTaskStore.find(1)!.level, battleMan.isOpen]).toEqual([1, true])
  win('btnSure')
  // Two stages are cleared, and all four prizes are back, since the grade held for one stage.
  expect([passed(), prizes(), battleMan.isOpen, man.isOpen]).toEqual([2, 4, false, true])
})

test('a volume that is done opens the next one for its price; both trials go on apart, and end with their time', () => {
  const { btnFight, sanTitleLab, nextTipImg, chooseBuff } = man.uiView
  gm('volume')
  expect([passed(), nextTipImg.visible, chooseBuff.visible, textOf(btnFight)]).toEqual([5, true, false, '100解锁'])
  // The wallet object is shared and changes with the payment, so the number is copied first.
  const { m1 } = wallet
  pass(1100)
  tap(btnFight)
  pass(16)
  // an impatient thumb begins no fight
  tap(btnFight)
  expect(battleMan.isOpen).toBe(false)
  expect([wallet.m1 - m1, textOf(sanTitleLab), passed(), nextTipImg.visible]).toEqual([-100, '卷二', 0, false])
  // Activity 1 has moved on to its second volume, while activity 2 still waits at the end of its
  // first.
  expect(ReckLessTaskStore.trials.map(({ levelGroup, next }) => [levelGroup, next])).toEqual([
    [2, false],
    [1, true],
  ])

  tap(man.uiView.btnVideo)
  const records = ReckLessVIdeoMan.getIns()
  expect(records.uiView.towerList.array).toMatchObject([{ best: 'low' }, { best: undefined }, { best: undefined }])
  records.closeUI()

  const { endTime } = ReckLessTaskStore.find(1)!
  // the next ones are not told in time
  answerLate(5000)
  // Stops 2000 past the end, short of the 5000 by which answers are late, so the page and the city
  // button have to go without word from the server.
  pass(endTime - GameData.getIns().serverTime + 2000)
  pass(16)
  expect([man.isOpen, mainCityMan.uiView.btnMangHuang1.visible]).toEqual([false, false])
})
