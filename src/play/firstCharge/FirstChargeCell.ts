/*
 * Draws one day's prize: the day label, the items split out of the row's `prize` string, and a
 * taken mark that changes together with the paper skin.
 */
import type { List } from '../../engine'
import { ItemUtil } from '../../frame/util/ItemUtil'
import type { Row } from '../../protocol/tables'
import { papers } from '../../ui/pieces'
import { BaseCell } from '../common/BaseCell'

type Prize = Row<'FIRSTCHARGE_PRIZE'> & { got: boolean }

/** What the first recharge brings on one day. */
export class FirstChargeCell extends BaseCell<Prize> {
  protected override fill({ loginDays, prize, got }: Prize): void {
    this.set('paper', { skin: papers[got ? 2 : 0] })
    this.set('tipLab', { text: `第${loginDays}天` })
    this.part<List>('prizeList')!.array = ItemUtil.splitStr2Arr(prize)
    this.set('imgGot', { visible: got })
  }
}
