/*
 * Shows the goal of smelting points with its reward and sends the claim. It reads the state that
 * ForgeMan holds and keeps none, so a redraw after new forge data is enough to bring it up to
 * date.
 */
import { PopupMan, type Taps } from '../../frame/PopupMan'
import { single } from '../../frame/single'
import { ItemUtil } from '../../frame/util/ItemUtil'
import { ForgeMsg } from '../../protocol'
import { GridFactory } from '../common/grid/GridFactory'
import { Managers } from '../Managers'

/** The reward for many runes that were used up. */
export class ForgeRunePointMan extends PopupMan<'ForgeRunePoint'> {
  static readonly getIns = single(() => new ForgeRunePointMan('ForgeRunePoint'))

  override draw() {
    const { tipLab, runeGrid, btnGet } = this._ui,
      { forge, canClaim } = Managers.forgeMan,
      reward = ItemUtil.parseItemStr(forge.rwd)
    // A reward that can't be parsed leaves the popup as it was, since the text and the grid both
    // need it.
    if (!reward) return
    tipLab.text = `熔炼值达${forge.goal}点后可领取[${reward.baseTpl.name}]✖${reward.num}`
    GridFactory.addItemGrid(reward, runeGrid)
    btnGet.disabled = !canClaim
  }

  protected override taps(): Taps<'ForgeRunePoint'> {
    return { btnGet: () => this.sendMsg(ForgeMsg.FORGER_PRIZE_ASK) }
  }
}
