/*
 * Drives the hero window in a simulated game: taps, server messages and passing time go in, and
 * the texts, buttons and popups that show are compared. The tests share one world, so what one
 * leaves behind is where the next begins: the first brings 青岚 to level 20, which the second needs
 * for the grade, and the third counts on the wallet that both have left. Their order therefore
 * matters.
 */
import { beforeEach, expect, test, vi } from 'vitest'
import { useRows } from '../../../test/rows'
import { atLevel, enterWorld, pass, tap, textOf } from '../../../test/world'
import { JobType } from '../../frame/def/JobType'
import { GameData } from '../../frame/GameData'
import { GlobalConfig } from '../../frame/GlobalConfig'
import { LogicModule } from '../../frame/LogicModule'
import { NetClient } from '../../frame/NetClient'
import { HeroMsg, MasterMsg, BagMsg } from '../../protocol'
import { AddCPMan } from '../master/AddCPMan'
import { PropGetInfoMan } from '../prop/PropGetInfoMan'
import { HeroDetailMan } from './HeroDetailMan'
import { HeroNewSkillMan } from './HeroNewSkillMan'
import { HeroUpGradeMan } from './HeroUpGradeMan'
import { HeroUpGradeSuccMan } from './HeroUpGradeSuccMan'
import { HeroUtil } from './HeroUtil'

enterWorld()
const { bag, master } = GameData.getIns(),
  detail = HeroDetailMan.getIns(),
  find = (name: string) => bag.hero.list.find(({ baseTpl }) => baseTpl.name === name)!,
  hero = find('青岚'),
  idHex = hero.idHex!
/** What the server says without being asked. */
const become = (change: { level?: number; grade?: number }) => LogicModule.exeMsg(HeroMsg.UPDATE_BASE_REC, { _idHex: idHex, ...change })
/**
 * Sets the two amounts rather than adding to them; the rest of the wallet goes along unchanged.
 */
const earn = (m0: number, heroExp: number) => LogicModule.exeMsg(MasterMsg.WALLET_REC, { data: { ...master.wallet, m0, heroExp } })

/** Lets what floats by itself go by. */
function settle() {
  for (let i = 0; i < 5; i++) pass(600)
}

// Without the restoring, a `sendMsg` mocked in one test would still swallow the requests of the
// next. Opening works on a window that is already open too: it lists the heroes anew and goes back
// to the first tab.
beforeEach(() => {
  vi.restoreAllMocks()
  settle()
  detail.openByHero(idHex)
})

test('a tap levels the hero: level, cost, gains and power follow', () => {
  const { btn0Up, lab0Level, lab0CP, boxLvUpAttr } = detail.uiView,
    rise = vi.spyOn(AddCPMan.getIns(), 'show')
  // From 16 to the cap of 20 there is room for 4 levels, so the button offers 4 and not five.
  expect([lab0Level.text, btn0Up.label, lab0CP.text]).toEqual(['16/20', '升4级', '2460'])
  tap(btn0Up)
  expect([lab0Level.text, btn0Up.label, lab0CP.text]).toEqual(['20/20', '进阶', '2708'])
  expect(master.wallet.heroExp).toBe(235)
  // The old power and the gain: 2708 - 2460 = 248.
  expect(rise.mock.calls).toEqual([[2460, 248]])
  expect([boxLvUpAttr.visible, textOf(boxLvUpAttr)]).toEqual([true, '攻击+40 生命+288 防御+20'])
  pass(900)
  expect(boxLvUpAttr.visible).toBe(false)
})

test('at the cap it gains a grade, which is celebrated, and after it a new skill', () => {
  const { btn0Up, list0Grade, lab0Level, img0Max } = detail.uiView,
    popup = HeroUpGradeMan.getIns(),
    [grown, skill] = [HeroUpGradeSuccMan, HeroNewSkillMan].map(Man => Man.getIns()),
    seen = () => [grown.isOpen, skill.isOpen]
  expect([lab0Level.text, btn0Up.label, img0Max.visible, list0Grade.visible]).toEqual(['20/20', '进阶', true, false])
  tap(btn0Up)
  const { labCostM0, labCostItem, btnUp } = popup.uiView
  // What is owned stands before what is needed. The 5000 spent here leave 79375, which the next
  // test meets again.
  expect([labCostM0.text, labCostItem.text]).toEqual(['84375/5000', '500/50'])
  expect(textOf(popup.uiView)).toContain('等级上限: 20 30 攻击 310 380')
  tap(btnUp)
  expect([popup.isOpen, hero.grade, list0Grade.repeatX, lab0Level.text, ...seen()]).toEqual([false, 1, 1, '20/30', true, false])
  expect(textOf(grown.uiView)).toContain('战斗力： 2708 3321 等级上限： 20 30 攻击 310 380')
  // Grade 2 comes while the celebration of grade 1 is still open. After the first tap a
  // celebration still shows, and only the second tap gives way to the new skill.
  become({ grade: 2 })
  for (const expected of [
    [true, false],
    [false, true],
  ]) {
    tap(grown.isOpen ? grown.uiView : skill.uiView)
    settle()
    expect(seen()).toEqual(expected)
  }
  expect(textOf(skill.uiView)).toBe('剑心通明 攻击提高10%，生命提高12%')
  tap(skill.uiView)
  settle()
  // nobody looks, and yet it is told
  detail.closeUI()
  // The handler for grades doesn't ask whether the window is open, unlike the one for levels.
  become({ grade: 3 })
  expect(seen()).toEqual([true, false])
  tap(grown.uiView)
})

test('what the server refuses changes nothing, and it says what is short', () => {
  const { btn0Up, lab0Level, list0Cost } = detail.uiView
  // Grade 1 raises the cap to 30, so level 20 can go on. The 235 hero experience left by the first
  // test falls short of 3017.
  become({ level: 20, grade: 1 })
  pass(16)
  expect([lab0Level.text, btn0Up.label, textOf(list0Cost)]).toEqual(['20/30', '升级', '235/3017 79375/4827'])
  tap(btn0Up)
  expect([lab0Level.text, PropGetInfoMan.getIns().uiView.labName.text]).toEqual(['20/30', '英雄经验'])
  PropGetInfoMan.getIns().closeUI()
})

test('the best pieces go on with one tap, all come off with another', () => {
  const { btnOnAll, btnOffAll, imgEquip1, lab0CP } = detail.uiView,
    pieces = () => bag.equip.list.map(({ num }) => num),
    shown = () => [btnOnAll.visible, btnOffAll.visible, imgEquip1.getChildByName('boxCtn')!.children.length]
  // The buttons for on and off with the number of things in the first slot, then how many of each
  // piece lie in the bag.
  expect([shown(), pieces()]).toEqual([
    [true, false, 0],
    [5, 5, 5, 5],
  ])
  const power = Number(lab0CP.text),
    teamPower = master.cp
  tap(btnOnAll)
  expect([shown(), pieces(), hero.equipList.length]).toEqual([[false, true, 1], [4, 4, 4, 4], 4])
  expect(Number(lab0CP.text)).toBeGreaterThan(power)
  // but for what skills add, the team gains as much
  expect((master.cp - teamPower) / (Number(lab0CP.text) - power)).toBeCloseTo(1, 1)
  // the second tap of an impatient thumb
  tap(btnOffAll)
  // This tap came too soon after the one before and did nothing. Once 1000 has passed, the same
  // tap takes everything off, and the power is back at its first value.
  expect(shown()).toEqual([false, true, 1])
  pass(1000)
  tap(btnOffAll)
  expect([shown(), pieces(), Number(lab0CP.text)]).toEqual([[true, false, 0], [5, 5, 5, 5], power])
})

test('the lock changes when the server has changed it', () => {
  const { btnLock } = detail.uiView
  tap(btnLock)
  expect([hero.lock?.manual, btnLock.skin]).toEqual([true, 'img/herocut/lock0.png'])
  // Now the request never reaches the server, so the sign must stay as it is: the button doesn't
  // run ahead of the answer.
  vi.spyOn(NetClient.getIns(), 'sendMsg').mockReturnValue(true)
  tap(btnLock)
  expect(btnLock.skin).toBe('img/herocut/lock0.png')
})

test('arrows pass by heroes that serve others; who is gone leaves the first one', () => {
  const { img0Prev, img0Next, labName } = detail.uiView
  detail.openByHero(find('赤羽').idHex, 4)
  expect([labName.text, img0Prev.disabled, img0Next.disabled]).toEqual(['赤羽', true, false])
  // 月弦 comes last and serves another hero
  for (const name of ['沧澜', '云将军', '云将军']) {
    // The last name stands twice because only a deputy follows: the search gives -1, and the
    // setter of `heroIndex` ignores an index without a hero.
    tap(img0Next)
    expect(labName.text).toBe(name)
  }
  // The shown hero is deleted, so its id is no longer found and the first hero that serves nobody
  // takes its place.
  LogicModule.exeMsg(BagMsg.DELETE_REC, { type: 1, _idHexList: [detail.heroData!.idHex!] })
  pass(16)
  expect(labName.text).toBe('赤羽')
  // a hero that gains a star stays, at its new place
  detail.openByHero(find('沧澜').idHex, 4)
  LogicModule.exeMsg(HeroMsg.UPDATE_BASE_REC, { _idHex: find('赤羽').idHex!, tid: 100214 })
  pass(16)
  expect([labName.text, detail.heroIndex]).toEqual(['沧澜', 1])
})

test('arrows lead on to heroes not yet seen, whoever has gained a level meanwhile, and each has the sign of its job on every page', () => {
  const { img1Next, tabType, labName, img0Job } = detail.uiView,
    seen: string[] = []
  // The star is asked for as well, since the name alone would take the first match of whatever
  // star.
  detail.openByHero(bag.hero.list.find(({ baseTpl }) => baseTpl.name === '玄烛' && baseTpl.star === 5)!.idHex, 5)
  tabType.selectedIndex = 1
  for (const _ of [1, 2, 3]) {
    const { idHex, baseTpl } = detail.heroData!
    expect([labName.text, img0Job.skin]).toEqual([baseTpl.name, JobType.toSkin(baseTpl.job)])
    seen.push(idHex!)
    // Each hero seen jumps to level 101, 102 or 103. A new level must not sort the list again, or
    // an arrow could lead back to one of them and the set below would hold fewer than 3.
    LogicModule.exeMsg(HeroMsg.UPDATE_BASE_REC, { _idHex: idHex!, level: 100 + seen.length })
    pass(16)
    tap(img1Next)
  }
  expect(new Set(seen).size).toBe(3)
})

test('without a hero there is nothing to see, nothing to press, and a report', () => {
  const report = vi.spyOn(GlobalConfig, 'reportError').mockReturnValue(),
    { boxTween, btnClose } = detail.uiView
  // No hero has this id or camp, so the list stays empty and the index -1.
  detail.openByHero('gone', 9)
  earn(1, 1)
  pass(16)
  expect([boxTween.visible, report.mock.lastCall]).toEqual([false, ['normalError', 'HeroDetailMan-freshheroList，_openIdHex:gone']])
  // The order counts: reading `heroData` makes the second report, and only then is the last call
  // looked up.
  expect([detail.heroData, report.mock.lastCall![1]]).toEqual([
    undefined,
    'HeroDetailMan get heroData，heroList:0，_heroIndex:-1 isOpen:true',
  ])
  tap(btnClose)
  expect(detail.isOpen).toBe(false)
})

test('tabs hang below each other without gaps; each shows its page, and the arrows of the last one lead to those who have deputies', () => {
  const { tabType, imgLine, img4Prev, img4Next, labName } = detail.uiView,
    hung = () => tabType.children.filter(({ visible }) => visible).map(({ name, y }) => `${name.slice(4)}:${y}`)
  const cases: [name: string, masterLevel: number, ...tabs: string[]][] = [
    ['青岚', 60, '0:0', '1:171'],
    ['玄烛', 60, '0:0', '1:171', '2:342', '3:513', '4:684'],
    ['玄烛', 54, '0:0', '1:171', '2:342', '4:513'],
  ]
  for (const [name, level, ...tabs] of cases) {
    // At level 54 玄烛 lacks tab 3, so tab 4 moves up from 684 to 513. The cord follows the number
    // of tabs: five give 5 * 171 - 100 = 755, two give 242.
    atLevel(level)
    detail.openByHero(find(name).idHex)
    expect([name, level, ...hung(), imgLine.height]).toEqual([name, level, ...tabs, tabs.length * 171 - 100])
  }
  atLevel(60)
  detail.openByHero(find('沧澜').idHex)
  // The first tab comes last because it is already chosen; this way every tap changes the page.
  for (const index of [1, 2, 3, 4, 0] as const) {
    tap(tabType.getChildByName(`item${index}`)!)
    expect([index, detail.uiView[`box${index}`].visible, detail.uiView[`lab${index}CP`].text]).toEqual([
      index,
      true,
      `${HeroUtil.getCP(detail.heroData!)}`,
    ])
  }
  tap(tabType.getChildByName('item4')!)
  expect(img4Next.disabled).toBe(true)
  for (const name of ['玄烛', '赤羽']) {
    tap(img4Prev)
    expect(labName.text).toBe(name)
  }
  expect([img4Prev.disabled, img4Next.disabled]).toEqual([true, false])
})

test('as many levels are offered as the wallet covers, five at most, and none beyond the cap', () => {
  // Requests are only recorded, so neither level nor wallet moves except by what each case sets.
  const sent = vi.spyOn(NetClient.getIns(), 'sendMsg').mockReturnValue(true),
    { btn0Up, list0Cost, img0UpDot } = detail.uiView,
    costs: Record<number, number[]> = {
      11: [100, 50],
      12: [150, 80],
      13: [200, 120],
      14: [300, 200],
      15: [400, 300],
      19: [10, 10],
      20: [10, 10],
      21: [10, 10],
    }
  // The rows are keyed by the level to be reached. From 10, the levels 11 to 14 take 50 + 80 + 120
  // + 200 = 450 hero experience, and 15 would bring it to 750, so a wallet of 500 covers four.
  // From 18 only 19 and 20 count, as 21 lies beyond the cap.
  useRows({ HERO_LEVEL: Object.entries(costs).map(([level, [m0, heroExp]]) => ({ level: +level, m0, heroExp })) })
  const cases: [m0: number, heroExp: number, level: number, button: string, costs: string, asked: number, dot: boolean][] = [
    [1000, 500, 10, '升4级', '500/450 1000/750', 14, true],
    [9999, 9999, 10, '升5级', '9999/750 9999/1150', 15, true],
    [9999, 9999, 18, '升2级', '9999/20 9999/20', 20, true],
    [9999, 50, 10, '升级', '50/50 9999/100', 11, true],
    [9999, 49, 10, '升级', '49/50 9999/100', 11, false],
  ]
  for (const [m0, heroExp, level, ...offer] of cases) {
    earn(m0, heroExp)
    become({ level, grade: 0 })
    pass(16)
    tap(btn0Up)
    // Even with 49 of 50 one level is asked for; only the dot goes out.
    const { level: asked } = sent.mock.lastCall![1] as { level: number }
    expect([m0, heroExp, level, btn0Up.label, textOf(list0Cost), asked, img0UpDot.visible]).toEqual([m0, heroExp, level, ...offer])
  }
})
