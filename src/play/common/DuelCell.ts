import { TimeUtil } from '../../frame/util/TimeUtil'
import type { Duel } from '../../protocol'
import { PlayerHead } from '../friend/PlayerHead'
import { Managers } from '../Managers'
import { BaseCell } from './BaseCell'

/** A fight between two players: who they are, who has won, when it was, and a way to see it again while it is kept. */
export class DuelCell<D extends Duel = Duel> extends BaseCell<D> {
  override built(): void {
    this.part('btnWatch')?.on('click', this, () => Managers.videoMan.getVideo(this.dataSource.replayIdHex!))
    this.part('btnHurt')?.on('click', this, () => Managers.videoMan.showFightDataFun(0, this.dataSource.replayIdHex!))
  }

  protected override fill({ a, b, winner, time, replayIdHex }: D): void {
    for (const [i, who] of [a, b].entries()) {
      const { playerData } = PlayerHead.addPlayerHead(who, this.part(`playerHeadBox${i}`)!)
      this.set(`playerName${i}`, { text: this.nameOf(playerData) })
      this.set(`winTag${i}`, { visible: winner === i })
      this.set(`failTag${i}`, { visible: winner === 1 - i })
    }
    this.set('recordTime', { text: TimeUtil.getTimeStmapStr(time, '[YY]-[MM]-[DD] [hh]:[mm]:[ss]') })
    for (const name of ['btnWatch', 'btnHurt']) this.set(name, { visible: !!replayIdHex })
  }

  protected nameOf({ name }: PlayerHead['playerData']): string {
    return name
  }
}
