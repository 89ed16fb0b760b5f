/*
 * Checks how the loading bar moves, what text stands beside it, and how the screen closes and
 * covers the stage. The tests move time by stage.step and pin Math.random, so each position of the
 * bar can be worked out beforehand.
 */
import { beforeEach, expect, test, vi } from 'vitest'
import { LoginModule } from '../../boot/LoginModule'
import { answer, faults, loader, stage } from '../../engine'
import { LoginAlert } from '../../frame/LoginAlert'
import { LoadingMan } from './LoadingMan'

LoginModule.register()
let tips: string | null

beforeEach(() => {
  vi.restoreAllMocks()
  vi.spyOn(faults, 'report').mockReturnValue()
  // Replies within the call, so a test that wants tips must set them before begin().
  vi.spyOn(loader, 'load').mockImplementation((address, done) => void answer(done, address.endsWith('.txt') ? tips : null))
})

function begin() {
  const man = new LoadingMan()
  man.beginProg()
  return { man, ui: man.uiView }
}

test('a stage stops short of its end, the next one goes on from what shows, and only the end fills the bar', () => {
  const { man, ui } = begin()
  const random = vi.spyOn(Math, 'random').mockReturnValue(0)
  man.updateProg('载入', 2 / 5)
  stage.step(2000)
  // Random 0 picks 95 per cent: the stage aims at 2/5 × 0.95 = 0.38, and half of its 4000 ms
  // brings 0.19.
  expect([ui.prog.value, ui.desc.text]).toEqual([expect.closeTo(0.19), '载入 19%'])
  random.mockReturnValue(0.999)
  man.updateProg('发生错误', 1 / 5)
  expect(ui.prog.value).toBeCloseTo(0.19)
  stage.step(2000)
  // Now 99 per cent is picked, so the aim is 1/5 × 0.99 = 0.198. Halfway there from 0.19 is 0.194.
  expect(ui.prog.value).toBeCloseTo((0.19 + 0.198) / 2)
  stage.step(2000)
  expect([ui.prog.value, ui.desc.text]).toEqual([expect.closeTo(0.198), '发生错误 19%'])
  stage.step(10_000)
  expect(ui.desc.text).toContain('网络不稳定')
  man.updateProg('发生错误', 1 / 5)
  LoginAlert.show('点击确定重新尝试')
  stage.step(10_000)
  expect(ui.desc.text).toContain('发生错误')

  man.updateDesc('请稍候')
  expect(ui.desc.text).toBe('请稍候')
  const handler = vi.fn()
  man.endProg(handler)
  stage.step(500)
  expect([ui.prog.value, ui.desc.text, handler.mock.calls.length, man.isOpen]).toEqual([1, '请稍候 100%', 1, true])
  man.endProg()
  stage.step(500)
  // Without a handler the screen closes one frame after the bar is full, hence the extra step.
  stage.step(16)
  expect(man.isOpen).toBe(false)
})

test('it covers the whole stage and shows one of the tips, if there are any', () => {
  const cases: [tips: string | null, shown: string, visible: boolean][] = [
    ['甲#乙 #丙', '乙 ', true],
    ['', '', false],
    [null, '', false],
  ]
  // Picks the middle one of three tips; its trailing space stays, as the text is split at # and
  // not trimmed.
  vi.spyOn(Math, 'random').mockReturnValue(0.5)
  for (const [text, shown, visible] of cases) {
    tips = text
    const { man, ui } = begin()
    expect([ui.tip.text, ui.tip.visible]).toEqual([shown, visible])
    stage.size(834, 1624)
    expect([ui.width, ui.height, ui.localToStage(0, 0)]).toEqual([834, 1624, { x: 0, y: 0 }])
    man.closeUI()
  }
})
