import { clock, easeOut } from '../../engine'
import { BaseMan } from '../../frame/BaseMan'
import { single } from '../../frame/single'
import { Celebrations } from '../common/Celebrations'

/** Ms in which the number climbs, for which it then stays, and in which all goes. */
const CLIMB = 600,
  STAY = 500,
  GO = 250

/** Floats over the screen while a hero's combat power climbs. */
export class AddCPMan extends BaseMan<'AddCP'> {
  static readonly getIns = single(() => new AddCPMan('AddCP'))
  private power = 0
  protected override taps = () => ({})

  /** A further rise goes on at once; other celebrations are waited for. */
  show(previousCP: number, gain: number): void {
    if (this.isOpen) this.climb(previousCP, gain)
    else Celebrations.add(this, () => this.climb(previousCP, gain))
  }

  /** The power as it is on the screen. */
  get shown(): number {
    return this.power
  }
  set shown(power: number) {
    const { labCur, labAdd } = this._ui
    this.power = power
    labCur.text = Math.floor(power)
    labAdd.x = labCur.x + labCur.textWidth + 12
  }

  protected override initUI() {
    // over popups too: many a rise begins in one
    this.setLayer(2, 2)
  }

  private climb(previousCP: number, gain: number) {
    this.openUI()
    const { labAdd, boxCP } = this._ui
    for (const moving of [this, boxCP]) clock.stopTween(moving)
    labAdd.text = `+${gain}`
    boxCP.alpha = 1
    this.shown = previousCP
    clock.tween<AddCPMan>(this, { shown: previousCP + gain }, CLIMB, undefined, easeOut)
    clock.tween(boxCP, { alpha: 0 }, GO, () => this.closeUI(), undefined, CLIMB + STAY)
  }
}
