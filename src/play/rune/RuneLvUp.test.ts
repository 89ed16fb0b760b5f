/*
 * Feeds runes through the real popup and compares the client's bag, the server's piles and the
 * texts shown. The tests share one player, so runes and food left by one are still there in the
 * next, and counts build on that. Late answers and new connections are brought about on purpose,
 * to see that a choice is neither eaten twice nor kept too long. The last test works on small
 * tables of its own and needs no popup.
 */
import { expect, test } from 'vitest'
import { itemsOf } from '../../../sandbox/server/bag/bag'
import { answerLate, enterWorld, gm, pass, tap, textOf } from '../../../test/world'
import { useRows } from '../../../test/rows'
import { RuneBag } from '../../frame/data/RuneBag'
import { GameData } from '../../frame/GameData'
import { LogicModule } from '../../frame/LogicModule'
import { Screens } from '../../frame/Screens'
import { type ItemRecord, ItemType, type RuneRecord, HeroMsg } from '../../protocol'
import { MsgBoxMan } from '../common/MsgBoxMan'
import { Managers } from '../Managers'
import { RuneLvUpMan } from './RuneLvUpMan'
import { RuneSkillUpMan } from './RuneSkillUpMan'
import { RuneUtil } from './RuneUtil'

const player = enterWorld(),
  { bag } = GameData.getIns(),
  feed = RuneLvUpMan.getIns()
// what is celebrated would lie over what is pressed
Managers.comRwdMan.show = () => {}
RuneSkillUpMan.getIns().show = () => {}
/** All that there is to eat. */
const listed = () => bag.rune.list.reduce((sum, { tid, num }) => sum + (tid > 100 ? num : tid < 6 ? 1 : 0), 0)

test('a rune is fed with runes made for it; what is chosen outlives other news, and the last level shows itself', () => {
  gm('gain', '5:11:1#5:5:1')
  const [rune] = bag.rune.list.filter(({ tid }) => tid === 11)
  feed.show(rune)
  const { listSelect, btnQuick, btnSure, btnCancel, labLevel, labProg, boxMain, boxMaxLv } = feed.uiView,
    state = () => [labLevel.text, labProg.text, btnCancel.visible]
  // ten units of food, then plain runes; never the one that eats
  expect(listSelect.array!.map(({ item }) => item.tid)).toEqual([...Array(10).fill(101), 5, 5, 5, 5])
  expect(state()).toEqual(['等级：1级', '0/200', false])
  // Nothing is chosen yet, so the press must leave the rune at 11.
  tap(btnSure)
  expect(bag.rune.getItem(rune._idHex)!.tid).toBe(11)
  tap(btnQuick)
  // Four units of 50 make the 200 that level 1 asks for, so the preview stands at level 2 with
  // nothing over.
  expect([state(), listSelect.array!.filter(({ chosen }) => chosen).length]).toEqual([['等级：2级', '0/400', true], 4])
  // A gain of something else redraws nothing away: the preview must still say level 2.
  gm('gain', '0:1:5')
  expect(state()[0]).toBe('等级：2级')
  tap(btnQuick)
  // The six units left bring 300 of the 400. The plain runes stay untouched, as the button doesn't
  // choose them.
  expect(state()).toEqual(['等级：2级', '300/400', true])
  tap(btnCancel)
  tap(listSelect.getCell(0)!)
  expect(state()).toEqual(['等级：1级', '50/200', true])
  // One unit is chosen by hand already, so the button adds the three that still lack. Four are
  // eaten in all, which leaves six of the ten.
  tap(btnQuick)
  tap(btnSure)
  pass(16)
  expect([bag.rune.getItem(rune._idHex)!.tid, bag.rune.getNum(101), bag.rune.getNum(5), ...state()]).toEqual([
    12,
    6,
    4,
    '等级：2级',
    '0/400',
    false,
  ])

  gm('gain', '5:102:60')
  const { list } = bag.rune,
    far = list.filter(({ tid }) => tid === 102)[0]
  // half of a stack that isn't there, or food named twice, is refused whole
  for (const items of [[{ tid: '102', type: 5, num: far.num + 1 }], [1, 2].map(num => ({ tid: '102', type: 5, num }))])
    LogicModule.sendMsg(HeroMsg.RUNE_LEVEL_UP_REQ, { runeIdHex: rune._idHex, runeList: [], consume: { items } })
  expect([bag.rune.getItem(rune._idHex)!.tid, bag.rune.getNum(102)]).toEqual([12, 60])
  // From level 2 to level 15 there are 13 steps, so 14 presses are enough.
  for (let presses = 0; presses < 14; presses++) tap(btnQuick)
  expect(state()[0]).toBe('等级：15级')
  // One unit beyond what the last level needs, chosen by hand, brings up the question answered
  // below.
  const more = listSelect.array!.findIndex(({ chosen }) => !chosen)
  listSelect.scrollTo(more)
  tap(listSelect.getCell(more)!)
  tap(btnSure)
  // more than it can use: the player is asked
  tap((Screens.open.find(screen => screen instanceof MsgBoxMan) as MsgBoxMan).uiView.btnSure)
  pass(16)
  const grown = bag.rune.getItem(rune._idHex)!
  // The ids rise with the levels: 11 is level 1, so level 15 is 25. At the top the feeding part
  // gives way to the one for the last level.
  expect([grown.tid, grown.levelAttrIds!.length, boxMain.visible, boxMaxLv.visible, textOf(labProg)]).toEqual([25, 3, false, true, 'max'])
  expect(grown.skillIds.every(id => id % 10 === 4)).toBe(true)
})

test('an impatient thumb feeds nothing twice', () => {
  gm('gain', '5:11:1#5:102:200')
  const rune = bag.rune.list.findLast(({ tid }) => tid === 11)!,
    { btnQuick, btnSure, listSelect } = feed.uiView,
    fill = (presses: number) => {
      for (let i = 0; i < presses; i++) tap(btnQuick)
    }
  feed.show(rune)
  // Answers now take a second, so all the taps below happen before the first one is back.
  answerLate(1000)
  fill(1)
  tap(btnSure)
  fill(14)
  const more = listSelect.array!.findIndex(({ chosen }) => !chosen)
  listSelect.scrollTo(more)
  tap(listSelect.getCell(more)!)
  tap(btnSure)
  // Whether a question appears is left open; if it does, it is answered with yes, to press as hard
  // as a player could.
  const question = Screens.open.find(screen => screen instanceof MsgBoxMan)
  if (question) tap(question.uiView.btnSure)
  pass(2000)
  answerLate(0)
  // Two seconds have let any answer in. Just the first feeding may count: one level, from 11 to
  // 12.
  expect(bag.rune.getItem(rune._idHex)!.tid).toBe(12)
})

test('after a new connection nothing is chosen, and the popup shows what there is', () => {
  gm('gain', '5:11:1#5:101:3')
  const [rune] = bag.rune.list.filter(({ tid }) => tid === 11)
  feed.show(rune)
  tap(feed.uiView.listSelect.getCell(0)!)
  expect(feed.uiView.btnCancel.visible).toBe(true)
  player.enter()
  pass(16)
  // The popup outlives the new connection, but the choice doesn't. The length is compared with
  // `listed`, which counts each unit of a food pile and one for each plain rune.
  expect([feed.isOpen, feed.uiView.btnCancel.visible, feed.uiView.listSelect.array!.length]).toEqual([true, false, listed()])
})

test('food of one kind lies on one pile, and is eaten from all of them where older roles have several', () => {
  gm('gain', '5:11:1#5:101:3')
  gm('gain', '5:101:3')
  const piles = () => itemsOf(player.role, ItemType.RUNE).filter(({ tid }) => tid === 101)
  expect(piles()).toHaveLength(1)
  // The second pile is put straight into the server's bag, as gains no longer make one. Both hold
  // 3, and the client learns of it by entering again.
  piles()[0].num = 3
  itemsOf(player.role, ItemType.RUNE).push({ ...piles()[0], _idHex: 'old', attrIds: [11], skillIds: [] } as ItemRecord)
  player.enter()
  pass(16)
  const rune = bag.rune.list.findLast(({ tid }) => tid === 11)!
  feed.show(rune)
  tap(feed.uiView.btnQuick)
  tap(feed.uiView.btnSure)
  pass(16)
  // Four of the six units are eaten for the 200, more than one pile holds, so 2 remain across
  // both.
  expect([bag.rune.getItem(rune._idHex)!.tid, bag.rune.getNum(101)]).toEqual([12, 2])
})

test('what a rune becomes with more experience', () => {
  // Ids 11 to 14 stand for levels 1 to 4. Reaching 12 or 14 raises a skill, and from 13 on the
  // attributes come from group 2. A skill's id is its `protoId` times ten plus its level.
  useRows({
    RUNE: [100, 200, 300, 0].map((lvUpExp, i) => ({
      id: 11 + i,
      level: i + 1,
      lvUpExp,
      nextLevelId: i < 3 ? 12 + i : 0,
      skillLvUp: i % 2,
      lvUpAttrGroup: i < 2 ? 1 : 2,
    })),
    RUNE_ATTR: [1, 2].map(group => ({ id: group, protoId: 7, group })),
    RUNE_SKILL: [1, 2].flatMap(protoId => [1, 2, 3, 4].map(level => ({ skillId: protoId * 10 + level, protoId, level }))),
  })
  // The rune begins with 30 of 100, so 69 more stops at 99 and 70 reaches 12 with 0. Another 200
  // leads to 13 and another 300 to 14, where 571 leaves 1 over. The lower skill rises first, 21 to
  // 22; when both stand at level 2, the first one does, 12 to 13.
  const rune = RuneBag.toRune({ _idHex: 'r', tid: 11, num: 1, exp: 30, attrIds: [1], skillIds: [12, 21] } as RuneRecord),
    cases: [fed: number, tid: number, exp: number, skills: number[], attr: number][] = [
      [69, 11, 99, [12, 21], 1],
      [70, 12, 0, [12, 22], 1],
      [270, 13, 0, [12, 22], 2],
      [570, 14, 0, [13, 22], 2],
      [571, 14, 1, [13, 22], 2],
    ]
  for (const [fed, ...after] of cases) {
    const { tid, exp, skillIds, attrIds } = RuneUtil.getGrown(rune, fed)
    expect([fed, tid, exp, skillIds, attrIds[0]]).toEqual([fed, ...after])
  }
  // Growing must give a new rune: the one passed in serves all the cases and has to stay as it
  // was.
  expect([rune.tid, rune.exp, rune.skillIds]).toEqual([11, 30, [12, 21]])
})
