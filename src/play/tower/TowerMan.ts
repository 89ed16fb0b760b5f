/*
 * Shows the tower as two stacked lists with a pointer at the next floor to clear. Opening it fills
 * both lists from one array, scrolls to that floor, then asks for the three best climbers, whose
 * names are filled in when the reply comes. Progress is read from TowerData whenever it is needed
 * and no copy is kept here. The rows run downward from the highest floor, so places are found by
 * searching the list, not computed from the floor number.
 */
import type { Label } from '../../engine'
import { BaseMan, type Taps } from '../../frame/BaseMan'
import { RankMsg, type RankReply } from '../../protocol'
import { FuncId } from '../../protocol/FuncId'
import { ExplainTipsMan } from '../common/ExplainTipsMan'
import { PlayerHead } from '../friend/PlayerHead'
import { Managers } from '../Managers'
import { DotId } from '../redDot/DotId'
import { RedDotMan } from '../redDot/RedDotMan'
import { hasClearReward } from './clearRewards'
import type { TowerPart } from './TowerCell'
import { TowerData } from './TowerData'
import { TowerDetailMan } from './TowerDetailMan'
import { TowerFloorList } from './TowerFloorList'
import { TowerRankMan } from './TowerRankMan'
import { TowerTGRwdMan } from './TowerTGRwdMan'

/**
 * FLOOR is the height of one row. The pointer's place is worked out from it, so it has to agree
 * with the rows of both lists.
 */
const FLOOR = 142,
  RULES = 124

/** The tower from the outside, floor on floor. */
export class TowerMan extends BaseMan<'Tower'> {
  constructor() {
    super('Tower')
  }

  override checkOpen() {
    return Managers.funcMan.checkFuncOpen(FuncId.TOWER)
  }

  protected override taps(): Taps<'Tower'> {
    return {
      btnTips: () => ExplainTipsMan.showById(RULES),
      btnRwd: () => TowerTGRwdMan.getIns().openUI(),
      btnRank: () => TowerRankMan.getIns().show(),
      btnDetail: () => TowerRankMan.getIns().show(),
      btnBuy: () => TowerData.triesOf(false).buy('购买一次扫荡次数？'),
      btnActTower: () => Managers.actCTTowerMan.openUI(),
      curPointer: () => this.goToTarget(),
    }
  }

  override draw() {
    const { dotRwd, leftTimes, listTower, listTower1, btnActTower } = this._ui
    btnActTower.visible = Managers.actCTTowerMan.actOpen
    dotRwd.visible = hasClearReward()
    leftTimes.text = TowerData.getLeftTimes(false)
    // Both lists get the same array, so one scroll value brings the same floor into sight in each.
    listTower.array = listTower1.array = this.parts()
    this.follow()
  }

  /** The upper list takes the finger, the lower one follows; taps go through to the floors. */
  protected override initUI() {
    this.setLayer(0, 1, 0, 2)
    const { listTower, listTower1, boxHead, dotAct } = this._ui
    listTower1.scroller.on('scroll', this, this.follow)
    // The roof and the blank row carry no tpl and do nothing here. Floors above the next one are
    // ignored too; the notice for those comes from TowerCell.
    listTower.clickHandler = ({ tpl }) => tpl && tpl.id <= TowerData.getTargetLevel() && TowerDetailMan.getIns().show(tpl, 0)
    PlayerHead.addMyPlayerHead(boxHead).mouseEnabled = false
    RedDotMan.regDot(DotId.ACT_TASK_TOWER_FUNC, dotAct)
  }

  protected override afterOpen() {
    this.draw()
    this.goToTarget()
    Managers.rankMan.ask(RankMsg.TOWER_RANK_ASK, { limit: 3 }, reply => this.showBest(reply))
  }

  /** From the top down. The roof, with room for its tip, only when the last floor is in the list. */
  private parts(): TowerPart[] {
    const floors = TowerFloorList.getIns().getCurShowList(0, TowerData.getPassLevel()),
      isWhole = floors.length === TowerFloorList.getIns().count(0)
    // With 12 floors cleared in a taller tower, 22 floors are listed: floor 22 at index 0 and
    // floor 13, the next one, at index 9.
    return [...(isWhole ? [{}, { top: true }] : []), ...floors.reverse()]
  }

  /** The next floor is the second one in sight. */
  private goToTarget() {
    this._ui.listTower1.scrollTo(Math.max(0, this.targetIndex - 1))
    this.follow()
  }

  /**
   * Gives -1 once every floor is cleared, which scrolls the list to its top and hides the pointer.
   */
  private get targetIndex(): number {
    return this._ui.listTower1.array!.findIndex(({ tpl }) => tpl?.id === TowerData.getTargetLevel())
  }

  private follow() {
    const { listTower, listTower1, curPointer } = this._ui,
      { value } = listTower1.scroller,
      { targetIndex } = this,
      y = targetIndex * FLOOR - value
    listTower.scroller.value = value
    // At index 9 and a scroll value of 1136, y is 9 * 142 - 1136 = 142, the second row. The
    // pointer shows only while the whole row is in sight.
    curPointer.visible = targetIndex >= 0 && y >= 0 && y <= listTower1.height - FLOOR
    curPointer.y = listTower1.y + y
  }

  private showBest({ list }: RankReply) {
    for (const [i, box] of [this._ui.rank0, this._ui.rank1, this._ui.rank2].entries()) {
      // With fewer than three climbers the remaining boxes get the placeholder name and no floor.
      const { owner, value } = list[i] ?? {}
      box.getChildByName<Label>('labName')!.text = owner?.profile.name ?? '虚位以待'
      box.getChildByName<Label>('labTier')!.text = owner ? `${value}层` : ''
    }
  }
}
