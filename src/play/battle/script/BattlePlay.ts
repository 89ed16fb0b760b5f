import { ResMan } from '../../../frame/ResMan'
import { ResType } from '../../../frame/ResType'
import { TplMan } from '../../../frame/tpl/TplMan'
import type { BattleScript } from '../../../protocol'
import { type Row, TplName } from '../../../protocol/tables'
import { BattleRound } from './BattleRound'
import { BattleTeam } from './BattleTeam'

type Side = 'a' | 'b'

/** A finished fight, ready to be shown. */
export class BattlePlay {
  /** The script as it came. */
  origin!: BattleScript
  /** The rounds that were fought. */
  roundList!: BattleRound[]
  /** After how many rounds it would have ended undecided. */
  roundMax!: number

  parse(raw: BattleScript): void {
    this.origin = raw
    this.roundList = raw.rounds.map(({ actions }) => new BattleRound(actions))
    this.roundMax = raw.roundMax
  }

  getRound(index: number): BattleRound {
    return this.roundList[index]
  }

  /** Both teams as a round finds them, or after the last one as the fight leaves them: new records each time. */
  getStartTeamData(roundIndex: number): BattleTeam[] {
    return this.states[roundIndex].teams.map(team => new BattleTeam(team))
  }

  /** The round in progress after so many ms of battle time; the number of rounds once all are over. */
  getStartRoundIndex(ms: number): number {
    return Math.max(
      0,
      this.states.findLastIndex(({ at }) => at <= ms),
    )
  }

  getTeamName(side: Side): string {
    return this.origin[side].ms.profile.name
  }

  getTeamFormSkin(side: Side): string {
    return ResMan.getUrl(ResType.IMAGE, `zhandou/ZhenX_${this.origin[side].form ?? 1}.png`)
  }

  getTeamCamp(side: Side): number[] {
    return this.origin[side].hs.flatMap(({ tid }) => TplMan.getTplInfo(TplName.HERO, tid)?.camp ?? [])
  }

  /** What a skill shows and sounds like with a skin, where that differs. */
  static getSkinSkillTpl(skin: number, skillId: number): Row<'SKIN_SKILL_EFFECT_REPLACE'> | undefined {
    return TplMan.getTplInfo(TplName.SKIN_SKILL_EFFECT_REPLACE, skin)?.[skillId]
  }

  /** The fight at the start of every round, and at its end. */
  private get states() {
    return [...this.origin.rounds, this.origin.end]
  }
}
