/*
 * Event page that joins each pack of the server's record with its table row and hands the result
 * to the list. Each entry also carries what its buttons do: choosing opens ActPersonChooseMan for
 * that pack, buying starts a payment order.
 */
import { ActPersonMsg } from '../../../protocol'
import { FuncId } from '../../../protocol/FuncId'
import { Managers } from '../../Managers'
import { findRow } from '../../offer/rows'
import { DotId } from '../../redDot/DotId'
import { event } from '../event'
import { run } from '../run'
import { ActPersonChooseMan } from './ActPersonChooseMan'

/** Packs whose contents the player chooses. */
export class ActPersonMan extends event('ActPerson', {
  funcId: FuncId.ACT_PRESON,
  dots: [DotId.ACT_PERSON, DotId.ACT_LIMIT_TIME],
  sign: 'icon/activity1062.png',
  data: ActPersonMsg.DATA_REC,
  read: run('ACT_PRIVATE_BASE'),
}) {
  /**
   * The page itself has nothing to tap; the cells handle the buttons in their rows.
   */
  protected override taps = () => ({})

  override draw() {
    this._ui.listCell.array = this.srvData!.items.flatMap(pack => {
      const tpl = findRow('ACT_PRIVATE_GOODS', pack.tid)
      // A pack without a table row is left out, as `flatMap` drops the empty array.
      if (!tpl) return []
      const choose = () => ActPersonChooseMan.getIns().show(pack)
      return { ...pack, tpl, choose, buy: () => Managers.payMan.payOrderReq(tpl.payItemId) }
    })
  }

  protected override get ready(): boolean {
    return false
  }
}
