/*
 * Runs the call whose favoured hero the player picks. The rules give the shared base its messages,
 * tables and dots, and the base does the calling and the milestones. The row of the run lists the
 * candidates, the server's data says who was picked, and draw sets that hero in front of the
 * others.
 */
import type { Taps } from '../../../frame/BaseMan'
import { type Bodies, EliteCallMsg } from '../../../protocol'
import { FuncId } from '../../../protocol/FuncId'
import { MoneyCellData } from '../../common/cell/MoneyCellData'
import { DotId } from '../../redDot/DotId'
import { type Run, run } from '../run'
import { CallMan } from './CallMan'
import { EliteCallChooseMan } from './EliteCallChooseMan'
import type { EliteCallPickHeroCell } from './EliteCallPickHeroCell'
import { EliteCallRwdMan } from './CallRwdMan'

/** What calls cost. */
const TOKEN = '3:100217:0'

/** Calls for a hero of the player's choice. */
export class EliteCallMan extends CallMan<'EliteCall', Run<Bodies['1003.1'], 'ELITECALL_BASE'>> {
  constructor() {
    super('EliteCall', FuncId.ELITE_CALL)
  }

  /** Who can be chosen, with the weights that they would have. */
  get candidates(): { heroId: number; power: number }[] {
    // Entries are heroId:power, joined by #: '5:60#7:40' gives two candidates. Without a run the
    // text is empty, and the filter drops the empty piece that split leaves, so the list is empty
    // rather than holding a hero 0.
    return (this.actTpl?.heroes ?? '')
      .split('#')
      .filter(Boolean)
      .map(entry => {
        const [heroId, power] = entry.split(':').map(Number)
        return { heroId, power }
      })
  }

  /** The first one stands in until the player has chosen. */
  override getPickHeroData() {
    // With no candidates the result is undefined, and srvData isn't touched, as find has nobody to
    // ask about. That lets the tips ask while no run goes on.
    const { candidates } = this
    return candidates.find(({ heroId }) => heroId === this.srvData!.heroId) ?? candidates[0]
  }

  protected override get rules() {
    return {
      dots: [DotId.ACT_ELITECALL_ENTER, DotId.ACT_LIMIT_TIME],
      sign: 'icon/activity1067.png',
      data: EliteCallMsg.DATA_REC,
      read: run('ELITECALL_BASE'),
      call: EliteCallMsg.CALL_REQ,
      result: EliteCallMsg.CALL_REC,
      claim: EliteCallMsg.TIMES_PRIZE_REQ,
      types: 'ELITECALL_TYPE',
      prizes: 'ELITECALL_PRIZE',
      prizeDot: DotId.ACT_ELITECALL_PRIZE,
      shop: 'actLuckMan',
    } as const
  }

  protected override taps(): Taps<'EliteCall'> {
    return {
      ...super.taps(),
      btnBuy: () => this.buyMore(),
      btnChoose: () => EliteCallChooseMan.getIns().openUI(),
    }
  }

  protected override showPrizes() {
    EliteCallRwdMan.getIns().showDetail()
  }

  override draw() {
    super.draw()
    // With candidates 5, 7 and 9 and 7 chosen, the order is 7, 5, 9.
    const { moveBox3, moveBox4, moveBox5, propMoneyBox } = this._ui,
      chosen = this.getPickHeroData().heroId,
      // who is chosen stands in front
      heroes = [chosen, ...this.candidates.map(({ heroId }) => heroId).filter(heroId => heroId !== chosen)]
    propMoneyBox.dataSource = MoneyCellData.getOwnedData(TOKEN)
    for (const cards of [moveBox3, moveBox4, moveBox5]) {
      // The box with exactly as many cards as there are heroes is shown; the others are hidden and
      // not filled.
      cards.visible = cards.children.length === heroes.length
      if (!cards.visible) continue
      for (const [i, card] of cards.children.entries())
        (card.children[0] as EliteCallPickHeroCell).dataSource = { heroId: heroes[i], isUp: i === 0 }
    }
  }
}
