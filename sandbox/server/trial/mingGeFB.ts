/*
 * Runs missions that are cleared in order and rated by conditions, each condition met being a
 * star. A request becomes a fight or a sweep through the shared floor code, and a victory that
 * counts comes back to win, which stores the conditions met. That one record decides which mission
 * is open, whether it can be swept and which chests may be opened, so a change to its shape
 * touches all three.
 */
import { type BattleScript, type Chapter, MingGeFBMsg } from '../../../src/protocol'
import { FuncId } from '../../../src/protocol/FuncId'
import { mingGeFB as tables } from '../../templates/mingGeFB'
import { rowOf } from '../../templates/rows'
import { hpLeft } from '../battle/script'
import { fightFloor, mode, playTimesOf, sweepFloor } from './floors'
import type { Feature } from '../Player'
import { keep, type Role } from '../Store'
import { reward } from '../system'

const funcId = FuncId.MING_GE_FB
/** Which conditions a role has ever met, by mission, and the chests that it has opened, by chapter. */
const keptOf = keep('mingGeFB', () => ({ met: {} as Record<number, boolean[]>, chests: {} as Record<number, number[]> }))

const starsAt = (role: Role, id: number) => (keptOf(role).met[id] ?? []).filter(Boolean).length
/** The stars that a role has earned in a chapter, or in all of them. */
export const starsOf = (role: Role, chapter?: number) =>
  tables.MING_GE_FB_MISSION.reduce((sum, row) => sum + (chapter && row.chapter !== chapter ? 0 : starsAt(role, row.id)), 0)

function recordOf(role: Role, chapter: number): Chapter {
  const { met, chests } = keptOf(role),
    ids = tables.MING_GE_FB_MISSION.filter(row => row.chapter === chapter && met[row.id]).map(({ id }) => id)
  return { met: Object.fromEntries(ids.map(id => [id, met[id]])), chests: chests[chapter] ?? [] }
}

/** Which conditions of a mission a finished fight has met. A defeat meets none. */
function judge(play: BattleScript, id: number): boolean[] {
  const fallen = Object.values(hpLeft(play, 'a')).filter(share => share <= 0).length
  return rowOf('MING_GE_FB_MISSION', id)!
    .challenge.split(':')
    .map(challenge => {
      // Kind 1 is met by the victory itself, 2 by at most num fallen heroes, 3 by at most num
      // rounds; other kinds want at least num heroes of one camp. With kind 2 and num 1, two
      // fallen heroes cost the star.
      const { kind, num, camp } = rowOf('MING_GE_FB_CHALLENGE', Number(challenge))!
      // Lost fights are judged too, for the answer, and a quick defeat could otherwise meet kind
      // 3.
      if (play.winner !== 1) return false
      if (kind === 2) return fallen <= num
      if (kind === 3) return play.rounds.length <= num
      return kind === 1 || play.a.hs.filter(({ tid }) => rowOf('HERO', tid)!.camp === camp).length >= num
    })
}

/** A victory brings a star at least, so the missions open one after another. */
const missions = mode({
  id: funcId,
  pool: funcId,
  soldOut: '本日购买次数已达上限',
  rowOf(id) {
    const row = rowOf('MING_GE_FB_MISSION', id)
    return row && { ...row, name: `第${row.mission}关守军` }
  },
  // Counts the missions that have an entry, which equals the highest one cleared only while
  // entries run from 1 without a gap. fightFloor keeps it so by refusing whatever lies beyond the
  // next mission.
  passed: role => Object.keys(keptOf(role).met).length,
  setPassed: (role, count) => (keptOf(role).met = Object.fromEntries(Array.from({ length: count }, (_, i) => [i + 1, [true, true, true]]))),
  win(role, id, play) {
    const { met } = keptOf(role)
    // A condition once met stays met: [true, false, true] followed by [true, true, false] is kept
    // as three stars.
    met[id] = judge(play, id).map((isMet, i) => isMet || !!met[id]?.[i])
  },
  takesTry: () => true,
  answer: (result, id, play) => [MingGeFBMsg.BATTLE_RESULT_REC, { ...result, mop: false, met: judge(play, id) }],
})

/** The destiny dungeon. */
export const mingGeFB: Feature = {
  shows: {
    [MingGeFBMsg.DATA_REC]: ({ role }) => ({
      data: {
        chapters: Object.fromEntries(tables.MING_GE_FB_CHAPTER.map(({ id }) => [id, recordOf(role, id)])),
        playTimes: playTimesOf(role, funcId),
      },
    }),
  },
  after: {
    // Sweeps of other modes are told of here as well, hence the check. The items are empty because
    // sweepFloor has already paid them.
    swept: (player, swept) =>
      swept.funcId === funcId &&
      player.send(MingGeFBMsg.BATTLE_RESULT_REC, { funcId, win: true, reward: { items: [] }, mop: true, met: [] }),
  },
  answers: {
    [MingGeFBMsg.DATA_REQ]: player => player.tell(MingGeFBMsg.DATA_REC),
    // With all three stars there is nothing left to earn by fighting, so the mission is swept;
    // with fewer it is fought again.
    [MingGeFBMsg.BATTLE_REQ]: (player, { combatNum }) =>
      (starsAt(player.role, combatNum) === 3 ? sweepFloor : fightFloor)(player, missions, combatNum),
    [MingGeFBMsg.GET_CHEST_REQ](player, { chapter, index }) {
      const { role } = player,
        { chests } = keptOf(role),
        chestRows = tables.MING_GE_FB_CHEST.filter(row => row.chapter === chapter),
        row = chestRows[index]
      // The index is the chest's position among the rows of its chapter, not an id, so reordering
      // those rows would change which chests count as opened.
      if (!row || starsOf(role, chapter) < row.star || chests[chapter]?.includes(index)) return
      chests[chapter] = [...(chests[chapter] ?? []), index]
      reward(player, row.rwd)
    },
  },
}
