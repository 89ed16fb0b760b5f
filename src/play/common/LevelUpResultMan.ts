import { single } from '../../frame/single'
import type { Label } from '../../engine'
import type { ScreenView } from '../../frame/BaseMan'
import { type Attr, type AttrMap, AttrType } from '../../frame/util/AttrType'
import { CelebrationMan } from './CelebrationMan'

/** Something that has reached a new level; each attribute has its values before and after. */
export interface Rise {
  name: string
  levelBefore: number
  levelAfter: number
  attrList: (Attr & { nextValue: number })[]
}

/** From the panel's upper edge to the attributes, and what one of them takes. */
const TOP = 178,
  ATTRIBUTE = 46,
  MOST = 3
const BORDER = 30

/** Attributes before and after, as players read them. */
export const compareAttrs = (before: AttrMap, after: AttrMap): Rise['attrList'] =>
  AttrType.sort(AttrType.attrDic2Arr({ ...before, ...after })).map(({ type, value }) => ({
    type,
    value: before[type] ?? 0,
    nextValue: value,
  }))

/** Fills the layout `levelRise`; the label of the new level goes by several names. */
export function showRise(
  ui: Pick<ScreenView<'Upgrad'>, 'title' | 'preLevel' | 'listAttr' | 'height'>,
  newLevel: Label,
  { name, levelBefore, levelAfter, attrList }: Rise,
): void {
  ui.title.text = name
  ui.preLevel.text = `${levelBefore}级`
  newLevel.text = `${levelAfter}级`
  ui.listAttr.array = attrList
  ui.height = TOP + Math.min(MOST, attrList.length) * ATTRIBUTE + BORDER
}

/** Celebrates that something of the player's has reached a new level: an artifact or a totem. */
export class LevelUpResultMan extends CelebrationMan<'Upgrad', Rise> {
  static readonly getIns = single(() => new LevelUpResultMan('Upgrad'))

  static getShowData(name: string, levelBefore: number, levelAfter: number, attrList: Rise['attrList']): Rise {
    return { name, levelBefore, levelAfter, attrList }
  }

  openUpUi(showData: Rise): void {
    this.celebrate(showData)
  }

  protected override fill(rise: Rise) {
    showRise(this._ui, this._ui.curLevel, rise)
  }
}
