import { type BattleScript, type FightResult, type PlayTimes, SystemMsg } from '../../../src/protocol'
import { FuncId } from '../../../src/protocol/FuncId'
import { samples } from '../../templates'
import { rowOf } from '../../templates/rows'
import { vipOf } from './adventure'
import { isCount, pay } from '../bag/bag'
import { type Message, rewardOf, startFight } from '../battle/fights'
import { monsters, type Side } from '../battle/sides'
import { checkOpen } from '../functions'
import type { Feature, Player } from '../Player'
import { keepDaily, type Role } from '../Store'
import { refuse, reward } from '../system'

/** A floor, level or mission: the enemies' row and name, and the item strings of the first victory and of all later ones. */
export interface Floor {
  battleId: number
  name: string
  firstRwd: string
  rwd: string
  /** The shape that the hero wears who can take it. */
  skin?: number
}

/** Floors that are cleared one after another; what is optional is for few. */
export interface Mode {
  /** The function that others are told of and testers name; that of its fights, unless `fight` names another one. */
  id: number
  /** What its fights are shown as. */
  fight?: { funcId: number; subType?: number }
  /** The function whose tries its sweeps take. */
  pool: number
  /** What players hear when none can be bought any more. */
  soldOut: string
  rowOf: (floor: number) => Floor | undefined
  passed: (role: Role) => number
  /** For testers. */
  setPassed: (role: Role, floor: number) => void
  /** Notes a victory, the first on its floor or another one. */
  win: (role: Role, floor: number, play: BattleScript) => void
  /** The message that tells how a fight ended. */
  answer: (result: FightResult, floor: number, play: BattleScript) => Message
  /** Whether a fight takes a try as well. It goes with the victory. */
  takesTry?: (role: Role, floor: number) => boolean
  /** Why the mode is closed today, for fights and for sweeps. */
  closed?: () => string
  /** Why nobody may fight on a floor now. */
  refusal?: (role: Role, floor: number) => string
  /** Who fights there, if not the line-up of the function. */
  own?: (role: Role) => Side
  /** Takes what a sweep costs, where that is no try of the pool. */
  charge?: (player: Player) => boolean
}

/** All modes by their ids. */
const modes = new Map<number, Mode>()
/** Makes a mode known to testers. */
export const mode = (mode: Mode): Mode => {
  modes.set(mode.id, mode)
  return mode
}

/** How many floors of a mode a role has cleared. */
export const passedOf = (role: Role, id: number) => modes.get(id)?.passed(role) ?? 0

/** Tries used today, all together, and those that were bought, by function. */
export const triesOf = keepDaily('tries', () => ({ used: {} as Record<number, number>, bought: {} as Record<number, number> }))

export function playTimesOf(role: Role, funcId: number): PlayTimes {
  const { used, bought } = triesOf(role)
  return { freeTimes: { 1: used[funcId] ?? 0 }, buyTimes: { 1: bought[funcId] ?? 0 } }
}

/** Where the VIP level says how many can be bought. */
const byVip: Record<number, 'towerBuyTimes' | 'guildBossBuyTimes'> = {
  [FuncId.TOWER]: 'towerBuyTimes',
  [FuncId.GUILD_BOSS]: 'guildBossBuyTimes',
}

function rulesOf(role: Role, funcId: number) {
  const { freeTimes, buyTimes, m1 } = samples.BATTLE_TIMES!.find(row => row.funcId === funcId) ?? { freeTimes: 0, buyTimes: 0, m1: 0 }
  return { free: freeTimes, most: byVip[funcId] ? vipOf(role)[byVip[funcId]] : buyTimes, m1 }
}

/** How many tries of a function are left today. */
export const triesLeft = (role: Role, funcId: number, moment?: number) => {
  const { used, bought } = triesOf(role, moment)
  return rulesOf(role, funcId).free + (bought[funcId] ?? 0) - (used[funcId] ?? 0)
}

/** Whether a try is left; the player is told if not. */
export const hasTry = (player: Player, funcId: number): boolean => triesLeft(player.role, funcId) > 0 || refuse(player, '今日已无挑战次数')

/** Uses a try of a function, if one is left: of today, or of the day on which a fight began. */
export function takeTry({ role }: Player, funcId: number, moment?: number): boolean {
  const { used } = triesOf(role, moment)
  if (triesLeft(role, funcId, moment) <= 0) return false
  used[funcId] = (used[funcId] ?? 0) + 1
  return true
}

/** Why a function's tries would be of no use now, for those where that can be. */
export const refusals: Record<number, (player: Player) => string> = {}

/** Sells tries of a function. Answers false where none can be bought any more, or the player can't pay. */
export function buyTries(player: Player, funcId: number, num: number, soldOut = '本日购买次数已达上限'): boolean {
  const { role } = player,
    { bought } = triesOf(role),
    { most, m1 } = rulesOf(role, funcId),
    begin = bought[funcId] ?? 0
  if (!isCount(num) || begin + num > most) return refuse(player, soldOut)
  const prices = Array.from(
    { length: num },
    (_, i) => samples.BATTLE_TIME_COST!.find(row => row.funcId === funcId && row.index === begin + i)?.num ?? m1,
  )
  if (!pay(player, `0:1:${prices.reduce((sum, price) => sum + price, 0)}`)) return false
  bought[funcId] = begin + num
  return true
}

/** Sends the player into the fight for a floor, if he may. The first victory there opens the next one. */
export function fightFloor(player: Player, mode: Mode, floor: number): void {
  const { role } = player,
    row = mode.rowOf(floor),
    takesTry = mode.takesTry?.(role, floor),
    { funcId, subType } = mode.fight ?? { funcId: mode.id }
  if (!row) return
  if (floor > mode.passed(role) + 1) return void refuse(player, '通关前置关卡后开启')
  const refusal = mode.closed?.() || mode.refusal?.(role, floor)
  if (refusal) return void refuse(player, refusal)
  if (takesTry && !hasTry(player, mode.pool)) return
  const plan = { funcId, subType, combat: floor, own: mode.own?.(role), foe: foeOf(row) }
  startFight(player, plan, (player, { won, play }) => {
    const { role } = player,
      isFirst = floor > mode.passed(role),
      // the last try may have gone elsewhere meanwhile
      counts = won && (!takesTry || takeTry(player, mode.pool, play.startTime)),
      reward = rewardOf(player, counts ? row[isFirst ? 'firstRwd' : 'rwd'] : '')
    if (counts) {
      mode.win(role, floor, play)
      player.changed('cleared', { funcId: mode.id, floor })
    }
    return mode.answer({ funcId, win: won, reward }, floor, play)
  })
}

function foeOf({ battleId, name, skin }: Floor): Side {
  const side = monsters(battleId, { name }),
    line = rowOf('SKIN', skin)?.heroProtoId,
    wearer = side.heros.find(({ hero }) => rowOf('HERO', hero.tid)!.protoId === line)
  if (wearer) wearer.hero.skin = skin!
  return side
}

/** Pays for a cleared floor again, without a fight. Where no try is left, it costs ingots. Answers whether it could be done. */
export function sweepFloor(player: Player, mode: Mode, floor: number): boolean {
  const row = mode.rowOf(floor)
  if (!row || floor > mode.passed(player.role)) return false
  const closed = mode.closed?.()
  if (closed) return refuse(player, closed)
  const { pool, soldOut, charge = () => takeTry(player, pool) || (buyTries(player, pool, 1, soldOut) && takeTry(player, pool)) } = mode
  if (!charge(player)) return false
  reward(player, row.rwd)
  player.changed('swept', { funcId: mode.id, floor })
  return true
}

/** So many floors count as cleared. */
function clearFloors(player: Player, id: number, floor: number): void {
  const mode = modes.get(id)
  if (!mode) return void refuse(player, `可用的功能：${[...modes.keys()].join(' ')}`)
  let most = 0
  while (most < floor && mode.rowOf(most + 1)) most++
  mode.setPassed(player.role, most)
}

/** The tries of a day, of whatever feature they are. */
export const floors: Feature = {
  answers: {
    [SystemMsg.BUY_PLAY_TIMES_REQ](player, { funcId, num = 1 }) {
      const refusal = refusals[funcId]?.(player)
      if (refusal) refuse(player, refusal)
      else if (checkOpen(player, funcId) && buyTries(player, funcId, num))
        player.send(SystemMsg.BUY_PLAY_TIMES_REC, { funcId, playTimes: playTimesOf(player.role, funcId) })
    },
  },

  commands: {
    关卡: {
      floors: {
        name: '通关',
        desc: '功能的已通关层数，如 1080 玲珑塔，1031 人族塔',
        params: ['功能', '层数'],
        run: (player, [id, floor]) => clearFloors(player, Number(id), Number(floor) || 0),
      },
      tries: { name: '次数', desc: '恢复今日的挑战和购买次数', run: ({ role }) => Object.assign(triesOf(role), { used: {}, bought: {} }) },
    },
  },
}
