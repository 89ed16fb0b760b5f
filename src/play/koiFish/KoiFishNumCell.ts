import type { TextInput } from '../../engine'
import { BaseCell } from '../common/BaseCell'
import { Managers } from '../Managers'

export interface OwnNumber {
  index: number
  /** Its three digits. */
  digits: string
  /** Why it can't be changed any more, if so. */
  fixed: string
  change(num: number): unknown
}

/** One of the player's numbers, which he may change once. */
export class KoiFishNumCell extends BaseCell<OwnNumber> {
  private shown = ''

  override built(): void {
    // what was typed and never sent is no number of his
    this.on('undisplay', this, () => (this.shown = ''))
    this.input.on('input', this, this.showButton)
    this.part('btnChange')!.on('click', this, this.press)
  }

  /** News leave alone what is being typed. */
  protected override fill({ index, digits, fixed }: OwnNumber): void {
    const shown = `${index} ${digits} ${fixed}`
    if (this.shown !== shown) this.input.text = digits
    this.shown = shown
    this.input.mouseEnabled = !fixed
    this.set('labHint', { visible: !fixed })
    this.showButton()
  }

  private press() {
    const { change } = this.dataSource,
      { refusal } = this
    if (refusal) Managers.noticeMan.showNotice(refusal)
    else change(Number(this.input.text))
  }

  private showButton() {
    this.set('btnChange', { gray: !!this.refusal })
  }

  private get refusal(): string {
    const { digits, fixed } = this.dataSource,
      { text } = this.input
    return fixed || (text.length < 3 || text === digits ? '请先输入新的三位号码' : '')
  }

  private get input(): TextInput {
    return this.part<TextInput>('inputText')!
  }
}
