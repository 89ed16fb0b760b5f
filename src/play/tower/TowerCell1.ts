import { BaseCell } from '../common/BaseCell'
import { PulseAni } from '../common/PulseAni'
import type { TowerPart } from './TowerCell'
import { TowerData } from './TowerData'

/** How the player stands to a floor of the tower: locked, next, or cleared. Only the last one cleared offers the sweep. */
export class TowerCell1 extends BaseCell<TowerPart> {
  protected override fill({ tpl }: TowerPart): void {
    const { left, leftToBuy, price } = TowerData.triesOf(false),
      ahead = tpl ? tpl.id - TowerData.getTargetLevel() : 0,
      isNext = !!tpl && !ahead,
      isSwept = ahead === -1 && left + leftToBuy > 0,
      enter = this.part('enter')!
    this.set('body', { visible: !!tpl })
    this.set('notPass', { visible: ahead >= 0 })
    this.set('pass', { visible: ahead < 0 })
    this.set('lock', { visible: !isNext })
    enter.visible = isNext
    PulseAni[isNext ? 'start' : 'stop'](enter)
    this.set('sweep', { visible: isSwept })
    this.set('imgPass', { visible: !isSwept })
    this.set('leftTimes', { visible: left > 0 })
    this.set('imgM1', { visible: !left })
    this.set('labM1', { visible: !left, text: `${price}扫荡` })
  }
}
