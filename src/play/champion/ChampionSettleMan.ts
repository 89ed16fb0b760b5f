import { SoundMan } from '../../frame/SoundMan'
import { single } from '../../frame/single'
import type { SeasonResult } from '../../protocol'
import { CelebrationMan } from '../common/CelebrationMan'
import { ChampionStore } from './ChampionStore'

/** What came of a season for the player. He reads it when he returns to the city. */
export class ChampionSettleMan extends CelebrationMan<'ChampionSettle', SeasonResult> {
  static readonly getIns = single(() => new ChampionSettleMan('ChampionSettle'))
  readonly actOpen = true

  protected override afterOpen() {
    this.fill(ChampionStore.seasonResult!)
    SoundMan.playSound(this.sound)
  }

  protected override fill({ rank, round, win }: SeasonResult) {
    const { rankLab, fightNumLab, winNumLab, playerName } = this._ui
    rankLab.text = `${rank + 1}名`
    fightNumLab.text = `${round}场`
    winNumLab.text = `${win}场`
    playerName.text = this.data.master.name
  }
}
