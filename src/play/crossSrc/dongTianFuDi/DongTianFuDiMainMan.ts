import type { Taps } from '../../../frame/PopupMan'
import { TplMan } from '../../../frame/tpl/TplMan'
import { TplName } from '../../../protocol/tables'
import { DomainPopMan } from './DomainPopMan'
import type { DomainEntry } from './view/DongTianFuDiMainCell'

/** Only the first layer of each domain has been found so far. */
const LAYER = 1

/** The domains: the player's own, and below it those where others can be challenged. */
export class DongTianFuDiMainMan extends DomainPopMan<'HappySpace1'> {
  constructor() {
    super('HappySpace1')
  }

  protected override taps(): Taps<'HappySpace1'> {
    return {}
  }

  override draw() {
    const { level } = this.data.master,
      rows = TplMan.getTplInfo(TplName.DONGTAIFUDI_BASE) ?? [],
      domains = rows.filter(({ gameId }, i) => rows.findIndex(row => row.gameId === gameId) === i)
    this._ui.list.array = [
      { isSelf: true, level: LAYER, isOpen: true },
      ...domains.map((curCfg): DomainEntry => ({ isSelf: false, curCfg, level: LAYER, isOpen: level >= curCfg.enterLevel })),
    ]
  }
}
