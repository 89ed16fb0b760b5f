/*
 * Keeps two lists of errands for a role: those on offer and those that heroes were sent on.
 * Reading the list also draws the offers that are missing. Accepting an offer checks the team,
 * takes the payment and moves the errand to the second list with an end time; collecting removes
 * it there and gives the prize. Until then its heroes can't be sent on another.
 */
import { type HeroRecord, ItemType, type RewardTask, RewardTaskMsg } from '../../../src/protocol'
import { PrivilegeType } from '../../../src/protocol/PrivilegeType'
import { samples } from '../../templates'
import { Kind } from '../../templates/kinds'
import { rowOf } from '../../templates/rows'
import { itemsOf, owned, pay } from '../bag/bag'
import { rewardOf } from '../battle/fights'
import { now } from '../clock'
import type { Feature, Player } from '../Player'
import { hasPrivilege } from '../recharge/privilege'
import { keep, keepDaily, newId, type Role } from '../Store'
import { refuse } from '../system'

const OFFERS = 6,
  FREE_REFRESHES = 2,
  /** What each of the two privileges adds. */
  MORE = 2
const REFRESH_COST = '0:1:50'
const M2 = 2

/** Errands that heroes are out for, or have done. */
const outOf = keep('rewardTask', () => ({ tasks: [] as RewardTask[] }))
/** `refreshes` counts the free ones; `offered` counts errands since the last refresh, those that were taken too. */
const offersOf = keepDaily('rewardOffers', () => ({ refreshes: 0, offered: 0, tasks: [] as RewardTask[] }))

/** The lower grades come more often. */
function offer(count: number): RewardTask[] {
  // The power of 1.5 pulls the random number towards 0, so about 63% of draws fall in the first
  // half of the rows. With 8 rows, 0.5 becomes 0.35 and picks index 2 instead of 4. The result
  // stays below 1, so the index stays inside the table.
  const rows = samples.REWARDTASK_DATA!
  return Array.from({ length: count }, () => {
    const { id } = rows[Math.floor(Math.random() ** 1.5 * rows.length)]
    return { _idHex: newId(), tid: id, state: 0, heros: [], endTime: 0 }
  })
}

/**
 * `offered` decides what is drawn, not the length of the list, so an errand that was taken isn't
 * replaced before a refresh. With 6 offered and 2 of them taken nothing is added; a privilege that
 * raises the count to 8 adds 2.
 */
function tasksOf(role: Role) {
  const offers = offersOf(role),
    count = OFFERS + (hasPrivilege(role, PrivilegeType.REWARDTASK2) ? MORE : 0)
  // those of a privilege are there as soon as it is bought
  if (offers.offered < count) {
    const more = offer(count - offers.offered)
    // whoever begins finds one that is over soon
    if (!offers.offered && !offers.refreshes) more[0].tid = 1
    offers.tasks.push(...more)
    offers.offered = count
  }
  const free = FREE_REFRESHES + (hasPrivilege(role, PrivilegeType.REWARDTASK1) ? MORE : 0)
  return {
    list: [...offers.tasks, ...outOf(role).tasks],
    freeRefresh: Math.max(0, free - offers.refreshes),
    refreshCost: REFRESH_COST,
  }
}

/** The heroes as asked for: each camp names one of its own, and one has the star. */
function fits(tid: number, heroes: HeroRecord[]): boolean {
  // Repeats in `camps` count: '1#1#3' asks for two heroes of camp 1 and one of camp 3. The hero
  // with the star may be one of these.
  const { heroNum, camps, star } = rowOf('REWARDTASK_DATA', tid)!,
    rows = heroes.map(({ tid }) => rowOf('HERO', tid)!),
    asked = camps.split('#').filter(Boolean).map(Number),
    isThere = (camp: number) => rows.filter(row => row.camp === camp).length >= asked.filter(other => other === camp).length
  return new Set(heroes).size === heroNum && heroes.length === heroNum && asked.every(isThere) && rows.some(row => row.star >= star)
}

const isFinished = ({ endTime }: RewardTask) => now() >= endTime

/** Takes errands off the list and answers what they bring. */
function settle(player: Player, tasks: RewardTask[]) {
  const out = outOf(player.role)
  // Compares by identity, so callers must pass the stored objects, not copies.
  out.tasks = out.tasks.filter(task => !tasks.includes(task))
  player.changed('counted', { kind: Kind.BOUNTY, num: tasks.length })
  return rewardOf(player, tasks.map(({ tid }) => rowOf('REWARDTASK_DATA', tid)!.prize).join('#'))
}

/** Errands for heroes. Who is out still fights, but goes on no other. */
export const rewardTask: Feature = {
  shows: { [RewardTaskMsg.REWARDTASK_DATA_REC]: ({ role }) => tasksOf(role) },
  answers: {
    [RewardTaskMsg.REWARDTASK_DATA_ASK]: player => player.tell(RewardTaskMsg.REWARDTASK_DATA_REC),

    [RewardTaskMsg.REWARDTASK_REFRESH_ASK](player) {
      const offers = offersOf(player.role)
      if (tasksOf(player.role).freeRefresh) offers.refreshes++
      else if (!pay(player, REFRESH_COST)) return
      // Changes the stored object in place, so `refreshes` survives, and `offered` at 0 makes the
      // next tasksOf draw a full set. Errands under way stay.
      Object.assign(offers, { offered: 0, tasks: [] })
      player.send(RewardTaskMsg.REWARDTASK_REFRESH_REC, tasksOf(player.role))
    },

    [RewardTaskMsg.REWARDTASK_GET_ASK](player, { _idHex, heros }) {
      const { role } = player,
        offers = offersOf(role),
        offered = offers.tasks.find(task => task._idHex === _idHex),
        out = outOf(role).tasks,
        free = (itemsOf(role, ItemType.HERO) as HeroRecord[]).filter(hero => !out.some(task => task.heros.includes(hero._idHex))),
        team = heros.flatMap(id => free.find(hero => hero._idHex === id) ?? [])
      // a refresh was on its way
      if (!offered) return void refuse(player, '任务已刷新')
      // Ids of unknown heroes, or of heroes already out, were dropped from the team, which then is
      // shorter than the request. This check comes before paying, so a rejected team costs
      // nothing.
      if (team.length !== heros.length || !fits(offered.tid, team)) return
      const { time, cost } = rowOf('REWARDTASK_DATA', offered.tid)!
      if (!pay(player, `0:${M2}:${cost}`)) return
      const task: RewardTask = { ...offered, state: 1, heros, endTime: now() + time * 1000 }
      offers.tasks = offers.tasks.filter(other => other !== offered)
      out.push(task)
      player.send(RewardTaskMsg.REWARDTASK_GET_REC, { task })
      player.send(RewardTaskMsg.REWARDTASK_M2_REC, { m2: owned(role, ItemType.WEALTH, M2) })
    },

    [RewardTaskMsg.REWARDTASK_PRIZE_ASK](player, { _idHex, quick }) {
      const task = outOf(player.role).tasks.find(task => task._idHex === _idHex)
      if (!task) return
      // Payment is tried only for an unfinished errand with `quick` set; a finished one costs
      // nothing either way.
      if (!isFinished(task) && !(quick && pay(player, `0:1:${rowOf('REWARDTASK_DATA', task.tid)!.quickCost}`))) return
      player.send(RewardTaskMsg.REWARDTASK_PRIZE_REC, { _idHex, reward: settle(player, [task]) })
    },

    [RewardTaskMsg.REWARDTASK_ALLPRIZE_ASK](player) {
      const tasks = outOf(player.role).tasks.filter(isFinished),
        ids = tasks.map(({ _idHex }) => _idHex)
      if (ids.length) player.send(RewardTaskMsg.REWARDTASK_ALLPRIZE_REC, { ids, reward: settle(player, tasks) })
    },
  },

  commands: {
    冒险: {
      errands: {
        name: '悬赏',
        desc: '完成进行中的悬赏任务',
        run({ role }) {
          // The minimum keeps an end that has already passed. The prize still has to be asked for.
          for (const task of outOf(role).tasks) task.endTime = Math.min(task.endTime, now())
        },
      },
    },
  },
}
