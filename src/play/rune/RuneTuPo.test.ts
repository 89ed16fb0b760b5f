/*
 * Follows a rune through its breakthrough, from choosing two partners to the better rune and the
 * first skill that rises with its levels, and then checks which requests are refused. Taps go
 * through the popups, while some messages are sent directly to change the bag behind their back or
 * to skip the feeding popup. Both tests share one bag, and the second counts on the first having
 * used up its plain runes and items.
 */
import { expect, test, vi } from 'vitest'
import { enterWorld, gm, pass, tap, textOf } from '../../../test/world'
import { GameData } from '../../frame/GameData'
import { LogicModule } from '../../frame/LogicModule'
import { Screens } from '../../frame/Screens'
import { HeroMsg } from '../../protocol'
import type { MsgBoxMan } from '../common/MsgBoxMan'
import { Managers } from '../Managers'
import { RuneDetailMan } from './RuneDetailMan'
import { RuneSkillUpMan } from './RuneSkillUpMan'
import { RuneTuPoMan } from './RuneTuPoMan'
import { RuneTupoSelectMan } from './RuneTupoSelectMan'
import { RuneUtil } from './RuneUtil'

enterWorld()
const { bag } = GameData.getIns(),
  tupo = RuneTuPoMan.getIns(),
  select = RuneTupoSelectMan.getIns(),
  detail = RuneDetailMan.getIns()
Managers.comRwdMan.show = () => {}

test('three runes become a better one with the skills of the first, which rise with its levels', () => {
  // skills of the first level, which can rise
  const chance = vi.spyOn(Math, 'random').mockReturnValue(0.1)
  gm('gain', '5:5:1#3:100025:20')
  // Restored at once, so that only the gained rune is made with the fixed chance.
  chance.mockRestore()
  const [main, ...rest] = bag.rune.list.filter(({ tid }) => tid === 5),
    others = rest.sort(RuneUtil.poorestFirst),
    skills = main.skillIds
  tupo.show(main)
  const { boxSub0, boxSub1, dotSub0, dotSub1, imgEnough, btnTupo } = tupo.uiView,
    offered = () => select.uiView.listCell.array!.map(({ rune }) => rune._idHex)
  // No partner is chosen yet and some are free, so the first place has its dot and the mark for
  // enough is hidden.
  expect([dotSub0.visible, imgEnough.visible]).toEqual([true, false])
  tap(btnTupo)
  tap(boxSub0)
  expect(offered()).toEqual(others.map(({ _idHex }) => _idHex))
  // without a choice it stays
  tap(select.uiView.btnSelect)
  expect(select.isOpen).toBe(true)
  tap(select.uiView.listCell.getCell(0)!)
  tap(select.uiView.btnSelect)
  tap(boxSub1)
  // The second place no longer offers the rune that lies in the first. Its dot stays, since three
  // are free and only one is placed.
  expect([offered(), dotSub0.visible, dotSub1.visible]).toEqual([[others[1]._idHex, others[2]._idHex], false, true])
  tap(select.uiView.listCell.getCell(0)!)
  tap(select.uiView.btnSelect)
  expect(imgEnough.visible).toBe(true)

  // one of them goes before the tap
  LogicModule.sendMsg(HeroMsg.RUNE_DECOMPOSE_REQ, { runeIdHex: others[1]._idHex })
  pass(16)
  // Drawing again emptied the place of the rune that went. Two free runes against one placed bring
  // the dot back.
  expect([imgEnough.visible, dotSub1.visible]).toEqual([false, true])
  tap(boxSub1)
  tap(select.uiView.listCell.getCell(0)!)
  tap(select.uiView.btnSelect)
  // the last one was reforged, and that isn't saved yet
  bag.rune.getItem(others[2]._idHex)!.temp = { attrIds: [], skillIds: [] }
  tap(btnTupo)
  const question = Screens.open.at(-1) as MsgBoxMan
  // Three plain runes are left, the main one and two partners: nothing is used up before the
  // question is answered.
  expect([textOf(question.uiView.htmlDesc), bag.rune.getNum(5)]).toEqual([expect.stringContaining('尚未保存'), 3])
  tap(question.uiView.btnSure)
  pass(16)
  const seal = bag.rune.getItem(main._idHex)!
  // The rune keeps its id and skills while its tid goes from 5 to 11. Both partners and the 20
  // items are gone.
  expect([seal.tid, seal.skillIds, bag.rune.getNum(5), bag.prop.getNum(100025)]).toEqual([11, skills, 0, 0])
  expect([tupo.isOpen, detail.isOpen, textOf(detail.uiView.labName)]).toEqual([false, true, '真龙印'])

  // its fifth level raises a skill
  tap(detail.uiView.btnUp)
  gm('gain', '5:102:6')
  const celebration = RuneSkillUpMan.getIns()
  LogicModule.sendMsg(HeroMsg.RUNE_LEVEL_UP_REQ, {
    runeIdHex: main._idHex,
    runeList: [],
    consume: { items: [{ tid: '102', type: 5, num: 6 }] },
  })
  pass(16)
  const grown = bag.rune.getItem(main._idHex)!
  // Level 6 is past the first step at 5 but short of the next at 10, so there is one level
  // attribute.
  expect([grown.baseTpl.level, grown.levelAttrIds!.length, celebration.isOpen]).toEqual([6, 1, true])
  // One id is new because a risen skill takes the place of its lower level.
  expect(grown.skillIds.filter(id => !skills.includes(id))).toHaveLength(1)
})

test('nobody breaks a rune through with itself, or twice with the same', () => {
  gm('gain', '5:5:2#3:100025:20')
  const [main, other] = bag.rune.list.filter(({ tid }) => tid === RuneUtil.LAST_PLAIN_RUNE).map(({ _idHex }) => _idHex)
  // Three lists that must be refused: one with the rune itself, one with the same partner twice,
  // and one with a single partner.
  for (const runeList of [[main, other], [other, other], [other]]) LogicModule.sendMsg(HeroMsg.RUNE_TUPO_REQ, { runeIdHex: main, runeList })
  expect([bag.rune.getNum(5), bag.prop.getNum(100025)]).toEqual([2, 20])
})
