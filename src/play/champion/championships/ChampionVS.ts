import type { Match, Team } from '../../../protocol'
import { BaseCell } from '../../common/BaseCell'
import { Managers } from '../../Managers'
import type { ChampionTeam } from './ChampionTeam'

/** A match, with its two line-ups in the order in which they are to stand. */
export interface Versus {
  match: Match
  teams: readonly [Team, Team]
}

/** A match of the championship as two line-ups face to face. */
export class ChampionVS extends BaseCell<Versus> {
  override built(): void {
    this.part('btnWatch')!.on('click', this, () => Managers.videoMan.getVideo(this.dataSource.match.replayIdHex!))
  }

  protected override fill({ match: { a, b, winner, replayIdHex }, teams }: Versus): void {
    const winnerId = winner === undefined ? '' : [a, b][winner]._idHex
    for (const [i, team] of teams.entries()) {
      this.part<ChampionTeam>(`postionBox${i}`)!.dataSource = team
      this.set(`winImg${i}`, { visible: team.ms._idHex === winnerId })
    }
    this.set('btnWatch', { visible: !!replayIdHex })
  }
}
