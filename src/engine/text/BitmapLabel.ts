import { type BitmapFontData, Sprite as Picture } from 'pixi.js'
import { greyed } from '../grey'
import { loader } from '../Loader'
import { ResPack } from '../ResPack'
import { bitmapFont } from './fonts'
import { Label } from './Label'
import type { Part, Run } from './lines'

/**
 * A label in drawn characters. Those that its font lacks stand among them as normal text.
 * The font is a name such as "cp_num", or the address of a picture with the ten digits in a row.
 */
export class BitmapLabel extends Label {
  private pack?: ResPack

  constructor() {
    super()
    // as large as the font was drawn
    this.fontSize = 0
    // normal text among drawn characters must be readable on any ground
    this.apply({ color: '#fff3c4', stroke: 5, strokeColor: '#4c1518' })
  }

  /** Another word for the font, where it is a picture of digits. */
  get styleSkin(): string {
    return this.font
  }
  set styleSkin(value: string) {
    this.font = value
  }

  protected override get runs(): Run[] {
    return [...this.text].map(text => ({ text }))
  }

  protected override get em(): number {
    return this.fontSize || (this.drawn?.fontSize ?? 24)
  }

  protected override widthOf(text: string): number {
    let sum = 0
    for (const character of text) {
      const glyph = this.drawn?.chars[character]
      sum += glyph ? glyph.xAdvance * this.ratio : super.widthOf(character)
    }
    return sum
  }

  protected override write(part: Part, i: number, x: number, middle: number): void {
    if (this.drawn?.chars[part.text]) this.writeGlyph(part.text, i, x, middle)
    else super.write(part, i, x, middle)
  }

  protected override fit(): void {
    const file = loader.fileOf(this.address)
    if (this.onStage && this.drawn && file !== this.pack?.key) this.pack = ResPack.getRes(file, this, this.draw, this.pack)
    this.draw()
  }

  protected override stageChanged(): void {
    if (!this.onStage) {
      ResPack.delRes(this.pack, this)
      this.pack = undefined
    }
    super.stageChanged()
  }

  private draw() {
    super.fit()
  }

  private writeGlyph(character: string, i: number, x: number, middle: number) {
    const glyph = this.drawn!.chars[character],
      ink = this.ink(i, Picture, {}),
      page = loader.texture(this.address)
    ink.visible = !!page
    if (!page) return
    const key = `${this.address}#${character}`,
      texture = loader.cut(page.source, key, page.frame.x + glyph.x, page.frame.y + glyph.y, glyph.width, glyph.height)
    ink.texture = this.greyed ? greyed(texture) : texture
    ink.scale.set(this.ratio)
    ink.position.set(x + glyph.xOffset * this.ratio, middle + (glyph.yOffset - this.drawn!.lineHeight / 2) * this.ratio)
  }

  private get drawn(): BitmapFontData | undefined {
    return bitmapFont(this.font)
  }

  /** Px on the screen for a px of the font's picture. */
  private get ratio(): number {
    return this.em / this.drawn!.fontSize
  }

  private get address(): string {
    return this.font.includes('/') ? this.font : `font/${this.font}.png`
  }
}
