/*
 * Names the three parts of the summer carnival for HubMan, each paired with the dot of its entry,
 * and keeps no state of its own.
 */
import { HubMan } from '../common/HubMan'
import { Managers } from '../Managers'
import { DotId } from '../redDot/DotId'

/** The summer carnival. */
export class SummerGiftMan extends HubMan<'SummerGift'> {
  constructor() {
    super('SummerGift')
  }

  protected override signs() {
    return [
      [Managers.summerLoginMan, DotId.SUMMERGIFT_LOGIN_ENTER],
      [Managers.summerDropMan, DotId.SUMMERGIFT_DROP_ENTER],
      [Managers.summerShopMan, DotId.SUMMERGIFT_SHOP_ENTER],
    ] as const
  }
}
