import { TplMan } from '../../../frame/tpl/TplMan'
import type { TeamEntry } from '../../../protocol'
import { TplName } from '../../../protocol/tables'
import type { BattleArtifact } from './BattleArtifact'
import { BattleHero } from './BattleHero'

/** One side of a fight at some moment. Whom the templates don't know, as an old client may not know a new hero, is left out of the show. */
export class BattleTeam {
  /** 1 stands on the left, 2 on the right. */
  readonly team: number
  readonly artifact?: BattleArtifact
  readonly heros: BattleHero[]

  constructor({ team, artifact, heros }: TeamEntry) {
    this.team = team
    const tpl = artifact && TplMan.getTplInfo(TplName.ARTIFACT_BASE, artifact.tid)
    if (tpl) this.artifact = { pid: artifact.pid, team, tpl }
    this.heros = heros.map(hero => new BattleHero(hero)).filter(hero => hero.tpl)
  }
}
