import { single } from '../../frame/single'
import type { ArenaResult, BattleScript, FightResult } from '../../protocol'
import { DuelResultMan } from '../battle/DuelResultMan'
import { PlayerHead } from '../friend/PlayerHead'

/** How a fight of the arena ended, and what it has done to the points of both sides. */
export class ArenaVitOrFaMan extends DuelResultMan<'ArenaVitOrFa'> {
  static readonly getIns = single(() => new ArenaVitOrFaMan('ArenaVitOrFa'))

  /** @param closed hears whether the player wants to go back to the arena */
  openOverUi(result: ArenaResult & FightResult, play: BattleScript, closed: (further: boolean) => void): void {
    this.showEnd(result, play, closed)
    const { ma, mb, pointsA, pointsB, pointsChangeA, pointsChangeB } = result
    for (const [i, who, points, change] of [
      [0, ma, pointsA, pointsChangeA],
      [1, mb, pointsB, pointsChangeB],
    ] as const) {
      PlayerHead.addPlayerHead(who, this._ui[`playerHead${i}`]).mouseEnabled = false
      this._ui[`playerName${i}`].text = who.profile.name
      this._ui[`points${i}`].text = points
      this._ui[`upOrDownTag${i}`].apply({ visible: !!change, skin: `img/Arena/aow${change > 0 ? '' : '_1'}.png` })
      this._ui[`upOrDownPoints${i}`].apply({ visible: !!change, text: `${change}` })
    }
  }
}
