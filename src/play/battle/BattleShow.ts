import type { ScreenView } from '../../frame/BaseMan'
import { GameCmd } from '../../frame/GameCmd'
import { Logger } from '../../frame/Logger'
import { LogicModule } from '../../frame/LogicModule'
import { TplMan } from '../../frame/tpl/TplMan'
import { AttrType } from '../../frame/util/AttrType'
import { BattleActionType, BattleResultType, BattleTiming } from '../../protocol'
import { FuncId } from '../../protocol/FuncId'
import { GlobalId } from '../../protocol/GlobalId'
import { TplName } from '../../protocol/tables'
import { PrefaceMan } from '../preface/PrefaceMan'
import { BattlebuffMan } from './battleBuff/BattlebuffMan'
import { type BattleAction, isSkill } from './script/BattleAction'
import type { BattlePlay } from './script/BattlePlay'
import type { BattleResult } from './script/BattleResult'
import type { BattleRound } from './script/BattleRound'
import type { BattleActor } from './stage/BattleActor'
import { BattlePlotMan } from './stage/BattlePlotMan'
import { BattleTween } from './stage/BattleTween'
import { BattleField } from './staging/BattleField'
import { checkFlyWord } from './staging/flyWords'
import { SceneEffects } from './staging/SceneEffects'
import { SkillBanner } from './staging/SkillBanner'
import { SkillStaging } from './staging/SkillStaging'
import { TeamBuffs } from './staging/TeamBuffs'

/** Ms from the heroes' entrance to the first round, and those that a hero rests after it has gone back. */
const LEAD = 1000,
  REST = 300
/** After so many ms without a next step something has gone wrong with the last one: no skill takes as long. */
const STUCK = 8000
/** The opening story's battle waits so long for its curtain. */
const CURTAIN = 800
const bosses: number[] = [FuncId.GUILD_BOSS, FuncId.WORLD_BOSS, FuncId.ZONE_BOSS]
export const isBoss = (funcId: number) => bosses.includes(funcId)

/**
 * One showing of a fight: enters the heroes and goes through rounds and steps, each with its waits.
 * Once cleaned it does nothing more, whoever still calls it.
 */
export class BattleShow {
  readonly field: BattleField
  /** Counted from 0. */
  roundIndex: number
  /** None before the first one. */
  private round?: BattleRound
  private actionIndex = 0
  private readonly scene: SceneEffects
  private readonly banner: SkillBanner
  private readonly staging: SkillStaging
  private readonly teamBuffs: TeamBuffs
  /** It has been cleaned. */
  isOver = false

  /** A chain of steps is running, and another one has been asked for. */
  private isPassing = false
  private goesOn = false
  /** Ms by which the way back of a hero is put off. */
  private actionBackDelay = 0
  /** What happens to heroes while they are dying or coming back. */
  private lifeChangeWaitResult: Record<number, BattleResult[]> = {}
  /** The next step waits for them. */
  private actionWaitlifeChange = false

  constructor(
    private readonly ui: ScreenView<'Battle'>,
    private readonly play: BattlePlay,
    private readonly funcId: number,
    private readonly startRoundIndex: number,
    private readonly onEnd: () => void,
  ) {
    this.roundIndex = startRoundIndex
    this.field = new BattleField(ui)
    this.scene = new SceneEffects(ui)
    this.banner = new SkillBanner(ui)
    this.teamBuffs = new TeamBuffs(ui)
    this.staging = new SkillStaging(this, this.scene, this.banner)
  }

  /** Everything has been loaded: announces a new fight, and goes on at once with one that is known or under way. */
  open(): void {
    if (this.isOver) return
    if (this.funcId === FuncId.PREFACE_BATTLE) BattleTween.after(CURTAIN, () => this.startShow())
    else if (this.startRoundIndex === 0 && this.isNew) this.scene.open(() => this.startShow())
    else this.startShow()
  }

  startShow(): void {
    const { field, play, funcId } = this,
      teams = play.getStartTeamData(this.startRoundIndex),
      [boss] = teams[1].heros
    field.enter(teams)
    this.teamBuffs.initTeamBuff(field.actors)
    field.sortActorIndex()
    for (const actor of field.actors) if (actor.data.hpCur > 0) actor.showAppear()
    BattleTween.after(LEAD, () => this.announceAllies(() => this.showNextAction()))
    if (isBoss(funcId)) LogicModule.sendCmd(GameCmd.BATTLE_BOSS_INIT, { hpMax: boss.hpMax, hpCur: boss.hpCur, funcId })
  }

  /** Begins the next step. Asked for within a step, it waits until that is through: long scripts do not nest. */
  showNextAction(): void {
    this.goesOn = true
    if (this.isPassing) return
    this.isPassing = true
    try {
      while (this.goesOn && !this.isOver) {
        this.goesOn = false
        const action = this.round?.getAct(++this.actionIndex)
        if (action) this.showAction(action)
        else this.showNextRound()
      }
    } finally {
      this.isPassing = false
      this.actionBackDelay = 0
    }
  }

  nextActionAfter(ms: number): void {
    if (!this.isOver) BattleTween.after(ms, () => this.showNextAction())
  }

  /** Puts off the way back of the hero that strikes. Within a chain of steps this comes to nothing: its end clears the delay. */
  delayBack(ms: number): void {
    if (!this.isPassing) this.actionBackDelay = ms
  }

  resultListHandle(results: BattleResult[]): void {
    for (const result of results) {
      const actor = this.field.actorDic[result.pid]
      if (!actor) Logger.log('结果目标不是个人', result)
      else if (isChanging(actor)) (this.lifeChangeWaitResult[result.pid] ??= []).push(result)
      else this.apply(result, actor)
    }
  }

  /** A hero has died or come back for good. */
  checkLifeChangeEnd(pid: number): void {
    const held = this.lifeChangeWaitResult[pid] ?? []
    delete this.lifeChangeWaitResult[pid]
    this.resultListHandle(held)
    if (!this.actionWaitlifeChange || this.field.actors.some(isChanging)) return
    this.actionWaitlifeChange = false
    this.showNextAction()
  }

  updateTeamBuff(actor: BattleActor): void {
    this.teamBuffs.updateTeamBuff(actor)
  }

  clean(): void {
    this.isOver = true
    this.ui.boxButtons.visible = true
    this.field.clean()
    this.scene.reset()
    this.banner.reset()
  }

  /** The script is shown for the first time. */
  private get isNew(): boolean {
    return this.play.origin.watchTimes === 1
  }

  /** Before a new fight against the boss of a stage, the allies of that stage have their say. */
  private announceAllies(then: () => void) {
    const { funcId, play } = this,
      isAnnounced = funcId === FuncId.ADVENTURE_BOSS && this.isNew && TplMan.getGlobalValue(GlobalId.ALLIES) > 0,
      rows = isAnnounced ? TplMan.getTplInfo(TplName.ADV_PLOT, play.origin.story?.combat ?? '') : null
    if (!rows?.length) return then()
    // they would stick out from behind the words
    this.ui.boxButtons.visible = false
    BattlePlotMan.getIns().showPlot([...rows], () => {
      if (this.isOver) return
      this.ui.boxButtons.visible = true
      BattleTween.after(LEAD, then)
    })
  }

  private showNextRound() {
    this.enterRound()
    BattlebuffMan.checkRefresh()
  }

  private enterRound() {
    if (this.round) this.roundIndex++
    const { roundIndex: index, play } = this
    this.round = play.getRound(index)
    if (!this.round) {
      BattleTween.clearTarget(this)
      return this.onEnd()
    }
    this.ui.labRound.text = `第${index + 1}/${play.roundMax}回合`
    for (const team of [1, 2]) this.field.showProgress(team, (index % 3) + 1)
    for (const actor of this.field.actors) actor.updateBuffRound(index + 1)
    this.actionIndex = 0
    const first = this.round.getAct(0)
    if (first) this.showAction(first)
    else this.showNextAction()
    LogicModule.sendCmd(GameCmd.BATTLE_ROUND_CHANGE, index)
  }

  private showAction(action: BattleAction) {
    const actor = this.field.actorDic[action.pid]
    if (this.funcId !== FuncId.PREFACE_BATTLE || !actor || !action.tpl || !isSkill(action)) return this.perform(action)
    BattleTween.clearTarget(this)
    PrefaceMan.getIns().checkTalk(this.roundIndex + 1, actor.data.tid, action.tpl.id, () => this.isOver || this.perform(action))
  }

  private perform(action: BattleAction) {
    const { type, pid } = action
    BattleTween.clearTarget(this)
    BattleTween.to(this, { complete: () => this.showNextAction() }, STUCK)
    if (type === BattleActionType.BACK) return this.goBack(this.field.actorDic[pid])
    if (type === BattleActionType.SKILL_ACTIVE || type === BattleActionType.SKILL_CHAOS) return this.staging.actionSkillActive(action)
    this.staging.actionResultHandle(action)
    this.nextActionAfter(type === BattleActionType.TIME ? BattleTiming.ACTION_BUFF_TIME : 0)
  }

  private goBack(actor: BattleActor | undefined) {
    if (!actor) return this.showNextAction()
    const { originX: x, originY: y } = actor
    if (actor.x === x && actor.y === y) return this.rest()
    BattleTween.to(actor, { x, y, complete: () => this.rest() }, BattleTiming.MOVE_TIME)
  }

  private rest() {
    this.field.sortActorIndex()
    BattleTween.after(this.actionBackDelay + REST, () => {
      if (this.field.actors.some(isChanging)) this.actionWaitlifeChange = true
      else this.showNextAction()
    })
  }

  private apply(result: BattleResult, actor: BattleActor) {
    actor.resultUpdate(result)
    checkFlyWord(result, actor)
    if (result.type !== BattleResultType.ATTR_CHANGE) return
    const { team, hpCur } = actor.data,
      { attrType } = result
    if (isBoss(this.funcId) && team === 2 && attrType === AttrType.HP_CUR)
      LogicModule.sendCmd(GameCmd.BATTLE_BOSS_CURHP, { hpCur, funcId: this.funcId })
    if (attrType === AttrType.HP_CUR || attrType === AttrType.HP) LogicModule.sendCmd(GameCmd.BATTLE_LIFT_CHANGE)
  }
}

const isChanging = ({ deading, resurrecting }: BattleActor) => deading || resurrecting
