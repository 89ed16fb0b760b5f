import type { List } from '../../engine'
import type { ScreenName, Taps } from '../../frame/BaseMan'
import type { Asks, Packs } from '../../protocol'
import type { TplKey } from '../../protocol/tables'
import type { PackRow } from '../../protocol/tables/offer'
import { OfferMan, type OfferRules } from './OfferMan'
import { isFree, leftOf, type Pack } from './PackCell'
import { findRow, readRow, type RowsOf } from './rows'

/** `claim` asks for what money doesn't buy; without it such a pack does nothing. */
export type PackRules<K extends TplKey> = OfferRules<Packs> & RowsOf<K, PackRow> & { claim?: Asks<{ tid: number }> }

/** The base of pages made with `packPage`: packs for money, for ingots and for nothing, each so many times. */
export abstract class PackPageMan<S extends ScreenName, K extends TplKey = TplKey> extends OfferMan<S, Packs> {
  /** A pack that costs nothing is still there. */
  protected ready = false
  protected abstract override get rules(): PackRules<K>

  static of<S extends ScreenName, K extends TplKey>(uiClass: S, rules: PackRules<K> & { funcId: number }) {
    return class extends PackPageMan<S, K> {
      constructor() {
        super(uiClass, rules.funcId)
      }

      protected override get rules() {
        return rules
      }
    }
  }

  override draw() {
    this.listCell.array = this.packs
  }

  protected override taps(): Taps<S> {
    return {} as Taps<S>
  }

  protected override receive(srvData?: Packs) {
    super.receive(srvData)
    this.look()
  }

  /** For subclasses that know more reasons than a new record: whether something is free now. */
  protected look() {
    this.ready = this.packs.some(pack => isFree(pack.tpl) && leftOf(pack) > 0)
  }

  /** What can still be bought stands first. */
  protected get packs(): Pack[] {
    const { claim } = this.rules
    return (this.srvData?.items ?? [])
      .flatMap(item => {
        const row = findRow(this.rules.table, item.tid)
        if (!row) return []
        const tpl = readRow(this.rules, row)
        return { ...item, tpl, press: () => this.buy(tpl, () => claim && this.sendMsg(claim, { tid: item.tid })) }
      })
      .sort((a, b) => Number(leftOf(a) <= 0) - Number(leftOf(b) <= 0) || a.tid - b.tid)
  }

  private get listCell() {
    return (this._ui as unknown as { listCell: List<Pack> }).listCell
  }
}
