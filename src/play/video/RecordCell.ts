import type { PlayerSummary } from '../../protocol'
import type { FuncId } from '../../protocol/FuncId'
import { BaseCell } from '../common/BaseCell'
import { PlayerHead } from '../friend/PlayerHead'
import { Managers } from '../Managers'

/** What somebody has done best, and the fight in which he did it. */
export interface FightRecord {
  owner: Pick<PlayerSummary, 'profile'> & Partial<PlayerSummary>
  /** "通关战力:" and its value. */
  caption: string
  value: string | number
  /** In what it is the best of all. */
  best?: 'fast' | 'low'
  replayIdHex: string
  /** The function that the server is asked for; left out, that of replays. */
  funcId?: FuncId
}

/** A record of a floor or stage, which can be watched. */
export class RecordCell extends BaseCell<FightRecord> {
  override built(): void {
    this.part('btnCheck')!.on('click', this, () => {
      const { replayIdHex, funcId } = this.dataSource
      Managers.videoMan.getVideo(replayIdHex, funcId)
    })
  }

  protected override fill({ owner, caption, value, best }: FightRecord): void {
    PlayerHead.addPlayerHead(owner, this.part('headIcon')!)
    this.set('playerName', { text: owner.profile.name })
    this.set('titleName', { text: caption })
    this.set('titleContent', { text: `${value}` })
    this.set('imageFastTip', { visible: best === 'fast' })
    this.set('imageLowTip', { visible: best === 'low' })
  }
}
