import { type Attr, AttrType } from '../../frame/util/AttrType'
import { BaseCell } from './BaseCell'

interface AttrData extends Attr {
  /** Stands between name and value, in place of a colon. */
  gap?: string
  /** What the value will be. */
  nextValue?: number
}

/** An attribute with its picture, name and value, now and afterwards. */
export class AttrCell extends BaseCell<AttrData> {
  static getAttrData(type: number, value: number): AttrData {
    return { type, value }
  }

  setColor(color: string): void {
    this.set('labType', { color })
    this.set('labValue', { color })
  }

  protected override fill({ type, value, gap, nextValue }: AttrData): void {
    const now = AttrType.toStr(type, value),
      next = nextValue === undefined ? now : AttrType.toStr(type, nextValue)
    this.set('imgType', { skin: AttrType.toSkin(type) })
    this.set('labType', { text: AttrType.toName(type) + (gap === undefined ? ':' : '') })
    this.set('labValue', { text: (gap ?? '') + now })
    // what stays as it is needs no arrow
    this.set('imgGrow', { visible: next !== now })
    this.set('labNextValue', { text: next === now ? '' : next })
  }
}
