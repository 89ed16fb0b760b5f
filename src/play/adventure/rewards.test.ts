/*
 * Plays through the rewards around the story in one simulated world: stage rewards, gifts for time
 * online, drops by chapter and the gate to the trials. Each test sets the state with gm, lets time
 * run with pass, taps real cells and reads back texts, dots and the wallet. World, clock and
 * player are shared, so the order counts: stages only grow, and each test begins with what the one
 * before has left.
 */
import { expect, test } from 'vitest'
import { enterWorld, gm, pass, tap, textOf } from '../../../test/world'
import { GameData } from '../../frame/GameData'
import { Managers } from '../Managers'
import { DotId } from '../redDot/DotId'
import { RedDotMan } from '../redDot/RedDotMan'
import { AdvDropMan } from './AdvDropMan'
import { Sprite } from '../../engine'

enterWorld()
const { adventureMan, advTGRwdMan, adventureZxgiftMan: gifts, comRwdMan, liLianMan } = Managers,
  { master } = GameData.getIns(),
  drops = AdvDropMan.getIns(),
  dot = (id: number) => {
    // A fresh picture bound to the dot: its visible then tells whether the dot is lit, without the
    // screen that normally bears it.
    const picture = new Sprite()
    RedDotMan.regDot(id, picture)
    return picture
  }
/**
 * Drops bare numbers between spaces, which are the amounts of the rewards. A progress such as 9/10
 * stays, as its digits are followed by a slash.
 */
const rows = () => advTGRwdMan.uiView.listCell.children.map(cell => textOf(cell).replace(/ \d+(?= )/g, ''))

test('rewards for stages wait until they are reached, are taken once and leave the list; the adventure tells of them', () => {
  const entry = dot(DotId.ADV_TG_RWD)
  // Between two rewards: stage 5 is reached and shows 5/5, stage 10 is one short and shows 9/10.
  gm('stage', '9')
  advTGRwdMan.openUI()
  expect([entry.visible, rows().slice(0, 2)]).toEqual([true, ['通关5关 5/5 领取', '通关10关 9/10 前往']])
  const { m1 } = master.wallet
  tap(advTGRwdMan.uiView.listCell.getCell(0)!.getChildByName('btnGet')!)
  comRwdMan.closeUI()
  pass(200)
  // The row of stage 5 is gone, so that of stage 10 moves to the top, and with nothing left to
  // take the dot goes out.
  expect([master.wallet.m1 - m1, entry.visible, rows()[0]]).toEqual([22, false, '通关10关 9/10 前往'])
  tap(advTGRwdMan.uiView.listCell.getCell(0)!.getChildByName('btnGo')!)
  expect(advTGRwdMan.isOpen).toBe(false)
})

test('gifts for time online ripen one after the other, also while nobody asks', () => {
  adventureMan.openUI()
  pass(4000)
  const shown = () => textOf(adventureMan.uiView.timeRwdCdTxt),
    states = () => gifts.gifts.map(({ state }) => state).join('')
  // One digit for each gift: 2 is still to come, 1 can be taken, 0 is taken. The first one needs a
  // minute, so after 4 seconds fifty-odd seconds are left.
  expect([states(), shown().startsWith('00:00:5')]).toEqual(['222222', true])
  // 64 seconds in all by now. No message came, the change from 2 to 1 is reckoned from the clock
  // alone.
  pass(60_000)
  expect([states(), shown()]).toEqual(['122222', '可领取'])
  pass(240_000)
  expect(states()).toBe('112222')
  tap(adventureMan.uiView.timeRwd)
  const { m0 } = master.wallet
  tap(gifts.uiView.listRwd.getCell(0)!)
  comRwdMan.closeUI()
  expect([master.wallet.m0 - m0, states()]).toEqual([20_000, '012222'])
  // Brings the remaining gifts to ripeness at once instead of waiting for them.
  gm('online', '200')
  for (const i of [1, 2, 3, 4, 5]) {
    tap(gifts.uiView.listRwd.getCell(i)!)
    comRwdMan.closeUI()
    pass(200)
  }
  gifts.closeUI()
  pass(200)
  // With all gifts taken there is no next one, and the entry on the adventure disappears.
  expect([states(), adventureMan.uiView.timeRwd.visible]).toEqual(['000000', false])
})

test('drops by chapter: the one of the next stage is open, later ones stay locked', () => {
  gm('stage', '40')
  drops.openUI()
  const { listBossBar0, listBossRwd, listBossBar1, tabType, listPreHang, panelBoss } = drops.uiView,
    look = () => [listBossBar0, listBossRwd, listBossBar1].map(list => list.children.map(cell => textOf(cell).split(' ')[0]).join())
  // The chapters lie in two lists with the bosses of the opened one between them. Stage 40 is
  // cleared, so 41 is next; it belongs to chapter 3, whose bosses stand at 45 to 60.
  expect(look()).toEqual(['第1章,第2章,第3章', '第45关,第50关,第55关,第60关', '第4章,第5章,第6章,第7章,第8章,第9章,第10章,第11章'])
  // The lower list has to be scrolled into sight before its cell can be tapped.
  panelBoss.scroller.value = 400
  pass(16)
  tap(listBossBar1.getCell(0)!)
  pass(16)
  // Chapter 4 is locked: the tap leaves the bosses of chapter 3 in place.
  expect(look()[1]).toBe('第45关,第50关,第55关,第60关')
  panelBoss.scroller.value = 0
  pass(16)
  tap(listBossBar0.getCell(0)!)
  pass(16)
  // Opening chapter 1 moves the split: it alone stays above, all others go below.
  expect(look()).toEqual(['第1章', '第5关,第10关,第15关,第20关', '第2章,第3章,第4章,第5章,第6章,第7章,第8章,第9章,第10章,第11章'])
  tap(tabType.getChildByName('item1')!)
  pass(16)
  expect([textOf(listPreHang.getCell(0)!).split(' ')[0], listPreHang.array!.length]).toEqual(['通关41关', 10])
  drops.closeUI()
})

test('the gate lists the trials, says why one is closed, and has a dot while one of them has', () => {
  const entry = dot(DotId.LI_LIAN_ENTER)
  liLianMan.openUI()
  const cell = liLianMan.uiView.listCell.getCell(0)!
  expect([liLianMan.uiView.listCell.array!.length, entry.visible]).toEqual([5, false])
  // Lights the dot of one trial under a source of its own, so that it can be put out again without
  // touching others.
  RedDotMan.setDot(DotId.FUBEN_ENTER, 'test', true)
  expect([entry.visible, cell.getChildByName('imgDot')!.visible]).toEqual([true, true])
  RedDotMan.setDot(DotId.FUBEN_ENTER, 'test', false)
  expect([entry.visible, cell.getChildByName('imgDot')!.visible]).toEqual([false, false])
  tap(cell)
  // The tap on the closed trial leads nowhere, the gate stays.
  expect(liLianMan.isOpen).toBe(true)
})
