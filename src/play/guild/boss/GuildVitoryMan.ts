import { single } from '../../../frame/single'
import { WealthType } from '../../../frame/util/WealthType'
import type { BattleScript, Bodies } from '../../../protocol'
import { DamageResultMan } from '../../battle/DamageResultMan'
import { MoneyCellData } from '../../common/cell/MoneyCellData'

/** What a fight against the guild's boss has done, or a sweep, which has no script. */
export class GuildVitoryMan extends DamageResultMan<'GuildVitory'> {
  static readonly getIns = single(() => new GuildVitoryMan('GuildVitory'))

  show(result: Bodies['85.8'], play?: BattleScript, closed?: () => void): void {
    this.showDamage(result.damage, result, play, closed)
    this._ui.donateBox.dataSource = MoneyCellData.getWealthTypeData(WealthType.P2, this.gainOf(WealthType.P2, result.reward))
  }
}
