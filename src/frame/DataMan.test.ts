/*
 * Drives managers and screens with a stepped clock and compares what handlers, `draw` and `tell`
 * have pushed to one shared list, `news`. Messages enter through `LogicModule.exeMsg`; the next
 * frame draws the screens that are seen and then tells all managers in the order they were built.
 * The managers live through all tests, so the screens are closed and the list is emptied before
 * each.
 */
import { beforeEach, expect, test, vi } from 'vitest'
import { clock, Sprite, stage, view } from '../engine'
import { BaseMan } from './BaseMan'
import { DataMan, type Hears } from './DataMan'
import { GameData } from './GameData'
import { LogicModule } from './LogicModule'
import { ui } from '../ui'
import { MasterMsg } from '../protocol'

// Answers for layouts that `ui` itself lacks, so that screens can be built under made-up names.
Object.setPrototypeOf(ui, new Proxy({}, { get: () => view({ width: 400, height: 400 }) }))

let news: string[] = []
class Keeper extends DataMan {
  protected override hears(): Hears {
    // Only the message marks the data as changed; the command runs its handler and no more.
    return { [MasterMsg.CP_REC]: ({ cp }) => news.push(`heard ${cp}`), CPChange: () => news.push('command') }
  }
  protected override tell() {
    news.push('told')
    throw new Error('stops nobody')
  }
}
class Man extends BaseMan {
  protected override taps = () => ({})
  override draw() {
    news.push(this.uiClass!)
  }
  protected override tell() {
    news.push(`${this.uiClass} told`)
  }
}
// Built before the screens, so its `tell` comes first and its throw could stop theirs.
new Keeper()
const [hero, detail, page, closed] = ['hero', 'detail', 'page', 'closed'].map(name => new Man(name as never))

/** What a frame brings after some messages. */
function after(...messages: [id: string, body?: object][]): string[] {
  for (const [id, body] of messages) LogicModule.exeMsg(id, body)
  clock.step(16)
  // A second frame would show a draw that is repeated.
  clock.step(16)
  return news.splice(0)
}
const cp = (value: number): [string, object] => [MasterMsg.CP_REC, { cp: value }]
const told = ['told', 'hero told', 'detail told', 'page told', 'closed told']

beforeEach(() => {
  vi.stubGlobal('reportError', vi.fn())
  for (const man of [detail, page, hero]) man.closeUI()
  // Closing may uncover others and make them draw: that news is thrown away here.
  after()
})

test('news are told by all and drawn by those that are seen, once, in the next frame', () => {
  detail.setLayer(0)
  hero.openUI()
  expect(news.splice(0)).toEqual(['hero'])
  // Both handlers run at once, but two messages make one draw and one round of telling.
  expect(after(cp(1), cp(2))).toEqual(['heard 1', 'heard 2', 'hero', ...told])
  detail.openUI()
  // in a box of the roster, and covered with it
  page.setLayer(0, 0, 0, 0, hero.uiView.addChild(new Sprite()))
  page.openUI()
  news = []
  expect(after(cp(3))).toEqual(['heard 3', 'detail', ...told])
  detail.closeUI()
  // No message came: the two catch up on the third because they are seen again.
  expect(after()).toEqual(['hero', 'page'])
  expect(after()).toEqual([])
  expect(closed.uiView).toBeUndefined()
})

test('what nobody hears draws nothing, and is named once', () => {
  const warn = vi.spyOn(console, 'warn').mockReturnValue()
  hero.openUI()
  news = []
  expect(after(['77.7'], ['77.7'])).toEqual([])
  LogicModule.sendCmd('CPChange')
  expect([after(), warn.mock.calls]).toEqual([['command'], [['nobody hears', '77.7']]])
})

test('while the server sends everything, the end of it is waited for', () => {
  const data = GameData.getIns()
  hero.openUI()
  news = []
  data.isArriving = true
  expect(after(cp(1))).toEqual(['heard 1'])
  // Clearing the flag schedules nothing; the next message brings the draw.
  data.isArriving = false
  expect(after(cp(2))).toEqual(['heard 2', 'hero', ...told])
})

test('a screen that finds nothing to show is not announced', () => {
  const gone = new Man('gone' as never)
  // Closes from within `openUI`, during the first draw and before the command would be sent.
  gone.draw = () => gone.closeUI()
  const heard = vi.fn()
  LogicModule.regCmd('openUI', null, heard)
  gone.openUI()
  expect([gone.isOpen, heard.mock.calls, stage.contains(gone.uiView)]).toEqual([false, [], false])
})
