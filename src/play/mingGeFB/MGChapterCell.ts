/*
 * Fills a chapter's entry with its picture, name, star count and chest dot, all worked out
 * beforehand by the map.
 */
import type { Row } from '../../protocol/tables'
import { BaseCell } from '../common/BaseCell'

export interface ChapterEntry {
  row: Row<'MING_GE_FB_CHAPTER'>
  stars: number
  /**
   * One for each condition of the chapter's missions, so 30 for ten missions of three.
   */
  total: number
  isOpen: boolean
  /** A chest can be claimed. */
  isDot: boolean
}

/** A chapter to choose. */
export class MGChapterCell extends BaseCell<ChapterEntry> {
  protected override fill({ row, stars, total, isOpen, isDot }: ChapterEntry): void {
    this.set('imgIcon', { skin: row.pic, gray: !isOpen })
    this.set('labName', { text: row.name })
    this.set('labStarNum', { text: `${stars}/${total}` })
    this.set('imgDot', { visible: isDot })
  }
}
