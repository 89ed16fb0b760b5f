/*
 * Runs five separate ladders of levels, one for each type, which draw on one shared pool of tries.
 * Each type has its own line-up, boss and weekday, and the camps of the heroes in that line-up
 * decide both whether a level may be fought and how strong the player's side is. Fights and sweeps
 * go through the shared floor code, and what is cleared feeds a weekly ranking.
 */
import { type HeroRecord, ItemType, TotemFBMsg } from '../../../src/protocol'
import { FuncId } from '../../../src/protocol/FuncId'
import { samples } from '../../templates'
import { rowOf } from '../../templates/rows'
import { itemsOf } from '../bag/bag'
import { ATK } from '../battle/FightRecord'
import { sideOf } from '../battle/sides'
import { dateOf, now } from '../clock'
import { fightFloor, mode, playTimesOf, sweepFloor } from './floors'
import { ranking, type Somebody } from '../people'
import { thisWeek } from '../offer/periods'
import type { Feature } from '../Player'
import { lineUpOf } from '../hero/lineUps'
import { contest } from '../arena/season'
import { keep, type Role } from '../Store'

const types = [1, 2, 3, 4, 5],
  camps = ['人', '仙', '妖', '神', '魔'],
  days = ['周日', '周一', '周二', '周三', '周四', '周五', '周六']
/** Per cent of attack that a hero adds whose camp overcomes the beast's, and that one takes whose camp is overcome. */
const EDGE = 5

const keptOf = keep('totemFB', () => ({ passed: types.map(() => 0) }))

/** All levels that somebody has cleared together. */
export const totemClears = (who: Somebody) =>
  'fighters' in who ? Math.floor(who.level * 1.2) : keptOf(who).passed.reduce((sum, passed) => sum + passed, 0)

contest({
  title: '图腾圣殿排行榜奖励',
  due: ({ role }) => thisWeek(role)!.since,
  // Only the player's own rank is needed, so the list is asked for with a limit of 0. A myRank of
  // 0 becomes place 1.
  placeOf: player => ranking(totemClears, player, 0).myRank + 1,
  tiers: samples.TOTEM_FB_RANK_RWD!,
})

const levelOf = (type: number, level: number) => samples.TOTEM_FB_LEVEL!.find(row => row.type === type && row.level === level)
/**
 * Found by position, so the rows must stand in the order of the types.
 */
const bossOf = (type: number) => samples.TOTEM_FB_BOSS![type - 1]

/** The heroes of a camp in the line-up for a type. */
function countCamp(role: Role, type: number, camp: number): number {
  const { grids } = lineUpOf(role, FuncId.TOTEM_FB + type),
    heroes = itemsOf(role, ItemType.HERO) as HeroRecord[]
  // Goes through the heroes owned and not the grids, because the camp is found through the hero's
  // tid. A grid without an owned hero adds nothing.
  return heroes.filter(({ _idHex, tid }) => grids.some(grid => grid._idHex === _idHex) && rowOf('HERO', tid)!.camp === camp).length
}

const sanctuaries = types.map(type =>
  mode({
    id: FuncId.TOTEM_FB + type,
    fight: { funcId: FuncId.TOTEM_FB, subType: type },
    pool: FuncId.TOTEM_FB,
    soldOut: '本日购买次数已达上限',
    rowOf(level) {
      const row = levelOf(type, level),
        { name, skin } = bossOf(type)
      return row && { battleId: row.battleId, name, skin, firstRwd: row.firstRwd, rwd: row.rwd }
    },
    passed: role => keptOf(role).passed[type - 1],
    setPassed: (role, level) => (keptOf(role).passed[type - 1] = level),
    // Cleared levels can be fought again, and that must not lower the mark: a victory on level 3
    // with 7 cleared leaves 7.
    win: (role, level) => (keptOf(role).passed[type - 1] = Math.max(keptOf(role).passed[type - 1], level)),
    takesTry: () => true,
    closed: () => closedBy(type),
    refusal(role, level) {
      // The row surely exists here, since fightFloor asks for a refusal only after rowOf has found
      // the level.
      const { needNum, needCamp } = levelOf(type, level)!
      return countCamp(role, type, needCamp) < needNum ? `本关需上阵${needNum}位${camps[needCamp - 1]}系英雄` : ''
    },
    own(role) {
      const { strong, weak } = bossOf(type)
      // With three heroes of the strong camp and one of the weak, the boost is 5 × (3 − 1) = 10
      // per cent; the other way round it is −10.
      return {
        ...sideOf(role, FuncId.TOTEM_FB + type),
        boost: { [ATK]: EDGE * (countCamp(role, type, strong) - countCamp(role, type, weak)) },
      }
    },
    answer: result => [TotemFBMsg.RESULT_REC, { ...result, mop: false }],
  }),
)

/** Each is open on a weekday of its own, and at weekends. */
function closedBy(type: number): string {
  const { openDay } = samples.TOTEM_FB![type - 1]
  // Days count from Sunday as 0, so 0 and 6 are the weekend. An openDay of 3 opens the type on
  // Wednesday, Saturday and Sunday.
  return [openDay, 0, 6].includes(dateOf(now()).getUTCDay()) ? '' : `${days[openDay]}、周末开启`
}

/** The totem trial. */
export const totemFB: Feature = {
  shows: {
    [TotemFBMsg.DATA_REC]({ role }) {
      const { passed } = keptOf(role)
      return {
        data: { passed: Object.fromEntries(types.map(type => [type, passed[type - 1]])), playTimes: playTimesOf(role, FuncId.TOTEM_FB) },
      }
    },
  },
  answers: {
    [TotemFBMsg.DATA_REQ]: player => player.tell(TotemFBMsg.DATA_REC),
    [TotemFBMsg.BATTLE_REQ](player, { roomId, combatNum, mop }) {
      const sanctuary = sanctuaries[roomId - 1]
      if (!sanctuary) return
      // A fight sends its result when it ends, through the mode's answer. A sweep has no such
      // step, so its result is sent here, and only if it was paid.
      if (!mop) fightFloor(player, sanctuary, combatNum)
      else if (sweepFloor(player, sanctuary, combatNum))
        player.send(TotemFBMsg.RESULT_REC, { funcId: FuncId.TOTEM_FB, win: true, reward: { items: [] }, mop })
    },
  },
}
