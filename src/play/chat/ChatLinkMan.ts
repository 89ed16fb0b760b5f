import type { Sprite } from '../../engine'
import { BaseMan } from '../../frame/BaseMan'
import type { Prop } from '../../frame/data/Bag'
import { faces } from '../../frame/def/faces'
import { single } from '../../frame/single'
import type { Equip } from '../../frame/util/EquipParser'
import { ChatLinkUtil } from './ChatLinkUtil'

/** What can be put into a message: props, equipment and faces. */
export class ChatLinkMan extends BaseMan<'ChatLink'> {
  static readonly getIns = single(() => new ChatLinkMan('ChatLink'))
  /** Takes what stands for the choice in the field; false where it doesn't fit. */
  private pick!: (token: string) => boolean
  protected override taps = () => ({})

  show(box: Sprite, pick: (token: string) => boolean): void {
    this.pick = pick
    this.setLayer(0, 0, 0, 0, box)
    this.openUI()
  }

  override draw() {
    const { tabType, propList, imgList } = this._ui,
      { prop, equip } = this.data.bag,
      isFaces = tabType.selectedIndex === 2
    propList.visible = !isFaces
    imgList.visible = isFaces
    propList.array = tabType.selectedIndex ? equip.list : prop.list
    imgList.array = faces
  }

  protected override initUI() {
    const { tabType, propList, imgList } = this._ui
    tabType.selectHandler = () => {
      propList.scrollTo(0)
      this.draw()
    }
    propList.clickHandler = item => this.choose(item as Prop | Equip)
    imgList.clickHandler = name => this.pick(`[${name}]`)
  }

  /** Where there is no room for it, the item of the field stays the one picked before. */
  private choose(item: Prop | Equip) {
    const { propData, equData, propStr, equStr } = ChatLinkUtil,
      isEquip = this._ui.tabType.selectedIndex > 0
    Object.assign(ChatLinkUtil, isEquip ? { equData: item } : { propData: item })
    if (!this.pick(isEquip ? equStr : propStr)) Object.assign(ChatLinkUtil, { propData, equData })
  }
}
