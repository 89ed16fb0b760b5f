import type { RankEntry } from '../../../protocol'
import type { PlayerHead } from '../../friend/PlayerHead'
import { RankCell } from '../RankCell'

/** A player in a ranking of several servers. */
export class RankKFCPCell<E extends RankEntry = RankEntry> extends RankCell<E> {
  protected override nameOf({ zoneIndexName, name }: PlayerHead['playerData']): string {
    return zoneIndexName + name
  }
}
