/*
 * Lets the player look through the VIP levels, take the daily welfare of his own one and buy a
 * gift for any level he has reached. The selected index of the level list is the state that the
 * page turns on: `chosen` maps it to a table row, and `draw` fills everything else from that row
 * and the player's own data. Requests go to the server, and `draw` shows the outcome from the
 * player's data.
 */
import type { Taps } from '../../../frame/BaseMan'
import { Screens } from '../../../frame/Screens'
import { TplMan } from '../../../frame/tpl/TplMan'
import { ItemUtil } from '../../../frame/util/ItemUtil'
import { WealthType } from '../../../frame/util/WealthType'
import { MasterMsg } from '../../../protocol'
import { FuncId } from '../../../protocol/FuncId'
import { type Row, TplName } from '../../../protocol/tables'
import { HubPageMan } from '../../common/HubPageMan'
import { MsgBoxMan } from '../../common/MsgBoxMan'
import { DotId } from '../../redDot/DotId'
import { RedDotMan } from '../../redDot/RedDotMan'
import { showVip } from '../showVip'

/** What each VIP level brings: a welfare every day, privileges, and a gift for ingots. */
export class VipMan extends HubPageMan<'Vip'> {
  constructor() {
    super('Vip', FuncId.VIP)
  }

  protected override taps(): Taps<'Vip'> {
    return { btnDaily: () => this.sendMsg(MasterMsg.VIP_GET_DAILY_REQ), btnGift: () => this.buyGift() }
  }

  protected override initUI() {
    this._ui.listLevel.selectHandler = () => Screens.drawLater(this)
  }

  /** Opens on the player's own level. */
  protected override afterOpen() {
    // VIP 0 and VIP 1 both open on index 0, VIP 6 on index 5. This needs `levels` to hold one row
    // per level, rising from 1.
    const { listLevel } = this._ui,
      own = Math.max(1, this.data.master.vip) - 1
    // The list is filled before an index is selected in it and scrolled to.
    this.listLevels()
    listLevel.selectedIndex = own
    listLevel.scrollTo(own)
  }

  override draw() {
    const { labDailyLevel, listRwd, btnDaily, labLevel, listRight, listGift, labOldPrice, btnGift, imgSold } = this._ui,
      { vip, vipData } = this.data.master,
      { level, dailyRwd, giftRwd, oldPrice, nowPrice } = this.chosen,
      isSold = vipData.gifts.includes(level)
    showVip(this._ui)
    this.listLevels()
    for (const label of [labDailyLevel, labLevel]) label.text = `VIP${level}`
    listRwd.array = ItemUtil.splitStr2Arr(dailyRwd)
    // Of the levels, just the player's own can be claimed, once a day. Others show a disabled
    // button that still reads as unclaimed.
    btnDaily.apply({ disabled: level !== vip || vipData.daily, label: level === vip && vipData.daily ? '已领取' : '领取' })
    listRight.array = TplMan.getTplInfo(TplName.VIP_RIGHT, null, { level }) ?? []
    listGift.array = ItemUtil.splitStr2Arr(giftRwd)
    labOldPrice.text = oldPrice
    // A gift of a lower level stays on sale; one above the player's level is visible but can't be
    // bought.
    btnGift.apply({ visible: !isSold, disabled: level > vip })
    btnGift.getChildByName('label')!.apply({ text: `${nowPrice}` })
    imgSold.visible = isSold
  }

  protected override tell() {
    for (const dot of [DotId.VIP_ENTER, DotId.RECHARGE_ENTER, DotId.CITY_ENTER]) RedDotMan.setDot(dot, this, this.hasWelfare)
  }

  private get hasWelfare(): boolean {
    const { vip, vipData } = this.data.master
    return vip > 0 && !vipData.daily && this.tabVisibleCheck()
  }

  private get levels(): Row<'VIP'>[] {
    return (TplMan.getTplInfo(TplName.VIP) ?? []).filter(({ level }) => level > 0)
  }

  private get chosen(): Row<'VIP'> {
    // With nothing selected the index is -1, which falls back to the first row.
    return this.levels[Math.max(0, this._ui.listLevel.selectedIndex)]
  }

  private listLevels() {
    const { vip } = this.data.master
    // Rows are copied, so that `hasDot` isn't written into the shared table.
    this._ui.listLevel.array = this.levels.map(row => ({ ...row, hasDot: this.hasWelfare && row.level === vip }))
  }

  private buyGift() {
    const { level, nowPrice } = this.chosen
    // Level and price are fixed at the tap, while gifts and purse are read when these functions
    // run.
    MsgBoxMan.confirm(
      () => !this.data.master.vipData.gifts.includes(level) && `是否花费${nowPrice}元宝购买VIP${level}特权礼包？`,
      () => WealthType.isEnough(WealthType.M1, nowPrice) && this.sendMsg(MasterMsg.VIP_BUY_GIFT_REQ, { level }),
    )
  }
}
