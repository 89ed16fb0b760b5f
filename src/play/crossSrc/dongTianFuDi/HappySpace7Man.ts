/*
 * Lists the five default defenders beside what the first level of the player's own domain earns a
 * minute. Everything comes from the tables and from guard, so nothing is asked of the server, and
 * both buttons do nothing.
 */
import type { Taps } from '../../../frame/PopupMan'
import { single } from '../../../frame/single'
import { TplMan } from '../../../frame/tpl/TplMan'
import { TplName } from '../../../protocol/tables'
import { DomainPopMan } from './DomainPopMan'
import { defenders } from './guard'
import { showIncome } from './income'

/** Heroes stay in a stronghold to defend it. */
export class HappySpace7Man extends DomainPopMan<'HappySpace7'> {
  static readonly getIns = single(() => new HappySpace7Man('HappySpace7'))

  protected override taps(): Taps<'HappySpace7'> {
    // strongholds can't be held yet
    return { btnCancel: () => {}, btnSure: () => {} }
  }

  override draw() {
    const { rwd1, rwd2, rwd3, list } = this._ui
    showIncome([rwd1, rwd2, rwd3], TplMan.getTplInfo(TplName.DONGTAIFUDI_SELF, 1)!.sources)
    list.array = defenders
  }
}
