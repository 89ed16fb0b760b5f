import { FuncId } from '../../protocol/FuncId'
import { DotId } from '../redDot/DotId'
import { AidMan } from '../trial/AidMan'
import { EndlessData } from './EndlessData'
import { single } from '../../frame/single'

/** A friend's hero for the endless trial: one at a time, who can be sent home. */
export class EndlessAidMan extends AidMan<'EndlessAid'> {
  static readonly getIns = single(() => new EndlessAidMan('EndlessAid'))
  protected override readonly funcId = FuncId.ENDLESS
  protected override readonly dotId = DotId.ENDLESS_MY_AID
  override checkHireHero = EndlessData.checkHireHero
  protected override setHireHero = EndlessData.setHireHero
}
