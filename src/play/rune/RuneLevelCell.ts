/*
 * Fills one stage of a rune: two base attributes, the attributes its levels bring, and its skills.
 * With `before` given, base attributes that differ from it stand out in green; without it they
 * keep the normal colour.
 */
import type { List } from '../../engine'
import type { OwnRune } from '../../frame/data/RuneBag'
import { ColorDef } from '../../frame/def/ColorDef'
import { AttrType } from '../../frame/util/AttrType'
import { BaseCell } from '../common/BaseCell'
import { RuneUtil } from './RuneUtil'

const GROWN = ColorDef.PALACE_CURE_NUM_GREEN,
  PALE = '#665e58'

interface Stage {
  rune: OwnRune
  /** What it is held against: what has grown since is green. */
  before?: OwnRune
}

/** What a rune gives at its level. */
export class RuneLevelCell extends BaseCell<Stage> {
  protected override fill({ rune, before }: Stage): void {
    const { attrIds, skillIds, baseTpl } = rune,
      levelIds = RuneUtil.getLevelIds(rune)
    for (const place of [0, 1]) {
      const color = before && before.attrIds[place] !== attrIds[place] ? GROWN : ColorDef.NORMAL_BASE2
      this.showAttr(`base${place}`, attrIds[place], color)
    }
    for (const [place, level] of RuneUtil.LEVELS.entries()) {
      // An id means the attribute is there. Without one the level decides: for a threshold of 5, a
      // rune of level 5 shows 待激活 in green and one of level 4 shows 未激活 in pale.
      const id = levelIds[place],
        isDue = id || baseTpl.level >= level
      this.showAttr(`level${place}`, id, id ? GROWN : PALE, '？？？')
      this.set(`state${place}`, { text: id ? '(已激活)' : isDue ? '(待激活)' : '(未激活)', color: isDue ? GROWN : PALE })
    }
    this.part<List<number>>('listSkill')!.array = skillIds
  }

  /**
   * Without an id the icon is emptied too, so a reused cell doesn't keep the picture of another
   * rune.
   */
  private showAttr(name: string, id: number | undefined, color: string, none = '') {
    const [attr] = id ? RuneUtil.getAttrs([id]) : []
    this.set(`${name}Icon`, { skin: attr ? AttrType.toSkin(attr.type) : '' })
    this.set(name, { text: attr ? AttrType.toNameValueStr(attr) : none, color })
  }
}
