import type { PlayerSummary } from '../../protocol'
import { BaseCell } from '../common/BaseCell'
import { PlayerHead } from '../friend/PlayerHead'

interface Slot {
  /** So many tickets have not been sold yet. */
  lock: boolean
  ms?: PlayerSummary
}

/** A place for a winner of the lucky draw: locked, free, or with him. */
export class ActLuckyBagPlayerCell extends BaseCell<Slot> {
  protected override fill({ lock, ms }: Slot): void {
    const winner = lock ? undefined : ms
    this.set('gridBack', { visible: !winner, gray: lock })
    this.set('imgMask', { visible: lock })
    this.set('imgWenHao', { visible: !lock && !winner })
    this.set('playHead', { visible: !!winner })
    if (winner) PlayerHead.addPlayerHead(winner, this.part('playHead')!)
    this.set('playerName', { visible: !lock, text: winner?.profile.name ?? '虚位以待' })
  }
}
