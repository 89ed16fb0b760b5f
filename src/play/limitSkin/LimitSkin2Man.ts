/*
 * Sells the first skin of its shop and plays a fight with it on request. Drawing, buying and the
 * replay request all take that skin from skinsOf, while the shared event base handles the
 * activity's data.
 */
import type { Hears, Taps } from '../../frame/BaseMan'
import { type Body, LimitSkinMsg } from '../../protocol'
import { FuncId } from '../../protocol/FuncId'
import { event } from '../activity/event'
import { UIRole } from '../common/UIRole'
import { Managers } from '../Managers'
import { TopBtnId } from '../mainCity/TopBtnId'
import { DotId } from '../redDot/DotId'
import { showSkin, skinShop, skinsOf } from './skinShop'

/**
 * Used both to read the activity and to find the skin, so the two can't point at different shops.
 */
const SHOP = 2

/** One skin, and a fight that shows it. */
export class LimitSkin2Man extends event('skinshop2', {
  funcId: FuncId.SKIN_MALL,
  dots: [DotId.SKIN_SHOP2],
  button: TopBtnId.SKIN_SHOP2,
  popup: true,
  data: LimitSkinMsg.DATA_REC,
  read: skinShop(SHOP),
}) {
  override draw() {
    // Further skins of the shop are ignored, but there must be one: an empty list would throw at
    // skinId.
    const { _ui: ui } = this,
      [skin] = skinsOf(SHOP)
    showSkin(skin, { name: ui.nameTxt, attrs: ui.listProperty1, rewards: ui.box0ListRwd, buy: ui.btnGet, price: ui.btnGetLab })
    UIRole.addUIRole(skin.skinId, ui.boxModel, 0)
  }

  protected override hears(): Hears {
    return {
      ...super.hears(),
      [LimitSkinMsg.PLAY_REC]: ({ replayIdHex }: Body<'1018.3'>) => {
        // The answer may come after the window was closed; then no replay starts.
        if (this.isOpen) Managers.videoMan.getVideo(replayIdHex)
      },
    }
  }

  protected override taps(): Taps<'skinshop2'> {
    const [{ skinId, payItemId }] = skinsOf(SHOP)
    return {
      playVideo: () => this.sendMsg(LimitSkinMsg.PLAY_REQ, { skinId }),
      btnGet: () => Managers.payMan.payOrderReq(payItemId),
      btnBag: () => Managers.limitSkin2BagMan.openUI(),
    }
  }

  protected override get ready(): boolean {
    return false
  }
}
