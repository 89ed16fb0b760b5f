import { PopupMan } from '../../frame/PopupMan'
import type { HeroData } from '../../frame/data/HeroData'
import { single } from '../../frame/single'
import type { Equip } from '../../frame/util/EquipParser'
import { HeroMsg } from '../../protocol'
import { pickerList } from '../../ui/pieces'
import { HeroUtil } from './HeroUtil'

/** A piece that a hero could wear, or wears: what it is worth to him, and whether that beats the worn one. */
export interface EquipChoice {
  equip: Equip
  heroData: HeroData
  totalCP: number
  dot: boolean
  cur?: boolean
}

/** Chooses a piece of equipment for a part. */
export class HeroEquipOnMan extends PopupMan<'HeroEquipOn'> {
  static readonly getIns = single(() => new HeroEquipOnMan('HeroEquipOn'))
  private part = 0
  private hero!: HeroData
  /** What the hero wore there when the popup opened. */
  private wornIdHex?: string
  protected override taps = () => ({})

  show(_worn: Equip | null, part: number, hero: HeroData): void {
    Object.assign(this, { part, hero, wornIdHex: hero.equipDic[part]?._idHex })
    this.openUI()
  }

  /** Lists what lies in the bag for the part, the best for this hero first. */
  override draw() {
    const { _ui: ui, hero, part } = this,
      worn = hero.equipDic[part],
      least = worn ? HeroUtil.getEquipScore(worn, hero) : -1
    // what has just been put on would stand under the finger, to be taken off
    if (!this.data.bag.hero.getItem(hero.idHex) || worn?._idHex !== this.wornIdHex) return this.closeUI()
    ui.listEquip.array = this.data.bag.equip
      .getEquipByType(part)
      .filter(piece => !worn || piece.tid !== worn.tid || (piece.baseTpl.isRefine && piece.campMark !== worn.campMark))
      .map((equip): EquipChoice => {
        const totalCP = HeroUtil.getEquipScore(equip, hero)
        return { equip, heroData: hero, totalCP, dot: totalCP > least }
      })
      .sort((a, b) => b.totalCP - a.totalCP)
    ui.noAnythingBox.visible = !ui.listEquip.array.length
    ui.boxCur.visible = !!worn
    ui.boxCur.dataSource = worn && { equip: worn, heroData: hero, totalCP: least, dot: false, cur: true }
    ui.listEquip.apply(pickerList(!!worn))
  }

  /** Puts a piece on, or takes the worn one off. */
  choose({ equip, cur }: EquipChoice): void {
    const heroIdHex = this.hero.idHex!
    if (cur) this.sendMsg(HeroMsg.EQUIP_OFF_REQ, { heroIdHex, posList: [this.part] })
    else this.sendMsg(HeroMsg.EQUIP_ON_REQ, { heroIdHex, equipIdHexList: [equip._idHex] })
    this.closeUI()
  }
}
