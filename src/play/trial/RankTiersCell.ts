import type { RankEntry } from '../../protocol'
import { BaseCell } from '../common/BaseCell'
import { PlayerHead } from '../friend/PlayerHead'
import type { RankIndexCell } from '../rank/RankIndexCell'

/** A player in a ranking of a trial: his power, and what the board counts, in the field that its layout has. */
export class RankTiersCell extends BaseCell<RankEntry> {
  protected override fill({ index, owner, value }: RankEntry): void {
    this.part<RankIndexCell>('rankIndex')!.dataSource = index
    PlayerHead.addPlayerHead(owner, this.part('boxHead')!)
    this.set('labName', { text: owner.profile.name })
    this.set('labCP', { text: `${owner.power}` })
    this.set('labNum', { text: `${value}` })
    this.set('labLevel', { text: `${value}` })
  }
}
