/*
 * Keeps unworn pieces as parsed entries, and replaces one in its place when a recast or mark
 * message brings its new record.
 */
import { type Bodies, type EquipRecord, ItemType } from '../../protocol'
import { type CmdName, GameCmd } from '../GameCmd'
import { LogicModule } from '../LogicModule'
import { type Equip, EquipParser } from '../util/EquipParser'
import { ItemBag } from './ItemBag'

/** The equipment that no hero wears. */
export class EquipBag extends ItemBag<Equip, EquipRecord> {
  constructor() {
    super(ItemType.EQUIP)
  }

  getEquipByType(part: number): Equip[] {
    return this.list.filter(({ baseTpl }) => baseTpl?.type === part)
  }

  equipRecast(body: Bodies['12.22']): void {
    this.patch(body, GameCmd.BAG_EQUIP_RECAST)
  }

  equipMark(body: Bodies['12.42']): void {
    this.patch(body, GameCmd.BAG_EQUIP_MARK)
  }

  protected override complete(record: EquipRecord): Equip {
    return EquipParser.parseData({ ...record })
  }

  /**
   * A message without a piece, or with one that isn't in this bag, changes and tells nothing;
   * `HeroStore` takes the same bodies for worn pieces.
   */
  private patch({ equip }: Bodies['12.22'], command: CmdName) {
    if (equip && this.change(equip)) LogicModule.sendCmd(command)
  }
}
