import { BaseCell } from '../common/BaseCell'
import { PulseAni } from '../common/PulseAni'
import { starSkin } from './challenges'
import { type Mission, MingGeFBData } from './MingGeFBData'

export interface MissionEntry {
  row: Mission
  /** Cleared (0), next (1) or closed (2). */
  state: 0 | 1 | 2
  /** The last one of a chapter shows that. */
  icon?: string
}

/** A mission on a chapter's way. */
export class MGMissionCell extends BaseCell<MissionEntry> {
  protected override fill({ row, state, icon }: MissionEntry): void {
    const met = MingGeFBData.getChallenge(row.chapter, row.id),
      node = this.part('imgIcon')!
    this.set('imgIcon', { gray: state === 2, ...(icon && { skin: icon }) })
    this.set('labNum', { text: `${row.chapter}-${row.mission}` })
    for (const k of [1, 2, 3]) this.set(`imgStar${k}`, { skin: starSkin(!!met[k - 1]), visible: state < 2 })
    PulseAni[state === 1 ? 'start' : 'stop'](node)
  }
}
