import { Managers } from '../Managers'
import { AdmireCell } from '../rank/AdmireCell'

/** A player in the ranking of the championship. */
export class ChampionRankCell extends AdmireCell {
  protected override sendThumb(index: number) {
    Managers.championshipsMan.sendThumb(index)
  }
}
