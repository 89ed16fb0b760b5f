/*
 * Paints one level of the map by its state and answers a click by that same state. A locked level
 * gives a notice; the next one and the cleared ones open the detail, so a cleared level can still
 * be looked at.
 */
import type { Image, Sprite } from '../../engine'
import { ResMan } from '../../frame/ResMan'
import { ResType } from '../../frame/ResType'
import { Managers } from '../Managers'
import { ExpeditionDetailMan } from './ExpeditionDetailMan'

const LOCKED = 0,
  CURRENT = 1,
  CLEARED = 2
const pictureOf = (name: string) => ResMan.getUrl(ResType.IMAGE, `Expedition/${name}.png`)

/** A level on the map: locked (0), the next one (1) or cleared (2). */
export class ExpeditionLevelBox {
  private state = LOCKED

  constructor(
    private readonly level: number,
    private readonly box: Sprite,
  ) {
    box.on('click', this, this.open)
    // Paints the box at once, so that it matches the locked state before the first update comes.
    this.updateState(LOCKED)
  }

  updateState(state: number): void {
    const part = (name: string) => this.box.getChildByName<Image>(name)!
    this.state = state
    part('imgUp').apply({ visible: state !== LOCKED, skin: pictureOf(state === CLEARED ? 'Icon_2' : 'Icon_1') })
    part('imgMask').visible = state === CURRENT
    part('imgDown').skin = pictureOf(state === CLEARED ? 'btn_2' : 'btn_1')
  }

  private open() {
    if (this.state === LOCKED) Managers.noticeMan.showNotice('请通关前置关卡')
    else ExpeditionDetailMan.getIns().show(this.level)
  }
}
