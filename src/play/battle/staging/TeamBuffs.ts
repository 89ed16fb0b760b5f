/*
 * Keeps, for each team and buff, the list of heroes that hold it, and plays the buff's effects
 * over the middle of that side while the list is not empty. `updateTeamBuff` compares one hero's
 * present buffs with these lists, so a change is seen only once it is called for that hero.
 */
import type { ScreenView } from '../../../frame/BaseMan'
import type { Row } from '../../../protocol/tables'
import type { BattleActor } from '../stage/BattleActor'
import { EffectAnim } from '../stage/EffectAnim'
import { getMiddlePos, sideOf } from './slots'

interface TeamBuff {
  tpl: Row<'BUFF'>
  /** The heroes that hold it. */
  pids: number[]
  /**
   * Empty until the effects are started; being filled is what keeps them from starting again.
   */
  effects: EffectAnim[]
}

/** Effects over a whole side. Each shows once, as long as at least one hero of the side holds its buff. */
export class TeamBuffs {
  /** By team, then buff. */
  private teamBuffDic: Record<number, Record<number, TeamBuff>> = {}

  constructor(private readonly ui: ScreenView<'Battle'>) {}

  initTeamBuff(actors: BattleActor[]): void {
    this.teamBuffDic = {}
    for (const actor of actors) this.updateTeamBuff(actor)
  }

  updateTeamBuff({ data: { team, pid, buffs } }: BattleActor): void {
    const dic = (this.teamBuffDic[team] ??= {}),
      held = buffs.filter(({ tpl }) => tpl?.teamEffect)
    for (const { tid, tpl } of held) {
      const { pids } = (dic[tid] ??= { tpl: tpl!, pids: [], effects: [] })
      // Repeated calls, or the same buff held twice, must leave one entry for the hero.
      if (!pids.includes(pid)) pids.push(pid)
    }
    for (const [tid, buff] of Object.entries(dic)) {
      // With holders 3 and 5, the loss by 3 leaves [5] and the effects play on; when 5 loses it
      // too, they are disposed of and the entry goes. The keys come back as strings, hence `+tid`.
      if (!held.some(own => own.tid === +tid)) buff.pids = buff.pids.filter(other => other !== pid)
      if (!buff.pids.length) {
        for (const effect of buff.effects) effect.dispose()
        delete dic[+tid]
      } else if (!buff.effects.length) buff.effects = buff.tpl.teamEffect.split('#').map(name => this.addEffect(team, name, buff.tpl))
    }
  }

  private addEffect(team: number, name: string, { teamEffectOff }: Row<'BUFF'>): EffectAnim {
    const { x, y } = getMiddlePos(team, teamEffectOff),
      effect = new EffectAnim(`state/state_${name}`, true)
    effect.pos(x, y).scaleX = -sideOf(team)
    // Names ending in `_1` lie over the heroes present, the others at the very bottom of the low
    // layer.
    return name.endsWith('_1') ? this.ui.boxPlayer.addChild(effect) : this.ui.boxLowEffect.addChildAt(effect, 0)
  }
}
