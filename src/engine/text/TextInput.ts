import { clock } from '../Clock'
import { stage } from '../Stage'
import { fontText } from './fonts'
import { Label } from './Label'
import type { Run } from './lines'

/**
 * A field to type in. It shows as a label; a tap lays a real field of the page over it until the player is done,
 * so that phone keyboards and Chinese input work. Event: "input", when the player has changed the text.
 */
export class TextInput extends Label {
  promptColor = '#85755c'
  /** 0 for no limit. */
  maxChars = 0
  /** The characters that may be typed, such as "0-9". */
  restrict = ''
  type: 'text' | 'password' = 'text'
  private _prompt = ''
  private field?: HTMLInputElement | HTMLTextAreaElement

  constructor() {
    super()
    this.valign = 'middle'
    this.overflow = 'hidden'
    this.on('click', this, this.open)
  }

  /** Shows while there is no text. */
  get prompt(): string {
    return this._prompt
  }
  set prompt(value: string) {
    this._prompt = value
    this.changed()
  }

  get multiline(): boolean {
    return this.wordWrap
  }
  set multiline(value: boolean) {
    this.wordWrap = value
    this.valign = value ? 'top' : 'middle'
  }

  /** Takes what the player typed, as far as it may stand here. */
  enter(typed: string): void {
    const allowed = this.restrict ? typed.replace(new RegExp(`[^${this.restrict}]`, 'gu'), '') : typed,
      text = this.maxChars ? [...allowed].slice(0, this.maxChars).join('') : allowed
    if (this.field && this.field.value !== text) this.field.value = text
    if (text === this.text) return
    this.text = text
    this.event('input')
  }

  /** Ends the typing, as a tap elsewhere does. What was typed stays. */
  close(): void {
    const field = this.field
    if (!field) return
    this.enter(field.value)
    this.field = undefined
    field.remove()
    clock.clear(this, this.cover)
    stage.off('press', this, this.close)
    this.changed()
  }

  protected override get runs(): Run[] {
    if (this.field) return []
    if (!this.text) return [{ text: this.prompt, color: this.promptColor }]
    return [{ text: this.type === 'password' ? '●'.repeat([...this.text].length) : this.text }]
  }

  protected override stageChanged(): void {
    if (!this.onStage) this.close()
    super.stageChanged()
  }

  private open() {
    if (this.field || !globalThis.document) return
    const field = document.createElement(this.multiline ? 'textarea' : 'input')
    if (field instanceof HTMLInputElement) field.type = this.type
    if (/^[\d-]+$/.test(this.restrict)) field.inputMode = 'numeric'
    field.autocomplete = 'off'
    field.spellcheck = false
    field.placeholder = this.prompt
    field.value = this.text
    Object.assign(field.style, this.css())
    field.oninput = event => (event as InputEvent).isComposing || this.enter(field.value)
    field.addEventListener('compositionend', () => this.enter(field.value))
    field.onkeydown = event => {
      if ((event as KeyboardEvent).key === 'Enter' && !this.multiline && !(event as KeyboardEvent).isComposing) this.close()
    }
    field.onblur = () => this.close()
    document.body.append(field)
    this.field = field
    this.changed()
    clock.everyFrame(this, this.cover)
    stage.on('press', this, this.close)
    this.cover()
    // phones show their keyboard only within the tap
    field.focus()
  }

  /** Keeps the field over its place; it goes when something else comes to lie over that. */
  private cover() {
    const canvas = document.querySelector('canvas')!.getBoundingClientRect(),
      unit = canvas.width / stage.width
    const from = this.localToStage(0, 0),
      to = this.localToStage(this.width, this.height)
    if (stage.input.find((from.x + to.x) / 2, (from.y + to.y) / 2) !== this) return this.close()
    const scaleX = (unit * (to.x - from.x)) / this.width,
      scaleY = (unit * (to.y - from.y)) / this.height
    this.field!.style.transform = `translate(${canvas.x + from.x * unit}px, ${canvas.y + from.y * unit}px) scale(${scaleX}, ${scaleY})`
  }

  private css(): Partial<CSSStyleDeclaration> {
    return {
      position: 'fixed',
      left: '0',
      top: '0',
      transformOrigin: '0 0',
      boxSizing: 'border-box',
      width: `${this.width}px`,
      height: `${this.height}px`,
      margin: '0',
      padding: this.padding ? this.padding.split(',').join('px ') + 'px' : '0',
      border: '0',
      outline: '0',
      resize: 'none',
      background: 'none',
      color: this.color,
      font: fontText(this.font, this.bold, this.fontSize),
      lineHeight: `${this.lineHeight + this.leading}px`,
      textAlign: this.align,
    }
  }
}
