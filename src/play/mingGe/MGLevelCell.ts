/*
 * Shows what a soul gives at the level it has: the first attribute of its row, then either the
 * highest attribute of a base soul or the skill of another. Each part is hidden or emptied when
 * the soul lacks it, so that nothing of an earlier soul stays in the cell.
 */
import type { HtmlText } from '../../engine'
import type { MingGe } from '../../frame/data/Bag'
import { ColorDef } from '../../frame/def/ColorDef'
import { type Attr, AttrType } from '../../frame/util/AttrType'
import { StrUtil } from '../../frame/util/StrUtil'
import { BaseCell } from '../common/BaseCell'
import { GridFactory } from '../common/grid/GridFactory'
import { MingGeUtil } from './MingGeUtil'

const PALE = '#665e58'
/** Where the skill stands below attributes. */
const BELOW = 84
const TEXT = 2211

/** What a soul gives at its level. */
export class MGLevelCell extends BaseCell<MingGe> {
  protected override fill(soul: MingGe): void {
    // The same split as in the tip: attribute table for base souls, skill table for others. Only
    // the first attribute is taken, as there is one line for it.
    const isBase = MingGeUtil.isBase(soul),
      row = isBase ? MingGeUtil.getAttrTpl(soul) : MingGeUtil.getSkillTpl(soul),
      [attr] = AttrType.splitStr2Arr(row?.attr),
      highest = isBase ? MingGeUtil.getHighestAttr(soul) : undefined,
      isActive = MingGeUtil.getLevel(soul) >= MingGeUtil.TOP,
      color = isActive ? ColorDef.PALACE_CURE_NUM_GREEN : PALE
    this.set('boxAttr', { visible: !!attr })
    this.showAttr('attr', attr, ColorDef.NORMAL_BASE2)
    this.showAttr('attrMax', highest, color)
    this.set('labMaxTip', { visible: !!highest, text: isActive ? '(已激活)' : '(未激活)', color })
    // With an attribute above it the skill starts at 84; without one it moves up to 0 and leaves
    // no gap.
    this.set('boxSkill', { visible: !isBase, y: attr ? BELOW : 0 })
    if (!isBase) this.showSkill(MingGeUtil.getSkill(soul))
  }

  /**
   * Relies on the layout naming its parts in pairs: `attr` goes with `attrIcon`, `attrMax` with
   * `attrMaxIcon`. Without an attribute both the icon and the text are emptied.
   */
  private showAttr(name: string, attr: Attr | undefined, color: string) {
    this.set(`${name}Icon`, { skin: attr ? AttrType.toSkin(attr.type) : '' })
    this.set(name, { text: attr ? AttrType.toNameValueStr(attr) : '', color })
  }

  private showSkill({ tid, baseTpl }: ReturnType<typeof MingGeUtil.getSkill>) {
    GridFactory.addSkillGrid({ tid }, this.part('boxCtn')!).mouseEnabled = false
    this.set('labName', { text: baseTpl?.name ?? '' })
    this.part<HtmlText>('labDesc')!.innerHTML = StrUtil.str2Html(baseTpl?.desc ?? '', TEXT)
  }
}
