import type { Row } from '../../protocol/tables'
import { BaseCell } from '../common/BaseCell'

/** A line-up or a fight that the lab offers. */
export class BattleTestCell extends BaseCell<Row<'BATTLE_TEST'>> {
  protected override fill({ name }: Row<'BATTLE_TEST'>) {
    this.set('btnCmd', { label: name })
  }
}
