import { clock, Label } from '../../engine'
import { Managers } from '../Managers'

/** Px a second: as fast as one reads. */
const SPEED = 90
/** The strip of the top bar. */
const WIDTH = 483,
  HEIGHT = 22

/** Runs the server's announcements through the top bar, one after the other. */
export class Bulletin {
  private waiting: string[] = []
  private isRunning = false

  show(text: string): void {
    this.waiting.push(text)
    if (!this.isRunning) this.next()
  }

  private next() {
    const text = this.waiting.shift()
    this.isRunning = text !== undefined
    if (text === undefined) return Managers.topBarMan.hideBulletinBack()
    const label = new Label(text).apply({ color: '#fff6e1', fontSize: 20, x: WIDTH, height: HEIGHT, valign: 'middle' })
    Managers.topBarMan.addChildBulletin(label)
    Managers.topBarMan.showBulletinBack()
    clock.tween(label, { x: -label.textWidth }, ((WIDTH + label.textWidth) / SPEED) * 1000, () => {
      label.dispose()
      this.next()
    })
  }
}
