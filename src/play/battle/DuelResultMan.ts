import type { ScreenName, Taps, ViewOf } from '../../frame/BaseMan'
import type { BattleScript, FightResult } from '../../protocol'
import type { duelResult } from '../../ui/battle/duelResult'
import { FightResultMan } from './FightResultMan'
import { ResultEffects } from './ResultEffects'

type Parts = ViewOf<ReturnType<typeof duelResult<[]>>>

/** The base of popups made with `duelResult`. A subclass fills in the players and what has changed for them. */
export abstract class DuelResultMan<S extends ScreenName> extends FightResultMan<S> {
  /** Opens the popup. @param closed hears whether the player wants to go back to where he fought from */
  protected showEnd({ funcId, win, reward }: FightResult, play: BattleScript, closed: (further: boolean) => void): void {
    this.begin(funcId, play, closed)
    const { boxWin1, boxWin2, boxWin3, boxWin4, boxFail, prizeList } = this._ui as unknown as Parts
    if (win) ResultEffects.win([boxWin1, boxWin2, boxWin3, boxWin4])
    else ResultEffects.lose(boxFail, 8)
    prizeList.array = reward.items
    prizeList.scrollTo(0)
    this.leaveLater()
  }

  protected override taps(): Taps<S> {
    return { btnSure: () => this.leave(), btnCancel: () => this.leave(true), btnHurt: () => this.showStatis() } as unknown as Taps<S>
  }
}
