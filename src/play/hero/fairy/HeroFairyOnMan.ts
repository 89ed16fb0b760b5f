/*
 * Lists the bag's fairies that fit one slot of one hero and sends the player's choice to the
 * server. The slot and the hero's id are kept from show until the popup closes, and the hero is
 * looked up afresh at each draw, so the popup shuts once he is gone or no longer meets the slot's
 * conditions.
 */
import { type Hears, PopupMan } from '../../../frame/PopupMan'
import type { Fairy } from '../../../frame/data/Bag'
import { GameCmd } from '../../../frame/GameCmd'
import { single } from '../../../frame/single'
import { TplMan } from '../../../frame/tpl/TplMan'
import { HeroMsg } from '../../../protocol'
import { TplName } from '../../../protocol/tables'

/** A fairy of the bag, and whether it was made for the hero. */
export interface FairyChoice {
  item: Fairy
  isDot: boolean
}

/** Chooses a fairy for a slot of a hero, those of his own first. */
export class HeroFairyOnMan extends PopupMan<'HeroFairyOn'> {
  static readonly getIns = single(() => new HeroFairyOnMan('HeroFairyOn'))
  private pos = 0
  private heroIdHex = ''
  protected override taps = () => ({})

  show(pos: number, heroIdHex: string): void {
    // Set before the popup opens, because draw and hears both work from these two.
    Object.assign(this, { pos, heroIdHex })
    this.openUI()
  }

  fairyOn(fairyIdHex: string): void {
    const { heroIdHex, pos } = this
    this.sendMsg(HeroMsg.FAIRY_ON_REQ, { heroIdHex, fairyIdHex, pos })
    this.closeUI()
  }

  /** Its place is filled. */
  protected override hears(): Hears {
    // Both must match: a fairy put on another hero, or in another slot of this one, leaves the
    // popup open.
    return { [GameCmd.HERO_FAIRY_ON]: ({ idHex, pos }) => idHex === this.heroIdHex && pos === this.pos && this.closeUI() }
  }

  override draw() {
    const { labTitleName, labHeroTip, listCell, noAnythingBox } = this._ui,
      { hero, fairy } = this.data.bag,
      { type: kind, heroLevel, heroStar } = TplMan.getTplInfo(TplName.FAIRY_POSTION, this.pos)!,
      wearer = hero.getItem(this.heroIdHex)
    if (!wearer || wearer.level < heroLevel || wearer.baseTpl.star < heroStar) return this.closeUI()
    labHeroTip.visible = kind !== 1
    labTitleName.text = kind === 1 ? '通用仙器选择' : '专属仙器选择'
    // The filter makes a new array, so sorting leaves the bag's own order alone. A fairy made for
    // the hero comes before others of any level; then the higher level leads, and among equals the
    // lower tid.
    listCell.array = fairy.list
      .filter(({ baseTpl }) => baseTpl.type === kind)
      .map((item): FairyChoice => ({ item, isDot: item.baseTpl.heroProtoId === wearer.baseTpl.protoId }))
      .sort((a, b) => Number(b.isDot) - Number(a.isDot) || b.item.baseTpl.level - a.item.baseTpl.level || a.item.tid - b.item.tid)
    noAnythingBox.visible = !listCell.array.length
  }
}
