import { answer, type Callback } from '../../engine'
import { BaseMan } from '../../frame/BaseMan'
import type { BattleScript } from '../../protocol'
import { BattleStatisMan } from './BattleStatisMan'
import { ResultEffects } from './ResultEffects'

/** Told once a showing: whether the right-hand button was chosen, the function of the fight, and what was handed over with it. */
export type ResultCallback = Callback<[further: boolean, second: false, funcId: number, extra?: unknown]>

/** The base of the popups that tell how a fight ended. However one closes, the owner of the fight hears of it once. */
export abstract class FightResultMan<S extends 'BattleVictory' | 'BattleFail' | 'DestinyVictory' | 'PVPViFa'> extends BaseMan<S> {
  protected play?: BattleScript
  private further = false
  private tellOwner?: (further: boolean) => unknown

  /** Opens the popup, or fills the open one anew: its last owner is answered before. */
  protected begin(funcId: number, play: BattleScript, callback: ResultCallback, extra?: unknown): void {
    this.conclude()
    this.play = play
    this.tellOwner = further => answer(callback, further, false, funcId, extra)
    this.openUI()
  }

  protected leave(further = false): void {
    this.further = further
    this.closeUI()
  }

  protected showStatis(): void {
    BattleStatisMan.getIns().show(this.play)
  }

  protected override initUI() {
    this.setLayer(1, 1, 2, 1)
  }

  protected override afterClose() {
    ResultEffects.clear()
    this.play = undefined
    this.conclude()
  }

  private conclude() {
    const { tellOwner, further } = this
    this.tellOwner = undefined
    this.further = false
    tellOwner?.(further)
  }
}
