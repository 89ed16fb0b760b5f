import { PopupMan, type Hears, type Taps } from '../../frame/PopupMan'
import { QualityType } from '../../frame/def/QualityType'
import { GameCmd } from '../../frame/GameCmd'
import { single } from '../../frame/single'
import { AttrType } from '../../frame/util/AttrType'
import { type Equip, EquipParser } from '../../frame/util/EquipParser'
import { ItemUtil } from '../../frame/util/ItemUtil'
import { type EquipRecord, ForgeMsg } from '../../protocol'
import { ExplainTipsMan } from '../common/ExplainTipsMan'
import { GridFactory } from '../common/grid/GridFactory'
import { EquipRefineResultMan } from './EquipRefineResultMan'

const RULES = 201
/** Where what stands below the count begins, with the count and without it, and what it takes. */
const BELOW = [484, 366],
  BOTTOM = 256

/** A piece to appraise: in the bag (`from` 0), or worn by a hero. */
interface Subject {
  equip: Equip
  from: number
  heroIdHex?: string
}

/** Appraises equipment: a worn piece, or as many of a stack as the player wants. */
export class EquipRefineMan extends PopupMan<'EquipRefine'> {
  static readonly getIns = single(() => new EquipRefineMan('EquipRefine'))
  private subject!: Subject
  /** The piece whose appraisal is under way, which may be another one than shows. */
  private asked = ''

  show(subject: Subject): void {
    const { equip, from } = subject
    this.subject = subject
    this.openUI()
    const { _ui: ui } = this,
      refined = EquipParser.parseData({ _idHex: '', tid: equip.baseTpl.refineId, num: 1, campMark: 0 })
    for (const [piece, box, name, attr] of [
      [equip, ui.box0, ui.lab0, ui.labAttr0],
      [refined, ui.box1, ui.lab1, ui.labAttr1],
    ] as const) {
      GridFactory.addItemGrid({ ...piece, num: 1 }, box).mouseEnabled = false
      name.apply({ text: piece.baseTpl?.name, color: QualityType.toColor(piece.baseTpl?.quality) })
      attr.text = piece.baseAttr && AttrType.toNameValueStr(piece.baseAttr)
    }
    ui.boxNum.visible = !from
    ui.boxBtm.y = BELOW[from]
    ui.height = BELOW[from] + BOTTOM
    ui.subAdd.dataSource = { maxNum: from ? 1 : equip.num, nowNum: equip.num, caller: this, callBack: this.showCount }
  }

  /** What the player owns of the cost may have changed. */
  override draw() {
    if (this._ui.subAdd.dataSource) this.showCount()
  }

  protected override hears(): Hears {
    return {
      [ForgeMsg.EQUIP_REFINE_HERO_REC]: ({ equip }) => this.finish([equip]),
      [ForgeMsg.EQUIP_REFINE_BAG_REC]: ({ list }) => this.finish(list),
      // the reply may be lost, and what it told lies in the bag
      [GameCmd.SOCKET_RECONNECTED]: () => this.closeUI(),
    }
  }

  protected override taps(): Taps<'EquipRefine'> {
    return { btnTip: () => ExplainTipsMan.showById(RULES), btnRefine: () => this.refine() }
  }

  private showCount() {
    const { labNum, subAdd, listCost } = this._ui
    labNum.text = subAdd.nowNum
    listCost.array = ItemUtil.splitStr2Arr(this.subject.equip.baseTpl.refineCost).map(cost => ({ ...cost, num: cost.num * subAdd.nowNum }))
  }

  private refine() {
    const { equip, heroIdHex } = this.subject,
      equipIdHex = equip._idHex,
      num = this._ui.subAdd.nowNum
    if (!num || this.isUnderWay(ForgeMsg.EQUIP_REFINE_HERO_REQ, ForgeMsg.EQUIP_REFINE_BAG_REQ)) return
    this.asked = equipIdHex
    if (heroIdHex) this.sendAlone(ForgeMsg.EQUIP_REFINE_HERO_REQ, { heroIdHex, equipIdHex })
    else this.sendAlone(ForgeMsg.EQUIP_REFINE_BAG_REQ, { equipIdHex, num })
  }

  private finish(pieces: EquipRecord[]) {
    if (this.asked === this.subject.equip._idHex) this.closeUI()
    EquipRefineResultMan.getIns().show(pieces, 0)
  }
}
