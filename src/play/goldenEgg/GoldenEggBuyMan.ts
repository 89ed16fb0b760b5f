/*
 * Shows the price of one more smash in the question, the chances left to buy below it, and sends
 * the purchase. Both figures are read from `goldenEggMan` when needed.
 */
import { single } from '../../frame/single'
import { GoldenEggMsg } from '../../protocol'
import { CostAskMan } from '../common/CostAskMan'
import { Managers } from '../Managers'

/** Asks whether a further chance shall be bought. */
export class GoldenEggBuyMan extends CostAskMan<'GoldenEggBuy'> {
  static readonly getIns = single(() => new GoldenEggBuyMan('GoldenEggBuy'))

  show(): void {
    this.ask(Managers.goldenEggMan.srvData!.tpl.price, '购买一次砸金蛋次数？')
  }

  override draw() {
    const { goldenEggMan } = Managers
    // Once the event is over, a redraw closes the question.
    if (goldenEggMan.actOpen) this._ui.buyTimes.text = `${goldenEggMan.buyTimes}`
    else this.closeUI()
  }

  protected override buy(): void {
    this.sendAlone(GoldenEggMsg.BUY_REQ)
  }
}
