import {
  type ActionEntry,
  AttrChangeReason,
  BattleActionType,
  BattleResultType,
  type BattleScript,
  BattleSourceId,
  type HeroEntry,
  type ResultEntry,
} from '../../../src/protocol'
import { samples } from '../../templates'
import { lineUp } from '../../templates/battle'
import { artifactSkillId } from '../../templates/skill'
import { attrOf, FightRecord, HP } from './FightRecord'
import { enter, finish } from './script'
import { troop } from './sides'

/** 灰牙 wears the shape of a wolf. */
const left = troop(lineUp('石岳 - 青岚 - 灰牙 - 鹿鸣 - 霜见'), { name: '云中客', level: 120, artifact: 1, skins: { 5: 2006 } })
const right = troop(lineUp('炎魁 - 云将军 - 幽烬 - 瘴婆 - 空尘'), { name: '魔窟守军', level: 120, artifact: 2 })

const buff = (name: string) => samples.BUFF!.find(row => row.name === name)!.id

/** A fight without luck that holds everything a script can hold: all kinds of steps, attacks, moves, buffs and results. */
export function showcase(): BattleScript {
  const record = new FightRecord([enter(left, 1), enter(right, 2)]),
    hero = (pid: number) => record.heros.find(other => other.pid === pid)!,
    /** Takes a share of the full health. */
    hurt = (pid: number, share: number, reason?: number, crit?: boolean) =>
      record.hurt(hero(pid), attrOf(hero(pid), HP) * share, reason, crit),
    heal = (pid: number, share: number, reason?: number) => record.heal(hero(pid), attrOf(hero(pid), HP) * share, reason),
    add = (pid: number, name: string, rounds?: number) => record.addBuff(hero(pid), buff(name), rounds),
    held = (pid: number, name: string) => hero(pid).buff.list.find(({ tid }) => tid === buff(name))!
  /** The plain attack (0) or the active skill (1) of a hero, and its way back. */
  const skill = (pid: number, place: number, targets: [pid: number, results: ResultEntry[]][], more: Partial<ActionEntry> = {}) => {
    const targetList = targets.map(([pid, resultList]) => ({ pid, resultList }))
    record.step({ type: BattleActionType.SKILL_ACTIVE, pid, tid: skillOf(hero(pid), place), targetList, ...more })
    record.step({ type: BattleActionType.BACK, pid })
  }

  // plain attacks, by hand and with bullets
  record.beginRound()
  skill(3, 0, [[13, hurt(13, 0.2)]])
  skill(11, 0, [[1, hurt(1, 0.15)]])
  skill(5, 0, [[15, hurt(15, 0.2, undefined, true)]])
  skill(17, 0, [[7, hurt(7, 0.2)]])
  skill(1, 0, [[11, [...hurt(11, 0.1), heal(1, 0.05, AttrChangeReason.SUCK)]]])
  skill(15, 0, [[9, [{ type: BattleResultType.AIM, pid: 9 }, ...hurt(9, 0.15), ...hurt(15, 0.05, AttrChangeReason.REBOUND)]]])

  // the active skills of the left side: into a line, beside the target, bullets, on every target
  record.beginRound()
  skill(3, 1, [[13, [...hurt(13, 0.3, undefined, true), add(13, '流血')]]])
  skill(1, 1, [
    [11, [...hurt(11, 0.2), add(11, '嘲讽')]],
    [13, hurt(13, 0.1)],
  ])
  skill(5, 1, [
    [15, [...hurt(15, 0.2), { type: BattleResultType.BUFF_ADD_FAIL, pid: 15, buffTid: buff('眩晕') }]],
    [17, hurt(17, 0.2)],
    [19, hurt(19, 0.2)],
  ])
  skill(9, 1, [
    [11, [...hurt(11, 0.15), add(11, '冰冻', 1)]],
    [17, [...hurt(17, 0.15), add(17, '冰冻', 1)]],
  ])
  skill(
    7,
    1,
    [1, 3, 5].map(pid => [pid, [heal(pid, 0.2), add(pid, '护盾', 0)]]),
  )

  // artifacts, the active skills of the right side, and what lies over a whole side
  record.beginRound()
  for (const [pid, foes] of [
    [10, [11, 13, 15, 17, 19]],
    [20, [1, 3, 5, 7, 9]],
  ] as const) {
    const targetList = foes.map(foe => ({ pid: foe, resultList: hurt(foe, 0.08) })),
      { tid } = record.teams[pid / 10 - 1].artifact!
    record.step({ type: BattleActionType.SKILL_ACTIVE, pid, tid: artifactSkillId(tid), targetList })
  }
  skill(
    15,
    1,
    [1, 3, 5, 7, 9].map(pid => [pid, [...hurt(pid, 0.12), add(pid, '灼烧')]]),
  )
  skill(
    17,
    1,
    [3, 9].map(pid => [pid, [...hurt(pid, 0.12), add(pid, '中毒')]]),
  )
  skill(
    19,
    1,
    [1, 5].map(pid => [pid, [...hurt(pid, 0.15), add(pid, '眩晕', 1)]]),
  )
  record.step({
    type: BattleActionType.SKILL_POSITIVE,
    pid: 7,
    tid: skillOf(hero(7), 2),
    noneTargetResultList: [add(1, '斗志'), add(3, '斗志'), add(7, '洞察'), add(9, '反伤')],
  })
  skill(13, 0, [[9, hurt(9, 0.05)]])

  // what rounds do by themselves, and a hero that strikes its own side
  record.beginRound()
  record.step({
    type: BattleActionType.TIME,
    pid: BattleSourceId.TIME,
    resultList: [...hurt(3, 0.05, AttrChangeReason.BUFF), ...hurt(13, 0.05, AttrChangeReason.BUFF)],
  })
  record.step({
    type: BattleActionType.BUFF,
    pid: BattleSourceId.BUFF,
    resultList: [11, 17].map(pid => ({ type: BattleResultType.BUFF_REMOVE, pid, buffPid: held(pid, '冰冻').pid })),
  })
  record.step({
    type: BattleActionType.BUFF_ANNOUNCE,
    pid: 1,
    resultList: [{ type: BattleResultType.BUFF_ANNOUNCE, pid: 1, buffTid: buff('眩晕') }],
  })
  skill(11, 0, [[15, hurt(15, 0.1)]], { type: BattleActionType.SKILL_CHAOS })
  // somebody falls while others are still struck
  skill(3, 1, [[13, [...hurt(13, 1), { type: BattleResultType.ATTR_CHANGE, pid: 13, attrType: HP, attrValue: -100, reason: 3 }]]])
  skill(17, 1, [
    [7, hurt(7, 2)],
    [5, [...hurt(5, 0.1, AttrChangeReason.BUFF_SHARE_HURT), ...hurt(17, 0.03, AttrChangeReason.STRIKE_BACK)]],
  ])

  // the fallen come back, each in a way of its own; then the right side falls
  record.beginRound()
  skill(9, 0, [[11, hurt(11, 0.1)]], { noneTargetResultList: [{ type: BattleResultType.RESURRECT, pid: 7, hpCur: 9000 }] })
  skill(19, 0, [[1, hurt(1, 0.05)]], { noneTargetResultList: [heal(13, 0.4, AttrChangeReason.SKILL_RESURRECT)] })
  skill(
    1,
    1,
    [11, 13].map(pid => [pid, hurt(pid, 2, undefined, true)]),
  )
  skill(
    5,
    1,
    [15, 17, 19].map(pid => [pid, hurt(pid, 2)]),
  )
  return finish(record, left, right)
}

const skillOf = ({ heroTid }: HeroEntry, place: number) => Number(samples.HERO!.find(row => row.id === heroTid)!.skill.split('#')[place])
