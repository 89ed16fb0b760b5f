/*
 * Drives the personal page and its rename and gift windows by taps against the sandbox server. One
 * player runs through all the tests, so name, ingots and switches carry over: music is still off
 * when the test of two switches begins. answerLate() holds the server's answers back, so that a
 * test can act or redraw before they come; pass() then lets them arrive, and answerLate(0) ends
 * the delay.
 */
import { expect, test, vi } from 'vitest'
import { owned } from '../../../sandbox/server/bag/bag'
import { refusalOf } from '../../../sandbox/server/personal/names'
import { answerLate, enterWorld, gm, pass, press, tap, textOf } from '../../../test/world'
import { type List, type Sprite, stage } from '../../engine'
import { middleOf } from '../../workbench/hand'
import { SoundMan } from '../../frame/SoundMan'
import { LevelUpMan } from '../master/LevelUpMan'
import { Managers } from '../Managers'
import { PersonalGiftMan } from './PersonalGiftMan'
import { PersonalRenameMan } from './PersonalRenameMan'

const player = enterWorld(),
  { spaceMan: man, topBarMan, noticeMan } = Managers,
  said = vi.spyOn(noticeMan, 'showNotice'),
  { profile } = player.role
topBarMan.openUI()
tap(topBarMan.uiView.btnSpace)
pass(300)
const ui = man.uiView
/** Taps a row by its name. */
function choose(list: List<string>, name: string) {
  const index = list.array!.indexOf(name)
  list.scrollTo(index)
  tap(list.getCell(index)!)
}

test('a province is chosen with its first city, then another city; a tap beside the list closes it, scrolling doesn’t', () => {
  // Whether the province list is open, both labels, and the city in the server's profile, which
  // trails the labels while an answer is due.
  const shown = () => [ui.choseProvince.visible, ui.labProvince.text, ui.labCity.text, profile.city],
    drag = (node: Sprite, to: Sprite) => {
      const [from, end] = [middleOf(node), middleOf(to)]
      stage.input.press(from.x, from.y)
      stage.input.release(end.x, end.y)
    }
  expect(shown()).toEqual([false, '北京', '北京', 101])
  tap(ui.btnProvince)
  expect(shown()[0]).toBe(true)
  // the finger began in the list, and leaves it
  drag(ui.listProvince.getCell(1)!, ui.labName)
  man.draw()
  expect(shown()[0]).toBe(true)
  tap(ui.labName)
  expect(shown()[0]).toBe(false)
  tap(ui.btnProvince)
  // The second tap on the button closes the list instead of closing and reopening it.
  tap(ui.btnProvince)
  expect(shown()[0]).toBe(false)
  tap(ui.btnProvince)
  choose(ui.listProvince, '陕西')
  expect(shown()).toEqual([false, '陕西', '西安', 601])
  tap(ui.btnCity)
  expect([ui.listCity.height, ui.bgCity.height]).toEqual([170, 174])
  choose(ui.listCity, '汉中')
  expect(shown()).toEqual([false, '陕西', '汉中', 605])
  // other news come before the answer
  answerLate()
  tap(ui.btnProvince)
  choose(ui.listProvince, '北京')
  man.draw()
  // The labels already follow the choice while the profile still holds 605; a redraw with the old
  // profile must not set them back.
  expect(shown()).toEqual([false, '北京', '北京', 605])
  pass(200)
  answerLate(0)
  expect(shown()).toEqual([false, '北京', '北京', 101])
})

test('the first new name is free, the next one costs; who is too young is told so', () => {
  const rename = PersonalRenameMan.getIns(),
    to = (name: string) => {
      rename.uiView.input.text = name
      tap(rename.uiView.btnSure)
      // The latest notice of all: after a name that brings none, this is still an older one.
      return said.mock.lastCall?.[0]
    },
    ingots = owned(player.role, 0, 1)
  // Written straight into the server's role, so the player has to enter again before the client
  // knows it.
  player.role.level = 1
  player.enter()
  tap(ui.btnRename)
  expect([said.mock.lastCall, rename.isOpen]).toEqual([['10级后可以改名'], false])
  gm('level', 20)
  LevelUpMan.getIns().closeUI()
  pass(300)
  press(ui.btnRename)
  // One character is too short and the second name is taken; neither uses up the free change.
  expect([to('甲'), to('青岚'), rename.isOpen, rename.uiView.labTip.visible]).toEqual(['长度在2-6个字符之间！', '名字已被使用', true, true])
  // as after a lost connection: nothing that was typed is lost
  player.enter()
  expect(rename.isOpen).toBe(true)
  // another one before the answer would cost
  answerLate()
  to('<b>乙')
  // Dropped while the first name waits for its answer, so only one change is made and the next one
  // is the first to cost.
  to('丙丁')
  pass(400)
  answerLate(0)
  expect([rename.isOpen, ui.labName.text, profile.name]).toEqual([false, '<b>乙', '<b>乙'])
  const before = owned(player.role, 0, 1)
  expect(before).toBeGreaterThanOrEqual(ingots)
  tap(ui.btnRename)
  expect([rename.uiView.labTip.visible, textOf(rename.uiView.labNum)]).toEqual([false, '200'])
  // other capitals are another name
  expect([to('<b>乙'), rename.isOpen]).toEqual(['名字已被使用', true])
  to('<B>乙')
  // A change of case alone counts as a new name and costs the 200 that the window showed.
  expect([profile.name, before - owned(player.role, 0, 1)]).toEqual(['<B>乙', 200])
  tap(ui.btnRename)
  to('青岚')
})

test.each([
  ['官方', '名字不可用'],
  ['官\u200b方', '名字不可用'],
  ['ＧＭ小二', '名字不可用'],
  ['gm小二', '名字不可用'],
  ['青岚\u3164', '名字已被使用'],
  ['长安小仙', '名字已被使用'],
  ['烟雨 楼', '名字已被使用'],
  ['青岚二', ''],
])('nobody looks like staff, another player or a guild: %s', (name, refusal) => {
  expect(refusalOf(name, player)).toBe(refusal)
})

test('what was switched off stays off after a new login; nothing can be switched before the server has told how it stands', () => {
  const played = vi.spyOn(SoundMan, 'playMusic')
  SoundMan.playMusic('bgm_launch.mp3')
  player.enter()
  expect(played.mock.lastCall).toEqual(['bgm_city.mp3'])
  SoundMan.playBGM('pve')
  tap(ui.cbVoice)
  expect([SoundMan.hasMusic, SoundMan.voiceOn, man.voiceOn, man.musicOn]).toEqual([true, false, false, true])
  tap(ui.cbMusic)
  expect([SoundMan.hasMusic, ui.cbMusic.selected]).toEqual([false, false])
  // Makes the client forget what was switched, while the server still has music and voice off; the
  // login below has to bring that back.
  Object.assign(SoundMan, { musicOn: true, voiceOn: true })
  Object.assign(man, { config: undefined })
  man.closeUI()
  man.openUI()
  pass(300)
  expect([ui.cbMusic, ui.cbSound, ui.cbVoice].map(box => box.disabled)).toEqual([true, true, true])
  player.enter()
  expect([SoundMan.musicOn, SoundMan.soundOn, SoundMan.voiceOn, ui.cbSound.disabled]).toEqual([false, true, false, false])
  SoundMan.playBGM()
  expect(SoundMan.hasMusic).toBe(false)
})

test('two switches tapped before the server has answered both hold, whatever news come in between', () => {
  answerLate()
  tap(ui.cbMusic)
  man.draw()
  tap(ui.cbSound)
  pass(300)
  answerLate(0)
  // Music was off and sound on before; both are turned round, so neither tap undid the other.
  expect([man.musicOn, man.soundOn, ui.cbMusic.selected, ui.cbSound.selected]).toEqual([true, false, true, false])
  // off, on and off again
  answerLate()
  for (const _ of [1, 2, 3]) tap(ui.cbMusic)
  pass(500)
  answerLate(0)
  expect([man.musicOn, ui.cbMusic.selected]).toEqual([false, false])
})

test('a gift code pays once', () => {
  const gift = PersonalGiftMan.getIns(),
    before = owned(player.role, 0, 1),
    submit = (code: string) => {
      gift.uiView.inputText.text = code
      press(gift.uiView.btnSure)
      return said.mock.lastCall?.[0]
    }
  tap(ui.btnGift)
  // A blank counts as no code at all. constructor is a name that plain JavaScript objects inherit,
  // so a simple lookup in a table of codes would find something there.
  expect([submit(' '), submit('constructor')]).toEqual(['请输入兑换码', '兑换码无效或已使用'])
  submit('YUNJUAN666')
  expect(owned(player.role, 0, 1) - before).toBe(200)
  pass(3000)
  submit('YUNJUAN666')
  expect([owned(player.role, 0, 1) - before, said.mock.lastCall]).toEqual([200, ['兑换码无效或已使用']])
})
