import { CanvasTextMetrics, Color, fontStringFromTextStyle, Graphics, Text, TextStyle, type ViewContainer } from 'pixi.js'
import { Sprite } from '../Sprite'
import { familiesOf, fonts, measureText } from './fonts'
import { breakLines, type Line, type Part, type Run } from './lines'

/** How a text can look, with what holds where nothing is given. */
const plain = {
  color: '#33242a',
  fontSize: 24,
  font: '',
  bold: false,
  align: 'left',
  valign: 'top',
  /** Width of the pen that draws the outline; half of it shows. */
  stroke: 0,
  strokeColor: '#000000',
  /** Px between lines. */
  leading: 0,
  /** Px between characters. */
  letterSpacing: 0,
  /** Breaks lines at the width. */
  wordWrap: false,
  /** Becomes smaller where a line would be wider than the text may be, down to three quarters. */
  shrinks: false,
  /** Px inside the edges: "top,right,bottom,left". */
  padding: '',
  underline: false,
  underlineColor: '',
  bgColor: '',
}
type Look = typeof plain

/** Height of a line, and how far its base lies below its middle, as shares of the text's size. */
const LINE = 1.15,
  BASE = 0.35
/** What shrinks keeps that share of its size, and can still be read. */
const LEAST = 0.75,
  READABLE = 20
const shares: Record<string, number> = { center: 0.5, right: 1, middle: 0.5, bottom: 1 }
/** With each style how far PixiJS sets the base line below the upper edge of a text without outline. */
const styles = new Map<string, { style: TextStyle; ascent: number }>()

/** Text on the screen, measured when somebody asks and drawn only on the stage. Unset, its size follows the text. */
export abstract class TextSprite extends (Sprite as new () => Sprite & Look) {
  private static shown = new Set<TextSprite>()

  private look: Look = { ...plain }
  private laid?: { lines: Line[]; room: number; version: number }
  /** The size to which it had to shrink. */
  private shrunk?: number
  private inks: ViewContainer[] = []
  private marks?: Graphics

  static {
    for (const key of Object.keys(plain) as (keyof Look)[])
      Object.defineProperty(TextSprite.prototype, key, {
        get(this: TextSprite) {
          return this.look[key]
        },
        set(this: TextSprite, value) {
          const wanted = (value ?? '') === '' ? plain[key] : value
          if (wanted === this.look[key]) return
          Object.assign(this.look, { [key]: wanted })
          this.changed()
        },
      })
    fonts.on('change', null, () => {
      for (const text of TextSprite.shown) text.changed()
    })
  }

  get textWidth(): number {
    return Math.ceil(Math.max(0, ...this.lines.map(line => line.width)))
  }

  get textHeight(): number {
    const rows = this.lines.length
    return rows && rows * this.lineHeight + (rows - 1) * this.leading
  }

  /** What stands in it. */
  protected abstract get runs(): Run[]

  /** The size of its characters. */
  protected get em(): number {
    return this.shrunk ?? this.fontSize
  }

  protected get lineHeight(): number {
    return Math.round(this.em * LINE)
  }

  protected widthOf(text: string): number {
    return measureText(text, this.font, this.bold) * this.em + [...text].length * this.letterSpacing
  }

  /** Draws a part as the i-th picture of this text, from its left end on and about the middle of its line. */
  protected write(part: Part, i: number, x: number, middle: number): void {
    const { style, ascent } = this.styleOf(part.run.color ?? this.color),
      ink = this.ink(i, Text, { style })
    ink.text = part.text
    if (ink.style !== style) ink.style = style
    ink.position.set(x - this.stroke / 2, middle + this.em * BASE - ascent - this.stroke / 2)
  }

  /** The i-th picture, made anew where it was of another kind. */
  protected ink<T extends ViewContainer, O>(i: number, kind: new (options: O) => T, options: O): T {
    const old = this.inks[i]
    if (old instanceof kind) return old
    old?.destroy()
    const ink = this.addOwn(new kind(options))
    // between two pixels of the screen it would blur
    ink.roundPixels = true
    this.inks[i] = ink
    return ink
  }

  /** Visits every part with its left end and the middle of its line. */
  protected eachPart(visit: (part: Part, x: number, middle: number) => void): void {
    const [top, right, bottom, left] = this.insets
    const across = shares[this.align] ?? 0,
      down = shares[this.valign] ?? 0
    let middle = top + (this.height - top - bottom - this.textHeight) * down + this.lineHeight / 2 - (this.scroller?.slide ?? 0)
    for (const line of this.lines) {
      let x = left + (this.width - left - right - line.width) * across
      for (const part of line.parts) {
        visit(part, x, middle)
        x += part.width
      }
      middle += this.lineHeight + this.leading
    }
  }

  /** To be called when something has changed that its lines depend on. */
  protected changed(): void {
    this.laid = undefined
    this.contentChanged()
    this.fit()
  }

  protected override fit(): void {
    if (!this.onStage) return
    if (this.marks || this.bgColor || this.underline) this.mark()
    let count = 0
    this.eachPart((part, x, middle) => this.write(part, count++, x, middle))
    for (const ink of this.inks.splice(count)) ink.destroy()
  }

  protected override colourChanged(): void {
    this.fit()
  }

  protected override stageChanged(): void {
    if (this.onStage) TextSprite.shown.add(this)
    else TextSprite.shown.delete(this)
    this.fit()
  }

  protected override get contentWidth(): number {
    const [, right, , left] = this.insets
    return left + this.textWidth + right
  }

  protected override get contentHeight(): number {
    const [top, , bottom] = this.insets
    return top + this.textHeight + bottom
  }

  private get insets(): number[] {
    const [top = 0, right = 0, bottom = 0, left = 0] = this.padding ? this.padding.split(',').map(Number) : []
    return [top, right, bottom, left]
  }

  private get lines(): Line[] {
    const [, right, , left] = this.insets,
      // half a pixel for what is lost in rounding
      room = (this.wordWrap || this.shrinks) && this._width !== undefined ? this._width - left - right + 0.5 : Infinity
    if (this.laid?.room !== room || this.laid.version !== fonts.version) this.laid = { lines: this.lay(room), room, version: fonts.version }
    return this.laid.lines
  }

  private lay(room: number): Line[] {
    const lay = () => breakLines(this.runs, this.wordWrap ? room : Infinity, text => this.widthOf(text))
    this.shrunk = undefined
    const lines = lay(),
      share = room / Math.max(1, ...lines.map(line => line.width)),
      { fontSize } = this
    if (this.wordWrap || !(share < 1)) return lines
    this.shrunk = Math.min(fontSize, Math.max(READABLE, Math.ceil(fontSize * LEAST), Math.floor(fontSize * share)))
    return lay()
  }

  /** Background and underlines, behind the text. */
  private mark() {
    this.marks ??= this.view.addChildAt(new Graphics(), 0)
    this.marks.clear()
    if (this.bgColor) this.marks.rect(0, 0, this.width, this.height).fill(this.tone(this.bgColor))
    const color = this.tone(this.underlineColor || this.color)
    if (this.underline)
      this.eachPart(({ width }, x, middle) =>
        this.marks!.rect(x, middle + this.em * (BASE + 0.12), width, Math.max(1, Math.round(this.em / 14))).fill(color),
      )
  }

  private tone(color: string): string {
    if (!this.greyed) return color
    const [red, green, blue] = new Color(color).toArray(),
      light = red * 0.3 + green * 0.59 + blue * 0.11
    return new Color([light, light, light]).toHex()
  }

  /** Equal looks share one style, and PixiJS draws equal texts of one style only once. */
  private styleOf(color: string) {
    const { em: fontSize, bold, stroke, letterSpacing } = this,
      families = familiesOf(this.font),
      fill = this.tone(color),
      rim = this.tone(this.strokeColor),
      key = [families, fontSize, bold, fill, stroke, rim, letterSpacing].join(),
      known = styles.get(key)
    if (known) return known
    // brush letters reach far out of their line
    const padding = Math.ceil(fontSize / 8),
      style = new TextStyle({ fontFamily: families, fontSize, fontWeight: bold ? 'bold' : 'normal', fill, letterSpacing, padding })
    if (stroke) style.stroke = { color: rim, width: stroke, join: 'round' }
    const made = { style, ascent: CanvasTextMetrics.measureFont(fontStringFromTextStyle(style)).ascent }
    styles.set(key, made)
    return made
  }
}
