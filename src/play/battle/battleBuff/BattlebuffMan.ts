import { PopupMan, type Hears, type Taps } from '../../../frame/PopupMan'
import { GameCmd } from '../../../frame/GameCmd'
import { single } from '../../../frame/single'
import { ItemType } from '../../../protocol'
import { Managers } from '../../Managers'
import type { BattlePlay } from '../script/BattlePlay'
import { BattlebuffdataMan } from './BattlebuffdataMan'
import { type BuffGroup, groupsOf } from './groups'

/** A hero of the fight with what it holds now. */
export interface BuffedHero {
  pid: number
  hero: { type: number; tid: number; level: number }
  alive: boolean
  groups: BuffGroup[]
}

/** Which buffs each hero of a fight holds, while the fight goes on. */
export class BattlebuffMan extends PopupMan<'Battlebuff'> {
  static readonly getIns = single(() => new BattlebuffMan('Battlebuff'))
  private play?: BattlePlay

  /** A round has begun, or the fight has ended. */
  static checkRefresh(): void {
    const overview = BattlebuffMan.getIns()
    if (!overview.isOpen) return
    overview.draw()
    BattlebuffdataMan.getIns().draw()
  }

  show(play: BattlePlay): void {
    this.play = play
    this.openUI()
  }

  protected override hears(): Hears {
    return { [GameCmd.BATTLE_CLEAN]: () => this.closeUI() }
  }

  protected override taps(): Taps<'Battlebuff'> {
    return { btnSure: () => this.closeUI() }
  }

  override draw() {
    const { labNameA, labNameB, listTeamA, listTeamB } = this._ui,
      { uiView } = Managers.battleMan
    labNameA.text = uiView.labNameA.text
    labNameB.text = uiView.labNameB.text
    for (const [team, list] of [listTeamA, listTeamB].entries()) list.array = this.heroesOf(team)
  }

  protected override afterClose() {
    BattlebuffdataMan.getIns().closeUI()
  }

  /** In the order in which they stand. */
  private heroesOf(team: number): BuffedHero[] {
    const { heros } = this.play!.getStartTeamData(0)[team]
    return heros
      .sort((a, b) => a.pos - b.pos)
      .map(({ pid, tid, level, alive }) => ({
        pid,
        hero: { type: ItemType.HERO, tid, level },
        // until he has entered, as the fight finds him
        alive: Managers.battleMan.getActor(pid)?.data.alive ?? alive,
        groups: groupsOf(pid),
      }))
  }
}
