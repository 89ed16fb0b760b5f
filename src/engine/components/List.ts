import { guard } from '../fault'
import { answer, type Callback } from '../Handler'
import { Image } from '../Image'
import type { TapEvent } from '../Input'
import type { LayoutNode } from '../layout'
import type { Sprite } from '../Sprite'
import { stage } from '../Stage'
import { Panel, rewind } from './Panel'

/** Hangs from the lower edge of a list that goes on below, and so far to the right that it hides no words and no button hides it. */
const MORE = 'img/baseUI/more.png',
  MORE_AT = 0.8

/**
 * Shows one cell for each element of an array. The cell gets its element as `dataSource`, again at every refresh.
 * Only the rows in sight have cells, and these serve one row after another; without a scroll bar all rows are in sight.
 */
// biome-ignore lint/suspicious/noExplicitAny: who looks at any list takes any elements
export class List<T = any> extends Panel {
  /** The layout of one cell. */
  template!: LayoutNode
  /** A tap selects; so it does where somebody waits for the selection. */
  selectEnable = false
  /** Hears of every new selection, by taps or code, also of none (-1). */
  selectHandler?: Callback<[index: number]> | null
  /** Hears of every tap on a cell that nothing inside has stopped; the cell is selected by then. */
  clickHandler?: Callback<[element: T, index: number]> | null

  private makeCell!: () => Sprite
  private _array: readonly T[] | null = null
  private _selectedIndex?: number
  private repeat: (number | undefined)[] = []
  private space = [0, 0]
  private cellSize?: number[]
  /** The cells in sight in the order of their elements, and the index of the first. */
  private cells: Sprite[] = []
  private first = 0
  private spare: Sprite[] = []
  private isFilling = false
  private more?: Image

  /** Null until there are data. A template without a class of its own then shows as it is, `repeatX` times or as often as the width allows. */
  get array(): readonly T[] | null {
    return this._array
  }
  set array(value: readonly T[] | null | undefined) {
    const before = this._array
    this._array = value ?? null
    if (this.selectedIndex >= this.count) this._selectedIndex = -1
    this.refresh()
    if (before && value && value.length < before.length) this.shifted(before, value)
  }

  get selectedIndex(): number {
    return this._selectedIndex ?? -1
  }
  set selectedIndex(index: number) {
    if (index === this.selectedIndex) return
    this._selectedIndex = index
    for (const [i, cell] of this.cells.entries()) this.mark(this.first + i, cell)
    answer(this.selectHandler, index)
  }

  get selectedItem(): T | null {
    return this._array?.[this.selectedIndex] ?? null
  }

  /** Cells across. */
  get repeatX(): number | undefined {
    return this.repeat[0]
  }
  set repeatX(value: number | undefined) {
    this.repeat[0] = value
    this.changed()
  }

  /** Cells down. */
  get repeatY(): number | undefined {
    return this.repeat[1]
  }
  set repeatY(value: number | undefined) {
    this.repeat[1] = value
    this.changed()
  }

  /** Gaps between cells; negative ones let them overlap. */
  get spaceX(): number {
    return this.space[0]
  }
  set spaceX(value: number) {
    this.space[0] = value
    this.changed()
  }

  get spaceY(): number {
    return this.space[1]
  }
  set spaceY(value: number) {
    this.space[1] = value
    this.changed()
  }

  /** The cell that shows an element now. */
  getCell<C extends Sprite = Sprite>(index: number): C | null {
    return (this.cells[index - this.first] as C | undefined) ?? null
  }

  /** Gives the cells in sight their elements again, or only one of them. */
  override refresh(index?: number): void {
    const end = Math.min(this.first + this.cells.length, this.count)
    for (let i = this.first; i < end; i++) if (index === undefined || index === i) this.draw(i)
    if (index === undefined) this.changed()
  }

  /** Brings the row of an element to the list's start, as far as there is something to scroll. */
  scrollTo(index: number): void {
    this.scroller.value = this.lineStart(Math.floor(index / this.across))
  }

  tweenTo(index: number): void {
    this.scroller.tweenTo(this.lineStart(Math.floor(index / this.across)))
  }

  /** Takes the layout of a cell, and how to build it. */
  setTemplate(template: LayoutNode, build: (template: LayoutNode) => Sprite): void {
    this.template = template
    this.makeCell = () => build(template)
  }

  override react(event: TapEvent): void {
    const cell = this.childWith(event.target)
    if (!cell || event.type !== 'click') return
    const index = this.first + this.cells.indexOf(cell)
    if ((this.selectEnable || this.selectHandler) && this.mayBeSelected(index)) this.selectedIndex = index
    answer(this.clickHandler, this._array?.[index] as T, index)
  }

  override dispose(): void {
    for (const cell of this.spare) cell.dispose()
    super.dispose()
  }

  /** For subclasses: whether the player may select an element. */
  protected mayBeSelected(_index: number): boolean {
    return true
  }

  /** For subclasses: how far the cells are moved to the right. */
  protected get indent(): number {
    return 0
  }

  /** For subclasses: where a line of cells starts. */
  protected lineStart(line: number): number {
    return line * this.pitch(this.along)
  }

  protected lineAt(px: number): number {
    return Math.floor(px / this.pitch(this.along))
  }

  protected get count(): number {
    if (!this.template) return 0
    if (this._array) return this._array.length
    return this.template.props.runtime ? 0 : (this.repeat[0] ?? this.room(0)) * (this.repeat[1] ?? 1)
  }

  protected override get childrenTappable(): boolean {
    return this.selectEnable || !!this.selectHandler || !!this.clickHandler
  }

  protected override get contentLength(): number {
    return this.extent(this.along)
  }

  protected override get contentWidth(): number {
    return this.naturalSize(0)
  }
  protected override get contentHeight(): number {
    return this.naturalSize(1)
  }

  /** What happens in the cells doesn't concern the list: the template has told their size. */
  protected override contentChanged(): void {}

  protected override measure(): void {
    if (this.settling || !this.template) return
    super.measure()
    this.show()
    for (const [i, cell] of this.cells.entries()) this.put(cell, this.first + i)
    this.tellMore()
  }

  protected override scrolled(): void {
    super.scrolled()
    this.show()
    this.tellMore()
  }

  /** For subclasses: the sizes or places of the cells have changed. */
  protected changed(): void {
    super.contentChanged()
  }

  /** Rows that have moved up are others under a finger that is on its way. */
  private shifted(before: readonly T[], now: readonly T[]) {
    const from = this.scroller.value ? 0 : now.findIndex((element, i) => !isSame(element, before[i]))
    if (this.onStage && from >= 0) for (const [i, cell] of this.cells.entries()) if (this.first + i >= from) stage.input.shift(cell)
  }

  private tellMore() {
    const goesOn = this.scrolls && this.along === 1 && !this.scroller.atEnd
    if (goesOn) this.more ??= this.addFront(new Image(MORE)).apply({ visible: false })
    if (!this.more) return
    this.more.pos(this.width * MORE_AT - this.more.width / 2, this.height)
    if (this.more.visible === goesOn) return
    this.more.visible = goesOn
    this.cut()
  }

  /** Fills the rows in sight with cells. Those that went out of sight serve the ones that came into it. */
  private show() {
    const { cells, spare } = this
    const [from, to] = this.inSight()
    while (cells.length && this.first < from) {
      spare.push(cells.shift()!)
      this.first++
    }
    while (cells.length && this.first + cells.length > to) spare.push(cells.pop()!)
    if (!cells.length) this.first = from
    for (; this.first > from; this.first--) cells.unshift(this.addChildAt(this.fill(this.first - 1), 0))
    while (this.first + cells.length < to) cells.push(this.addChild(this.fill(this.first + cells.length)))
    for (const cell of spare) this.removeChild(cell)
  }

  /** The elements that need cells, from one up to another. */
  private inSight(): [number, number] {
    const { count, across, first } = this
    if (!this.scrolls) return [0, count]
    const start = this.scroller.value
    const length = this.along ? this.height : this.width
    const to = Math.min(count, (this.lineAt(start + length - 1) + 1) * across)
    const from = Math.min(to, Math.max(0, this.lineAt(start + this.space[this.along])) * across)
    // a line more may stay, so that cells don't come and go at every few pixels
    const end = first + this.cells.length
    return first <= from && end >= to && end <= count && end - first <= to - from + across ? [first, end] : [from, to]
  }

  /** A cell for an element that had none. */
  private fill(index: number): Sprite {
    const cell = this.spare.pop() ?? this.makeCell()
    this.isFilling = true
    rewind(cell)
    this.put(cell, index)
    this.draw(index, cell)
    this.isFilling = false
    return cell
  }

  /** What a cell shows when it is filled has come with it. */
  protected override appeared(node: Sprite): void {
    if (!this.isFilling) super.appeared(node)
  }

  private draw(index: number, cell = this.getCell(index)) {
    if (cell && this._array && 'dataSource' in cell) guard(this, () => (cell.dataSource = this._array![index]))
    this.mark(index, cell)
  }

  /** Shows or hides the mark of the selected cell, in lists with a selection. */
  private mark(index: number, cell: Sprite | null) {
    const box = cell?.getChildByName('selectBox')
    if (box && (this.selectEnable || this.selectHandler || this._selectedIndex !== undefined)) box.visible = index === this.selectedIndex
  }

  /** For subclasses: brings a cell to the place of its element. */
  protected put(cell: Sprite, index: number): void {
    const { across, along } = this
    const start = this.lineStart(Math.floor(index / across))
    const beside = (index % across) * this.pitch(1 - along)
    const [x, y] = along ? [beside, start] : [start, beside]
    cell.pos(x + this.indent + cell.pivotX * cell.scaleX, y + cell.pivotY * cell.scaleY)
  }

  /** The axis on which line follows line: 1 down, 0 to the right. */
  private get along(): 0 | 1 {
    const sideways = this.scrolls ? this.scroller.axis === 'x' : this.repeat[1] === 1 && this.repeat[0] === undefined
    return sideways ? 0 : 1
  }

  /** For subclasses: cells in a line. */
  protected get across(): number {
    const axis = 1 - this.along
    return Math.max(1, this.repeat[axis] ?? this.room(axis))
  }

  /** How many cells the size holds that was given. */
  private room(axis: number): number {
    const size = axis ? this._height : this._width
    return size === undefined ? 1 : Math.floor((size + this.space[axis]) / this.pitch(axis) + 0.001)
  }

  /** From one cell to the next. */
  private pitch(axis: number): number {
    this.cellSize ??= this.measureCell()
    return Math.max(1, this.cellSize[axis] + this.space[axis])
  }

  private measureCell(): number[] {
    const { width, height } = this.template.props
    if (width !== undefined && height !== undefined) return [width, height]
    const cell = this.makeCell()
    this.spare.push(cell)
    return [cell.width, cell.height]
  }

  /** Length of all cells together. */
  protected extent(axis: number): number {
    const { count, across } = this
    if (!count) return 0
    return (axis === this.along ? this.lineStart(Math.ceil(count / across)) : Math.min(count, across) * this.pitch(axis)) - this.space[axis]
  }

  /** A list that scrolls is as large as the cells that are to be seen at once. */
  private naturalSize(axis: number): number {
    const seen = this.repeat[axis]
    return seen && this.scrolls ? seen * this.pitch(axis) - this.space[axis] : this.extent(axis)
  }
}

/** What the server sends anew is the same thing still. */
const isSame = (a: unknown, b: unknown) => a === b || (!!idOf(a) && idOf(a) === idOf(b))
const idOf = (element: unknown) => (element as { _idHex?: string } | undefined)?._idHex
