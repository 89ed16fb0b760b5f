/*
 * Plays the story and the naming panel with real managers on a stepped clock, while battle,
 * notices and network are replaced by recorders. Notices, sent messages and prepared fights land
 * in one list, in order; the end handlers of watched battles land in another. Each test taps,
 * steps time or feeds in server answers, then compares what is visible and what was recorded. Many
 * checks empty the list as they read it, so the next one sees only what came since.
 */
import { beforeEach, expect, test, vi } from 'vitest'
import { useRows } from '../../../test/rows'
import { StageConfig } from '../../boot/StageConfig'
import { faults, stage } from '../../engine'
import { GameCmd } from '../../frame/GameCmd'
import { GameData } from '../../frame/GameData'
import { LogicModule } from '../../frame/LogicModule'
import { NetClient } from '../../frame/NetClient'
import { single } from '../../frame/single'
import { Managers } from '../Managers'
import { CreateRoleMan } from './CreateRoleMan'
import { PrefaceMan } from './PrefaceMan'
import { tap } from '../../workbench/hand'
import { PrefaceMsg, MasterMsg } from '../../protocol'

StageConfig.init()
vi.spyOn(faults, 'report').mockReturnValue()
const told: unknown[] = [],
  loadingMan = { uiClass: 'Loading', isOpen: true },
  watched: (() => void)[] = []
Object.assign(Managers, {
  loadingMan,
  noticeMan: { showNotice: (text: string) => told.push(text) },
  battleMan: {
    checkWatching: () => watched.length > 0,
    prepare: () => told.push('fetched'),
    // Keeps only the fourth argument, the handler for the battle's end. It isn't called here, so a
    // battle lasts until it is stopped.
    watchBattle: (...[, , , end]: [unknown, unknown, unknown, () => void]) => watched.push(end),
    stopWatch: () => watched.splice(0),
  },
})
// Absent arguments are dropped, so a request without a body is recorded as its id alone. The
// comparison makes the mock return true, since the list has just grown.
vi.spyOn(NetClient.getIns(), 'sendMsg').mockImplementation((...message) => told.push(message.filter(Boolean)) > 0)

/**
 * The gender shifts the ids, so both halves of one table stay distinct: 1 and 2 for gender 0, 11
 * and 12 for gender 1.
 */
const names = (words: string, sex?: number) => words.split(' ').map((content, i) => ({ id: (sex ?? 0) * 10 + i + 1, content, sex }))
const line = (id: string, content: string, key = {}) => ({ id, name: '青岚', pic: 'heroPic1', content, ...key })

let story: PrefaceMan, naming: CreateRoleMan
beforeEach(() => {
  LogicModule.getIns().init()
  // New instances for each test, as phase, fetched fight and gender live in them. The accessor
  // itself is replaced because the story looks up the naming panel through it.
  Object.assign(PrefaceMan, { getIns: single(() => new PrefaceMan('Preface')) })
  Object.assign(CreateRoleMan, { getIns: single(() => new CreateRoleMan('CreateRole')) })
  useRows({
    SURNAME: names('李 慕容'),
    NAME: [...names('长风 青山', 0), ...names('清欢 若水', 1)],
    WHOLE_NAME: names('无名氏 一剑霜寒 闲云野鹤'),
    MASK_WORD: names('客服'),
    PREFACEPLOT: [line('1', '星子坠下来了。'), line('2', '走吧。')],
    PREFACE_TALK: [line('1', '小心！', { round: '2', heroTid: '100105', skillTid: '112' })],
  })
  story = PrefaceMan.getIns()
  naming = CreateRoleMan.getIns()
  // Emptied in place, since the recorders hold on to these same arrays.
  told.length = watched.length = 0
  loadingMan.isOpen = true
})

/** The parts of the story that are seen now. */
const scene = () => {
  const { boxAct1, boxAct2, boxAct3, labContent2 } = story.uiView
  return [boxAct1.visible && 'begin', boxAct2.visible && labContent2.text, boxAct3.visible && 'end', naming.isOpen && 'name'].filter(
    Boolean,
  )
}
const goOn = () => tap(story.uiView)
/** The loading screen has gone. */
function start() {
  story.openUI()
  loadingMan.isOpen = false
  LogicModule.sendCmd(GameCmd.CLOSE_UI, { uiName: 'Loading' })
}

test('the story begins when it can be seen, goes on by taps or by itself past a battle that there is not, and ends with a name', () => {
  // The loading screen still counts as open, so the story waits for its closing command.
  story.openUI()
  expect(scene()).toEqual([])
  start()
  expect(scene()).toEqual(['begin'])
  // the first tap shows all of a text
  goOn()
  expect(scene()).toEqual(['begin'])
  goOn()
  expect(scene()).toEqual(['星子坠下来了。'])
  goOn()
  expect(scene()).toEqual(['走吧。'])
  // No line is left, so this tap ends the talk. The fight hasn't been answered yet, and the scene
  // stays empty.
  goOn()
  expect([scene(), told.splice(0)]).toEqual([[], [[PrefaceMsg.PLAY_REQ]]])
  // the connection was lost, and the answer with it
  story.openUI()
  // Opening again while the fight is still unknown repeats the request.
  expect(told.splice(0)).toEqual([[PrefaceMsg.PLAY_REQ]])
  LogicModule.exeMsg(PrefaceMsg.PLAY_REC, { play: null })
  expect(scene()).toEqual(['end'])
  // Longer than the text stays by itself: 4,000 ms plus 450 for each column.
  stage.step(20_000)
  expect(scene()).toEqual(['name'])
  story.openUI()
  LogicModule.sendCmd(GameCmd.SERVER_CONNECTED)
  // A second answer comes too late to change anything: the fight is already settled as null and
  // the naming has begun.
  LogicModule.exeMsg(PrefaceMsg.PLAY_REC, { play: null })
  expect(scene()).toEqual(['name'])
  // the role was made, but the answer was lost
  GameData.getIns().masterCreated = true
  LogicModule.sendCmd(GameCmd.SERVER_CONNECTED)
  expect([story.isOpen, naming.isOpen, told]).toEqual([false, false, []])
  // the server has forgotten him
  story.openUI()
  // Closing reset the phase, and the loading screen is gone, so opening begins the story at once.
  expect([scene(), story.uiView.btnSkip.visible]).toEqual([['begin'], true])
})

test('a skill of the battle waits for the talk before it, and is played exactly once in any case', () => {
  const skills: string[] = [],
    ask = (skill: number) => story.checkTalk(2, 100105, skill, () => skills.push(`${skill}`))
  // The story isn't open yet, so there is no talk and the skill runs immediately.
  ask(112)
  expect(skills.splice(0)).toEqual(['112'])
  start()
  // Four taps: the whole text, the first line, the second line, then the end of the talk, which
  // leads to the battle.
  for (let i = 0; i < 4; i++) goOn()
  LogicModule.exeMsg(PrefaceMsg.PLAY_REC, { play: {} })
  expect(watched).toHaveLength(1)
  // No line is kept for skill 113, so it runs at once, while 112 has one and waits.
  ask(113)
  ask(112)
  expect([skills.splice(0), scene()]).toEqual([['113'], ['小心！']])
  goOn()
  // The tap before ended the talk and cleared the tap handler, so this one must not run the skill
  // again.
  goOn()
  expect([skills.splice(0), scene()]).toEqual([['112'], []])
  ask(112)
  // Skipping in the middle of a talk still runs the waiting skill, and it stops the battle.
  tap(story.uiView.btnSkip)
  expect([skills, scene(), watched]).toEqual([['112'], ['name'], []])
})

test('names are drawn for the gender, and complete ones from the second on', () => {
  // The first number decides between composed and complete, the others pick the entries. With 0.9
  // and 0 the name is complete, and the first of the two that remain.
  const random = vi.spyOn(Math, 'random'),
    draws: [numbers: number[], name: string][] = [
      [[0.89, 0, 0], '李清欢'],
      [[0, 0.99, 0.99], '慕容若水'],
      [[0.9, 0], '一剑霜寒'],
      [[0.99, 0.99], '闲云野鹤'],
    ]
  random.mockReturnValue(0)
  naming.openUI()
  const { inputName, btnDice, boxMale, boxFemale, imgSelect } = naming.uiView
  expect([inputName.text, imgSelect.parent]).toEqual(['李长风', boxMale])
  tap(boxFemale)
  // The mark moves to the other box, but the name drawn for the first gender stays until the dice
  // are tapped.
  expect([inputName.text, imgSelect.parent]).toEqual(['李长风', boxFemale])
  for (const [numbers, name] of draws) {
    for (const number of numbers) random.mockReturnValueOnce(number)
    tap(btnDice)
    expect(inputName.text).toBe(name)
  }
  // The only complete name is the one never drawn, so even 0.95 composes, taking the last surname
  // and the last given name.
  useRows({ WHOLE_NAME: names('无名氏') })
  random.mockReturnValue(0.95)
  tap(btnDice)
  expect(inputName.text).toBe('慕容若水')
  random.mockRestore()
})

test('a name is refused with a reason, or sent with the gender, but not by the tap that ended the story', () => {
  naming.openUI()
  // The button is still held back, so this tap neither sends nor brings a notice.
  tap(naming.uiView.btnSubmit)
  expect(told).toEqual([])
  stage.step(1000)
  const { inputName, btnSubmit } = naming.uiView,
    sent = (name: string) => [MasterMsg.CREATE_MASTER_REQ, { name, gender: 0 }]
  // Both bounds are tried from either side: one and seven characters are refused, two and six are
  // sent. Two blanks count as a name.
  const cases: [name: string, answer: unknown][] = [
    ['', '名字不能为空！'],
    ['云', '长度在2-6个字符之间！'],
    ['云中客云中客云', '长度在2-6个字符之间！'],
    ['小客服', '含有非法字符！'],
    ['云中', sent('云中')],
    ['云中客云中客', sent('云中客云中客')],
    ['  ', sent('  ')],
  ]
  for (const [name, answer] of cases) {
    inputName.text = name
    tap(btnSubmit)
    // The panel stays open with its text even after sending, because no success command arrives
    // here.
    expect([naming.isOpen, inputName.text, told.splice(0)]).toEqual([true, name, [answer]])
  }
})
