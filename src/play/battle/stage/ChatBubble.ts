import { Image, Label, Sprite } from '../../../engine'
import { ResMan } from '../../../frame/ResMan'
import { ResType } from '../../../frame/ResType'

const WIDTH = 226
/** Around the text, the tip of the bubble included. */
const MARGIN = { x: 16, y: 32 }

/** What a hero says. The tip of the bubble points to the lower left, or for those on the right to the lower right. */
export class ChatBubble extends Sprite {
  constructor(text: string, mirrored: boolean) {
    super()
    const label = new Label(text).apply({ x: 8, y: 10, width: WIDTH, wordWrap: true, leading: 2, color: '#2a160e' })
    this.size(label.textWidth + MARGIN.x, label.textHeight + MARGIN.y)
    const ground = new Image(ResMan.getUrl(ResType.IMAGE, 'maoxian/bubble.png')).apply({ sizeGrid: '5,5,21,53' })
    this.addChild(ground.size(this.width, this.height))
    if (mirrored) ground.pos(this.width, 0).scaleX = -1
    this.addChild(label)
  }
}
