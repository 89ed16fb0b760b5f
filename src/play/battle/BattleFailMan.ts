import { answer } from '../../engine'
import type { Taps } from '../../frame/BaseMan'
import { single } from '../../frame/single'
import type { BattleScript } from '../../protocol'
import { FuncId } from '../../protocol/FuncId'
import { actions, open } from '../action/GameAction'
import { Managers } from '../Managers'
import { FightResultMan, type ResultCallback } from './FightResultMan'
import { fightTitle } from './fightTitle'
import { ResultEffects } from './ResultEffects'

const EFFECT_Y = 63

/** A fight that was lost, and ways to grow stronger. */
export class BattleFailMan extends FightResultMan<'BattleFail'> {
  static readonly getIns = single(() => new BattleFailMan('BattleFail'))

  /** A player whom the guide leads goes on without it. */
  show(funcId: number, play: BattleScript, callback: ResultCallback): void {
    if (Managers.guideMan.isOpen) return void answer(callback, false, false, funcId)
    this.begin(funcId, play, callback)
    this._ui.labTitle.text = fightTitle(funcId)
    ResultEffects.lose(this._ui.boxEffect, EFFECT_Y)
  }

  protected override taps(): Taps<'BattleFail'> {
    return {
      btnSure: () => this.leave(),
      btnReturn: () => this.leave(true),
      btnStatis: () => this.showStatis(),
      btnRecruit: () => this.leaveFor(2, FuncId.HERO_RECRUIT),
      btnHero: () => this.leaveFor(44),
      btnForge: () => this.leaveFor(15, FuncId.FORGE),
      btnArtifact: () => this.leaveFor(48, FuncId.ARTIFACT),
    }
  }

  protected override initUI() {
    const { btnRecruit, btnForge, btnArtifact } = this._ui,
      { funcMan } = Managers
    funcMan.regFuncImg(FuncId.HERO_RECRUIT, btnRecruit)
    funcMan.regFuncImg(FuncId.FORGE, btnForge)
    funcMan.regFuncImg(FuncId.ARTIFACT, btnArtifact)
  }

  /** What is still closed says so, and the player stays. The city isn't opened first: what he fought for waits below. */
  private leaveFor(actionId: number, funcId = 0) {
    if (!Managers.funcMan.checkFuncOpen(funcId)) return
    this.leave()
    open(actions[actionId].at(-1)!)
  }
}
