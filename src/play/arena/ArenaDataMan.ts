/*
 * Shows one opponent in a popup and can challenge him from there. show keeps the foe, opens the
 * screen and fills it; the button later hands that same foe to the arena.
 */
import { HeroData } from '../../frame/data/HeroData'
import { PopupMan, type Taps } from '../../frame/PopupMan'
import { single } from '../../frame/single'
import type { ArenaFoe } from '../../protocol'
import { PlayerHead } from '../friend/PlayerHead'
import { Managers } from '../Managers'

/** An opponent of the arena, with the heroes that defend him. */
export class ArenaDataMan extends PopupMan<'ArenaData'> {
  static readonly getIns = single(() => new ArenaDataMan('ArenaData'))
  private foe!: ArenaFoe

  show(foe: ArenaFoe): void {
    this.foe = foe
    // Has to come before the parts are read from _ui.
    this.openUI()
    const { playerHeadBox, playerName, arenaPointsLab, zhanLiLab, heroList } = this._ui,
      { ms, hs, bg, points } = foe
    PlayerHead.addPlayerHead(ms, playerHeadBox)
    playerName.text = ms.profile.name
    arenaPointsLab.text = points
    zhanLiLab.text = ms.power
    // Heroes and their backgrounds are paired by place; without bg each hero simply gets none.
    heroList.array = hs.map((hero, i) => ({ heroData: new HeroData(hero), heroBg: bg?.heros[i] }))
  }

  protected override taps(): Taps<'ArenaData'> {
    return {
      btnFight: () => {
        Managers.arena.fightTo(this.foe)
        this.closeUI()
      },
    }
  }
}
