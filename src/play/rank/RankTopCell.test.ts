/*
 * Builds podiums and player heads on one shared stage and taps them through the workbench's hand
 * or the stage's input. What a tap opens is read from a single spy on `showDetail`, which all the
 * tests share, so each must leave its calls empty for the next.
 */
import { expect, test, vi } from 'vitest'
import { useRows } from '../../../test/rows'
import { StageConfig } from '../../boot/StageConfig'
import { box, build, faults, image, type Label, label, stage } from '../../engine'
import { GameData } from '../../frame/GameData'
import type { PlayerSummary } from '../../protocol'
import { FriendDataMan } from '../friend/FriendDataMan'
import { PlayerHead } from '../friend/PlayerHead'
import type { RankTopCell } from './RankTopCell'
import { hallOfBest, podium } from '../../ui/pieces'
import { tap, tapAt } from '../../workbench/hand'

StageConfig.init()
// Only avatar 1 has a row, so a player with avatar 9 has a name but no figure.
useRows({ AVATAR: [{ id: 1, type: 1, model: '1001', star: 5 }], HEAD: [], HEAD_FRAME: [], SKIN: [], HERO: [] })
vi.spyOn(faults, 'report').mockReturnValue()
const showDetail = vi.spyOn(FriendDataMan.prototype, 'showDetail').mockReturnValue()
// The player himself is `me` in zone `s1`; the taps below depend on both values.
GameData.getIns().zoneCode = 's1'
GameData.getIns().master.idHex = 'me'

const player = (_idHex: string, code: string, avatarId = 1) =>
  ({ _idHex, profile: { name: `名${_idHex}`, avatarId }, srv: { code, index: 3 } }) as PlayerSummary
test('the podium: figures, names and cards, and places that nobody holds', () => {
  const cell = stage.addChild(
    build(
      box(
        { runtime: 'play/rank/RankTopCell', width: 300, height: 100 },
        [0, 1, 2].flatMap(i => [
          box({ name: `model${i}`, x: i * 100, width: 100, height: 100 }),
          label({ name: `name${i}` }),
          image({ name: `qMark${i}` }),
          box({ name: `boxInfo${i}`, x: i * 100, width: 100, height: 100 }),
        ]),
      ),
    ) as RankTopCell,
  )
  // For each place: how many figures stand there, the name shown, and whether the question mark is
  // visible.
  const look = () =>
    [0, 1, 2].map(i => [
      cell.getChildByName(`model${i}`)!.children.length,
      cell.getChildByName<Label>(`name${i}`)!.text,
      cell.getChildByName(`qMark${i}`)!.visible,
    ])
  const vacant = [0, '虚位以待', true]
  cell.dataSource = [{ owner: player('a', 's1') }, { owner: player('b', 's2', 9) }, { owner: player('me', 's1') }]
  expect(look()).toEqual([
    [1, '名a', false],
    [0, '名b', false],
    [1, '名me', false],
  ])
  // One tap in the middle of each place. Only `a` opens a card: `b` is from zone `s2`, and `me` is
  // the player himself.
  for (const x of [50, 150, 250]) tapAt(x, 50)
  expect(showDetail.mock.calls.splice(0)).toEqual([[cell.dataSource[0].owner]])
  cell.dataSource = []
  // The same spot opened a card before; with the list empty its box no longer takes the mouse.
  tapAt(50, 50)
  expect([look(), showDetail.mock.calls]).toEqual([[vacant, vacant, vacant], []])
  cell.dispose()
})

test('nobody can be tapped on a podium before it is known who stands there', () => {
  // Without data, a handler that reads `dataSource[place]` would throw, so errors are gathered
  // here and must stay as absent as the cards.
  const reported = vi.fn()
  vi.stubGlobal('reportError', reported)
  for (const layout of [podium('top', {}), hallOfBest('best', 'titles')]) {
    const cell = stage.addChild(build(layout))
    for (const part of cell.children) tap(part)
    cell.dispose()
  }
  expect([showDetail.mock.calls, reported.mock.calls]).toEqual([[], []])
  vi.unstubAllGlobals()
})

test('a box holds one head, which fits it, names its player and opens his card', () => {
  const ctn = stage.addChild(build(box({ width: 60, height: 90 }))),
    old = PlayerHead.addPlayerHead({ profile: player('', '').profile }, ctn),
    head = PlayerHead.addPlayerHead(player('a', 's1'), ctn)
  // The second head destroys the first. At scale 0.5 it fills the width of 60, and y = (90 - 60) /
  // 2 = 15 centres it in the height.
  expect([ctn.children.length, old.destroyed, head.y, head.scaleX]).toEqual([1, true, 15, 0.5])
  // The first owner has a profile but no `srv`, hence no zone name; index 3 of the second reads as
  // `[3服]`.
  expect([old.playerData, head.playerData]).toMatchObject([
    { name: '名', zoneIndexName: '' },
    { name: '名a', zoneIndexName: '[3服]' },
  ])
  // news come while the finger is down
  stage.input.press(30, 45)
  PlayerHead.addPlayerHead(player('a', 's1'), ctn)
  stage.input.release(30, 45)
  // Putting in a head between press and release must neither lose the tap nor count it twice.
  expect(showDetail).toHaveBeenCalledOnce()
})
