/*
 * Draws one guessed match: DuelCell fills its part first, then the cell adds the round's name, the
 * player he bet on and the stake.
 */
import type { Body } from '../../../protocol'
import { DuelCell } from '../../common/DuelCell'
import { GridFactory } from '../../common/grid/GridFactory'
import { ChampionStore } from '../ChampionStore'

type Guess = Body<'31.24'>['list'][number]

/** A match on which the player has guessed. */
export class ChampionGuessCell extends DuelCell<Guess> {
  protected override fill(match: Guess): void {
    super.fill(match)
    const { a, b, round, guess, stake } = match
    this.set('tip', { text: ChampionStore.ROUNDTIPS[round] })
    // `guess` is a side, 0 for `a` and 1 for `b`, so it indexes the pair.
    this.set('betName', { text: [a, b][guess].profile.name })
    this.set('propNumLab', { text: `${stake.num}` })
    GridFactory.addWealthGridByInfo(stake, this.part('propGridBox')!)
  }
}
