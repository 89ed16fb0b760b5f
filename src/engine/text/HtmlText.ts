import { Image } from '../Image'
import { Sprite } from '../Sprite'
import type { Part, Run } from './lines'
import { parseHtml } from './markup'
import { TextSprite } from './TextSprite'

/** The size of pictures beside that of the text. */
const PICTURE = 1.3

/** Text with colours, small pictures and links in it. Event: "link", with the payload of the link that was tapped. */
export class HtmlText extends TextSprite {
  protected runs: Run[] = []
  private _innerHTML = ''
  private links: Sprite[] = []
  private pictures: Sprite[] = []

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
    for (const picture of this.pictures.splice(0)) picture.dispose()
    if (this.runs.some(run => run.picture)) this.eachPart(this.layPicture.bind(this))
    if (this.runs.some(run => run.link !== undefined)) this.eachPart(this.layLink.bind(this))
  }

  private layPicture({ run, width }: Part, x: number, middle: number) {
    if (!run.picture) return
    const size = this.fontSize * PICTURE,
      picture = this.addChild(new Image(run.picture)).size(size, size)
    picture.pos(x + (width - size) / 2, middle - size / 2).mouseEnabled = false
    this.pictures.push(picture)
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
