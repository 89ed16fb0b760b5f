/*
 * Draws a player's head, name, level, power and formation icon, then his nine places. Each place
 * goes from its position to a hero id in `grids`, and from the id to an index in `hs`.
 */
import { HeroData } from '../../../frame/data/HeroData'
import { ResMan } from '../../../frame/ResMan'
import { ResType } from '../../../frame/ResType'
import { TplMan } from '../../../frame/tpl/TplMan'
import type { Team } from '../../../protocol'
import { TplName } from '../../../protocol/tables'
import { BaseCell } from '../../common/BaseCell'
import { PlayerHead } from '../../friend/PlayerHead'
import type { HeroObserveCell } from '../../hero/HeroObserveCell'

const PLACES = 9

/** A player with his line-up. */
export class ChampionTeam extends BaseCell<Team> {
  protected override fill({ ms, hs, grids, bg, form = 1 }: Team): void {
    PlayerHead.addPlayerHead(ms, this.part('playerHead')!)
    this.set('playerName', { text: ms.profile.name })
    this.set('playerLv', { text: `${ms.level}级` })
    this.set('labCP', { text: `${ms.power}` })
    this.set('imgForm', { skin: ResMan.getUrl(ResType.IMAGE_ICON, `form${TplMan.getTplInfo(TplName.FORMATION, form)?.icon}`) })
    for (let pos = 1; pos <= PLACES; pos++) {
      // Positions count from 1. An empty place has no grid, so the id is undefined, the index -1
      // and `hs[-1]` undefined: the place gets no data and its box is hidden.
      const idHex = grids.find(grid => grid.pos === pos)?._idHex,
        i = hs.findIndex(({ _idHex }) => _idHex === idHex),
        place = this.part<HeroObserveCell>(`imgPos${pos}`)!
      // `bg.heros` runs parallel to `hs`, so one index serves both.
      place.dataSource = hs[i] && { heroData: new HeroData(hs[i]), heroBg: bg?.heros[i] }
      place.getChildByName('boxCtn')!.visible = !!hs[i]
    }
  }
}
