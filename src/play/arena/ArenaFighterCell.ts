/*
 * Draws one opponent in the arena's list and splits its taps in two: the buttons challenge him,
 * the rest of the cell opens his details. The listeners are set once in built and read dataSource
 * at the tap, so they follow whomever fill has shown last.
 */
import { TplMan } from '../../frame/tpl/TplMan'
import { type ArenaFoe, ItemType } from '../../protocol'
import { GlobalId } from '../../protocol/GlobalId'
import { BaseCell } from '../common/BaseCell'
import { GridFactory } from '../common/grid/GridFactory'
import { holdChanged } from '../common/holdBack'
import { PlayerHead } from '../friend/PlayerHead'
import { Managers } from '../Managers'
import { ArenaDataMan } from './ArenaDataMan'
import { ArenaStore } from './ArenaStore'

/** Somebody whom the player may challenge, for nothing or for a ticket. A tap beside the button tells more of him. */
export class ArenaFighterCell extends BaseCell<ArenaFoe> {
  override built(): void {
    for (const name of ['btnFreeFight', 'btnMoneyFight'])
      this.part(name)!.on('click', this, event => {
        // Otherwise the same tap would reach the cell as well and open the details over the fight.
        event.stop()
        Managers.arena.fightTo(this.dataSource)
      })
    this.on('click', this, () => ArenaDataMan.getIns().show(this.dataSource))
  }

  protected override fill({ ms, points }: ArenaFoe): void {
    // While the arena's data has not come, the challenge counts as one that costs a ticket.
    const isFree = !!ArenaStore.data?.free
    // Lets a tap on the head through to the cell.
    PlayerHead.addPlayerHead(ms, this.part('playerHeadBox')!).mouseEnabled = false
    this.set('playerName', { text: ms.profile.name })
    this.set('arenaPoints', { text: `积分:${points}` })
    this.set('zhanLi', { text: `${ms.power}` })
    this.set('btnFreeFight', { visible: isFree })
    this.set('btnMoneyFight', { visible: !isFree })
    holdChanged(isFree, this.part('btnFreeFight')!, this.part('btnMoneyFight')!)
    GridFactory.addWealthGridByInfo({ type: ItemType.PROP, tid: TplMan.getGlobalValue(GlobalId.ARENA_TICKET) }, this.part('propGrid')!)
  }
}
