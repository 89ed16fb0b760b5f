import { answer, type Callback, clock, type Label } from '../../engine'
import { PopupMan, type ScreenName } from '../../frame/PopupMan'
import { CdTimer } from '../../frame/util/CdTimer'
import type { BattleScript } from '../../protocol'
import { Celebrations } from '../common/Celebrations'
import { BattleStatisMan } from './BattleStatisMan'
import { ResultEffects } from './ResultEffects'

/** Told once a showing: whether the right-hand button was chosen, the function of the fight, and what was handed over with it. */
export type ResultCallback = Callback<[further: boolean, second: false, funcId: number, extra?: unknown]>

/** Left alone for so long, a popup closes by itself. */
const OPEN_MS = 10_000

/** The base of the popups that tell how a fight ended. However one closes, the owner of the fight hears of it once. */
export abstract class FightResultMan<S extends ScreenName> extends PopupMan<S> {
  protected play?: BattleScript
  private further = false
  private tellOwner?: (further: boolean) => unknown

  /** Opens the popup, or fills the open one anew: its last owner is answered before. */
  protected begin(funcId: number, play: BattleScript | undefined, callback: ResultCallback, extra?: unknown): void {
    this.conclude()
    this.play = play
    this.tellOwner = further => answer(callback, further, false, funcId, extra)
    this.openUI()
  }

  protected leave(further = false): void {
    this.further = further
    this.closeUI()
  }

  /** Lets the popup close by itself; `labCD` says when. */
  protected leaveLater(): void {
    CdTimer.start(OPEN_MS, this, this.countDown)
  }

  protected showStatis(): void {
    BattleStatisMan.getIns().show(this.play)
  }

  protected override afterClose() {
    clock.clear(this, this.leaveLater)
    CdTimer.stop(this, this.countDown)
    ResultEffects.clear()
    this.play = undefined
    this.conclude()
  }

  /** A level that the fight has brought is read first, and the statistics in peace: the time begins when they have closed. */
  private countDown(ms: number, isEnd: boolean) {
    const { labCD } = this._ui as unknown as { labCD: Label }
    labCD.text = `${Math.ceil(ms / 1000)}秒后关闭`
    if (Celebrations.isOn || BattleStatisMan.getIns().isOpen) clock.nextFrame(this, this.leaveLater)
    else if (isEnd) this.leave()
  }

  private conclude() {
    const { tellOwner, further } = this
    this.tellOwner = undefined
    this.further = false
    tellOwner?.(further)
  }
}
