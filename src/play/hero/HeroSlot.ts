import type { Sprite } from '../../engine'
import type { HeroData } from '../../frame/data/HeroData'
import { type Screen, Screens } from '../../frame/Screens'
import type { Item } from '../../frame/util/TplQuery'
import { nameSound } from '../../uiScript/ClickSound'
import { BaseCell } from '../common/BaseCell'
import { GridFactory } from '../common/grid/GridFactory'
import type { ItemGrid } from '../common/grid/ItemGrid'
import { TipMan } from '../common/TipMan'
import { Managers } from '../Managers'

/** The tip that the last tap on a slot has opened, and the item that it tells of. */
let told: { slot: unknown; idHex?: string; tip: Screen } | undefined
const idOf = (worn?: Item & { _idHex?: string }) => worn?._idHex

/** The base of the slots for what a hero wears: each shows the worn item, or what opens it, and whether the bag holds something for it. */
export abstract class HeroSlot<T extends Item = Item> extends BaseCell<{ pos: number; heroData: HeroData }> {
  /** What the slot is drawn on while nothing is in it. */
  private empty = ''

  override built(): void {
    this.empty = this.part<Sprite & { skin: string }>('imgBack')!.skin
    this.on('click', this, this.open)
  }

  protected abstract get worn(): T | undefined
  /** Whether something in the bag would improve the slot, once it is open. */
  protected abstract get hasBetter(): boolean

  /** What the hero still lacks for the slot, such as "7星解锁". */
  protected get lacks(): string[] {
    return []
  }

  /** What a tap on the closed slot is answered. */
  protected get refusal(): string {
    return `英雄${this.lacks[0]}`
  }

  /** For subclasses: the ground of a worn item; without one the icon brings its own. */
  protected groundOf(_quality: number): string {
    return ''
  }

  protected addIcon(worn: T, box: Sprite): ItemGrid {
    return GridFactory.addItemGrid(worn, box)
  }

  protected override fill(): void {
    const { worn, lacks } = this,
      ground = worn && this.groundOf(worn.baseTpl?.quality ?? 0),
      boxCtn = this.part('boxCtn')!
    this.set('imgBack', { skin: ground || this.empty })
    this.set('imgLock', { visible: lacks.length > 0 })
    this.set('labLock', { visible: lacks.length > 0, text: lacks.at(-1) })
    this.set('imgDot', { visible: !lacks.length && this.hasBetter })
    nameSound(this, worn && 'se_icon_click.wav')
    if (!worn) GridFactory.removeGrid(boxCtn)
    const icon = worn && this.addIcon(worn, boxCtn)
    if (icon) icon.mouseEnabled = false
    if (ground) icon?.hideBg()
    if (told?.slot === this && told.idHex !== idOf(worn)) this.showNext(told.tip)
  }

  /** Leads to the worn item, or to what could be put in. */
  private open() {
    const { worn } = this
    if (this.lacks.length && !worn) return Managers.noticeMan.showNotice(this.refusal)
    this.lead(worn)
    const tip = Screens.open.at(-1)
    told = tip instanceof TipMan ? { slot: this, idHex: idOf(worn), tip } : undefined
  }

  /** Whoever still looks at an item that has left the slot sees what has taken its place. */
  private showNext(tip: Screen) {
    told = undefined
    if (!tip.isOpen) return
    tip.closeUI()
    if (this.worn) this.open()
  }

  /** For subclasses: opens the worn item, or what could be put in. */
  protected abstract lead(worn?: T): void
}
