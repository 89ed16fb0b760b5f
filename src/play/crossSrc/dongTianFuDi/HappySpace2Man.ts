import type { Taps } from '../../../frame/PopupMan'
import { single } from '../../../frame/single'
import { TplMan } from '../../../frame/tpl/TplMan'
import { ItemUtil } from '../../../frame/util/ItemUtil'
import { TplName } from '../../../protocol/tables'
import { DomainPopMan } from './DomainPopMan'
import { showGuard } from './guard'

/** A stronghold that somebody holds: what a robbery would bring. */
export class HappySpace2Man extends DomainPopMan<'HappySpace2'> {
  static readonly getIns = single(() => new HappySpace2Man('HappySpace2'))

  protected override taps(): Taps<'HappySpace2'> {
    // strongholds can't be fought for yet
    return { btnFight: () => {} }
  }

  override draw() {
    this._ui.listRwd.array = ItemUtil.splitStr2Arr(TplMan.getTplInfo(TplName.DONGTAIFUDI_SELF, 1)!.sources)
    showGuard(this._ui)
  }
}
