/*
 * Reuses the cell for sources, with another table and another popup to close after the tap.
 */
import { TplName } from '../../protocol/tables'
import { BagPropUseMan } from './BagPropUseMan'
import { PropGetInfoCell } from './PropGetInfoCell'

/** One way to use a prop. */
export class PropUseInfoCell extends PropGetInfoCell {
  protected override table = TplName.PROP_USE_INFO

  protected override get popup() {
    return BagPropUseMan.getIns()
  }
}
