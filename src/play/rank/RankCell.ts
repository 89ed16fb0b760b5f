import type { RankEntry } from '../../protocol'
import { BaseCell } from '../common/BaseCell'
import type { MoneyCell } from '../common/cell/MoneyCell'
import { PlayerHead } from '../friend/PlayerHead'
import type { RankIndexCell } from './RankIndexCell'
import { cups, stageName } from './values'

/** A player in a ranking: his place, head and name, and of the values the one that the layout has room for. */
export class RankCell<E extends RankEntry = RankEntry> extends BaseCell<E> {
  protected override fill({ index, owner, value }: E): void {
    this.part<RankIndexCell>('indexBox')!.dataSource = index
    const { playerData } = PlayerHead.addPlayerHead(owner, this.part('playerHeadBox')!)
    this.set('playerName', { text: this.nameOf(playerData) })
    this.set('power', { text: `${value}` })
    this.set('plotName', { text: stageName(value) })
    const sorceBox = this.part<MoneyCell>('sorceBox')
    if (sorceBox) sorceBox.dataSource = cups(value)
  }

  protected nameOf({ name }: PlayerHead['playerData']): string {
    return name
  }
}
