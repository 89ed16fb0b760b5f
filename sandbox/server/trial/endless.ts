import { EndlessMsg, type Run } from '../../../src/protocol'
import { FuncId } from '../../../src/protocol/FuncId'
import { endless as tables } from '../../templates/endless'
import { rowOf } from '../../templates/rows'
import { some } from '../chance'
import { times } from '../bag/bag'
import { dropFight, rewardOf, startFight, unfinished } from '../battle/fights'
import { hpLeft } from '../battle/script'
import { monsters, type Side, sideOf } from '../battle/sides'
import { now } from '../clock'
import { guestsOf, hired } from '../friend/friend'
import { ranking, type Somebody } from '../people'
import { thisWeek } from '../offer/periods'
import type { Feature, Player } from '../Player'
import { contest } from '../arena/season'
import { keep, keepDaily, type Role } from '../Store'
import { reward } from '../system'

const funcId = FuncId.ENDLESS
/** Blessings to choose from, and ms until the first of them is taken. */
const OPTIONS = 3,
  PATIENCE = 60_000
const blessings = {
  strengthen: tables.ENDLESS_BUFF.filter(({ boost }) => boost),
  heal: tables.ENDLESS_BUFF.filter(({ heal }) => heal),
  revive: tables.ENDLESS_BUFF.filter(({ revive }) => revive),
}
/** Each day begins so far below the highest stage. */
const BACK = 20

interface Challenge extends Run {
  /** Who has set out. */
  team: string[]
}
/** A run goes on whatever happens to screen or connection. */
const keptOf = keep('endless', () => ({ top: 0, gotFirst: 0, run: undefined as Challenge | undefined }))
const dayOf = keepDaily('endlessDay', () => ({ start: 0, passed: 0, begun: false }))

function today(role: Role) {
  const day = dayOf(role)
  day.start ||= Math.max(1, keptOf(role).top - BACK)
  return day
}

/** The highest stage that somebody has cleared. */
export const topStage = (who: Somebody) => ('fighters' in who ? who.stage : keptOf(who).top)

contest({
  title: '无尽试炼排行榜奖励',
  due: ({ role }) => thisWeek(role)!.since,
  placeOf: player => ranking(topStage, player, 0).myRank + 1,
  tiers: tables.ENDLESS_RANK_RWD,
})

/** Those who have set out and are still there, as hurt as they are. */
function sideIn(player: Player, { team, hp }: Challenge): Side {
  const side = sideOf(player.role, funcId, guestsOf(player, funcId)),
    heros = side.heros.flatMap(entry => (team.includes(entry.hero._idHex) ? { ...entry, hp: hp[entry.hero._idHex] ?? 1 } : []))
  return { ...side, heros }
}

/** Life for the fallen and healing for the wounded, once each and only where there are some; else different kinds of strength. */
function offer(player: Player, run: Challenge) {
  const health = sideIn(player, run).heros.map(({ hp = 1 }) => hp),
    { strengthen, heal, revive } = blessings,
    aid = [...(health.includes(0) ? some(revive, 1) : []), ...(health.some(hp => hp > 0 && hp < 1) ? some(heal, 1) : [])]
  run.options = [...some(strengthen, OPTIONS - aid.length), ...aid].map(({ id }) => id)
  run.until = now() + PATIENCE
}

/** Takes a blessing: it works at once and to the end of the run. */
function bless(player: Player, run: Challenge, id: number) {
  const { boost, heal, revive } = rowOf('ENDLESS_BUFF', id)!,
    fallen = sideIn(player, run).heros.filter(({ hp }) => !hp)
  const [type, share] = boost.split(':').map(Number)
  if (share) run.boost[type] = (run.boost[type] ?? 0) + share
  for (const idHex in run.hp) if (run.hp[idHex]) run.hp[idHex] = Math.min(1, run.hp[idHex] + heal / 100)
  for (const { hero } of fallen.slice(0, revive)) delete run.hp[hero._idHex]
  run.options = run.until = undefined
}

/** Ends a run, and pays what it has gathered. */
function quit(player: Player, { rwd }: Run) {
  keptOf(player.role).run = undefined
  dropFight(player.role, funcId)
  if (rwd) reward(player, rwd)
  player.send(EndlessMsg.QUIT_CHALLENGE_REC)
}

/** Sends those who set out and still stand into the run's next stage. Where nobody is left of them, the run is over. */
function fight(player: Player, run: Challenge) {
  const { role } = player,
    { stage, boost } = run,
    row = rowOf('ENDLESS', stage)!,
    side = sideIn(player, run),
    own = { ...side, boost, heros: side.heros.filter(({ hp }) => hp) },
    foe = monsters(row.battleId, { name: `第${stage}关` })
  if (!own.heros.length) return quit(player, run)
  startFight(player, { funcId, combat: stage, own, foe, script: EndlessMsg.BATTLE_REC }, (player, { won, play }) => {
    const kept = keptOf(role)
    Object.assign(run.hp, hpLeft(play, 'a'))
    if (!won || !rowOf('ENDLESS', stage + 1)) {
      const reward = rewardOf(player, won ? gathered(run, row.rwd) : run.rwd)
      if (won) pass(player, stage)
      kept.run = undefined
      return [EndlessMsg.RESULT_REC, { funcId, win: won, reward }]
    }
    run.rwd = gathered(run, row.rwd)
    run.stage++
    offer(player, run)
    pass(player, stage)
    return [EndlessMsg.RESULT_REC, { funcId, win: true, reward: { items: [] }, run }]
  })
}

const gathered = ({ rwd }: Run, more: string) => times([rwd, more].join('#'), 1)

function pass(player: Player, stage: number) {
  const kept = keptOf(player.role)
  today(player.role).passed++
  kept.top = Math.max(kept.top, stage)
  player.changed('cleared', { funcId, floor: stage })
}

export const endless: Feature = {
  shows: {
    [EndlessMsg.DATA_REC](player) {
      const { top, gotFirst, run } = keptOf(player.role),
        { start, passed, begun } = today(player.role)
      return { data: { top, gotFirst, start, passed, begun, run, hired: hired(player, funcId)[0] } }
    },
  },

  answers: {
    [EndlessMsg.DATA_REQ]: player => player.tell(EndlessMsg.DATA_REC),

    [EndlessMsg.CHALLENGE_REQ](player) {
      const kept = keptOf(player.role),
        { start, passed } = today(player.role),
        team = sideOf(player.role, funcId, guestsOf(player, funcId)).heros.map(({ hero }) => hero._idHex)
      if (kept.run || !team.length || !rowOf('ENDLESS', start + passed)) return
      const run = { stage: start + passed, rwd: '', boost: {}, hp: {}, team }
      offer(player, run)
      kept.run = run
      today(player.role).begun = true
      player.send(EndlessMsg.CHALLENGE_REC, { run })
      player.send(EndlessMsg.GET_BUFFS_REC, { run })
    },

    /** Tells whatever waits once more. A choice whose time is up is made for the player. */
    [EndlessMsg.GET_BUFFS_REQ](player) {
      const { run } = keptOf(player.role)
      if (!run) return player.tell(EndlessMsg.DATA_REC)
      if (run.options && now() < run.until!) return player.send(EndlessMsg.GET_BUFFS_REC, { run })
      const play = unfinished(player.role, funcId)
      if (!run.options && play) return player.send(EndlessMsg.BATTLE_REC, { funcId, play })
      if (run.options) bless(player, run, run.options[0])
      fight(player, run)
    },

    [EndlessMsg.BATTLE_REQ](player, { stage, buff }) {
      const { run } = keptOf(player.role)
      if (run?.stage !== stage || !run.options?.includes(buff)) return
      bless(player, run, buff)
      fight(player, run)
    },

    [EndlessMsg.QUIT_CHALLENGE_REQ](player) {
      const { run } = keptOf(player.role)
      if (run) quit(player, run)
    },

    [EndlessMsg.GET_FIRST_RWD_REQ](player) {
      const kept = keptOf(player.role),
        next = tables.ENDLESS.find(({ id, firstRwd }) => firstRwd && id > kept.gotFirst)
      if (!next || next.id > kept.top) return
      kept.gotFirst = next.id
      reward(player, next.firstRwd)
      player.send(EndlessMsg.GET_FIRST_RWD_REC, { stage: next.id })
    },
  },

  commands: {
    关卡: {
      stages: {
        name: '无尽',
        desc: '无尽试炼已通关的关卡',
        params: ['关卡'],
        run({ role }, [stage]) {
          keptOf(role).top = Number(stage) || 0
          dayOf(role).start = 0
        },
      },
    },
  },
}
