/*
 * Drives a real `GuideMan` over five small screens that share one layout, with a made-up step
 * table and a clock moved by hand. `start` installs the steps and sends the message that sets the
 * guide going; `tap` presses a control and lets time pass. The notebook's `guide` entry shows
 * which step was last finished. Screens, notebook and guide are shared by all tests, so
 * `beforeEach` resets the first two, and listeners or positions changed on a button are put back
 * by the test itself.
 */
import { beforeEach, expect, test, vi } from 'vitest'
import { useRows } from '../../../test/rows'
import { box, clock, faults, type Sprite, stage, view } from '../../engine'
import { BaseMan } from '../../frame/BaseMan'
import { GameData } from '../../frame/GameData'
import { LogicModule } from '../../frame/LogicModule'
import { Screens } from '../../frame/Screens'
import { ui } from '../../ui'
import { middleOf, tap as press } from '../../workbench/hand'
import { MasterMsg } from '../../protocol'
import '../../../test/stage'
import { GuideMan } from './GuideMan'

const screen = view({ width: 750, height: 1334 }, [box({ var: 'btnGo', width: 120, height: 80, mouseEnabled: true })])
vi.spyOn(faults, 'report').mockReturnValue()

class Man extends BaseMan {
  protected override taps = () => ({})
}
const screens: Record<string, Man> = {}
for (const name of ['City', 'Hero', 'Detail', 'Bag', 'Tip']) {
  Object.assign(ui, { [`${name}UI`]: screen })
  screens[name] = new Man(name as never)
}
screens.Tip.setLayer(1)
const { City, Hero, Detail, Bag, Tip } = screens
Object.assign(City, { isHome: true })
const button = (man: Man) => (man.uiView as unknown as { btnGo: Sprite }).btnGo

/**
 * Type 1 points at a control, type 2 only talks. All steps share group 1, because an opened screen
 * leads on only to steps of the present group.
 */
const step = (openUIName: string, targetComponent = 'btnGo', type = 1) => ({
  openUIName,
  targetPanel: openUIName,
  targetComponent,
  type,
  group: 1,
})
const data = GameData.getIns()
// Nothing is sent out, while `exeMsg` still brings the guide its messages.
vi.spyOn(LogicModule, 'sendMsg').mockReturnValue(true)
const guide = new GuideMan()

/** Begins anew, with these steps and what the notebook remembers. */
function start(...steps: ReturnType<typeof step>[]) {
  // Ids count from 1, so a notebook entry of 2 means that the first two steps are done.
  useRows({ GUIDE: steps.map((row, i) => ({ id: i + 1, ...row, closeUIName: '', targetRect: '' })) })
  LogicModule.exeMsg(MasterMsg.INIT_COMPLETE_REC)
  // Longer than the guide's pace of 150 ms, so it has looked for its control at least once.
  clock.step(200)
}
function tap(node: Sprite) {
  press(node)
  clock.step(200)
}

beforeEach(() => {
  data.masterCreated = true
  data.master.noteBook = {}
  for (const man of Object.values(screens)) man.closeUI()
  City.openUI()
})

test('wherever the control is, nothing of the guide lies over it', () => {
  start(step('City'))
  Screens.leaveOut(60)
  // The button is 120 wide in a layout of 750, so x 630 puts it flush with the right edge, where
  // the skip button must step aside.
  for (const x of [0, 300, 630])
    for (const y of [0, 100, 500, 840, 900, 960, 1020, 1100, 1190]) {
      button(City).pos(x, y)
      clock.step(200)
      const at = middleOf(button(City))
      expect([x, y, guide.isOpen, stage.input.find(at.x, at.y) === button(City)]).toEqual([x, y, true, true])
    }
  Screens.leaveOut(0)
  button(City).pos(300, 500)
})

test('it leads from screen to screen, and a tap on the control counts', () => {
  start(step('City'), step('Hero'), step('Hero', '', 2), step('Detail'))
  // Hero opens while the click is still on its way to the stage. That finishes step 1 and clears
  // the area, so the same click can't finish step 2 as well.
  button(City).on('click', Hero, Hero.openUI)
  tap(button(City))
  expect([guide.isOpen, data.master.noteBook]).toEqual([true, { guide: 1 }])
  tap(button(Hero))
  // the next one only talks, and goes on by a tap on the words
  tap(button(Hero))
  expect(data.master.noteBook).toEqual({ guide: 2 })
  tap(guide.uiView.boxTip)
  expect([guide.isOpen, data.master.noteBook]).toEqual([false, { guide: 3 }])
  Detail.openUI()
  clock.step(200)
  tap(button(Detail))
  expect([guide.isOpen, data.master.noteBook]).toEqual([false, { guide: 4 }])
  button(City).offAll('click')
})

test('a step that waits for no screen follows the one before it', () => {
  // `targetPanel` stays City, so both steps point at the same button and each takes one tap.
  start(step('City'), { ...step('City'), openUIName: '' })
  for (const [done, isOpen] of [
    [1, true],
    [2, false],
  ]) {
    tap(button(City))
    expect([data.master.noteBook, guide.isOpen]).toEqual([{ guide: done }, isOpen])
  }
})

test('whoever comes back in the middle is led there again from the city, past what he has done', () => {
  data.master.noteBook = { guide: 3 }
  // Step 4 is next, but only City is open. The way there is City, Hero; step 3 is dropped because
  // step 4 waits for the same screen.
  start(step('City'), step('Hero'), step('Detail'), step('Detail'))
  expect(guide.isOpen).toBe(true)
  Hero.openUI()
  Detail.openUI()
  clock.step(200)
  expect([guide.isOpen, data.master.noteBook]).toEqual([true, { guide: 3 }])
  tap(button(Detail))
  expect([guide.isLeading, data.master.noteBook]).toEqual([false, { guide: 4 }])
})

test('it traps nobody', () => {
  start(step('City'), step('Hero', 'btnGone'), step('Detail'), step('Detail'))
  // another screen hides the control, and so the guide
  for (const screen of [Tip, Bag]) {
    screen.openUI()
    clock.step(200)
    expect(guide.isOpen).toBe(false)
    screen.closeUI()
    clock.step(200)
    expect(guide.isOpen).toBe(true)
  }
  // the player goes his own way: a step without its control ends, and a later screen goes on from there
  Hero.openUI()
  clock.step(200)
  // Opening Hero finished step 1; step 2 names a control that the layout lacks and so ended by
  // itself.
  expect([guide.isOpen, data.master.noteBook]).toEqual([false, { guide: 2 }])
  Detail.openUI()
  clock.step(200)
  expect(guide.isOpen).toBe(true)
  tap(guide.uiView.btnSkip)
  // Skipping finishes everything up to the last step, though step 3 was showing.
  expect([guide.isOpen, data.master.noteBook]).toEqual([false, { guide: 4 }])
  // after a restart it doesn't return
  start(step('City'), step('Detail'), step('Detail'), step('Detail'))
  expect(guide.isOpen).toBe(false)
})

test('who has no role yet is not led', () => {
  data.masterCreated = false
  start(step('City'))
  expect(guide.isOpen).toBe(false)
})
