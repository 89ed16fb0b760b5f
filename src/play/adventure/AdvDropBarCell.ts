/*
 * Draws the bar of one chapter: grey with a lock while it is locked, else with an arrow that turns
 * by 90 degrees when the chapter is open.
 */
import { BaseCell } from '../common/BaseCell'

export interface ChapterBar {
  id: number
  name: string
  isOpen: boolean
  isLocked: boolean
}

/** A chapter whose stages a tap shows. */
export class AdvDropBarCell extends BaseCell<ChapterBar> {
  protected override fill({ id, name, isOpen, isLocked }: ChapterBar): void {
    this.set('imgBar', { gray: isLocked })
    this.set('labChapter', { text: `第${id}章 ${name}` })
    this.set('imgArrow', { visible: !isLocked, rotation: isOpen ? 90 : 0 })
    this.set('boxLock', { visible: isLocked })
  }
}
