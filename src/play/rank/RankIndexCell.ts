import { ResMan } from '../../frame/ResMan'
import { ResType } from '../../frame/ResType'
import { BaseCell } from '../common/BaseCell'

const MEDALS = 3

/** A place in a ranking: a medal for the first three, then the number; 0 or less is none. */
export class RankIndexCell extends BaseCell<number> {
  protected override fill(place: number): void {
    const hasMedal = place > 0 && place <= MEDALS
    this.set('tag', { visible: hasMedal, skin: hasMedal ? ResMan.getUrl(ResType.IMAGE_BASEUI, `Medal_${place}.png`) : '' })
    this.set('num', { visible: !hasMedal, text: place > 0 ? `${place}` : '未上榜' })
  }
}
