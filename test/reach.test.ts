import { expect, test, vi } from 'vitest'
import { itemsOf, owned } from '../sandbox/server/bag/bag'
import type { Player } from '../sandbox/server/Player'
import { Panel, type Sprite, stage, Tab } from '../src/engine'
import { BaseMan } from '../src/frame/BaseMan'
import { DataMan } from '../src/frame/DataMan'
import { GameData } from '../src/frame/GameData'
import { LogicModule } from '../src/frame/LogicModule'
import { SoundMan } from '../src/frame/SoundMan'
import { Screens } from '../src/frame/Screens'
import { MsgBoxMan } from '../src/play/common/MsgBoxMan'
import { Managers } from '../src/play/Managers'
import { BodhiTreeMsg, GuildMsg, HeroMsg, ItemType, MailMsg, MingGePrayMsg, PalaceMsg, TotemMsg, walletFields } from '../src/protocol'
import { workbench } from '../src/workbench'
import { middleOf, tap, tapAt, textOf } from '../src/workbench/hand'
import { answerLate, enterWorld, gm, loseAnswer, pass, server } from './world'

/** One screen of so many is tapped twice, and over fewer the connection is lost: EVERY=1 takes minutes, and all of them. */
const { EVERY } = process.env
/** Px by which lists are scrolled before there are news. */
const SCROLLED = 20
/** Buttons that end a screen. */
const EXIT = /btn(Close|Return|Cancel|Skip|Quit|Sure|Chose)\w*$/
/** What a player wants again at once: nothing is lost by it that lay there. */
const WANTED: string[] = [
  BodhiTreeMsg.WATER_REQ,
  GuildMsg.GUILD_SKILL_LIGHT_ASK,
  HeroMsg.LEVEL_UP_REQ,
  MingGePrayMsg.PRAY_REQ,
  PalaceMsg.PALACE_STAR_LIGHT_REQ,
  TotemMsg.LEVEL_UP_REQ,
]
/** The requests that have cost the player something, the same with what each names, and all that changed what he has. */
const costly: string[] = [],
  things: string[] = [],
  deals: string[] = []
const { answer } = server
server.answer = (player, id, body) => {
  const before = goodsOf(player),
    isKnown = answer(player, id, body),
    after = goodsOf(player)
  if ([...before].some(([key, num]) => (after.get(key) ?? 0) < num)) {
    costly.push(id)
    things.push(
      `${id} ${Object.entries(body ?? {}).filter(([name, value]) => typeof value === 'string' || (typeof value === 'number' && !/^(num|times)$/.test(name)))}`,
    )
  }
  const hasChanged = [...before, ...after].some(([key]) => before.get(key) !== after.get(key))
  if (hasChanged) deals.push(`${id} ${JSON.stringify(body)}`)
  return isKnown
}

const player = enterWorld()
workbench.ownAll()

/** All that a player has, by what it is. */
function goodsOf({ role }: Player): Map<string, number> {
  if (!role) return new Map()
  const wallet = Object.keys(walletFields).map((tid): [string, number] => [`0 ${tid}`, owned(role, ItemType.WEALTH, Number(tid))]),
    items = Object.values(ItemType).flatMap(type => itemsOf(role, type).map(({ _idHex, num }): [string, number] => [_idHex, num ?? 1]))
  return new Map([...wallet, ...items])
}

type Point = ReturnType<typeof middleOf>

/** Whether the middle of a node is seen, if nothing lies over it. */
function isShown(node: Sprite): boolean {
  const { x, y } = middleOf(node)
  for (let part: Sprite | null = node; part; part = part.parent) {
    const from = part.localToStage(0, 0),
      to = part.localToStage(part.width, part.height)
    if (!part.visible || ((part.clip || part === stage) && (x < from.x || y < from.y || x >= to.x || y >= to.y))) return false
  }
  return node.onStage
}

const inside = (node: Sprite): Sprite[] => [node, ...node.children.flatMap(inside)]
const tabsIn = ({ uiView }: BaseMan) => inside(uiView).filter(node => node instanceof Tab && isShown(node)) as Tab[]

/** By the fields and names that lead to it: cells of a list have one name. */
function nameOf({ uiClass, uiView }: BaseMan, node: Sprite): string {
  const field = Object.entries(uiView).find(([name, value]) => value === node && name !== 'parent')?.[0]
  if (field || !node.parent || node === uiView) return `${uiClass}.${field}`
  return `${nameOf({ uiClass, uiView } as BaseMan, node.parent)} ${node.name || node.constructor.name}`
}

/** Opens a screen by its name, on that item of one of its tabs. */
function open(name: string, tab = -1, item = 0): BaseMan {
  workbench.clear()
  workbench.openScreen(name)
  pass(500)
  const man = Screens.open.findLast(screen => screen instanceof BaseMan && screen.placement !== 'standing') as unknown as BaseMan,
    bar = tabsIn(man)[tab]
  if (bar) bar.selectedIndex = item
  if (bar) pass(100)
  return man
}

type Page = Parameters<typeof open>

/** Shows a screen, and then each item of its tabs. */
function* leafThrough(name: string): Generator<[BaseMan, Page]> {
  let man = open(name)
  const bars = tabsIn(man)
  yield [man, [name]]
  for (const tab of bars.keys()) {
    // what an earlier bar has turned to may lack this one
    if (tab) man = open(name)
    const bar = tabsIn(man)[tab]
    for (const [item, { visible }] of bar?.children.entries() ?? []) {
      if (!visible) continue
      bar.selectedIndex = item
      pass(100)
      yield [man, [name, tab, item]]
    }
  }
}

test('a finger reaches every button that is seen, and news scroll nothing away under it', () => {
  const { topBarMan, bottomBarMan, mainCityMan } = Managers,
    { boxLayer1, boxLayer2 } = mainCityMan.uiView,
    lost = new Set<string>(),
    moved = new Set<string>(),
    blinded = new Set<string>(),
    shift = vi.spyOn(stage.input, 'shift')
  let seen = 0
  for (const name of workbench.screens)
    for (const [man] of leafThrough(name)) {
      const { buttons } = man as unknown as { buttons: Map<Sprite, unknown> }
      for (const button of buttons.keys()) {
        // the city's houses move under the finger
        if (!button || !isShown(button) || boxLayer1.contains(button) || boxLayer2.contains(button)) continue
        seen++
        const { x, y } = middleOf(button),
          found = stage.input.find(x, y)
        // popups that came by themselves may lie over it
        const isOwn = found === stage || [man, topBarMan, bottomBarMan].some(({ uiView }) => uiView?.contains(found))
        if (found !== button && isOwn) lost.add(nameOf(man, button))
      }
      const panels = inside(man.uiView).filter(node => node instanceof Panel && node.scroller.max > SCROLLED && isShown(node)) as Panel[]
      for (const { scroller } of panels) scroller.value = SCROLLED
      shift.mockClear()
      DataMan.dataChanged()
      pass(16)
      for (const [node] of shift.mock.calls) blinded.add(nameOf(man, node))
      for (const panel of panels) if (panel.scroller.value !== SCROLLED && panel.onStage) moved.add(nameOf(man, panel))
    }
  expect([[...lost], [...moved], [...blinded]]).toEqual([[], [], []])
  expect(seen).toBeGreaterThan(500)
})

test('whoever taps everything twice pays and uses up nothing twice, though answers come late, and hears each tap once', () => {
  const paid: string[] = [],
    twice: string[] = [],
    loud: string[] = [],
    sounds = vi.spyOn(SoundMan, 'playSound').mockReturnValue()
  // samples show fights that say little
  vi.stubGlobal('reportError', () => {})
  for (const [name, { x, y }] of eachButton(16)) {
    costly.length = 0
    answerLate(300)
    // what a page asks when it opens may be answered between the taps
    LogicModule.sendMsg(MailMsg.MAIL_LIST_REQ)
    pass(250)
    for (const _ of [1, 2]) {
      sounds.mockClear()
      tapAt(x, y)
      if (sounds.mock.calls.length > 1) loud.push(`${name}: ${sounds.mock.calls}`)
      pass(80)
    }
    pass(400)
    answerLate(0)
    paid.push(...costly)
    if (costly.length > 1) twice.push(`${name}: ${costly}`)
  }
  expect([twice, loud]).toEqual([[], []])
  expect(paid).not.toEqual([])
})

test('whoever taps again when the answer has just come pays for nothing that he has not seen, and throws nothing away unseen', () => {
  const again = new Set<string>()
  vi.stubGlobal('reportError', () => {})
  answerLate(60)
  for (const [name, { x, y }] of eachButton(16, 'RewardTask', 'Shop', 'ShopElf', 'Treasure')) {
    const pays = () => {
      costly.length = 0
      tapAt(x, y)
      pass(60)
      pass(100)
      return costly.length > 0
    }
    // the first ones may be free
    for (const _ of [1, 2, 3, 4]) {
      if (pays() && pays() && !WANTED.includes(costly[0])) again.add(`${name}: ${costly}`)
      pass(1000)
      pass(16)
    }
  }
  answerLate(0)
  expect([...again]).toEqual([])
})

test('whoever makes another choice between two taps on a button pays for nothing twice, though answers come late', () => {
  const twice = new Set<string>(),
    sent = vi.spyOn(LogicModule.connection!, 'sendMsg')
  let tried = 0
  vi.stubGlobal('reportError', () => {})
  for (const [name, choice, button] of eachChoice(8)) {
    things.length = 0
    answerLate(300)
    for (const _ of [1, 2]) {
      sent.mockClear()
      for (const { x, y } of [choice, button]) {
        tapAt(x, y)
        pass(40)
      }
      agree()
      if (!sent.mock.calls.length) break
      tried++
    }
    pass(400)
    answerLate(0)
    if (new Set(things).size < things.length) twice.add(`${name}: ${things}`)
  }
  expect([...twice]).toEqual([])
  expect(tried).toBeGreaterThan(50)
})

test('whoever loses the connection over a tap, and taps again, owns what the server says, pays and gets nothing twice, and finds a way out', () => {
  const faults: string[] = []
  let last = ''
  vi.stubGlobal('reportError', ({ stack }: Error) => {
    // samples show fights that say little
    if (!stack!.includes('BattleStatisMan')) faults.push(`${last}: ${stack}`)
  })
  Managers.bottomBarMan.openUI()
  for (const [name, { x, y }] of eachButton(48)) {
    last = name
    deals.length = 0
    // the second tap comes before all data are back
    answerLate(300)
    const press = () => {
      tapAt(x, y)
      agree()
    }
    loseAnswer(player, press)
    pass(50)
    press()
    pass(800)
    answerLate(0)
    if (new Set(deals).size < deals.length) faults.push(`${name}: twice ${deals}`)
    const known = goodsKnown(),
      owned = goodsOf(player),
      wrong = [...known.keys(), ...owned.keys()].filter(key => known.get(key) !== owned.get(key))
    if (wrong.length) faults.push(`${name}: the client is wrong about ${wrong}`)
    // there as long as a fight, which the sample lacks
    if (!leaveAll() && name !== 'LearnFrom.btnClose') faults.push(`${name}: no way out of ${textOf(Screens.open.at(-1)!.uiView)}`)
  }
  expect(faults).toEqual([])
})

/** To whatever the player is asked. */
function agree(): void {
  const question = Screens.open.find(screen => screen instanceof MsgBoxMan)
  if (question) tap(question.uiView.btnSure)
}

/** The same as the client sees it. */
function goodsKnown(): Map<string, number> {
  const { master, bag } = GameData.getIns(),
    wallet = Object.entries(walletFields).map(([tid, field]): [string, number] => [`0 ${tid}`, master.wallet[field]]),
    items = Object.values(ItemType).flatMap(type => bag.getList(type) as unknown as { _idHex: string; idHex?: string; num?: number }[])
  return new Map([...wallet, ...items.map(({ _idHex, idHex = _idHex, num = 1 }): [string, number] => [idHex, num])])
}

/** Whether a player gets to the city, or to the bar that leads there, by what closes screens and by taps beside them. */
function leaveAll(): boolean {
  const { topBarMan, bottomBarMan, mainCityMan } = Managers,
    hub: unknown[] = [topBarMan, bottomBarMan, mainCityMan]
  for (let i = 0; i < 30; i++) {
    const screens = Screens.open.filter(screen => !hub.includes(screen))
    if (!screens.length || bottomBarMan.uiView.contains(stage.input.find(stage.width / 2, stage.height - 40))) return true
    const exits = screens
      .flatMap(screen => inside(screen.uiView).filter(node => node.isControl && EXIT.test(nameOf(screen as unknown as BaseMan, node))))
      .filter(node => isShown(node) && stage.input.find(middleOf(node).x, middleOf(node).y) === node)
    // some only ask for a choice, and a tap beside a screen may close it
    const exit = exits[i % (exits.length + 1)]
    if (exit) tap(exit)
    else tapAt(2, stage.height - 2)
    // a fight lets nobody go before it has begun
    pass(exits.length ? 300 : 5000)
  }
  return false
}

/** Those of one screen of so many, and of some others. */
const pagesOf = (every: number, ...others: string[]): Page[] =>
  workbench.screens
    .filter((name, i) => others.includes(name) || i % Number(EVERY ?? every) === 0)
    .flatMap(name => Array.from(leafThrough(name), ([, page]) => page))

function enrich(): void {
  workbench.ownAll()
  gm('gain', '0:1:5000#0:0:5000000')
}

/** Opens one screen of so many, and shows each button there once, by its name and place, to a player who stays rich. */
function* eachButton(every: number, ...others: string[]): Generator<[string, Point]> {
  const names = new Set<string>()
  for (const page of pagesOf(every, ...others))
    for (const name of controlsOf(page).keys()) {
      if (names.has(name)) continue
      if (names.add(name).size % 50 === 0) enrich()
      const control = controlsOf(page).get(name)
      if (control) yield [name, middleOf(control)]
    }
  expect(names.size).toBeGreaterThan(0)
}

/** The same with each choice beside a button: whatever leaves the screen as it is. */
function* eachChoice(every: number): Generator<[string, choice: Point, button: Point]> {
  const known = new Set<string>()
  for (const page of pagesOf(every)) {
    const names = [...controlsOf(page, /^(?!MainCity).*/).keys()].filter(name => !/btn(Close|Return|Cancel)/.test(name)),
      buttons = names.filter(name => /btn/i.test(name) && !known.has(name)),
      choices = buttons.length ? names.filter(name => staysAfter(page, name)) : []
    if (choices.length) enrich()
    for (const button of buttons)
      for (const choice of known.add(button) && choices) {
        const controls = controlsOf(page, /./),
          [from, to] = [controls.get(choice), controls.get(button)]
        if (from && to && from !== to) yield [`${choice}, ${button}`, middleOf(from), middleOf(to)]
      }
  }
}

function staysAfter(page: Page, name: string): boolean {
  const control = controlsOf(page, /./).get(name),
    top = Screens.open.at(-1)
  if (control) tap(control)
  pass(100)
  return !!control && Screens.open.at(-1) === top
}

/** The buttons of a page, by name; nothing where earlier taps have used up what it shows. */
function controlsOf(page: Page, kind = /btn/i): Map<string, Sprite> {
  try {
    const man = open(...page)
    return new Map(
      inside(man.uiView)
        .filter(node => node.isControl && isShown(node) && !node.disabled)
        .map((node): [string, Sprite] => [nameOf(man, node), node])
        .filter(([name]) => kind.test(name)),
    )
  } catch {
    return new Map()
  }
}
