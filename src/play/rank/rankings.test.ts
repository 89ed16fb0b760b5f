/*
 * Drives the ranking hub and its boards in a simulated game world and compares the text on screen.
 * The world is entered and the level raised once at load, so the tests share one player. Most of
 * them open a board through its manager, let the clock run and read the cells back with `textOf`;
 * the last one only builds layouts and measures them.
 */
import { expect, test } from 'vitest'
import { answerLate, enterWorld, gm, pass, tap, textOf } from '../../../test/world'
import { buildView, type Sprite, stage } from '../../engine'
import { LogicModule } from '../../frame/LogicModule'
import { ArenaUI, EndlessRankUI, RankCPUI, SkyBattle3UI } from '../../ui/screens'
import { GMMsg } from '../../protocol'
import { Managers } from '../Managers'
import * as boards from './boards'

enterWorld()
const { rankMan, mainCityMan } = Managers
LogicModule.sendMsg(GMMsg.EXECUTE_REQ, { id: 'level', params: ['67'] })
pass(500)
// the new level is celebrated, until somebody taps
tap(mainCityMan.uiView)

test('every banner tells who leads and opens its board; that of a closed function is grey', () => {
  rankMan.openTabIndex(1)
  const { box1, box7, box8 } = rankMan.uiView
  // Tab 1 hides `box1`, which belongs to tab 0. The text of `box7` has to end like `[12服]name
  // 123456`: a server number in brackets, a name and six digits.
  expect([box1.visible, textOf(box7), box8.gray]).toEqual([false, expect.stringMatching(/\[\d+服\]\S+ \d{6}$/), true])
  // A row holds the tab to open, the number of the banner there, the board that a tap must open,
  // and how the text of its first cell ends. The patterns are anchored at the end only, so
  // whatever stands before, such as a place, is left open.
  const opens: [
    tab: number,
    banner: 1 | 3 | 4 | 5 | 6 | 7,
    board: { getIns(): { isOpen: boolean; uiView: object; closeUI(): void } },
    first: RegExp,
  ][] = [
    [0, 1, boards.RankPlotMan, /长安小仙 第90关$/],
    [0, 3, boards.GuildRankMan, /摘星台 掌门:青丘公子 5 9\/14 \d{6,}$/],
    [0, 4, boards.RankArenaMan, /青丘公子 1840$/],
    [0, 5, boards.RankCPMan, /长安小仙 \d{6,}$/],
    [1, 6, boards.RankKFguildMan, /\[\d+服\]\S+ 掌门:\S+ \d+ \d+\/\d+ \d{6,}$/],
    [1, 7, boards.RankKFzhanliMan, /\[\d+服\]\S+ \d{6,}$/],
  ]
  for (const [tab, banner, board, first] of opens) {
    rankMan.openTabIndex(tab)
    const { uiPan0 } = rankMan.uiView,
      box = rankMan.uiView[`box${banner}`]
    // The panel is scrolled to the banner's own height first, so that a banner further down is in
    // view when it is tapped.
    uiPan0.scroller.value = box.y
    tap(box, -200)
    const man = board.getIns(),
      { rankList } = man.uiView as unknown as { rankList: { getCell(index: number): Sprite } }
    expect([man.isOpen, textOf(rankList.getCell(0))]).toEqual([true, expect.stringMatching(first)])
    // Closed again, so that the next banner is tapped on the hub and not beneath an open board.
    man.closeUI()
  }
})

test('the player finds his own guild at the foot of the ranking', () => {
  const man = boards.GuildRankMan.getIns(),
    own = () => [man.uiView.myIndexBox, man.uiView.myGuildName, man.uiView.myGuildMaster].map(textOf)
  man.openUI()
  expect(own()).toEqual(['未上榜', '暂无仙盟', ''])
  gm('guildPost', 0)
  man.openUI()
  // The place is cut off here, as it depends on the other guilds; the lines below check it against
  // the list instead.
  expect(own().slice(1)).toEqual(['万剑宗', '掌门:长安狐'])
  const { myIndexBox, rankList } = man.uiView
  // `dataSource` counts places from 1 and the array from 0, so place 8 is looked up at 7.
  expect(rankList.array![myIndexBox.dataSource - 1]).toMatchObject({ guildName: '万剑宗', memberNum: 11 })
})

test('nobody reads that a place is free, or that he has none, before the answer has come', () => {
  const man = boards.RankCPMan.getIns(),
    told = () => [man.uiView.rankTop, man.uiView.myIndexBox.parent!].map(textOf)
  // Answers now take longer than the first 100 ms, in which both the top and the own row must stay
  // empty. Setting the delay back to 0 also keeps it from slowing later tests.
  answerLate()
  man.openUI()
  pass(100)
  expect(told()).toEqual(['', ''])
  pass(100)
  answerLate(0)
  expect(told()).toEqual([expect.stringContaining('长安小仙'), expect.stringContaining('青岚')])
})

test('the own place leaves room to the sign that a ranking goes on', () => {
  const boards = [
    [RankCPUI, 'rankList', 'myIndexBox'],
    [EndlessRankUI, 'listRank', 'myRank'],
    [ArenaUI, 'rankList', 'rankMyIndex'],
    [SkyBattle3UI, 'rankList', 'rankMyIndex'],
    [SkyBattle3UI, 'prizeList', 'prizeMyRank'],
  ] as const
  const rooms = boards.map(([layout, list, own]) => {
    const view = stage.addChild(buildView(layout)) as unknown as Sprite & Record<string, Sprite>,
      room = view[own].parent!.localToStage(0, 0).y - view[list].localToStage(0, view[list].height).y
    view.dispose()
    return room
  })
  expect(Math.min(...rooms)).toBeGreaterThanOrEqual(14)
})
