/*
 * Describes a prop that activates a skin: the name with its duration, the model, the attributes
 * and, for a prop with an _idHex, a button to use it. The prop leads to its SKIN_ACTIVE_ITEM row
 * and from there to the skin; it is kept for when the button is tapped.
 */
import type { Taps } from '../../frame/BaseMan'
import type { Prop } from '../../frame/data/Bag'
import { single } from '../../frame/single'
import { TplMan } from '../../frame/tpl/TplMan'
import { AttrType } from '../../frame/util/AttrType'
import { TplName } from '../../protocol/tables'
import { GridFactory } from '../common/grid/GridFactory'
import { TipMan } from '../common/TipMan'
import { UIRole } from '../common/UIRole'
import { BagPropTipsMan } from '../prop/BagPropTipsMan'
import { bestOf } from './skins'

/** In seconds. */
const DAY = 86400

/** What is to be known of a prop that gives a skin. */
export class LihuitipsMan extends TipMan<'Lihuitips'> {
  static readonly getIns = single(() => new LihuitipsMan('Lihuitips'))
  private prop!: Prop

  show(prop: Prop): void {
    const item = TplMan.getTplInfo(TplName.SKIN_ACTIVE_ITEM, prop.tid),
      skin = item && TplMan.getTplInfo(TplName.SKIN, item.skinId)
    // A prop that leads to no skin opens nothing.
    if (!skin) return
    this.prop = prop
    this.openUI()
    const { _ui: ui } = this
    GridFactory.addItemGrid({ ...prop, num: 0 }, ui.boxCtn).mouseEnabled = false
    // 2592000 seconds give 30 days; part of a day is cut off, and 0 or less counts as for ever.
    ui.labName.text = skin.name + (item.limitTime > 0 ? `(${Math.floor(item.limitTime / DAY)}天)` : '(永久)')
    UIRole.addUIRole(skin.id, ui.model, bestOf(skin.heroProtoId)?.star ?? 0).scale(0.65)
    ui.attrList.array = AttrType.splitStr2Arr(skin.attr)
    ui.boxAttr.visible = ui.attrList.array.length > 0
    this.describe(ui.desLab, prop.baseTpl.desc)
    this.spread(ui.boxHandle, prop._idHex ? [ui.btnUse] : [])
    // Comes last, once the texts and the visibility of the boxes are settled.
    this.stack(164, 16, ui.boxModel, ui.boxAttr, ui.desLab, ui.boxHandle)
  }

  protected override taps(): Taps<'Lihuitips'> {
    return { btnUse: () => this.use() }
  }

  private use() {
    this.closeUI()
    BagPropTipsMan.useProp(this.prop)
  }
}
