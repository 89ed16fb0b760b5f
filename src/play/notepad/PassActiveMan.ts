/*
 * Offers the advanced track in a popup whose code and layout serve three passes, each instance
 * bound to its own PassStore. The lists of prizes are filled once at each opening, while draw
 * keeps the buy button in step with the store and shuts the popup when the run is over.
 */
import { PopupMan, type Taps } from '../../frame/PopupMan'
import { single } from '../../frame/single'
import { ItemUtil } from '../../frame/util/ItemUtil'
import { ItemType } from '../../protocol'
import { Managers } from '../Managers'
import { NotepadStore, PalaceNotepadStore, type PassStore, SummerNotepadStore } from './PassStore'

/** Sells the advanced track of a battle pass: what it brings at once, and all that the ladder pays. */
class PassActiveMan extends PopupMan<'NotepadActive'> {
  constructor(private readonly store: PassStore) {
    super('NotepadActive')
  }

  show(): void {
    this.openUI()
  }

  override checkOpen(): boolean {
    // Without a present run there is nothing to sell, and afterOpen relies on the row being there.
    return !!this.store.actTpl
  }

  protected override taps(): Taps<'NotepadActive'> {
    return {
      btnBuy: () => {
        const { payItemId } = this.store.actTpl ?? {}
        // A missing row and a payment id of 0 both end here without an order.
        if (payItemId) Managers.payMan.payOrderReq(payItemId)
      },
    }
  }

  protected override afterOpen() {
    const { getPrizeList, totalPrizeList } = this._ui,
      { actTpl, propId, steps } = this.store
    // The points are written as one more item string, so totalOf adds them to equal props among
    // the gifts: 20 and 500 become a single entry of 520.
    getPrizeList.array = ItemUtil.totalOf([actTpl!.rwd, `${ItemType.PROP}:${propId}:${actTpl!.point}`])
    totalPrizeList.array = ItemUtil.totalOf(steps.flatMap(({ baseRwd, activeRwd }) => [baseRwd, activeRwd]))
  }

  override draw() {
    const { actTpl, activeAdvanced } = this.store
    // The run can end while the popup is open, which clears actTpl.
    if (!actTpl) return this.closeUI()
    this._ui.btnBuy.apply({ label: activeAdvanced ? '已售完' : `${actTpl.price}元购买`, disabled: activeAdvanced })
  }
}

/** One for each pass. */
const selling = (store: PassStore) => ({ getIns: single(() => new PassActiveMan(store)) })
export const NotepadActiveMan = selling(NotepadStore)
export const PalaceNotepadActiveMan = selling(PalaceNotepadStore)
export const SummerNotepadActiveMan = selling(SummerNotepadStore)
