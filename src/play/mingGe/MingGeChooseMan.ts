/*
 * Lets the player pick a soul for one slot of one hero. `show` notes the type and the slot, and
 * `draw` builds the list from the bag, so that each entry carries all its cell needs to send the
 * message. The popup doesn't change anything itself; it closes when a command tells that this very
 * slot has changed.
 */
import { PopupMan } from '../../frame/PopupMan'
import type { MingGe } from '../../frame/data/Bag'
import { GameCmd } from '../../frame/GameCmd'
import type { Hears } from '../../frame/DataMan'
import { single } from '../../frame/single'
import { TplMan } from '../../frame/tpl/TplMan'
import { StrUtil } from '../../frame/util/StrUtil'
import type { Slot } from '../../protocol'
import { TplName } from '../../protocol/tables'
import { pickerList } from '../../ui/pieces'
import { MingGeUtil } from './MingGeUtil'

/** Chooses a soul of a kind for a slot of a hero, the best first; the worn one stands above them. */
export class MingGeChooseMan extends PopupMan<'HeroDestinyOn'> {
  static readonly getIns = single(() => new MingGeChooseMan('HeroDestinyOn'))
  private type = 0
  private slot: Slot = { heroIdHex: '', pos: 0 }
  protected override taps = () => ({})

  show(type: number, _soul: MingGe | null, heroIdHex: string, pos: number): void {
    Object.assign(this, { type, slot: { heroIdHex, pos } })
    this.openUI()
  }

  override draw() {
    // A soul fits if it has the type asked for and its `protoId` is among those the position
    // allows. For a position without a row nothing fits, and the list is empty.
    const { slot, type } = this,
      { boxCur, listMG, noAnythingBox } = this._ui,
      { hero, mingGe } = this.data.bag,
      wearer = hero.getItem(slot.heroIdHex),
      worn = wearer?.mingGeDic[slot.pos],
      fitting = StrUtil.splitToNumArr(TplMan.getTplInfo(TplName.MING_GE_POSITION, slot.pos)?.protoIds ?? '')
    // Without the hero there is no slot to fill.
    if (!wearer) return this.closeUI()
    boxCur.visible = !!worn
    boxCur.dataSource = worn && { ...slot, mingGe: worn, cur: true }
    // `filter` makes a new array, so sorting in place leaves the order of the bag alone.
    listMG.array = mingGe.list
      .filter(({ baseTpl }) => baseTpl.type === type && fitting.includes(baseTpl.protoId))
      .sort(MingGeUtil.sortMGFun)
      .map(soul => ({ ...slot, mingGe: soul, cur: false }))
    listMG.apply(pickerList(!!worn))
    // Looks only at the souls to choose from: the note also appears while a worn soul stands
    // above.
    noAnythingBox.visible = !listMG.array!.length
  }

  protected override hears(): Hears {
    // Hero and position must both match; a change in another slot of the same hero leaves the
    // popup open.
    const changed = ({ idHex, pos }: { idHex: string; pos: number }) =>
      idHex === this.slot.heroIdHex && pos === this.slot.pos && this.closeUI()
    return { [GameCmd.HERO_MING_GE_ON]: changed, [GameCmd.HERO_MING_GE_OFF]: changed }
  }
}
