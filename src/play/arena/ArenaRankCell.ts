import { Managers } from '../Managers'
import { AdmireCell } from '../rank/AdmireCell'

/** A player in the ranking of the arena. */
export class ArenaRankCell extends AdmireCell {
  protected override sendThumb(index: number) {
    Managers.arena.sendThumb(index)
  }
}
