import { Image, Label } from '../../../engine'
import { ResMan } from '../../../frame/ResMan'
import { ResType } from '../../../frame/ResType'

const SIZE = 22
/** In the round in which the buff ends. */
const LAST_ROUND_ALPHA = 0.5

/** The sign of a buff over a hero, with a number when there are several of it. It pales when the buff is about to end. */
export class BattleBuffIcon extends Image {
  private labNum = this.addChild(new Label())

  constructor(icon: string) {
    super(ResMan.getUrl(ResType.IMAGE_ICON, `buff${icon}`))
    this.size(SIZE, SIZE)
    this.labNum.apply({
      x: 8,
      y: 7,
      width: 16,
      align: 'right',
      fontSize: 16,
      bold: true,
      color: '#ffffff',
      stroke: 4,
      strokeColor: '#2b1712',
    })
  }

  /** @param roundRemove the round in which the last of them ends, 0 when rounds do not end it */
  refresh(roundRemove: number, roundNum: number, num: number) {
    this.alpha = roundRemove && roundRemove <= roundNum ? LAST_ROUND_ALPHA : 1
    this.labNum.text = num > 1 ? num : ''
  }
}
