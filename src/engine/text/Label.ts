import { Scroller } from '../Scroller'
import type { Run } from './lines'
import { TextSprite } from './TextSprite'

/** A text in one look. */
export class Label extends TextSprite {
  private _text = ''

  constructor(text: string | number = '') {
    super()
    this.text = text
  }

  get text(): string {
    return this._text
  }
  set text(value: string | number | null | undefined) {
    const text = String(value ?? '')
    if (text === this._text) return
    this._text = text
    this.changed()
  }

  /** What becomes of text beyond its size: it shows, is cut off, or can be scrolled to. */
  get overflow(): string {
    return this.scroller ? 'scroll' : this.clip ? 'hidden' : 'visible'
  }
  set overflow(value: string) {
    this.clip = value !== 'visible'
    this.scroller = value === 'scroll' ? new Scroller('y').on('scroll', this, this.fit) : undefined
    this.fit()
  }

  protected get runs(): Run[] {
    return [{ text: this._text }]
  }

  protected override fit(): void {
    this.scroller?.measure(this.height, this.textHeight)
    super.fit()
  }
}
