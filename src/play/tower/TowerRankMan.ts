import { type RankEntry, RankMsg, type RankReply } from '../../protocol'
import { Managers } from '../Managers'
import { RankPageMan } from '../rank/RankPageMan'
import { towerName } from '../towerNew/towerDays'
import { timeOf } from './TowerRankCell'
import { single } from '../../frame/single'

const PLACES = 100

/** The highest climbers of one of the six towers. */
export class TowerRankMan extends RankPageMan<'TowerRank'> {
  static readonly getIns = single(() => new TowerRankMan('TowerRank'))
  private type = 0

  /** @param type 0 for the tower of all, 1 to 5 for those of the camps */
  show(type = 0): void {
    this.type = type
    this.openUI()
  }

  override draw() {
    this._ui.tileName.text = towerName(this.type)
  }

  protected override ask(done: (reply: RankReply) => void) {
    const { type } = this
    if (type) Managers.rankMan.ask(RankMsg.NEW_TOWER_RANK_ASK, { limit: PLACES, type: type - 1 }, done)
    else Managers.rankMan.ask(RankMsg.TOWER_RANK_ASK, { limit: PLACES }, done)
  }

  protected override showOwn(my?: RankEntry) {
    this._ui.myCombatNum.text = my?.value ?? 0
    this._ui.myPassTime.text = my ? timeOf(my) : ''
  }
}
