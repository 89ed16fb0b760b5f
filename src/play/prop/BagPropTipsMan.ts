/*
 * Shows the tip of an item and decides what using a prop does. The static methods need no open
 * tip: `useProp` picks the path, `usePropCheck` may put a question in between, and `usePropReq`
 * sends the request. Other popups come back into this chain: `BagITuseMan` enters at
 * `usePropCheck` with a number, `OptionalGiftMan` at `usePropReq` with the chosen places. These
 * modules import one another, so their managers must be fetched inside methods and not while the
 * modules load.
 */
import type { Taps } from '../../frame/BaseMan'
import type { Prop } from '../../frame/data/Bag'
import { LogicModule } from '../../frame/LogicModule'
import { single } from '../../frame/single'
import { TplMan } from '../../frame/tpl/TplMan'
import { CdTimer } from '../../frame/util/CdTimer'
import { ItemUtil } from '../../frame/util/ItemUtil'
import { StrUtil } from '../../frame/util/StrUtil'
import { TimeUtil } from '../../frame/util/TimeUtil'
import type { Item } from '../../frame/util/TplQuery'
import { WealthType } from '../../frame/util/WealthType'
import { BagMsg, ItemType, PropType } from '../../protocol'
import { type Row, TplName } from '../../protocol/tables'
import { GameAction } from '../action/GameAction'
import { GridFactory } from '../common/grid/GridFactory'
import { MsgBoxMan } from '../common/MsgBoxMan'
import { TipMan } from '../common/TipMan'
import { DecorateStore } from '../personal/DecorateStore'
import { BagITuseMan } from './BagITuseMan'
import { BagPropUseMan } from './BagPropUseMan'
import { OptionalGiftMan } from './OptionalGiftMan'
import { PropGetInfoMan } from './PropGetInfoMan'
import { PropSellMan } from './PropSellMan'

/** What the player has chosen of a gift pack: places in its list. */
export interface Chosen {
  /**
   * Counted from 0, in the order in which `OptionalGiftMan` offers the rewards.
   */
  indexes: number[]
}

/** Props that exist one by one. */
const oneByOne: number[] = [PropType.SKIN, PropType.FRAME, PropType.TITLE]
/**
 * Tells whether a column names anything: '3#6' does, '0' does not.
 */
const names = (ids: string) => !!ids && ids !== '0'

/** What there is to know about a prop, and what can be done with it. */
export class BagPropTipsMan extends TipMan<'BagPropTips'> {
  static readonly getIns = single(() => new BagPropTipsMan('BagPropTips'))
  /** One of the bag has an id. */
  private item!: Item & Partial<Prop>

  /**
   * Takes plain items as well as props of the bag. The cast is bearable because `showHandles`
   * offers no button without `_idHex`, so the taps meet real props.
   */
  show(item: Item & Partial<Pick<Prop, '_idHex' | 'expireTime'>>): void {
    this.item = item as Item & Partial<Prop>
    this.openUI()
    const { _ui: ui } = this
    GridFactory.addItemGrid(item, ui.boxCtn).mouseEnabled = false
    const { name = '', typeDesc = '', desc = '' } = (item.baseTpl ?? {}) as Partial<Row<'PROP'>>
    ui.labName.text = name
    ui.labTypeDesc.text = `类型：${typeDesc}`
    this.describe(ui.htmlDesc, desc)
    this.showHandles()
    this.stack(160, 25, ui.htmlDesc, ui.boxHandle)
    this.showEnd()
  }

  protected override taps(): Taps<'BagPropTips'> {
    // The action runs first and the tip closes after it, even if the action has just opened
    // another popup. `useProp` can be passed unbound because it never reads `this`.
    const then = (act: (prop: Prop) => void) => () => {
      act(this.item as Prop)
      this.closeUI()
    }
    return {
      btnSell: then(prop => PropSellMan.getIns().show(prop)),
      btnGet: then(({ tid }) => PropGetInfoMan.getIns().showGetInfoDetail(tid, ItemType.PROP)),
      btnUse: then(BagPropTipsMan.useProp),
    }
  }

  private showHandles() {
    const { boxHandle, btnSell, btnGet, btnUse } = this._ui,
      { _idHex, baseTpl } = this.item
    if (!_idHex || !baseTpl) return this.spread(boxHandle, [])
    const { sellItem, getInfo, canUse, useInfo } = baseTpl
    // A prop that cannot be used itself still gets the use button if `useInfo` names a place,
    // since `useProp` then leads there.
    this.spread(boxHandle, [
      ...(names(sellItem) ? [btnSell] : []),
      ...(names(getInfo) ? [btnGet] : []),
      ...(canUse || names(useInfo) ? [btnUse] : []),
    ])
  }

  private showEnd() {
    const { imgTime, labTime } = this._ui,
      { expireTime } = this.item
    // An `expireTime` that is absent or 0 hides both the icon and the label.
    imgTime.visible = labTime.visible = !!expireTime
    // a prop that is gone has no tip
    CdTimer.showLeft(
      labTime,
      expireTime ?? 0,
      () => this.closeUI(),
      ms => `时限：${TimeUtil.getLeftStr(ms)}`,
    )
  }

  /** Does with a prop of the bag whatever it is for: uses it, leads to where it is used, or else to where there is more. */
  static useProp(prop: Prop): void {
    // The first branch that fits wins, so their order matters. Three of a usable prop with
    // `batchUse` open the count question, while a single one goes on to `usePropCheck`. For a prop
    // that is not usable, a `useInfo` of '4#7' opens the list of ways, and '4' leads straight to
    // the action of row 4.
    const { tid, num, baseTpl } = prop,
      { type, canUse, batchUse, useInfo, getInfo } = baseTpl
    // Packs of choice must be caught before the count question, because their request needs places
    // that the player has yet to pick.
    if (canUse && type === PropType.CHOICE) OptionalGiftMan.getIns().show(prop)
    else if (canUse && batchUse && num > 1) BagITuseMan.getIns().show(prop)
    else if (canUse) BagPropTipsMan.usePropCheck(prop, 1)
    else if (names(useInfo) && useInfo.includes('#')) BagPropUseMan.getIns().show(tid)
    else if (names(useInfo)) GameAction.leaveFor(TplMan.getTplInfo(TplName.PROP_USE_INFO, useInfo)?.actionId ?? 0)
    else if (names(getInfo)) PropGetInfoMan.getIns().showGetInfoDetail(tid, ItemType.PROP)
  }

  /** Asks first where the player has for ever already what the prop would bring. */
  static usePropCheck(prop: Prop, num: number, extra: Chosen | null = null): void {
    const owned = ownedForever(prop)
    // `extra` is not passed on from the question: only a skin, frame or title can be owned, and
    // `usePropReq` reads `extra` just for packs of choice.
    if (owned) {
      // The sum covers the whole number: 100 ingots for each and two used announce 200.
      const ingots = StrUtil.getHtmlByItem({ type: ItemType.WEALTH, tid: WealthType.M1, num: owned.returnM1 * num })
      MsgBoxMan.confirm(
        () => ItemUtil.getNumByType(ItemType.PROP, prop.tid) >= num && `${owned.name}已永久激活，继续使用将返还${ingots}`,
        () => BagPropTipsMan.usePropReq(prop, num),
      )
    } else BagPropTipsMan.usePropReq(prop, num, extra)
  }

  /**
   * A pack of choice goes by `tid` with its places, or with an empty list if none were given.
   * Skins, frames and titles go by `_idHex`, which tells one from another of the same `tid`; other
   * props go by `tid` and number.
   */
  static usePropReq({ tid, _idHex, baseTpl }: Prop, num: number, extra: Chosen | null = null): void {
    if (baseTpl.type === PropType.CHOICE) LogicModule.sendMsg(BagMsg.CHOSE_GIFT_USE_REQ, { tid, indexes: extra?.indexes ?? [], num })
    else if (oneByOne.includes(baseTpl.type)) LogicModule.sendMsg(BagMsg.ITEM_USE_REQ, { type: ItemType.PROP, _idHex, num })
    else LogicModule.sendMsg(BagMsg.ITEM_USE_REQ, { type: ItemType.PROP, tid, num })
  }
}

/** The skin, frame or title of a prop, if the player has it for ever, and the ingots that the prop then returns. */
function ownedForever({ tid, baseTpl: { type } }: Prop): { name: string; returnM1: number } | undefined {
  // A prop has one type, so at most one of these three is a row; the others stay false and their
  // checks below are skipped.
  const skin = type === PropType.SKIN && TplMan.getTplInfo(TplName.SKIN_ACTIVE_ITEM, tid),
    frame = type === PropType.FRAME && TplMan.getTplInfo(TplName.FRAME_ACTIVE_ITEM, tid),
    title = type === PropType.TITLE && TplMan.getTplInfo(TplName.TITLE_ACTIVE_ITEM, tid)
  // If no check succeeds, the result is undefined and `usePropCheck` sends the request without
  // asking.
  if (skin && DecorateStore.isGotSkinForever(skin.skinId))
    return { name: `皮肤[${TplMan.getTplInfo(TplName.SKIN, skin.skinId)?.name}]`, returnM1: skin.returnM1 }
  if (frame && DecorateStore.isGotFrameForever(frame.frameId))
    return { name: `头像框[${TplMan.getTplInfo(TplName.HEAD_FRAME, frame.frameId)?.name}]`, returnM1: frame.returnM1 }
  if (title && DecorateStore.isGotTitleForever(title.titleId))
    return { name: `称号[${TplMan.getTplInfo(TplName.TITLE, title.titleId)?.name}]`, returnM1: title.returnM1 }
}
