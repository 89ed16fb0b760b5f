import { BaseMan, type ScreenName, type Taps } from '../../frame/BaseMan'
import { ListEffectType } from '../../frame/def/ListEffectType'
import { SoundMan } from '../../frame/SoundMan'
import type { Item } from '../../frame/util/TplQuery'
import type { EffectShowList } from '../../uiScript/EffectShowList'
import { Celebrations } from './Celebrations'

/** The base of popups that tell what has grown or was won. They follow one another, and a tap anywhere closes them. */
export abstract class CelebrationMan<S extends ScreenName, Data> extends BaseMan<S> {
  protected sound = 'se_hero_levelup.wav'
  protected override taps = () => ({}) as Taps<S>

  /** Celebrates as soon as nothing else does. */
  protected celebrate(data: Data): void {
    Celebrations.add(this, () => {
      this.openUI()
      this.fill(data)
      SoundMan.playSound(this.sound)
    })
  }

  /** For subclasses: shows the data on the open screen. */
  protected abstract fill(data: Data): void

  /** Shows rewards one after another. */
  protected reveal(list: EffectShowList<Item>, rewards: Item[]): void {
    list.showEffect(this, () => {}, 15, 3, 5, ListEffectType.SCALE)
    list.array = rewards
    list.scrollTo(0)
  }

  protected override initUI() {
    this.setLayer(1, 2, 1, 1)
  }

  protected override onClick() {
    this.closeUI()
  }
}
