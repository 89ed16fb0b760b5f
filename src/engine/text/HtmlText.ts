import { Sprite } from '../Sprite'
import type { Part, Run } from './lines'
import { parseHtml } from './markup'
import { TextSprite } from './TextSprite'

/** Text with colours and links in it. Event: "link", with the payload of the link that was tapped. */
export class HtmlText extends TextSprite {
  protected runs: Run[] = []
  private _innerHTML = ''
  private links: Sprite[] = []

  constructor() {
    super()
    this.wordWrap = true
  }

  /** The look of all its text; the width is that at which lines break. */
  get style(): this {
    return this
  }

  get innerHTML(): string {
    return this._innerHTML
  }
  set innerHTML(value: string | null | undefined) {
    const html = value ?? ''
    if (html === this._innerHTML) return
    this._innerHTML = html
    this.runs = parseHtml(html)
    this.changed()
  }

  protected override fit(): void {
    super.fit()
    if (!this.onStage) return
    for (const link of this.links.splice(0)) link.dispose()
    if (this.runs.some(run => run.link !== undefined)) this.eachPart(this.layLink.bind(this))
  }

  /** Lays an area for taps over a part that is a link. */
  private layLink({ run, width }: Part, x: number, middle: number) {
    if (run.link === undefined) return
    const height = this.fontSize * 1.5,
      link = this.addChild(new Sprite())
        .pos(x, middle - height / 2)
        .size(width, height)
    link.on('click', this, this.event, ['link', run.link])
    this.links.push(link)
  }
}
