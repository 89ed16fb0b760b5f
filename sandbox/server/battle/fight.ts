import {
  type ActionEntry,
  AttrChangeReason,
  BattleActionType,
  BattleResultType,
  type BattleScript,
  BattleSourceId,
  type BattleStory,
  type HeroEntry,
  type ResultEntry,
  type TeamEntry,
} from '../../../src/protocol'
import { samples } from '../../templates'
import { ring } from '../../templates/battle'
import { rowOf } from '../../templates/rows'
import { artifactSkillId, HELPING } from '../../templates/skill'
import { ATK, attrOf, DEF, FightRecord, HP, HP_CUR, isAlive, SPD, skillRow } from './FightRecord'
import { blowOf, careOf, holdOf } from './odds'
import { enter, finish, ROUND_MAX } from './script'
import type { Side } from './sides'

/** Buffs that hurt every round, and those that keep a hero from acting. */
const WOUNDS = [16, 17, 19],
  BONDS = [15, 20, 21, 24]
/** Artifacts act every third round. */
const ARTIFACT_ROUNDS = 3
/** How many a skill for several strikes or heals. */
const MOST_TARGETS = 3
/** Blows grow from round to round, and healing has ended by the sixth: no fight lasts. */
const forceOf = (round: number) => 3 * (1 + (round - 1) / 5),
  healingOf = (round: number) => Math.max(0, 1 - (round - 1) / 5)
/** How much harder a hero strikes those who fear its camp: the line-up screen tells of 25 % more damage and of 20 % in hitting, which counts half as in any blow. */
const FEARED = 1.25 * 1.1

type Skill = NonNullable<ReturnType<typeof skillRow>>

/** Lets two sides fight: the faster strikes first, active skills come every few rounds, one hero a side is brought back. */
export function makeFight(a: Side, b: Side, story?: BattleStory, roundMax = ROUND_MAX): BattleScript {
  const record = new FightRecord([enter(a, 1), enter(b, 2)]),
    revived = new Set<number>()
  while (record.round < roundMax && record.teams.every(isStanding)) {
    record.beginRound()
    endBuffs(record)
    sufferWounds(record)
    for (const team of record.teams) strikeByArtifact(record, team)
    const bySpeed = record.heros.sort((x, y) => attrOf(y, SPD) - attrOf(x, SPD))
    for (const hero of bySpeed) if (isAlive(hero) && record.teams.every(isStanding)) act(record, hero, revived)
  }
  return finish(record, a, b, story, roundMax)
}

/** A fight of which is known who has won it, however weak he is. @param winner 0 for the first side, 1 for the second */
export function wonBy(a: Side, b: Side, story?: BattleStory, winner: 0 | 1 = 0): BattleScript {
  for (let boost = 0; ; boost = boost * 2 + 50) {
    const play = winner ? makeFight(a, { ...b, boost }, story) : makeFight({ ...a, boost }, b, story)
    if (play.winner === winner + 1) return play
  }
}

const isStanding = ({ heros }: TeamEntry) => heros.some(isAlive)
const enemiesOf = ({ teams }: FightRecord, team: number) => teams[2 - team].heros.filter(isAlive)

function endBuffs(record: FightRecord) {
  const resultList = record.heros.flatMap(({ pid, buff }) =>
    buff.list
      .filter(({ roundRemove }) => roundRemove === record.round)
      .map(({ pid: buffPid }) => ({ type: BattleResultType.BUFF_REMOVE, pid, buffPid }) as const),
  )
  if (resultList.length) record.step({ type: BattleActionType.BUFF, pid: BattleSourceId.BUFF, resultList })
}

function sufferWounds(record: FightRecord) {
  const wounded = record.heros.filter(hero => isAlive(hero) && hero.buff.list.some(({ tid }) => WOUNDS.includes(tid))),
    resultList = wounded.flatMap(hero => record.hurt(hero, share(record, hero, 0.05), AttrChangeReason.BUFF))
  if (resultList.length) record.step({ type: BattleActionType.TIME, pid: BattleSourceId.TIME, resultList })
}

/** A share of a hero's health, as far as the other side is strong enough: bosses would fall by it alone. */
function share({ teams }: FightRecord, hero: HeroEntry, part: number): number {
  const strongest = Math.max(...teams[2 - hero.team].heros.map(enemy => attrOf(enemy, ATK)))
  return Math.min(attrOf(hero, HP) * part, strongest * part * 20)
}

function strikeByArtifact(record: FightRecord, { team, artifact }: TeamEntry) {
  const enemies = enemiesOf(record, team)
  if (!artifact || record.round % ARTIFACT_ROUNDS || !enemies.length) return
  record.step({
    type: BattleActionType.SKILL_ACTIVE,
    pid: artifact.pid,
    tid: artifactSkillId(artifact.tid),
    targetList: enemies.map(hero => ({ pid: hero.pid, resultList: record.hurt(hero, share(record, hero, 0.12)) })),
  })
}

function act(record: FightRecord, hero: HeroEntry, revived: Set<number>) {
  const { pid } = hero,
    bond = hero.buff.list.find(({ tid }) => BONDS.includes(tid))
  if (bond) {
    const resultList: ResultEntry[] = [{ type: BattleResultType.BUFF_ANNOUNCE, pid, buffTid: bond.tid }]
    return record.step({ type: BattleActionType.BUFF_ANNOUNCE, pid, resultList })
  }
  const skill = chooseSkill(hero, record.round),
    // skills after which nobody reels are for friends
    isKind = skill.type === 1 && !skill.beatenMotion
  const action: ActionEntry = { type: BattleActionType.SKILL_ACTIVE, pid, tid: skill.id }
  record.step({ ...action, ...(isKind ? help(record, hero, skill, revived) : strike(record, hero, skill)) })
  record.step({ type: BattleActionType.BACK, pid })
}

/** Great skills don't all come in one round. */
function chooseSkill({ heroTid, pos, team }: HeroEntry, round: number): Skill {
  const ids = samples.HERO!.find(row => row.id === heroTid)!.skill.split('#'),
    [plain, active] = ids.map(id => skillRow(Number(id))!)
  const since = round - active.unlockRound - ((pos + team) % 3)
  return since >= 0 && since % active.cdRound === 0 ? active : plain
}

function strike(record: FightRecord, hero: HeroEntry, skill: Skill): Partial<ActionEntry> {
  const isGreat = skill.type === 1,
    count = isGreat && skill.attackType ? MOST_TARGETS : 1,
    power = (forceOf(record.round) * (isGreat ? 2.6 : 1)) / Math.sqrt(count),
    buff = Number(skill.showBuff),
    harms = buff > HELPING
  const targetList = nearest(enemiesOf(record, hero.team), hero)
    .slice(0, count)
    .map(target => {
      const { crit, force } = blowOf(hero, target),
        amount =
          ((attrOf(hero, ATK) ** 2 * power) / (attrOf(hero, ATK) + attrOf(target, DEF))) *
          (0.9 + Math.random() * 0.2) *
          force *
          (fears(target, hero) ? FEARED : 1),
        resultList = record.hurt(target, amount, AttrChangeReason.SKILL_HURT, crit)
      const falls = resultList.some(({ type }) => type === BattleResultType.DEAD)
      if (harms && !falls) resultList.push(harm(record, hero, target, buff))
      return { pid: target.pid, resultList }
    })
  return { targetList, noneTargetResultList: buff && !harms ? [record.addBuff(hero, buff)] : undefined }
}

function harm(record: FightRecord, by: HeroEntry, to: HeroEntry, buffTid: number): ResultEntry {
  const rounds = holdOf(by, to)
  return rounds ? record.addBuff(to, buffTid, rounds) : { type: BattleResultType.BUFF_ADD_FAIL, pid: to.pid, buffTid }
}

const campOf = ({ heroTid }: HeroEntry) => rowOf('HERO', heroTid)!.camp
const fears = (hero: HeroEntry, other: HeroEntry) => ring[campOf(hero) - 1]?.[0] === campOf(other)

/** First those in the same line, from the front. */
function nearest(heros: HeroEntry[], { pos }: HeroEntry): HeroEntry[] {
  const distance = (other: HeroEntry) => Math.abs(((other.pos - 1) % 3) - ((pos - 1) % 3)) * 2 + Math.floor((other.pos - 1) / 3) * 3
  return heros.toSorted((a, b) => distance(a) - distance(b))
}

/** Heals the weakest, or brings back one who has fallen. */
function help(record: FightRecord, healer: HeroEntry, skill: Skill, revived: Set<number>): Partial<ActionEntry> {
  const { team } = healer,
    { heros } = record.teams[team - 1],
    fallen = heros.find(hero => !isAlive(hero)),
    weakest = heros.filter(isAlive).sort((a, b) => attrOf(a, HP_CUR) / attrOf(a, HP) - attrOf(b, HP_CUR) / attrOf(b, HP))
  const targetList = weakest.slice(0, MOST_TARGETS).map(hero => {
    const amount = share(record, hero, 0.2) * healingOf(record.round) * careOf(healer, hero)
    return { pid: hero.pid, resultList: [record.heal(hero, amount), record.addBuff(hero, Number(skill.showBuff))] }
  })
  if (!fallen || revived.has(team)) return { targetList }
  revived.add(team)
  const back: ResultEntry = { type: BattleResultType.RESURRECT, pid: fallen.pid, hpCur: Math.round(attrOf(fallen, HP) / 2) }
  return { targetList, noneTargetResultList: [back] }
}
