import { TplMan } from '../../../frame/tpl/TplMan'
import type { TeamEntry } from '../../../protocol'
import { TplName } from '../../../protocol/tables'
import type { BattleArtifact } from './BattleArtifact'
import { BattleHero } from './BattleHero'

/** One side of a fight at some moment. */
export class BattleTeam {
  /** 1 stands on the left, 2 on the right. */
  readonly team: number
  readonly artifact?: BattleArtifact
  readonly heros: BattleHero[]

  constructor({ team, artifact, heros }: TeamEntry) {
    this.team = team
    if (artifact) this.artifact = { pid: artifact.pid, team, tpl: TplMan.getTplInfo(TplName.ARTIFACT_BASE, artifact.tid)! }
    this.heros = heros.map(hero => new BattleHero(hero))
  }
}
