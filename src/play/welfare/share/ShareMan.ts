import { DataMan } from '../../../frame/DataMan'
import type { Hears, Taps } from '../../../frame/BaseMan'
import { ItemUtil } from '../../../frame/util/ItemUtil'
import { type Body, MasterMsg, ShareMsg } from '../../../protocol'
import { FuncId } from '../../../protocol/FuncId'
import { OfferMan } from '../../offer/OfferMan'
import { PlatformSdk } from '../../platform/PlatformSdk'
import { DotId } from '../../redDot/DotId'

/** Pays once a day for telling friends of the game, where the platform lets players do so. */
export class ShareMan extends OfferMan<'share', Body<'29.1'>> {
  private canShare = false
  /** He has shared, and has got nothing for it yet: the connection may be lost while he does. */
  private isOwed = false

  constructor() {
    super('share', FuncId.SHARE)
  }

  override get actOpen(): boolean {
    return super.actOpen && this.canShare
  }

  protected override get rules() {
    return { dots: [DotId.SHARE, DotId.WELFARE_ENTER], data: ShareMsg.DATA_REC } as const
  }

  protected override get ready(): boolean {
    return !this.srvData!.got
  }

  protected override receive(srvData: Body<'29.1'>) {
    if (!this.srvData) PlatformSdk.checkCanShare(canShare => this.allow(canShare))
    super.receive(srvData)
    this.isOwed &&= !srvData.got
  }

  protected override hears(): Hears {
    return { ...super.hears(), [MasterMsg.INIT_COMPLETE_REC]: () => this.takeOwed() }
  }

  protected override taps(): Taps<'share'> {
    return {
      btnShare: () =>
        PlatformSdk.share(() => {
          this.isOwed = !this.srvData!.got
          this.takeOwed()
        }),
    }
  }

  override draw() {
    const { rwd, got } = this.srvData!
    this._ui.listRwd.array = ItemUtil.splitStr2Arr(rwd)
    this._ui.imgGot.visible = got
  }

  private takeOwed() {
    if (this.isOwed) this.sendMsg(ShareMsg.GET_RWD_REQ)
  }

  private allow(canShare: boolean) {
    this.canShare = canShare
    // it only takes down what friends will see
    if (canShare) PlatformSdk.setShareCallback(() => {})
    DataMan.dataChanged()
  }
}
