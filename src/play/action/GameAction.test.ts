/*
 * Checks the table of actions and the way its steps are followed. For the first test each feature
 * is replaced by a recorder that writes its calls into `done` and opens unless it is named in
 * `shut`. The second holds the table against the real classes, and the third uses real screens to
 * see which one ends up on top.
 */
import { beforeEach, expect, test } from 'vitest'
import { view } from '../../engine'
import { BaseMan } from '../../frame/BaseMan'
import { ui } from '../../ui'
import { Managers, Popups } from '../Managers'
import { features, popups } from '../features'
import '../registry'
import { actions, GameAction } from './GameAction'

// A name that `ui` doesn't have itself falls through to this prototype and yields a plain view of
// 400 by 400, so screens can be built here without their real layouts.
Object.setPrototypeOf(ui, new Proxy({}, { get: () => view({ width: 400, height: 400 }) }))

let done: string[]
/** Features that keep their screens shut. */
let shut: string[]

/** Opens with whatever it is asked for, and remembers that. */
function feature(name: string): object {
  const open =
    (operation: string) =>
    (...args: unknown[]) => {
      done.push([name, operation, ...args].join(' '))
      // Whichever operation is called decides this, because `open` in GameAction reads `isOpen`
      // right after the call and a false one ends the chain.
      man.isOpen = !shut.includes(name)
    }
  const man: Record<string, unknown> = { placement: 'popup', isOpen: false }
  // Only a missing key becomes an operation: `isOpen` is false at first, but `??` lets false
  // through.
  return new Proxy(man, { get: (_, key: string) => man[key] ?? open(key) })
}

beforeEach(() => {
  done = []
  shut = []
  for (const [name] of Object.values(actions).flat()) {
    const man = feature(name)
    // A capital first letter marks a popup, which is reached through `getIns`; the others are
    // managers that are used directly.
    Object.assign(/^[A-Z]/.test(name) ? Popups : Managers, { [name]: /^[A-Z]/.test(name) ? { getIns: () => man } : man })
  }
  Object.assign(Managers, { noticeMan: { showNotice: (text: string) => done.push(text) } })
})

test('where the numbers lead', () => {
  const cases: [id: number, shut: string[], done: string[]][] = [
    [0, [], []],
    [-1, [], ['没有支持的行为ID:-1']],
    [91, [], ['没有支持的行为ID:91']],
    [2, ['recruitMan'], ['mainCityMan openUI', 'recruitMan openUI']],
    [26, [], ['shopMan openTabUi 2 3']],
    [67, [], ['GuildEnvelopeMan openTabIndex 0', 'GuildEnvelopeMan setShowSendBox 1 true']],
    [67, ['GuildEnvelopeMan'], ['GuildEnvelopeMan openTabIndex 0']],
    [85, [], ['palaceMan openUI', 'PalaceLifeMan openUI']],
    [85, ['palaceMan'], ['palaceMan openUI']],
    [90, [], ['mainCityMan openUI']],
  ]
  for (const [id, closed, expected] of cases) {
    done = []
    shut = closed
    GameAction.do(id)
    expect([id, ...done]).toEqual([id, ...expected])
  }
  // A new action has to raise this number too.
  expect(Object.keys(actions)).toHaveLength(90)
})

// Operations are plain strings in the table, so the compiler doesn't notice a misspelt or renamed
// one. Steps without an operation are passed over, since they use `openUI`.
test('features know what they are asked for', () => {
  const classes: Record<string, { prototype: object }> = { ...features, ...popups }
  const lost = Object.values(actions)
    .flat()
    .filter(([target, operation]) => operation && !(operation in classes[target].prototype))
  expect(lost).toEqual([])
})

test('a screen that lay under popups comes before them', () => {
  const [shop, tip] = [0, 1].map(level => {
    const man = new Man('HeroAttr')
    man.setLayer(level)
    man.openUI()
    return man
  })
  const isSeen = (man: Man) => man.uiView.parent!.parent!.visible
  // Takes the place of the recorder that `beforeEach` has put there; action 58 leads to `payMan`.
  Object.assign(Managers, { payMan: shop })
  expect([shop, tip].map(isSeen)).toEqual([true, true])
  GameAction.do(58)
  expect([shop, tip].map(isSeen)).toEqual([true, false])
})

class Man extends BaseMan<'HeroAttr'> {
  protected override taps = () => ({})
}
