/*
 * Runs the daily dungeons, five types with levels of their own, on the fight and sweep functions
 * shared through `floors`. Each type becomes one `mode` whose callbacks read and write the cleared
 * and open levels in `keptOf`, where type 1 has place 0. `openLevels` runs on entering, after
 * changes of level or heroes and before each answer, so that what is shown and what may be fought
 * follow the same state.
 */
import { DailyFBMsg, type DailyFB } from '../../../src/protocol'
import { FuncId } from '../../../src/protocol/FuncId'
import { GlobalId } from '../../../src/protocol/GlobalId'
import { samples } from '../../templates'
import { globalNumber } from '../../templates/rows'
import { vipOf } from './adventure'
import { pay } from '../bag/bag'
import { fightFloor, mode, playTimesOf, sweepFloor, triesOf } from './floors'
import { cpOf } from '../people'
import type { Feature, Player } from '../Player'
import { keep, type Role } from '../Store'
import { refuse } from '../system'

const types = [1, 2, 3, 4, 5]
/** The highest level cleared, and the highest one that is open, by type − 1. */
const keptOf = keep('dailyFB', () => ({ passed: types.map(() => 0), open: types.map(() => 0) }))

const levelsOf = (type: number) => samples.DAILYFB!.filter(row => row.type === type)

/** Looks anew how many levels the role's level and power open: that many at least stay open. */
function openLevels({ role }: Player) {
  const { open } = keptOf(role),
    cp = cpOf(role)
  for (const type of types) {
    // The index of the first closed level equals the number of open ones before it: if the fourth
    // is closed, the index is 3 and three are open. −1 means that none is closed, so all count as
    // open.
    const closed = levelsOf(type).findIndex(({ openLevel, openPower }) => role.level < openLevel || cp < openPower)
    open[type - 1] = Math.max(open[type - 1], closed < 0 ? levelsOf(type).length : closed)
  }
}

const recordOf = (role: Role, type: number): DailyFB => ({
  combatNumPass: keptOf(role).passed[type - 1],
  combatNumOpen: keptOf(role).open[type - 1],
  playTimes: playTimesOf(role, FuncId.DAILY_FB + type),
})

/** Here free and paid plays count apart. */
function charge(player: Player, funcId: number): boolean {
  // Free plays go first, then paid ones up to the VIP limit. A count rises only once the play is
  // granted, so a failed payment uses up nothing.
  const { used, bought } = triesOf(player.role),
    { [funcId]: free = 0 } = used,
    { [funcId]: paid = 0 } = bought
  if (free < globalNumber(GlobalId.DAILY_FB_TIMES)) used[funcId] = free + 1
  else if (paid >= vipOf(player.role).dailyFBBuyTimes) return refuse(player, '挑战次数已用完！')
  else if (pay(player, `0:1:${globalNumber(GlobalId.DAILY_FB_PRICE)}`)) bought[funcId] = paid + 1
  else return false
  return true
}

const dungeons = types.map(type => {
  // Each type counts its tries under its own id, although the fights of all five run under the one
  // `DAILY_FB`.
  const id = FuncId.DAILY_FB + type,
    rowAt = (level: number) => levelsOf(type)[level - 1]
  return mode({
    id,
    fight: { funcId: FuncId.DAILY_FB },
    pool: id,
    soldOut: '',
    charge: player => charge(player, id),
    rowOf(level) {
      // Levels are found by their place, so the rows of a type must stand in the table in order of
      // level, from 1 and without gaps.
      const row = rowAt(level)
      return row && { battleId: row.battleId, name: row.name, firstRwd: row.firstPrize, rwd: row.mopUpPrize }
    },
    passed: role => keptOf(role).passed[type - 1],
    setPassed: (role, level) => (keptOf(role).passed[type - 1] = level),
    win: (role, level) => (keptOf(role).passed[type - 1] = level),
    // what is cleared can only be swept
    refusal(role, level) {
      const { openLevel, openPower } = rowAt(level)
      // With 4 cleared and 6 open, levels 1 to 4 are refused here, 5 and 6 may be fought, and 7
      // gets the reason it is closed: the level required if that is lacking, else the power.
      if (level <= keptOf(role).passed[type - 1]) return '挑战次数已用完！'
      // what has opened stays open, though the line-up may be weaker now
      if (level <= keptOf(role).open[type - 1]) return ''
      return role.level < openLevel ? `${openLevel}级开启` : `战力${openPower}开启`
    },
    answer: (result, level) => [DailyFBMsg.DAILYFB_OVERDATA_REC, { ...result, type, level }],
  })
})

export const dailyFB: Feature = {
  shows: { [DailyFBMsg.DAILYFB_BASE_REC]: ({ role }) => ({ data: Object.fromEntries(types.map(type => [type, recordOf(role, type)])) }) },
  enter: openLevels,
  after: { level: openLevels, heroes: openLevels },
  answers: {
    // power also comes with titles and the like, of which nobody tells
    [DailyFBMsg.DAILYFB_BASE_ASK](player) {
      openLevels(player)
      player.tell(DailyFBMsg.DAILYFB_BASE_REC)
    },
    [DailyFBMsg.DAILYFB_FIGHT_ASK](player, { type, level, mop }) {
      openLevels(player)
      // A type outside 1 to 5 finds no dungeon, and the request is ignored.
      const dungeon = dungeons[type - 1]
      if (dungeon) (mop ? sweepFloor : fightFloor)(player, dungeon, level)
    },
  },
}
