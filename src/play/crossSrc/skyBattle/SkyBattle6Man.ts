import { single } from '../../../frame/single'
import type { BattleScript, Bodies } from '../../../protocol'
import { DuelResultMan } from '../../battle/DuelResultMan'
import { PlayerHead } from '../../friend/PlayerHead'
import { SkyBattleStore } from './SkyBattleStore'

/** How a fight on the ladder ended, and the place that the player has now. */
export class SkyBattle6Man extends DuelResultMan<'SkyBattle6'> {
  static readonly getIns = single(() => new SkyBattle6Man('SkyBattle6'))

  /** @param closed hears whether the player wants to go back to the ladder */
  openOverUi(result: Bodies['30000.4'], play: BattleScript, closed: (further: boolean) => void): void {
    this.showEnd(result, play, closed)
    const { playerHead0, playerName0, points0, upTag0, upPoints0 } = this._ui,
      { rank } = result,
      gained = SkyBattleStore.gainedTo(rank)
    PlayerHead.addMyPlayerHead(playerHead0).mouseEnabled = false
    playerName0.text = this.data.master.name
    points0.text = rank > 0 ? rank : '暂无'
    for (const part of [upTag0, upPoints0]) part.visible = gained > 0
    upPoints0.text = gained
  }
}
