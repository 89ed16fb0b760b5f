import type { Taps } from '../../frame/BaseMan'
import type { FairyFrag } from '../../frame/data/Bag'
import { single } from '../../frame/single'
import { StrUtil } from '../../frame/util/StrUtil'
import type { Item } from '../../frame/util/TplQuery'
import { ItemType } from '../../protocol'
import { GridFactory } from '../common/grid/GridFactory'
import { TipMan } from '../common/TipMan'
import { Managers } from '../Managers'
import { PropGetInfoMan } from '../prop/PropGetInfoMan'
import { FairyCostume1Man } from './FairyCostume1Man'
import { FairyUtil } from './FairyUtil'

/** The forge's tab for fairies. */
const FORGE_TAB = 3
/** Without a preview the description keeps the tip from being a mere strip. */
const LEAST = 120

/** What there is to know about the fragments of a fairy, and the skill that it brings. */
export class FairyFragTipMan extends TipMan<'FairyFragTip'> {
  static readonly getIns = single(() => new FairyFragTipMan('FairyFragTip'))
  private fragment!: FairyFrag

  /** `from` 0: it shows in the bag, though the player may have none of it. */
  show(fragment: Item, from = 2): void {
    this.openUI()
    const { boxCtn, labName, htmlDesc, boxPreview, boxSkill, boxHandle, btnGet, btnResolve, btnMerge } = this._ui
    GridFactory.addItemGrid(fragment, boxCtn).mouseEnabled = false
    const { name, desc } = (this.fragment = fragment as FairyFrag).baseTpl,
      skill = FairyUtil.getSkillId(fragment)
    labName.text = name
    htmlDesc.innerHTML = StrUtil.str2Html(desc)
    htmlDesc.height = skill ? htmlDesc.textHeight : Math.max(LEAST, htmlDesc.textHeight)
    boxPreview.visible = !!skill
    if (skill) boxSkill.dataSource = { tid: skill }
    this.spread(boxHandle, from === 0 ? [btnGet, ...(fragment.num ? [btnResolve] : []), btnMerge] : [])
    this.stack(174, 10, htmlDesc, boxPreview, boxHandle)
  }

  protected override taps(): Taps<'FairyFragTip'> {
    const then = (act: () => void) => () => {
      act()
      this.closeUI()
    }
    return {
      btnGet: then(() => PropGetInfoMan.getIns().showGetInfoDetail(this.fragment.tid, ItemType.FAIRYFRAG)),
      btnResolve: then(() => FairyCostume1Man.getIns().show(this.fragment)),
      btnMerge: then(() => Managers.forgeMan.openTabUi(FORGE_TAB)),
    }
  }
}
