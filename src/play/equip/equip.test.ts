/*
 * Plays through the equipment popups in a simulated world: the tests tap buttons, let time pass,
 * and compare the screens with what the bag holds. They share one player and one bag, so later
 * tests count on what earlier ones have left, and their order matters. Where chance decides,
 * `Math.random` is pinned to one value and restored afterwards.
 */
import { expect, test, vi } from 'vitest'
import { answerLate, enterWorld, loseAnswer, pass, tap, textOf } from '../../../test/world'
import type { Sprite } from '../../engine'
import { GameData } from '../../frame/GameData'
import { LogicModule } from '../../frame/LogicModule'
import type { Equip } from '../../frame/util/EquipParser'
import { GMMsg, HeroMsg } from '../../protocol'
import { HeroUtil } from '../hero/HeroUtil'
import { Managers } from '../Managers'
import { BagZBchushouMan } from './BagZBchushouMan'
import { BagZBplchushouMan } from './BagZBplchushouMan'
import { EquipDetailMan } from './EquipDetailMan'
import { EquipMarkMan } from './EquipMarkMan'
import { EquipRecastMan } from './EquipRecastMan'
import { EquipRefineMan } from './EquipRefineMan'
import { EquipRefineResultMan } from './EquipRefineResultMan'
import { EquipSellMan } from './EquipSellMan'

const player = enterWorld(),
  { bag, master } = GameData.getIns(),
  detail = EquipDetailMan.getIns(),
  refine = EquipRefineMan.getIns(),
  mark = EquipMarkMan.getIns(),
  recast = EquipRecastMan.getIns(),
  result = EquipRefineResultMan.getIns()
/**
 * Sends a command to the game, then closes the reward popup, which would otherwise lie over the
 * buttons to be tapped.
 */
const gm = (id: string, ...params: string[]) => {
  LogicModule.sendMsg(GMMsg.EXECUTE_REQ, { id, params })
  Managers.comRwdMan.closeUI()
  pass(16)
}
gm('all')
// These two screens are read before they are first shown, `boxLoop` and `btnSure` among their
// parts, so they must be built here.
for (const man of [mark, BagZBchushouMan.getIns()]) man.createUI()
/**
 * Tells the stacks of one template as pairs of mark and number: `[[0, 3], [2, 1]]` is three
 * unmarked pieces and one with mark 2.
 */
const pieces = (tid: number) => bag.equip.list.filter(piece => piece.tid === tid).map(({ num, campMark }) => [campMark, num]),
  piece = (tid: number, campMark = 0) => bag.equip.list.find(other => other.tid === tid && other.campMark === campMark)!,
  shown = (box: Sprite) => (box.visible ? box.children.filter(({ visible }) => visible).map(textOf) : []),
  draw = (chance: number) => vi.spyOn(Math, 'random').mockReturnValue(chance)

test('what can be done to a piece depends on where it is, and on what has been done to it', () => {
  const hero = bag.hero.list.find(({ baseTpl }) => baseTpl.camp === 5 && baseTpl.star > 9)!
  const cases: [piece: Equip, from: number, ...buttons: string[]][] = [
    [piece(1001), 0, '出售', '穿戴', '鉴定'],
    [piece(2001), 0, '出售', '穿戴', '拓印'],
    [piece(2001, 1), 0, '出售', '穿戴', '重铸'],
    [piece(1001), 1, '卸下', '更换', '鉴定'],
    [piece(2001, 1), 2],
  ]
  for (const [equip, from, ...buttons] of cases) {
    detail.show(equip, from, from === 1 ? hero : null)
    // The id and the place stand on both sides so that a failure tells which case it was.
    expect([equip.tid, from, ...shown(detail.uiView.boxOprate)]).toEqual([equip.tid, from, ...buttons])
  }
  // a mark counts for heroes of its camp only, and a suit for those who wear it
  const worn = hero.equipDic[1],
    { labCP, campValue, boxSuit2, boxSuit4 } = detail.uiView
  const colour = (box: Sprite) => box.getChildByName<typeof labCP>('labNum')!.color
  detail.show(worn)
  // Looked at without a hero, the piece counts its bare score, and neither bonus nor suit is lit.
  expect([labCP.text, campValue.color, colour(boxSuit4)]).toEqual([`${Math.floor(worn.baseCP)}`, '#665e58', '#665e58'])
  detail.show(worn, 2, hero)
  expect([labCP.text, campValue.color, colour(boxSuit2)]).toEqual([`${Math.floor(worn.baseCP + worn.campCP)}`, '#33852f', '#33852f'])
  // Closed first, or `isOpen` below would still be true from the piece before.
  detail.closeUI()
  // what others tell may name a piece that isn't there
  vi.spyOn(console, 'error').mockReturnValue()
  detail.show({ _idHex: '', tid: 99, num: 1, campMark: 0 })
  expect(detail.isOpen).toBe(false)
})

test('of a stack so many pieces are appraised, and the marked ones shine first', () => {
  const chance = draw(0.1)
  detail.show(piece(1001), 0)
  tap(detail.uiView.btnRefine)
  // The count starts at the whole stack of 10, so costs of 1 and 2000 apiece show as 10 and 20000.
  expect([refine.uiView.labNum.text, textOf(refine.uiView.listCost)]).toEqual(['10', '消耗: 520/10 消耗: 1010万/20000'])
  // One less than the stack: 9 are appraised, and 1 must remain.
  tap(refine.uiView.subAdd.getChildByName('btnSub')!)
  const before = pieces(2001)
  tap(refine.uiView.btnRefine)
  expect([refine.isOpen, result.uiView.listRwd.array!.length, pieces(1001)]).toEqual([false, 9, [[0, 1]]])
  // With chance at 0.1 the nine come out with mark 1 and join the stack that has it already; the
  // other stacks keep their numbers.
  expect(pieces(2001)).toEqual(before.map(([camp, num]) => [camp, camp === 1 ? num + 9 : num]))
  chance.mockRestore()
  result.show(
    [0, 3, 0, 1].map((campMark, i) => ({ _idHex: `${i}`, tid: 2001, num: 1, campMark })),
    0,
  )
  // Marks 0, 3, 0, 1 rank as Infinity, 3, Infinity, 1, which puts id 3 first and id 1 second. The
  // unmarked 0 and 2 compare as equal and keep their order.
  expect((result.uiView.listRwd.array as Equip[]).map(({ _idHex }) => _idHex)).toEqual(['3', '1', '0', '2'])
  result.closeUI()
})

test('one piece of a stack gets a mark; the camps roll, and stop at it', () => {
  const chance = draw(0.5),
    { boxLoop } = mark.uiView
  expect(pieces(2002)).toEqual([[0, 3], [2, 1]]) // biome-ignore format: one line reads better
  detail.show(piece(2002), 0)
  tap(detail.uiView.btnMark)
  tap(mark.uiView.btnMark)
  // The bag changes as soon as the reply is in, while the popup still rolls: one piece has left
  // the stack of three and has mark 3.
  expect(pieces(2002)).toEqual([[0, 2], [2, 1], [3, 1]]) // biome-ignore format: one line reads better
  expect(result.isOpen).toBe(false)
  pass(1400)
  // Finds the icon whose centre is less than 5 from the centre of the loop. At x 150 and 100 wide,
  // its centre of 200 fits a loop 400 wide.
  const middle = boxLoop.children.find(({ visible, x, width }) => visible && Math.abs(x + width / 2 - boxLoop.width / 2) < 5)
  expect(middle).toMatchObject({ skin: 'icon/camp3.png' })
  pass(200)
  // 1600 milliseconds after the tap the popup has closed by itself and given way to the result.
  expect([mark.isOpen, result.isOpen]).toEqual([false, true])
  result.closeUI()

  recast.show(piece(2002, 3))
  // The piece's own camp, 3, is left out of the roll.
  expect(recast.uiView.boxLoop.children.slice(0, 4)).toMatchObject([1, 2, 4, 5].map(camp => ({ skin: `icon/camp${camp}.png` })))
  tap(recast.uiView.btnRecast)
  // who does not wait sees at once what came out
  recast.closeUI()
  // Closing early skips the roll but not the result. The piece with mark 3 now has mark 4.
  expect([result.isOpen, pieces(2002)]).toEqual([true, [[0, 2], [2, 1], [4, 1]]]) // biome-ignore format: one line reads better
  result.closeUI()
  chance.mockRestore()
})

test('an answer that is lost with the connection is in the bag: the popup asks for no second piece', () => {
  const chance = draw(0.5)
  mark.show(piece(2002))
  loseAnswer(player, () => tap(mark.uiView.btnMark))
  // Two unmarked pieces were left, and one remains: the request was carried out once although its
  // reply never came.
  expect([mark.isOpen, piece(2002).num]).toEqual([false, 1])
  refine.show({ equip: piece(1002), from: 0 })
  loseAnswer(player, () => tap(refine.uiView.btnRefine))
  // The count was left at the whole stack, so no piece of 1002 remains, and the popup has closed
  // without a reply.
  expect([refine.isOpen, pieces(1002)]).toEqual([false, []])
  chance.mockRestore()
})

test('plain pieces are sold at once, precious ones after three seconds; marked and appraised ones stay', () => {
  const choice = BagZBplchushouMan.getIns(),
    sale = BagZBchushouMan.getIns(),
    { btnSure } = sale.uiView
  choice.show()
  tap(choice.uiView.btnSure)
  // Plain pieces need no warning, and the button can be pressed at once.
  expect([sale.uiView.tipLab.visible, btnSure.label, btnSure.disabled]).toEqual([false, '出售', false])
  sale.closeUI()
  choice.show()
  tap(choice.uiView.btnAll)
  tap(choice.uiView.btnSure)
  const labels = [btnSure.label]
  for (const _ of [1, 2, 3]) {
    pass(1000)
    labels.push(btnSure.label)
  }
  expect([sale.uiView.tipLab.visible, ...labels]).toEqual([true, '出售(3)', '出售(2)', '出售(1)', '出售'])
  // Taken before the sale, which empties the bag of these pieces: the sum leaves out whatever is
  // appraised or marked.
  const { m0 } = master.wallet,
    price = bag.equip.list.reduce((sum, { num, campMark, baseTpl }) => (baseTpl.isRefine || campMark ? sum : sum + num * baseTpl.price), 0)
  tap(btnSure)
  expect([master.wallet.m0 - m0, bag.equip.list.every(({ baseTpl }) => baseTpl.isRefine)]).toEqual([price, true])

  const one = EquipSellMan.getIns(),
    stack = piece(2003)
  one.show(stack)
  // The popup's own handler for this button is empty; the counter raises 1 to 2 itself.
  tap(one.uiView.btnPlus)
  expect([one.uiView.labNum.text, one.uiView.labM0.text]).toEqual(['2', `${stack.baseTpl.price * 2}`])
  tap(one.uiView.btnSell)
  expect(pieces(2003)).toEqual([[0, 1], [3, 1]]) // biome-ignore format: one line reads better
})

test('a worn piece is appraised, marked and taken off where it is', () => {
  // Must wear nothing at first, so that taking off the one piece leaves an empty list.
  const hero = bag.hero.list.find(({ baseTpl, equipList }) => baseTpl.camp !== 5 && !equipList.length)!
  // The test of the lost answer has used up 1002, so a new one is needed.
  gm('gain', '2:1002:1')
  LogicModule.sendMsg(HeroMsg.EQUIP_ON_REQ, { heroIdHex: hero.idHex!, equipIdHexList: [piece(1002)._idHex] })
  detail.show(hero.equipDic[1], 1, hero)
  tap(detail.uiView.btnRefine)
  expect(refine.uiView.boxNum.visible).toBe(false)
  const chance = draw(0.99),
    power = HeroUtil.getCP(hero)
  // The piece changes from 1002 to 2002 while the hero wears it, and the hero's power must rise
  // with it.
  tap(refine.uiView.btnRefine)
  expect([hero.equipDic[1].tid, HeroUtil.getCP(hero) > power]).toEqual([2002, true])
  result.closeUI()
  mark.show(hero.equipDic[1], hero.idHex)
  tap(mark.uiView.btnMark)
  mark.closeUI()
  result.closeUI()
  expect(hero.equipDic[1].campMark).toBe(5)
  chance.mockRestore()
  // Shown anew because the popup holds the piece as it was parsed before the appraisal and the
  // mark.
  detail.show(hero.equipDic[1], 1, hero)
  tap(detail.uiView.btnOff)
  expect([hero.equipList.length, piece(2002, 5).num]).toEqual([0, 1])
})

test('a late answer acts in no popup of another piece', () => {
  // what was gained would lie over what is pressed
  Managers.comRwdMan.show = () => {}
  // Holds the answer back, sends the request with `act`, and turns the popup to another piece with
  // `change` before time passes and the answer arrives. Afterwards answers come without delay
  // again.
  const chance = draw(0.5),
    late = (act: () => void, change: () => void) => {
      answerLate()
      act()
      change()
      pass(300)
      answerLate(0)
      result.closeUI()
    }
  gm('gain', '2:1003:1#2:1004:1#2:2003:1#2:2004:1')
  mark.show(piece(2003))
  late(() => tap(mark.uiView.btnMark), () => mark.show(piece(2004))) // biome-ignore format: one line reads better
  pass(2000)
  // 2000 milliseconds is longer than the whole roll, so a popup that had taken the answer for its
  // own would have closed by now.
  expect([mark.isOpen, piece(2004).campMark]).toEqual([true, 0])
  mark.closeUI()
  refine.show({ equip: piece(1003), from: 0 })
  // `asked` still names the piece of 1003 when the answer comes, while the popup shows 1004, so it
  // stays open and 1004 is untouched.
  late(() => tap(refine.uiView.btnRefine), () => refine.show({ equip: piece(1004), from: 0 })) // biome-ignore format: one line reads better
  expect([refine.isOpen, pieces(1003), pieces(1004)]).toEqual([true, [], [[0, 1]]])
  refine.closeUI()
  chance.mockRestore()
})
