import { single } from '../../frame/single'
import { PORTION } from '../../protocol'
import { CostAskMan } from '../common/CostAskMan'

/** Asks whether points of a battle pass shall be bought. */
export class PassBuyMan extends CostAskMan<'NotepadBuy'> {
  static readonly getIns = single(() => new PassBuyMan('NotepadBuy'))
  private request?: () => unknown

  /** @param points what they are called */
  show(points: string, request: () => unknown): void {
    this.request = request
    this.ask(PORTION.m1, `购买${PORTION.points}${points}？`)
  }

  protected override buy(): void {
    this.request?.()
  }
}
