import type { Taps } from '../../frame/BaseMan'
import { single } from '../../frame/single'
import { CdTimer } from '../../frame/util/CdTimer'
import type { BattleScript, ItemCount } from '../../protocol'
import { Celebrations } from '../common/Celebrations'
import { FightResultMan, type ResultCallback } from './FightResultMan'
import { fightTitle } from './fightTitle'
import { ResultEffects } from './ResultEffects'

/** Left alone for so long, the popup closes by itself. */
const OPEN_MS = 10_000
const SURE_X = 200
/** Rewards beside each other, and rows that show at once. */
const ACROSS = 5,
  ROWS = 2
const ROW = 164,
  FRAME = 372

/** A fight that was won, and what it brought. */
export class BattleVictoryMan extends FightResultMan<'BattleVictory'> {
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
    ResultEffects.win([box1, box2, box3, box4])
    CdTimer.start(OPEN_MS, this, this.countDown)
  }

  protected override taps(): Taps<'BattleVictory'> {
    return { btnSure: () => this.leave(), btnReturn: () => this.leave(true), btnStatis: () => this.showStatis() }
  }

  protected override afterClose() {
    CdTimer.stop(this, this.countDown)
    super.afterClose()
  }

  /** A level that the fight has brought is read first. */
  private countDown(ms: number, isEnd: boolean) {
    this._ui.labCD.text = `${Math.ceil(ms / 1000)}秒后关闭`
    if (isEnd && Celebrations.isOn) CdTimer.start(OPEN_MS, this, this.countDown)
    else if (isEnd) this.leave()
  }
}
