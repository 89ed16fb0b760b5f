/*
 * Shows a privilege in one of two states, chosen by `buyTime`: without it the prices, with it the
 * time left or, if it lasts for ever, a sold mark. `PrivilegeShopMan.draw` pairs the table row
 * with that time. The buttons only send an order or a request, so the cell keeps its look until it
 * is filled again.
 */
import type { List } from '../../../engine'
import { LogicModule } from '../../../frame/LogicModule'
import { CdTimer } from '../../../frame/util/CdTimer'
import { ItemUtil } from '../../../frame/util/ItemUtil'
import { WealthType } from '../../../frame/util/WealthType'
import { RechargeMsg } from '../../../protocol'
import type { Row } from '../../../protocol/tables'
import { BaseCell } from '../../common/BaseCell'
import { GridFactory } from '../../common/grid/GridFactory'
import { Managers } from '../../Managers'

interface Privilege {
  tpl: Row<'PRIVILEGE_SHOP'>
  /** Missing while the player doesn't have it. */
  buyTime?: number
}

/**
 * In seconds, like `limitTime`: 604800.
 */
const WEEK = 7 * 24 * 3600

/** An advantage: its prices, or how long the player still has it. */
export class PrivilegeShopCell extends BaseCell<Privilege> {
  override built(): void {
    this.part('btnRMB')!.on('click', this, () => Managers.payMan.payOrderReq(this.dataSource.tpl.payItemId))
    this.part('btnM1')!.on('click', this, () => LogicModule.sendMsg(RechargeMsg.PRIVILEGE_SHOP_BUY_REQ, { tid: this.dataSource.tpl.id }))
    // The grid ignores the mouse, so it doesn't catch taps itself.
    GridFactory.addWealthGrid(WealthType.M1, this.part('moneyType')!).mouseEnabled = false
  }

  protected override fill({ tpl, buyTime }: Privilege): void {
    // A negative `limitTime` stands for a privilege without end; otherwise it is a length in
    // seconds.
    const { quality, name, icon, desc, privilegeItem, rwdItem, limitTime, rmbPrice, m1Price } = tpl,
      isLasting = limitTime < 0
    this.set('imgQua', { skin: `img/recharge/quality${quality}.png` })
    this.set('imgIcon', { skin: `img/recharge/${icon}.png` })
    this.set('labName', { text: name })
    this.set('labDesc', { text: desc })
    this.part<List>('listRwd')!.array = ItemUtil.splitStr2Arr(`${privilegeItem}#${rwdItem}`)
    // Whatever is neither endless nor exactly a week long is labelled as monthly.
    this.set('labLimit', { text: isLasting ? '永久限购' : limitTime === WEEK ? '每周限购' : '每月限购' })
    // A price of 0 hides its button, so a privilege may offer one way to pay or both.
    this.set('btnRMB', { visible: !buyTime && !!rmbPrice, label: `${rmbPrice}元` })
    this.set('btnM1', { visible: !buyTime && !!m1Price, label: `${m1Price}` })
    this.set('imgSold', { visible: !!buyTime && isLasting })
    this.set('boxTime', { visible: !!buyTime && !isLasting })
    // `buyTime` is in milliseconds and `limitTime` in seconds, hence the factor: a week ends
    // 604,800,000 after the purchase. The call is made with 0 when nothing runs, since the cell
    // may have shown a countdown before.
    CdTimer.showLeft(this.part('labLeftTime')!, buyTime && !isLasting ? buyTime + limitTime * 1000 : 0)
  }
}
