/*
 * Shows one way to donate, with its cost, its two rewards and whether it can still be used. `fill`
 * combines the table row with today's state from `MyGuildStore`, and the button passes the row's
 * id to `guildMan`.
 */
import type { Button } from '../../engine'
import { ItemUtil } from '../../frame/util/ItemUtil'
import { WealthType } from '../../frame/util/WealthType'
import type { Row } from '../../protocol/tables'
import { BaseCell } from '../common/BaseCell'
import type { MoneyCell } from '../common/cell/MoneyCell'
import { MoneyCellData } from '../common/cell/MoneyCellData'
import { Managers } from '../Managers'
import { MyGuildStore } from './MyGuildStore'

/** A way to donate: one a day. */
export class GuildDonateCell extends BaseCell<Row<'GUILDDONATE'>> {
  override built(): void {
    this.part('btnDonate')!.on('click', this, () => Managers.guildMan.donateGuild(this.dataSource.id))
  }

  protected override fill({ id, tip, cost, donateNum, expNum }: Row<'GUILDDONATE'>): void {
    // `isOpen` holds for all ways alike, `isDone` only for the one that was used: that cell swaps
    // its button for the tag, the others keep theirs.
    const isOpen = MyGuildStore.isCanDonateToday(),
      isDone = MyGuildStore.myDonateType === id
    // Ids count from 1 and pictures from 0: id 1 shows `jx_0.png`.
    this.set('iconImg', { skin: `img/Guild/jx_${id - 1}.png` })
    this.set('tip', { text: tip })
    this.part<MoneyCell>('moneyBox')!.dataSource = MoneyCellData.getStrTypeData(cost)
    this.part<MoneyCell>('prizeBox0')!.dataSource = MoneyCellData.getWealthTypeData(WealthType.P2, donateNum)
    this.part<MoneyCell>('prizeBox1')!.dataSource = MoneyCellData.getWealthTypeData(WealthType.GUILDEXP, expNum)
    this.part<Button>('btnDonate')!.apply({ visible: !isDone, disabled: !isOpen, label: isOpen ? '捐献' : '不可捐献' })
    this.set('donateOkTag', { visible: isDone })
    // The dot also needs the cost to be at hand, while the button doesn't.
    this.set('dot', { visible: isOpen && ItemUtil.checkEnough(cost) })
  }
}
