/*
 * Draws one day of the sign-in list and answers a tap on it. Filling and tapping both ask SignData
 * how the day stands, so picture and action follow the same rule. Depending on that answer a tap
 * claims the prize, explains a refusal, or offers to make up a missed day for ingots.
 */
import { LogicModule } from '../../../frame/LogicModule'
import { ItemUtil } from '../../../frame/util/ItemUtil'
import { WealthType } from '../../../frame/util/WealthType'
import { SignMsg } from '../../../protocol'
import type { Row } from '../../../protocol/tables'
import { BaseCell } from '../../common/BaseCell'
import { GridFactory } from '../../common/grid/GridFactory'
import { MsgBoxMan } from '../../common/MsgBoxMan'
import { Managers } from '../../Managers'
import { SignData, SignState } from './SignData'

/** Ingots for a missed day. */
const PRICE = 20

/** A day of the sign-in. Its icon tells about the prize while that is still to come; before, a tap is for the day. */
export class SignCell extends BaseCell<Row<'ACTIVITY_SIGN'>> {
  override built(): void {
    this.on('click', this, this.take)
  }

  protected override fill(row: Row<'ACTIVITY_SIGN'>): void {
    // With day 6 and prizes 1, 2 and 4 taken, day 3 is NEXT, 5 is MISSED, 6 is TODAY and 7 is
    // LATER.
    const state = SignData.curCfgSignType(row),
      isLater = state === SignState.LATER,
      isMissed = state === SignState.MISSED || state === SignState.NEXT
    Object.assign(GridFactory.addItemGrid(ItemUtil.parseItemStr(row.prize), this.part('prizeGrid')!), {
      canOprate: isLater,
      scaleClick: isLater,
    })
    // The mask covers both taken and missed days; the two images below tell them apart.
    this.set('gotMask', { visible: isMissed || state === SignState.TAKEN })
    this.set('againImg', { visible: isMissed })
    this.set('gotImg', { visible: state === SignState.TAKEN })
    this.set('upEffect', { visible: state === SignState.NEXT || state === SignState.TODAY })
  }

  private take() {
    // The state is worked out anew at the tap, since the record may have changed after the cell
    // was filled. For a NEXT day the question works it out once more, and yields false if the day
    // has meanwhile been made up.
    const day = this.dataSource,
      state = SignData.curCfgSignType(day)
    if (state === SignState.TODAY) LogicModule.sendMsg(SignMsg.SIGN_PRIZE_ASK)
    else if (state === SignState.TAKEN) Managers.noticeMan.showNotice('奖励已领取')
    else if (state === SignState.MISSED) Managers.noticeMan.showNotice('请先补领更早的奖励')
    else if (state === SignState.NEXT)
      MsgBoxMan.confirm(
        () => SignData.curCfgSignType(day) === SignState.NEXT && `是否花费${PRICE}元宝补领第${day.id}天的奖励？`,
        () => WealthType.isEnough(WealthType.M1, PRICE) && LogicModule.sendMsg(SignMsg.SIGN_PRIZEEXT_ASK),
      )
  }
}
