/*
 * Fills one row of a list of envelope senders from a server record joined with an index: the index
 * goes to a nested cell, the owner's head into a box, and name, value and number become text.
 */
import type { Bodies } from '../../../protocol'
import { BaseCell } from '../../common/BaseCell'
import { PlayerHead } from '../../friend/PlayerHead'
import type { RankIndexCell } from '../../rank/RankIndexCell'

type Sender = Bodies['18.501']['senders'][number]

/** How much somebody has given in envelopes. */
export class GuildEnvelopeRankCell extends BaseCell<Sender & { index: number }> {
  protected override fill({ index, owner, value, num }: Sender & { index: number }): void {
    this.part<RankIndexCell>('indexBox')!.dataSource = index
    PlayerHead.addPlayerHead(owner, this.part('playerHeadBox')!)
    this.set('playerName', { text: owner.profile.name })
    this.set('totalValue', { text: `${value}` })
    this.set('totalNum', { text: `${num}` })
  }
}
