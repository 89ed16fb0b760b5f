import {
  type ActionEntry,
  AttrChangeReason,
  BattleActionType,
  BattleResultType,
  type BuffEntry,
  type HeroEntry,
  type ResultEntry,
  type RoundEntry,
  type StateEntry,
  type TeamEntry,
} from '../../../src/protocol'
import { samples } from '../../templates'
import { durationOf, LEAD, LIFE_CHANGE, timeToResults } from './duration'

/** The attributes that fights are about: present and full health, speed, attack, defence. */
export const HP_CUR = 0,
  HP = 1,
  SPD = 2,
  ATK = 3,
  DEF = 4

/** Kinds of buffs that take blows. */
const SHIELDS = [32, 33]
export const skillRow = (id: number | undefined) => samples.SKILL!.find(row => row.id === id)
const buffRow = (id: number) => samples.BUFF!.find(row => row.id === id)
/** What a hero lacks counts as nothing. */
export const attrOf = (hero: HeroEntry, attr: number) => hero.attr.self!.raw[attr] ?? 0
export const isAlive = (hero: HeroEntry) => attrOf(hero, HP_CUR) > 0

/** Writes a fight down while it happens, so that it can be shown, from any of its rounds on. */
export class FightRecord {
  readonly rounds: RoundEntry[] = []
  /** What each hero and artifact has done, by `pid`. */
  readonly performance: Record<number, { damage: number; heal: number }> = {}
  private at = 0
  private lastSkill?: ReturnType<typeof skillRow>
  /** When the last death or return to life is over. */
  private changedAt = 0
  private buffs = 0

  constructor(readonly teams: [TeamEntry, TeamEntry]) {}

  get heros(): HeroEntry[] {
    return this.teams.flatMap(team => team.heros)
  }

  /** The present round, counted from 1. */
  get round(): number {
    return this.rounds.length
  }

  beginRound(): void {
    this.rounds.push({ ...this.state(), actions: [] })
    this.at ||= LEAD
  }

  /** Both teams as they are now. */
  state(): StateEntry {
    return structuredClone({ at: Math.round(this.at), teams: this.teams })
  }

  /** Lets something happen. */
  step(action: ActionEntry): void {
    const { resultList = [], noneTargetResultList = [], targetList = [], pid, type } = action,
      results = [...resultList, ...noneTargetResultList, ...targetList.flatMap(target => target.resultList)],
      skill = skillRow(action.tid)
    for (const result of results) this.apply(result, pid)
    this.rounds.at(-1)!.actions.push(action)
    const changes = results.some(result => result.type === BattleResultType.DEAD || result.type === BattleResultType.RESURRECT)
    if (changes) this.changedAt = this.at + (skill ? timeToResults(skill) : 0) + LIFE_CHANGE
    this.at += durationOf(action, skill, this.lastSkill)
    if (type === BattleActionType.BACK) this.at = Math.max(this.at, this.changedAt)
    this.lastSkill = type === BattleActionType.BACK ? undefined : (skill ?? this.lastSkill)
  }

  /** What a blow does to a hero: shields take it first. */
  hurt(hero: HeroEntry, amount: number, reason: number = AttrChangeReason.SKILL_HURT, crit?: boolean): ResultEntry[] {
    const { pid } = hero,
      results: ResultEntry[] = []
    let left = Math.round(amount)
    for (const buff of hero.buff.list.filter(({ tid }) => SHIELDS.includes(buffRow(tid)!.type))) {
      const hp = Math.max(0, buff.hp! - left)
      left -= buff.hp! - hp
      results.push({ type: BattleResultType.BUFF_UPDATE, pid, buff: { ...buff, hp } })
      if (!hp) results.push({ type: BattleResultType.BUFF_REMOVE, pid, buffPid: buff.pid })
    }
    if (!left) return results
    results.push({ type: BattleResultType.ATTR_CHANGE, pid, attrType: HP_CUR, attrValue: -left, reason, crit })
    return attrOf(hero, HP_CUR) > left ? results : [...results, ...this.die(hero)]
  }

  /** The buffs of the dead end. */
  die({ pid, buff }: HeroEntry): ResultEntry[] {
    return [
      ...buff.list.map(({ pid: buffPid }) => ({ type: BattleResultType.BUFF_REMOVE, pid, buffPid }) as const),
      { type: BattleResultType.DEAD, pid },
    ]
  }

  heal({ pid }: HeroEntry, amount: number, reason: number = AttrChangeReason.SKILL_HEAL): ResultEntry {
    return { type: BattleResultType.ATTR_CHANGE, pid, attrType: HP_CUR, attrValue: Math.round(amount), reason }
  }

  /** @param rounds 0 for a buff that lasts */
  addBuff({ pid, attr }: HeroEntry, tid: number, rounds = 2): ResultEntry {
    const buff: BuffEntry = { pid: ++this.buffs, tid, roundRemove: rounds && this.round + rounds }
    if (SHIELDS.includes(buffRow(tid)!.type)) buff.hp = Math.round(attr.self!.raw[HP] * 0.2)
    return { type: BattleResultType.BUFF_ADD, pid, buff }
  }

  private apply(result: ResultEntry, by: number) {
    const hero = this.heros.find(({ pid }) => pid === result.pid)!,
      { raw } = hero.attr.self!,
      { buff } = hero
    if (result.type === BattleResultType.ATTR_CHANGE) {
      raw[result.attrType] += result.attrValue
      raw[HP_CUR] = Math.max(0, Math.min(raw[HP_CUR], raw[HP]))
      if (result.attrType === HP_CUR) this.count(by, result.attrValue)
    }
    if (result.type === BattleResultType.DEAD) raw[HP_CUR] = 0
    if (result.type === BattleResultType.RESURRECT) raw[HP_CUR] = result.hpCur
    if (result.type === BattleResultType.BUFF_ADD) buff.list.push(result.buff)
    if (result.type === BattleResultType.BUFF_UPDATE) buff.list = buff.list.map(old => (old.pid === result.buff.pid ? result.buff : old))
    if (result.type === BattleResultType.BUFF_REMOVE) buff.list = buff.list.filter(({ pid }) => pid !== result.buffPid)
  }

  private count(pid: number, change: number) {
    const done = (this.performance[pid] ??= { damage: 0, heal: 0 })
    if (change < 0) done.damage -= change
    else done.heal += change
  }
}
