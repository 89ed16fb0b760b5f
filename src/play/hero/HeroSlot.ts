import type { Sprite } from '../../engine'
import type { HeroData } from '../../frame/data/HeroData'
import { SoundMan } from '../../frame/SoundMan'
import type { Item } from '../../frame/util/TplQuery'
import { BaseCell } from '../common/BaseCell'
import { GridFactory } from '../common/grid/GridFactory'
import { LaterMan } from '../LaterMan'
import { Managers } from '../Managers'

/** The base of the slots for what a hero wears: each shows the worn item, or what opens it, and whether the bag holds something for it. */
export abstract class HeroSlot extends BaseCell<{ pos: number; heroData: HeroData }> {
  /** What the slot is drawn on while nothing is in it. */
  private empty = ''

  override built(): void {
    this.empty = this.part<Sprite & { skin: string }>('imgBack')!.skin
    this.on('click', this, this.open)
  }

  protected abstract get worn(): Item | undefined
  /** Whether something in the bag would improve the slot, once it is open. */
  protected abstract get hasBetter(): boolean

  /** What the hero still lacks for the slot, such as "7星解锁". */
  protected get lacks(): string[] {
    return []
  }

  /** For subclasses: the ground of a worn item; without one the icon brings its own. */
  protected groundOf(_quality: number): string {
    return ''
  }

  protected override fill(): void {
    const { worn, lacks } = this,
      ground = worn && this.groundOf(worn.baseTpl?.quality ?? 0),
      boxCtn = this.part('boxCtn')!
    this.set('imgBack', { skin: ground || this.empty })
    this.set('imgLock', { visible: lacks.length > 0 })
    this.set('labLock', { visible: lacks.length > 0, text: lacks.at(-1) })
    this.set('imgDot', { visible: !lacks.length && this.hasBetter })
    if (!worn) GridFactory.removeGrid(boxCtn)
    const icon = worn && GridFactory.addItemGrid(worn, boxCtn)
    if (icon) icon.mouseEnabled = false
    if (ground) icon?.hideBg()
  }

  /** Leads to the worn item, or to what could be put in. */
  private open() {
    const [lack] = this.lacks
    SoundMan.playSound(this.worn ? 'se_icon_click.wav' : 'se_button_click.wav')
    if (lack && !this.worn) Managers.noticeMan.showNotice(`英雄${lack}`)
    else LaterMan.getIns().openUI()
  }
}
