/*
 * Plays a prepared fight, jumps between rounds and checks that the overview and the detail popup
 * opened from it are redrawn together and close together.
 */
import { expect, test } from 'vitest'
import { showcase } from '../../../../sandbox/server/battle/showcase'
import { enterWorld, pass, tap, textOf } from '../../../../test/world'
import { Managers } from '../../Managers'
import { VideoType } from '../VideoType'
import { BattlebuffdataMan } from './BattlebuffdataMan'
import { BattlebuffMan } from './BattlebuffMan'

test('the overview follows the rounds of a fight and ends with it', () => {
  enterWorld()
  const { battleMan } = Managers,
    overview = BattlebuffMan.getIns(),
    detail = BattlebuffdataMan.getIns()
  battleMan.watchBattle(showcase(), 0, null, null, VideoType.REPLAY)
  battleMan.goRound(3)
  tap(battleMan.uiView.btnBuff)
  const { listTeamA, listTeamB, labNameB } = overview.uiView,
    tids = () => listTeamA.array!.map(({ groups }) => groups.map(([{ tid }]) => tid))
  // Right after the jump no hero holds a buff yet; they appear once the round has had about a
  // second to begin.
  expect([textOf(labNameB), tids()]).toEqual(['魔窟守军', [[], [], [], [], []]])
  pass(1016)
  // the sign of 洞察 is for nobody's eyes
  expect(tids()).toEqual([[11, 16, 20], [11, 16, 17], [16, 20], [16], [9, 16, 17]])

  tap(listTeamA.getCell(0)!.children.at(-1)!)
  expect(textOf(detail.uiView)).toContain('【灼烧】*1 1回合后失效 每回合受到火焰伤害')
  battleMan.goRound(4)
  // Nothing is tapped again: the new round redraws the open detail popup, and its count falls from
  // 1 to 0.
  pass(1016)
  expect(textOf(detail.uiView)).toContain('【灼烧】*1 0回合后失效')
  expect(listTeamB.array!.map(({ alive }) => alive)).toEqual([true, false, true, true, true])
  // Ending the fight closes the overview, which takes the detail popup with it.
  battleMan.stopWatch(0)
  expect([overview.isOpen, detail.isOpen]).toEqual([false, false])
})
