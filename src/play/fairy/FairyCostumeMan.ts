import { PopupMan, type Taps } from '../../frame/PopupMan'
import type { Fairy } from '../../frame/data/Bag'
import { QualityType } from '../../frame/def/QualityType'
import { single } from '../../frame/single'
import { ItemUtil } from '../../frame/util/ItemUtil'
import { HeroMsg, ItemType, type Slot } from '../../protocol'
import { MoneyCellData } from '../common/cell/MoneyCellData'
import { ExplainTipsMan } from '../common/ExplainTipsMan'
import { GridFactory } from '../common/grid/GridFactory'
import { holdChanged } from '../common/holdBack'
import { FairyUtil } from './FairyUtil'

/** A fairy's skill: the one that it has, or the next one of its line; `level` is the star that brings it. */
export interface FairySkill {
  skill: number
  enabled: boolean
  level: number
}

/** Raises the star of a fairy, in the bag or worn. */
export class FairyCostumeMan extends PopupMan<'FairyCostume'> {
  static readonly getIns = single(() => new FairyCostumeMan('FairyCostume'))
  private fairyIdHex = ''
  private slot: Partial<Slot> = {}

  /** Nothing for a fairy that has no skill and never gets one. */
  static getSkill(fairy: Pick<Fairy, 'baseTpl'>): FairySkill | undefined {
    const { type, skillId, level } = fairy.baseTpl,
      line = type === 2 ? FairyUtil.getLine(fairy) : [],
      row = line.find(row => (skillId ? row.skillId === skillId : row.skillId && row.level > level))
    return row && { skill: row.skillId, enabled: !!skillId, level: row.level }
  }

  show(fairyIdHex: string, heroIdHex?: string | null, pos?: number | null): void {
    this.fairyIdHex = fairyIdHex
    this.slot = heroIdHex ? { heroIdHex, pos: pos! } : {}
    this.openUI()
  }

  /** One that is gone closes. */
  override draw() {
    const { _ui: ui } = this,
      fairy = this.data.bag.find(ItemType.FAIRY, this.fairyIdHex, this.slot)
    if (!fairy) return this.closeUI()
    const { name, quality, level, cost, cost1 } = fairy.baseTpl,
      next = FairyUtil.getNext(fairy)
    GridFactory.addItemGrid(fairy, ui.boxCtn).mouseEnabled = false
    ui.labName.apply({ text: `${name} ${level}星`, color: QualityType.toColor(quality) })
    ui.box0.dataSource = { tpl: fairy.baseTpl, level }
    ui.box1.dataSource = { tpl: next, level }
    ui.boxCostAndBtn.visible = !!next
    ui.costMaxLvTip.visible = !next
    if (!next) return
    ui.listCost.array = ItemUtil.splitStr2Arr(cost)
    ui.costMoneyBox.dataSource = MoneyCellData.getStrTypeData(cost1, true)
    holdChanged(fairy.tid, ui.btnLevelUp)
  }

  protected override taps(): Taps<'FairyCostume'> {
    return {
      btnLevelUp: () => this.sendAlone(HeroMsg.FAIRY_LEVELUP_REQ, { fairyIdHex: this.fairyIdHex, ...this.slot }),
      btnTip: () => ExplainTipsMan.showById(321),
    }
  }
}
