import { stage } from '../../engine'
import { type Hears, PopupMan, type Taps } from '../../frame/PopupMan'
import type { MingGe } from '../../frame/data/Bag'
import { GameCmd } from '../../frame/GameCmd'
import { single } from '../../frame/single'
import { TplMan } from '../../frame/tpl/TplMan'
import { ItemUtil } from '../../frame/util/ItemUtil'
import { WealthType } from '../../frame/util/WealthType'
import { HeroMsg, ItemType, type Slot } from '../../protocol'
import { GlobalId } from '../../protocol/GlobalId'
import { TplName } from '../../protocol/tables'
import { ExplainTipsMan } from '../common/ExplainTipsMan'
import { GridFactory } from '../common/grid/GridFactory'
import { holdChanged } from '../common/holdBack'
import { MingGeUtil } from './MingGeUtil'

/** One of the two places for random attributes. */
export interface RandomSlot {
  index: number
  /** How many places the soul has. */
  num: number
  attrId?: number
  maxTeam?: number
  /** Whether it stays while the others are rolled; missing where nothing can be held. */
  lock?: boolean
}

/** Rolls the random attributes of a soul anew. What is locked stays so until the popup opens again. */
export class DestinyRandomAttrMan extends PopupMan<'DestinyRandomAttr'> {
  static readonly getIns = single(() => new DestinyRandomAttrMan('DestinyRandomAttr'))
  private idHex = ''
  private slot: Partial<Slot> = {}
  private locks = new Set<number>()

  show({ _idHex }: MingGe, heroIdHex?: string | null, pos?: number | null): void {
    this.idHex = _idHex
    this.slot = heroIdHex ? { heroIdHex, pos: pos! } : {}
    this.locks.clear()
    this.openUI()
  }

  setLock(index: number, lock: boolean): void {
    if (lock) this.locks.add(index)
    else this.locks.delete(index)
    this.checkLock()
  }

  /** Says what keeping the locked ones costs. */
  checkLock(): void {
    const { boxLockCost, labLock } = this._ui
    boxLockCost.visible = this.locks.size > 0
    labLock.text = TplMan.getGlobalValue(GlobalId.SOUL_LOCK_COST, 1).split('#')[this.locks.size - 1] ?? ''
  }

  override draw() {
    const { _ui: ui } = this,
      soul = this.data.bag.find(ItemType.MING_GE, this.idHex, this.slot)
    if (!soul) return this.closeUI()
    const { randomNum = 0, randomAttrs, randomAttrsTemp, qualityTpl } = soul,
      isRolled = Object.keys(randomAttrsTemp ?? {}).length > 0
    GridFactory.addItemGrid(soul, ui.boxCtn).mouseEnabled = false
    ui.labName.text = MingGeUtil.getName(soul)
    ui.labTimes.text = `该装备已洗炼${randomNum}次`
    ui.listAttr0.array = slotsOf(soul, randomAttrs).map(row => ({ ...row, lock: this.locks.has(row.index) }))
    ui.listAttr1.array = slotsOf(soul, randomAttrsTemp)
    ui.listCost.array = ItemUtil.splitStr2Arr(qualityTpl.randomAttrCost)
    ui.btnSave.visible = isRolled
    // neither comes to lie where the other one was: an impatient thumb would save unseen, or pay
    ui.btnRandom.x = isRolled ? 140 : 345
    // the next roll would replace them unseen
    holdChanged(newlyBest(soul).join(), ui.btnRandom)
    this.checkLock()
  }

  protected override hears(): Hears {
    return { [GameCmd.MING_GE_RANDOM_ATTR]: () => this.isOpen && stage.input.shift(this._ui.btnSave) }
  }

  protected override initUI() {
    GridFactory.addWealthGrid(WealthType.M1, this._ui.boxLock)
  }

  protected override taps(): Taps<'DestinyRandomAttr'> {
    const soul = () => ({ birthChartIdHex: this.idHex, ...this.slot })
    return {
      btnRandom: () => {
        const lockPos = [...this.locks].sort()
        this.sendAlone(HeroMsg.MING_GE_RANDOM_ATTR_REQ, { ...soul(), ...(lockPos.length && { lockPos }) })
      },
      // the roll that is asked for would be saved unseen
      btnSave: () => this.isUnderWay(HeroMsg.MING_GE_RANDOM_ATTR_REQ) || this.sendAlone(HeroMsg.MING_GE_RANDOM_ATTR_SAVE_REQ, soul()),
      btnTips: () => ExplainTipsMan.showById(134),
    }
  }
}

/** What was rolled as good as it can be, where it wasn't yet. */
function newlyBest({ qualityTpl, randomAttrs, randomAttrsTemp = {} }: MingGe): number[] {
  const isBest = (id?: number) => !!id && TplMan.getTplInfo(TplName.MING_GE_RANDOM_ATTR, id)?.team === qualityTpl.maxTeam
  return Object.entries(randomAttrsTemp).flatMap(([place, id]) => (isBest(id) && !isBest(randomAttrs?.[Number(place)]) ? id : []))
}

function slotsOf({ qualityTpl }: MingGe, attrs: Record<number, number> = {}): RandomSlot[] {
  const { randomAttrNum: num, maxTeam } = qualityTpl
  return [1, 2].map(index => ({ index, num, ...(attrs[index] && { attrId: Number(attrs[index]), maxTeam }) }))
}
