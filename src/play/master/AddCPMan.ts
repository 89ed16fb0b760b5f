import { clock, easeOut } from '../../engine'
import { BaseMan } from '../../frame/BaseMan'

/** Ms in which the number climbs, for which it then stays, and in which all goes. */
const CLIMB = 600,
  STAY = 500,
  GO = 250

/** Floats over the screen while a hero's combat power climbs. */
export class AddCPMan extends BaseMan<'AddCP'> {
  private static _ins?: AddCPMan
  private power = 0

  static getIns(): AddCPMan {
    return (AddCPMan._ins ??= new AddCPMan('AddCP'))
  }

  show(previousCP: number, gain: number): void {
    this.openUI()
    clock.stopTween(this)
    this._ui.labAdd.text = `+${gain}`
    this.shown = previousCP
    this._ui.boxCP.alpha = 1
    clock.tween<AddCPMan>(this, { shown: previousCP + gain }, CLIMB, undefined, easeOut)
    clock.tween(this._ui.boxCP, { alpha: 0 }, GO, () => this.closeUI(), undefined, CLIMB + STAY)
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
    this.setLayer(1, 2)
  }
}
