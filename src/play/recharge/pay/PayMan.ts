import { LaterMan } from '../../LaterMan'

/** Everything that is paid for with real money. */
export class PayMan extends LaterMan {
  /** Lets the player pay for one item of the payment system. The server then grants what it has sold. */
  payOrderReq(_payItemId: number): void {
    this.openUI()
  }
}
