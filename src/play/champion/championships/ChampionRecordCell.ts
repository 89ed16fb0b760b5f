/*
 * Draws one fought match: after DuelCell's filling come the round's name and the points with their
 * sign.
 */
import type { Body } from '../../../protocol'
import { DuelCell } from '../../common/DuelCell'
import { ChampionStore } from '../ChampionStore'

type Fight = Body<'31.100'>['data']['records'][number]

/** A match of the player's. */
export class ChampionRecordCell extends DuelCell<Fight> {
  protected override fill(match: Fight): void {
    super.fill(match)
    this.set('tip', { text: ChampionStore.ROUNDTIPS[match.round] })
    // A negative number brings its own minus: 15 gives +15, 0 gives +0, -8 stays -8.
    this.set('points', { text: `${match.points < 0 ? '' : '+'}${match.points}` })
  }
}
