import { single } from '../../frame/single'
import type { BattleScript, ItemCount } from '../../protocol'
import type { ResultCallback } from './FightResultMan'
import { fightTitle } from './fightTitle'
import { VictoryMan } from './VictoryMan'

const SURE_X = 200
/** Rewards beside each other, and rows that show at once. */
const ACROSS = 5,
  ROWS = 2
const ROW = 164,
  FRAME = 380

/** A fight that was won, and what it brought. */
export class BattleVictoryMan extends VictoryMan<'BattleVictory'> {
  static readonly getIns = single(() => new BattleVictoryMan('BattleVictory'))

  /** @param hasNext whether the next fight is offered */
  show(funcId: number, play: BattleScript, items: ItemCount[], callback: ResultCallback, extra?: unknown, hasNext = true): void {
    this.begin(funcId, play, callback, extra)
    const { labTitle, listRwd, btnSure, btnReturn, box1, box2, box3, box4 } = this._ui
    labTitle.text = fightTitle(funcId)
    listRwd.array = items
    listRwd.scrollTo(0)
    this._ui.height = FRAME + ROW * Math.min(ROWS, Math.ceil(items.length / ACROSS))
    btnReturn.visible = hasNext
    btnSure.x = hasNext ? SURE_X : this._ui.width / 2
    this.celebrate([box1, box2, box3, box4])
  }
}
