/*
 * Plays one skill action of the fight: `actionSkillActive` finds out whether a hero or an artifact
 * acts. A hero may be announced, walks to its striking point and strikes, and the skill's
 * `attackType` then picks what follows; an artifact goes straight to its effect. The results are
 * handed to `BattleShow` after their own delay or as each bullet lands, and the same object is
 * told when the next action may begin. Paths that cannot be acted out report the trouble and still
 * hand over, so that the fight does not stall.
 */
import { GlobalConfig } from '../../../frame/GlobalConfig'
import { MathUtil } from '../../../frame/util/MathUtil'
import { BattleActionType, BattleTiming } from '../../../protocol'
import type { Row } from '../../../protocol/tables'
import type { BattleShow } from '../BattleShow'
import { type BattleAction, type BattleTarget, isSkill } from '../script/BattleAction'
import { skinnedSkill } from '../script/skinnedSkill'
import type { BattleActor } from '../stage/BattleActor'
import type { BattleArtifactActor } from '../stage/BattleArtifactActor'
import { BattleBullet } from '../stage/BattleBullet'
import { BattleTween } from '../stage/BattleTween'
import type { SceneEffects } from './SceneEffects'
import type { SkillBanner } from './SkillBanner'
import { hitMotionSound, settleSound, skillStartSound } from './skillSounds'
import { getGridPos, getMiddlePos, getOffsetPos, type Point, readPoint, sideOf } from './slots'

/** Ms between what a hero calls out and its move. */
const CALL = 400
/** Ms that the last bullet's blow is left to be seen. */
const AFTER_BULLETS = 300

/** Who attacks, with which skill. */
interface Attack {
  actor: BattleActor
  action: BattleAction
  skill: Row<'SKILL'>
}

/**
 * Shows skills: who moves where, what flies, strikes and sounds, and when the results are seen.
 * Whatever is wrong with a skill, the next step begins exactly once.
 */
export class SkillStaging {
  /** What follows the attack, by the skill's `attackType`. An unknown one is shown like a blow by hand. */
  private readonly attacks: ((attack: Attack) => void)[] = [
    attack => {
      // Put on top of the other heroes, since it now stands close to the one it strikes;
      // `sortActorIndex` restores the usual order.
      this.show.field.raise(attack.actor)
      this.settle(attack)
    },
    attack => {
      // The length of the flight is known only once the bullets are cast, so the wait for the next
      // action starts inside this callback. With a `castDelay` of 200 and a longest flight of 450
      // the next action comes 200 + 450 + 300 = 950 ms after the strike.
      BattleTween.after(attack.skill.castDelay, () => this.show.nextActionAfter(this.castBullet(attack) + AFTER_BULLETS))
      // Only the results without a target are due now; those of each target come with its bullet,
      // so `settle` would bring them twice.
      this.show.resultListHandle(attack.action.noneTargetResultList)
    },
    attack => {
      // Effect and results run on separate delays, both counted from the strike: `castDelay` here,
      // `settleDelay` in `settle`.
      BattleTween.after(attack.skill.castDelay, () => this.castRangeEffect(attack.actor.data.team, attack.action, attack.actor.data.skin))
      this.settle(attack)
    },
    attack => {
      BattleTween.after(attack.skill.castDelay, () => this.castSingeEffect(attack))
      this.settle(attack)
    },
    attack => {
      BattleTween.after(attack.skill.castDelay, () => this.castBullet(attack))
      this.show.resultListHandle(attack.action.noneTargetResultList)
      // Unlike the other kind with bullets, the row's `actionTime` sets the pace here, however
      // long the flight takes.
      this.actionTimeHandle(attack.skill)
    },
  ]

  constructor(
    private readonly show: BattleShow,
    private readonly scene: SceneEffects,
    private readonly banner: SkillBanner,
  ) {}

  actionSkillActive(action: BattleAction) {
    const { actorDic, artifactDic } = this.show.field,
      actor = actorDic[action.pid],
      artifact = artifactDic[action.pid]
    // Nothing would change in the fight, so nothing is acted out and the next action follows
    // directly.
    if (!action.resultList.length) {
      report('是主动技能，但是没结果', action)
      return this.show.showNextAction()
    }
    if (!action.targetList.length) report('是主动技能，但是没目标', action)
    else if (artifact) return this.artifactSkillActive(artifact, action)
    else if (actor && action.tpl) return this.heroSkillActive({ actor, action, skill: action.tpl })
    // Reached without targets, with a `pid` that is not on the field, or for a hero without a
    // skill row: the results still count, though no one is seen to act.
    this.actionResultHandle(action)
    this.show.showNextAction()
  }

  /** Lets everything happen that a step holds, and shows it on those whom a skill has struck. */
  actionResultHandle(action: BattleAction) {
    const { tpl, targetList } = action
    // Only skills divide their results by target; any other step has a single list.
    if (!isSkill(action)) return this.show.resultListHandle(action.resultList)
    this.show.resultListHandle(action.noneTargetResultList)
    for (const target of targetList) this.actionTargetHandle(action, target)
    // whoever hears of a result may end the fight
    if (!tpl || this.show.isOver) return
    if (targetList.length) settleSound(tpl, this.skinOf(action))
    this.scene.shakeEffect(tpl)
  }

  private heroSkillActive(attack: Attack) {
    const { actor, action, skill } = attack
    if (skill.type === 1) this.banner.skillBroadCast(actor, skill)
    // Type 0 moves at once. Type 1 has just put up its banner and waits 400 ms before moving, so
    // that the call can be read.
    if (skill.motion && skill.type === 0) return this.hitMove(attack)
    if (skill.motion && skill.type === 1) {
      skillStartSound(skill)
      return BattleTween.after(CALL, () => this.hitMove(attack))
    }
    if (skill.motion) report('英雄主动技能行为，但技能类型错误', action)
    // Without a motion the hero neither walks nor strikes, and `attackType` plays no part; only
    // the results and the timing remain.
    this.settle(attack)
  }

  private hitMove(attack: Attack) {
    const { actor, skill } = attack,
      point = this.strikePoint(attack),
      strike = () => this.hitMotion(attack)
    if (point) BattleTween.to(actor, { ...point, complete: strike }, BattleTiming.MOVE_TIME)
    else strike()
    // Called in every case: `darkEffect` ignores a phase the skill does not ask for, so at most
    // one of this call and the one in `hitMotion` takes effect.
    this.scene.darkEffect(skill, 1)
  }

  /** Where the hero goes to strike; nothing where it stays. */
  private strikePoint({ actor, action, skill: { moveType, closeAttackDis } }: Attack): Point | undefined {
    // '0' stays in place, '1' goes to the target itself, '2' to the front slot of the target's
    // line, and anything else is read as an offset for the hero's own team.
    if (moveType === '0') return
    if (moveType !== '1' && moveType !== '2') return getOffsetPos(actor.data.team, moveType)
    const target = this.show.field.firstOf(action.targetList)
    if (!target) {
      report('移动方式为相对目标，但不存在有效目标', action)
      return
    }
    // For '2' a target at `pos` 8 gives (7 % 3) + 1 = 2, the first slot of the same line. The hero
    // stops `closeAttackDis` short, on the side the target's team looks to: with `sideOf` at -1, x
    // 200 and a distance of 90 give 290.
    const { team, pos } = target.data,
      at = moveType === '1' ? target : getGridPos(team, ((pos - 1) % 3) + 1),
      point = { x: at.x - sideOf(team) * closeAttackDis, y: at.y }
    // Here the team does not tell which way to look, so the hero turns towards the point it walks
    // to.
    if (moveType === '1' && action.type === BattleActionType.SKILL_CHAOS) actor.modelScaleX = actor.x < point.x ? 1 : -1
    return point
  }

  private hitMotion(attack: Attack) {
    const { actor, action, skill } = attack,
      target = this.show.field.firstOf(action.targetList)
    // Turned once more on arrival, now towards the target itself. An equal x gives 0, which
    // `facing` reads as the usual direction of the team.
    if (action.type === BattleActionType.SKILL_CHAOS && target) actor.modelScaleX = Math.sign(target.x - actor.x)
    actor.attack(skill)
    this.scene.darkEffect(skill, 2)
    hitMotionSound(skill, actor.data.skin)
    const follow = this.attacks[skill.attackType] ?? this.attacks[0]
    follow(attack)
  }

  /** The results, then the next step: also where both come at once. */
  private settle({ action, skill }: { action: BattleAction; skill: Row<'SKILL'> }) {
    BattleTween.after(skill.settleDelay, () => this.actionResultHandle(action))
    this.actionTimeHandle(skill)
  }

  private actionTimeHandle({ actionTime, skillTime }: Row<'SKILL'>) {
    this.show.nextActionAfter(actionTime)
    // The part of the skill that outlasts its turn is passed on: an `actionTime` of 800 and a
    // `skillTime` of 1100 give 300.
    if (skillTime > actionTime) this.show.delayBack(skillTime - actionTime)
  }

  private actionTargetHandle(action: BattleAction, { pid, resultList }: BattleTarget) {
    // Comes before the check below, so results also count where no hero stands under this `pid`.
    this.show.resultListHandle(resultList)
    const actor = this.show.field.actorDic[pid],
      { tpl } = action
    if (!tpl || !actor) return
    const skin = this.skinOf(action)
    actor.showBeaten(tpl, skin)
    settleSound(tpl, skin)
  }

  /** Answers with the ms of the longest flight. */
  private castBullet({ actor, action, skill }: Attack): number {
    // The offset is written for a hero that looks right and is mirrored otherwise: at x 200 an
    // offset of 30 starts the bullet at 230 or at 170.
    const offset = readPoint(skill.castEffectOff),
      x = actor.x + offset.x * facing(actor),
      y = actor.y + offset.y,
      { flyEffect } = skinnedSkill(skill, actor.data.skin, 'flyEffect')
    // Without a positive speed the flight takes 0 ms instead of dividing by zero, so the blow
    // still lands.
    if (!(skill.flySpeed > 0)) report('castBullet，远程子弹没有速度', action)
    let longest = 0
    for (const target of action.targetList) {
      const struck = this.show.field.actorDic[target.pid]
      if (!struck) {
        report('castBullet，远程子弹打击目标，不是人或不存在', action)
        continue
      }
      // Bullets aim `beatenY` above the hero's position. Speed counts per second: a distance of
      // 300 at speed 600 takes 500 ms.
      const height = struck.data.tpl.beatenY || 0,
        distance = MathUtil.getDisByTwoPos(x, y, struck.x, struck.y - height),
        ms = skill.flySpeed > 0 ? (distance / skill.flySpeed) * 1000 : 0
      this.show.field.addBullet(new BattleBullet(flyEffect, x, y, struck.x, struck.y - height, ms))
      BattleTween.after(ms, () => this.actionTargetHandle(action, target))
      longest = Math.max(longest, ms)
    }
    // Stays 0 if no target was found, and the caller then waits only for `AFTER_BULLETS`.
    return longest
  }

  /** One effect for the whole field, as seen from the side of who casts it. */
  private castRangeEffect(team: number, { type, tpl }: BattleAction, skin: number) {
    if (!tpl) return report(`castRangeEffect，技能tpl不存在，actionType:${type}`)
    if (!tpl.castEffect.length) return report(`castRangeEffect，技能castEffect不存在，actionType:${type},tplId:${tpl.id}`)
    const { x, y } = getMiddlePos(team, tpl.castEffectOff)
    for (const name of skinnedSkill(tpl, skin, 'castEffect').castEffect) this.show.field.addEffect(name, x, y, -sideOf(team))
  }

  private castSingeEffect({ actor, action, skill }: Attack) {
    const offset = readPoint(skill.castEffectOff),
      { castEffect } = skinnedSkill(skill, actor.data.skin, 'castEffect')
    for (const { pid } of action.targetList) {
      const target = this.show.field.actorDic[pid]
      if (!target) report('castSingeEffect，目标不是人，或不存在', action)
      else
        for (const name of castEffect) this.show.field.addEffect(name, target.x + offset.x, target.y + offset.y, sideOf(target.data.team))
    }
  }

  private artifactSkillActive(artifact: BattleArtifactActor, action: BattleAction) {
    const { tpl, type } = action,
      { team } = artifact.data
    // The skill is being used up, so its count of rounds starts from nothing again.
    this.show.field.showProgress(team, 0)
    if (!tpl || !(tpl.id > 0)) {
      report(`神器技能不正确，actionType:${type}${tpl ? `，技能id不正确：${tpl.id}` : '，技能tpl不存在'}`)
      this.actionResultHandle(action)
      return this.show.showNextAction()
    }
    BattleTween.after(tpl.castDelay, () => this.castRangeEffect(team, action, 0))
    // The artifact gives way to its effect and returns after `actionTime`, just when the next
    // action is due.
    artifact.visible = false
    BattleTween.after(tpl.actionTime, () => (artifact.visible = true))
    this.settle({ action, skill: tpl })
  }

  /**
   * Falls back to 0 for whoever is not a hero on the field, artifacts among them.
   */
  private skinOf({ pid }: BattleAction): number {
    return this.show.field.actorDic[pid]?.data.skin ?? 0
  }
}

/** 1 where the hero looks to the right. */
const facing = ({ modelScaleX, data }: BattleActor) => modelScaleX || -sideOf(data.team)

/**
 * Only reports: each caller has to carry the fight on by itself.
 */
function report(text: string, action?: BattleAction) {
  GlobalConfig.reportError('battleError', action ? `${text}，pid:${action.pid}，tid:${action.tid}` : text)
}
