/*
 * Keeps how far a player has come in the story and turns idle minutes at that stage into items.
 * The chest, a won stage and a quick fight share one path: `incomeOf` works out the item string,
 * and `payMinutes` grants it and moves `paid` on. A look into the chest stops after the first
 * step. Chest time runs from `lastHangGotTime`, while quick fights have daily counters of their
 * own and leave that time alone.
 */
import { AdventureMsg, ItemType, type Profit } from '../../../src/protocol'
import { FuncId } from '../../../src/protocol/FuncId'
import { PrivilegeType } from '../../../src/protocol/PrivilegeType'
import { GlobalId } from '../../../src/protocol/GlobalId'
import { samples } from '../../templates'
import { Kind } from '../../templates/kinds'
import { globalNumber, rowOf } from '../../templates/rows'
import { owned, parse, pay } from '../bag/bag'
import { makeFight } from '../battle/fight'
import { rewardOf, startFight } from '../battle/fights'
import { monsters, sideOf } from '../battle/sides'
import { now } from '../clock'
import { dropsOf } from '../events/drops'
import { checkOpen } from '../functions'
import type { Feature, Player } from '../Player'
import { hasPrivilege } from '../recharge/privilege'
import { keep, keepDaily, type Role } from '../Store'
import { reward } from '../system'

const MINUTE = 60_000,
  HOUR = 60 * MINUTE
/** Idle minutes that a victory and a quick fight pay. */
const VICTORY = 30,
  QUICK = 120
/** Idle minutes from one drop to the next. */
const DROP_EVERY = 20
/** Bounty tokens, among the currencies. */
const M2 = 2
/** Quick fights of a day: free ones, and the prices of more; the last price holds for all that follow. */
const quickRules = { usual: { free: 1, buy: 3 }, privileged: { free: 3, buy: 11 } },
  quickPrices = [50, 100, 200]

const keptOf = keep('adventure', () => ({
  missionId: 0,
  // a new player finds something in the chest
  lastHangGotTime: now() - 2 * HOUR,
  tgRwds: [] as number[],
  rwdEx: 0,
  /** Idle minutes paid so far: what drops at intervals goes on from there. */
  paid: 0,
}))
const quickOf = keepDaily('quickFights', () => ({ used: 0, bought: 0 }))

export const missionOf = (role: Role) => keptOf(role).missionId

function setMission(player: Player, missionId: number) {
  // Held between 0 and the number of stages, so that a number from the command cannot lead past
  // the table.
  keptOf(player.role).missionId = Math.max(0, Math.min(missionId, samples.ADVENTURE!.length))
  player.changed('cleared', { funcId: FuncId.ADVENTURE_BOSS, floor: missionOf(player.role) })
}

export const vipOf = ({ vip }: Role) => samples.VIP!.find(({ level }) => level === vip.level)!
const capOf = (role: Role) => vipOf(role).maxHangTime * HOUR
/**
 * Before the first victory `missionId` is 0, which has idle income too: that of stage 1.
 */
const stageOf = (role: Role) => rowOf('ADVENTURE', Math.max(1, missionOf(role)))!

/** What so many idle minutes at the role's stage bring, as an item string. Quick fights take no time, others have begun `since` then. */
function incomeOf(role: Role, minutes: number, since?: number): string {
  // Minutes are paid at the stage reached when this runs, even those that passed at a lower one.
  // Tokens stop at the cap: with room for 5 more, at most 5 are paid, and someone already above it
  // gets 0 rather than a negative amount.
  const { exp, heroExp, m0, m2, rwdDropShow } = stageOf(role),
    { hangExpExt, hangHeroExpExt, hangM0Ext } = vipOf(role),
    { paid } = keptOf(role),
    drops = rwdDropShow.split('#'),
    firstDrop = Math.floor(paid / DROP_EVERY),
    mostTokens = globalNumber(GlobalId.MOST_TOKENS),
    tokens = Math.max(0, Math.min(m2 * minutes, mostTokens - owned(role, ItemType.WEALTH, M2)))
  // Rates are rounded per minute, before multiplying. Drops fall at multiples of 20 in the running
  // total, so leftover minutes count next time: with `paid` 50 and 30 new minutes, floor(80 / 20)
  // − floor(50 / 20) = 2 drops, taken from places 2 and 3 of the list, which starts over at its
  // end.
  return [
    `0:3:${Math.round(exp * hangExpExt) * minutes}`,
    `0:4:${Math.round(heroExp * hangHeroExpExt) * minutes}`,
    `0:0:${Math.round(m0 * hangM0Ext) * minutes}`,
    `0:${M2}:${tokens}`,
    ...Array.from({ length: Math.floor((paid + minutes) / DROP_EVERY) - firstDrop }, (_, i) => drops[(firstDrop + i) % drops.length]),
    ...dropsOf(role, paid, minutes, since),
  ].join('#')
}

function payMinutes(player: Player, minutes: number, besides = '', since?: number) {
  // The income has to be worked out before `paid` grows, because it counts drops from the old
  // total. The other way round, these minutes would be skipped and later ones counted in their
  // place.
  const reward = rewardOf(player, `${incomeOf(player.role, minutes, since)}#${besides}`)
  keptOf(player.role).paid += minutes
  return reward
}

/**
 * A start that lies in the future counts as no time, and time beyond the VIP limit is lost. Only
 * whole minutes count: 90.5 minutes give 90.
 */
const idleMinutes = (role: Role) => Math.floor(Math.min(Math.max(0, now() - keptOf(role).lastHangGotTime), capOf(role)) / MINUTE)

/** Pays idle minutes and tells of it. */
function payIdle(player: Player, times: number, { funcId, since }: { funcId?: number; since?: number }) {
  // The order within this declaration matters: the minutes are paid first, so `level` and `exp`
  // are read as they stand afterwards.
  const { role } = player,
    reward = payMinutes(player, times, '', since),
    { level, exp } = role
  player.send(AdventureMsg.GET_HANG_RWD_REC, { funcId, level, exp, times, reward } satisfies Profit)
}

/** The quick fights that are left, and the price of the next. */
function quickLeft(role: Role) {
  const privilege = hasPrivilege(role, PrivilegeType.ADVQUICK),
    { free, buy } = quickRules[privilege ? 'privileged' : 'usual'],
    { used, bought } = quickOf(role)
  // The number already bought picks the price: 50, then 100, then 200 for the third and all later
  // ones. Without the privilege, one free fight used and one bought leave `free` 0, `buy` 2 and a
  // price of 100.
  return {
    free: Math.max(0, free - used),
    buy: Math.max(0, buy - bought),
    cost: used < free ? '' : `0:1:${quickPrices[bought] ?? quickPrices.at(-1)}`,
    privilege,
  }
}

/** The story's stages and what idling at them earns. */
export const adventure: Feature = {
  shows: {
    [AdventureMsg.INFO_REC]: ({ role }) => ({ ...keptOf(role), maxHangTime: capOf(role) }),
    [AdventureMsg.QUICK_TIMES_REC]: ({ role }) => quickLeft(role),
  },
  answers: {
    [AdventureMsg.INFO_REQ]: player => player.tell(AdventureMsg.INFO_REC),

    [AdventureMsg.LAUNCH_BATTLE_REQ](player) {
      // Only the stage right after the last one cleared can be fought. After the final stage there
      // is no row, and the request is dropped.
      const stage = rowOf('ADVENTURE', missionOf(player.role) + 1)
      if (!stage || player.role.level < stage.bossNeedLv) return
      const plan = {
        funcId: FuncId.ADVENTURE_BOSS,
        combat: stage.id,
        foe: monsters(stage.monsterSideId, { name: `第${stage.id}关守军` }),
      }
      startFight(player, plan, (player, { won }) => {
        // The new stage is set before the minutes are paid, so the 30 minutes of a victory already
        // earn at the rate of the stage just won. The stage's whole drop list comes on top.
        if (won) setMission(player, stage.id)
        const reward = won ? payMinutes(player, VICTORY, stage.rwdDropShow) : { items: [] }
        return [AdventureMsg.BATTLE_RESULT_REC, { funcId: plan.funcId, win: won, reward, missionId: missionOf(player.role) }]
      })
    },

    [AdventureMsg.HANG_BATTLE_REQ](player) {
      // This fight is only made and sent: it moves no stage and pays nothing.
      const { id, monsterSideId } = stageOf(player.role),
        play = makeFight(sideOf(player.role, FuncId.ADVENTURE_BOSS), monsters(monsterSideId, { name: `第${id}关妖兵` }), {
          funcId: FuncId.ADVENTURE_HANG_BATTLE,
          combat: id,
        })
      player.send(AdventureMsg.HANG_BATTLE_REC, { play })
    },

    [AdventureMsg.LOOK_HANG_RWD_REQ](player) {
      const { role } = player,
        income = incomeOf(role, idleMinutes(role), keptOf(role).lastHangGotTime)
      player.send(AdventureMsg.LOOK_HANG_RWD_REC, { reward: { items: parse(income) } })
    },

    [AdventureMsg.GET_HANG_RWD_REQ](player) {
      const minutes = idleMinutes(player.role),
        since = keptOf(player.role).lastHangGotTime
      // Returning before the time is reset lets the seconds of an unfinished minute go on adding
      // up.
      if (!minutes) return
      // `since` was read above because this line overwrites it, and the income still needs the old
      // start.
      keptOf(player.role).lastHangGotTime = now()
      payIdle(player, minutes, { since })
      player.changed('counted', { kind: Kind.IDLE, num: 1 })
    },

    [AdventureMsg.QUICK_REQ](player) {
      if (!checkOpen(player, FuncId.ADVENTURE_QUICK)) return
      const { free, buy, cost } = quickLeft(player.role)
      // Payment is tried only when no free fight is left and one may still be bought. `free` and
      // `cost` date from before the counter moves, so the next line raises the right one.
      if (!free && (!buy || !pay(player, cost))) return
      quickOf(player.role)[free ? 'used' : 'bought']++
      payIdle(player, QUICK, { funcId: FuncId.ADVENTURE_QUICK })
      player.changed('counted', { kind: Kind.QUICK, num: 1 })
    },

    [AdventureMsg.GET_TG_RWD_REQ](player, { id }) {
      const { tgRwds, missionId } = keptOf(player.role),
        row = rowOf('ADV_TG_RWD', id)
      if (!row || tgRwds.includes(id) || missionId < row.num) return
      tgRwds.push(id)
      reward(player, row.rwd)
    },

    [AdventureMsg.ADV_RWDEX_REQ](player) {
      // Extra rewards are claimed one per request, in table order: the first row with a reward
      // beyond the last claimed `id`. This relies on the rows being sorted by `id`.
      const kept = keptOf(player.role),
        next = samples.ADVENTURE!.find(({ id, rwdEx }) => rwdEx && id > kept.rwdEx)
      if (!next || kept.missionId < next.id) return
      kept.rwdEx = next.id
      reward(player, next.rwdEx)
    },
  },

  commands: {
    冒险: {
      stage: { name: '关卡', desc: '已通关的关卡', params: ['关卡'], run: (player, [stage]) => setMission(player, Number(stage) || 0) },
      idle: {
        name: '挂机',
        desc: '增加挂机时间',
        params: ['小时'],
        // Moving the start back makes time pass; the VIP limit still applies. No number, or 0,
        // means one hour.
        run: ({ role }, [hours]) => (keptOf(role).lastHangGotTime -= (Number(hours) || 1) * HOUR),
      },
    },
  },
}
