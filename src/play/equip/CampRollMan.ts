import { clock, easeOut, type Image } from '../../engine'
import { GameCmd } from '../../frame/GameCmd'
import { type Hears, PopupMan, type Taps, type ViewOf } from '../../frame/PopupMan'
import { ResMan } from '../../frame/ResMan'
import { ResType } from '../../frame/ResType'
import type { Equip } from '../../frame/util/EquipParser'
import type { Body, EquipRecord } from '../../protocol'
import type { EquipMarkUI } from '../../ui/equip'
import { ExplainTipsMan } from '../common/ExplainTipsMan'
import { GridFactory } from '../common/grid/GridFactory'
import { EquipRefineResultMan } from './EquipRefineResultMan'

const RULES = 202
/** How long the camps roll, and how often they come round meanwhile. */
const ROLL_MS = 1500,
  ROUNDS = 4

/** The base of the popups in which a piece gets the mark of a camp: the camps roll, and stop at the one that the server has drawn. */
export abstract class CampRollMan<S extends 'EquipMark' | 'EquipRecast'> extends PopupMan<S> {
  protected equip!: Equip
  protected heroIdHex?: string
  /** The piece whose mark is under way, which may be another one than shows. */
  private asked = ''
  /** The camps that the piece may get. */
  private camps: number[] = []
  /** What has come out while the camps still roll. */
  private drawn?: EquipRecord
  private _offset = 0

  /** For subclasses: what the result popup calls it. */
  protected abstract readonly kind: number
  protected abstract get cost(): string

  show(equip: Equip, heroIdHex?: string): void {
    this.equip = equip
    this.heroIdHex = heroIdHex
    this.camps = [1, 2, 3, 4, 5].filter(camp => camp !== equip.campMark)
    this.openUI()
    GridFactory.addItemGrid({ ...equip, num: 1 }, this.fields.boxGrid).mouseEnabled = false
    this.offset = 0
  }

  override draw() {
    this.fields.boxCost.dataSource = this.cost
  }

  /** The reply may be lost with the connection: then the piece lies in the bag with its mark, and the next tap would mark another one. */
  protected override hears(): Hears {
    return { [GameCmd.SOCKET_RECONNECTED]: () => this.closeUI() }
  }

  /** For subclasses: the reply. A refusal leaves the popup as it is. */
  protected finish({ result, equip }: Body<'12.42'>) {
    if (result || !equip) return
    this.drawn = { ...equip, num: 1 }
    if (!this.isOpen || this.asked !== this.equip._idHex) return this.showResult()
    const { width } = this.fields.boxLoop,
      pitch = width / this.camps.length,
      end = (width - pitch) / 2 - this.camps.indexOf(equip.campMark) * pitch
    this.offset = 0
    clock.tween<CampRollMan<S>>(this, { offset: end + ROUNDS * width }, ROLL_MS, () => this.closeUI(), easeOut)
  }

  /** Closed too early it shows at once what has come out. */
  protected override afterClose() {
    clock.stopTween(this)
    this.showResult()
  }

  /** For subclasses: what their button asks for, unless the camps roll already. */
  protected rolls(button: string, id: '12.41' | '12.21'): Taps<S> {
    const ask = () => {
      if (this.drawn || this.isUnderWay(id)) return
      this.asked = this.equip._idHex
      this.sendAlone(id, { equipIdHex: this.asked, heroIdHex: this.heroIdHex })
    }
    return { btnTip: () => ExplainTipsMan.showById(RULES), [button]: ask } as unknown as Taps<S>
  }

  /** How far the strip has been shifted to the right; what leaves it there comes in again at the left. */
  get offset(): number {
    return this._offset
  }
  set offset(offset: number) {
    this._offset = offset
    const { boxLoop } = this.fields,
      icons = boxLoop.children as Image[],
      patch = icons[this.camps.length],
      pitch = boxLoop.width / this.camps.length
    patch.visible = false
    for (const [i, camp] of this.camps.entries()) {
      const at = (((i * pitch + offset) % boxLoop.width) + boxLoop.width) % boxLoop.width,
        margin = (pitch - icons[i].width) / 2,
        skin = ResMan.getUrl(ResType.IMAGE_ICON, `camp${camp}`)
      icons[i].apply({ x: at + margin, skin })
      if (at > boxLoop.width - pitch) patch.apply({ visible: true, x: at + margin - boxLoop.width, skin })
    }
  }

  private showResult() {
    const { drawn } = this
    this.drawn = undefined
    if (drawn) EquipRefineResultMan.getIns().show([drawn], this.kind)
  }

  private get fields() {
    return this._ui as unknown as ViewOf<typeof EquipMarkUI>
  }
}
