import { type ZoneBoss, ZoneBossMsg } from '../../../src/protocol'
import { FuncId } from '../../../src/protocol/FuncId'
import { boss as tables } from '../../templates/boss'
import { itemString, parse, pay } from '../bag/bag'
import { ATK } from '../battle/FightRecord'
import { rewardOf, startFight } from '../battle/fights'
import { damageIn } from '../battle/script'
import { BOSS_ROUNDS, boss, sideOf } from '../battle/sides'
import { now } from '../clock'
import { sendMail } from '../friend/mail'
import { hasTry, playTimesOf, refusals, takeTry } from './floors'
import { everybody, isOpenTo, ranking, type Somebody } from '../people'
import { daysSince, every, midnight } from '../offer/periods'
import type { Feature, Player } from '../Player'
import { rolesOn } from '../presence'
import { contest } from '../arena/season'
import { keep, type Role } from '../Store'
import { refuse, reward } from '../system'

const funcId = FuncId.ZONE_BOSS,
  { QUANFU_BOSS_LEVEL: line, QUANFU_BOSS_HP_RWD: chestRows, QUANFU_BOSS_HURT_RWD: hurtRows, QUANFU_BOSS_BUFF: buffRows } = tables
const during = every(tables.QUANFU_BOSS_BASE[0].days),
  DAY = 24 * 3600_000
/** What an invented player does in a whole day. His power grows, but a day that is over stays as it was. */
const diligenceOf = (who: Somebody) => ('fighters' in who ? 1.6e7 * ((who.cups - 900) / 1000) ** 4 : 0)
/** So much damage brings 100 coins. */
const HURT_A_COIN = 5000
/** Ms from one stroke of the invented to the next: whoever looks meanwhile sees the same. */
const STROKE = 600_000

/** What a role has done on a day. */
interface Deeds {
  hurt: number
  chests: number[]
}
/** The last days on which he was there, by the midnights before. */
const keptOf = keep('zoneBoss', () => ({ days: {} as Record<number, Deeds>, buff: 0, buffTime: 0 }))
function deedsOf(role: Role, day: number): Deeds {
  const kept = keptOf(role)
  if (!kept.days[day]) kept.days = { ...Object.fromEntries(Object.entries(kept.days).slice(-line.length)), [day]: { hurt: 0, chests: [] } }
  return kept.days[day]
}
const today = () => midnight(now())

/** The boss of the day. */
const rowNow = ({ role }: Player) => line[daysSince(during(role)!.since)]

/** What the day has done to its boss so far: the invented strike all day long, from midnight on, until he falls. */
function battleOf(player: Player, day: number) {
  const hurtOf = (role: Role) => keptOf(role).days[day]?.hurt ?? 0,
    byRoles = rolesOn(player).reduce((sum, role) => sum + hurtOf(role), 0),
    byInvented = everybody(player).reduce((sum, who) => sum + diligenceOf(who), 0),
    { health } = line[0],
    strokes = 1 + Math.floor((now() - day) / STROKE),
    part = Math.min(1, (strokes * STROKE) / DAY, Math.max(0, (health - byRoles) / byInvented))
  return {
    hp: Math.max(0, 1 - (byRoles + part * byInvented) / health),
    damageOf(who: Somebody) {
      if (!isOpenTo(who, funcId, day)) return 0
      return 'fighters' in who ? Math.round(part * diligenceOf(who)) : hurtOf(who)
    },
  }
}
const hasFallen = (player: Player, day: number) => !battleOf(player, day).hp

function bosses(player: Player): ZoneBoss[] {
  const { since } = during(player.role)!
  return line.map(({ id }, i) => {
    const day = midnight(since, i),
      isBeHit = day <= today() && hasFallen(player, day)
    return { id, isLock: day > today(), isBeHit, isOver: day < today() && !isBeHit }
  })
}

refusals[funcId] = player => (battleOf(player, today()).hp ? '' : '今日首领已被击败')

/** Whether the boss of the day can still be fought; the player is told if not. */
function canFight(player: Player): boolean {
  const refusal = refusals[funcId](player)
  return refusal ? refuse(player, refusal) : hasTry(player, funcId)
}

/** The bonus on attack that still holds, as its level. */
const buffOf = ({ buff, buffTime }: { buff: number; buffTime: number }) => (buffTime > now() ? buff : 0)

function fight(player: Player) {
  const { role } = player,
    { id, name, fightId, health } = rowNow(player),
    { hp } = battleOf(player, today()),
    add = buffRows.find(row => row.id === buffOf(keptOf(role)))?.add ?? 0
  if (!canFight(player)) return
  const own = { ...sideOf(role, funcId), boost: { [ATK]: add } },
    plan = { funcId, combat: id, isFinal: true, own, foe: boss(fightId, name, health, hp), rounds: BOSS_ROUNDS }
  startFight(player, plan, (player, { won, play }) => {
    const hurt = damageIn(play),
      // one that has begun yesterday strikes today's boss
      deeds = deedsOf(role, today()),
      before = deeds.hurt
    takeTry(player, funcId, play.startTime)
    deeds.hurt += hurt
    const steps = hurtRows.filter(step => before < step.hurt && step.hurt <= deeds.hurt)
    if (steps.length) reward(player, steps.map(({ rwd }) => rwd).join('#'))
    const coins = `0:0:${Math.floor(hurt / HURT_A_COIN) * 100}`
    return [ZoneBossMsg.FIGHT_OVER_REC, { funcId, win: won, hurt, reward: rewardOf(player, coins) }]
  })
}

function claim(player: Player, index: number) {
  const row = chestRows[index],
    { chests } = deedsOf(player.role, today())
  if (!row) return
  if (chests.includes(index)) return refuse(player, '奖励已领取')
  if (battleOf(player, today()).hp * 100 > row.hp) return refuse(player, `首领血量降至${row.hp}%时可领取`)
  chests.push(index)
  reward(player, row.rwd)
}

/** Whoever was there on a day, and didn't claim all that its boss has left, finds the rest in his mail. */
function sendLeft(player: Player) {
  const { role } = player
  for (const [day, deeds] of Object.entries(keptOf(role).days)) {
    if (Number(day) >= today() || deeds.chests.length === chestRows.length) continue
    const { hp } = battleOf(player, Number(day)),
      left = chestRows.filter((row, i) => hp * 100 <= row.hp && !deeds.chests.includes(i))
    deeds.chests = [...chestRows.keys()]
    if (!left.length || !isOpenTo(role, funcId)) continue
    const rwd = itemString(parse(left.map(({ rwd }) => rwd).join('#')))
    sendMail(player, { title: '全服BOSS击杀奖励', text: '首领留下的宝箱已为上仙送达，请查收。', rwd })
  }
}

/** The last day before today on which the player has struck a boss who fell. */
const lastFall = (player: Player) =>
  Object.entries(keptOf(player.role).days)
    .flatMap(([day, { hurt }]) => (hurt && Number(day) < today() ? [Number(day)] : []))
    .findLast(day => hasFallen(player, day))

const rankingOf = (player: Player, day: number, limit: number) => ranking(battleOf(player, day).damageOf, player, limit)

contest({
  title: '全服BOSS伤害排行奖励',
  due: player => {
    const day = lastFall(player)
    return day && midnight(day, 1)
  },
  placeOf: player => rankingOf(player, lastFall(player)!, 0).myRank + 1,
  tiers: tables.QUANFU_BOSS_RANK_RWD,
})

/** A boss a day, whom all players of a server wear down together. */
export const zoneBoss: Feature = {
  after: { answered: sendLeft },

  shows: {
    [ZoneBossMsg.DATA_REC]({ role }) {
      const kept = keptOf(role)
      return { data: { endTime: during(role)!.renews!, playTimes: playTimesOf(role, funcId), buff: buffOf(kept), buffTime: kept.buffTime } }
    },
    [ZoneBossMsg.FB_REC](player) {
      const day = today(),
        { hp, damageOf } = battleOf(player, day),
        { hurt, chests } = deedsOf(player.role, day)
      return { data: { bosses: bosses(player), cur: rowNow(player).id, hp, hurt, chests, top: ranking(damageOf, player, 3).list } }
    },
  },

  answers: {
    [ZoneBossMsg.FIGHT_REQ]: player => void fight(player),
    [ZoneBossMsg.GET_HP_RWD_REQ]: (player, { index }) => void claim(player, index),

    /** Each level is dearer, and lets the hour begin anew. */
    [ZoneBossMsg.BUFF_ADD_REQ](player) {
      const kept = keptOf(player.role),
        next = buffRows.find(({ id }) => id === buffOf(kept) + 1)
      if (!canFight(player)) return
      if (!next) return void refuse(player, '攻击加成已达上限')
      if (!pay(player, next.cost)) return
      Object.assign(kept, { buff: next.id, buffTime: now() + next.time * 1000 })
    },

    [ZoneBossMsg.BOSS_HP_REQ]: player => player.send(ZoneBossMsg.BOSS_HP_REC, { id: rowNow(player).id, hp: battleOf(player, today()).hp }),
    [ZoneBossMsg.BOSS_HURT_RANK_REQ]: (player, { limit }) => player.send(ZoneBossMsg.BOSS_HURT_RANK_REC, rankingOf(player, today(), limit)),
  },

  commands: {
    关卡: {
      zoneBoss: {
        name: '首领',
        desc: '全服BOSS还剩的血量，由玩家造成的伤害补足',
        params: ['百分比'],
        run: (player, [percent]) => {
          const deeds = deedsOf(player.role, today()),
            { health } = line[0]
          deeds.hurt = 0
          deeds.hurt = Math.max(0, Math.ceil((battleOf(player, today()).hp - (Number(percent) || 0) / 100) * health))
        },
      },
    },
  },
}
