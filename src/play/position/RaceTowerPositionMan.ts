import { CampType } from '../../frame/util/CampType'
import type { FuncId } from '../../protocol/FuncId'
import { PositionStore } from './PositionStore'
import { TotemFBPositionMan } from './TotemFBPositionMan'

/** The line-up for a floor of the tower, or of a camp's own tower, which asks for heroes of that camp. */
export class RaceTowerPositionMan extends TotemFBPositionMan {
  private static _ins2?: RaceTowerPositionMan
  /** The first floor of a camp's tower begins without a line-up. */
  private isFirst = false

  static getIns2(): RaceTowerPositionMan {
    return (RaceTowerPositionMan._ins2 ??= new RaceTowerPositionMan('TotemFBPosition'))
  }

  /**
   * @param handler begins the fight, once, when the line-up has been sent
   * @param raceType the tower's camp, 0 for the tower of all
   * @param heroNum how many heroes of that camp the floor asks for
   * @param targetLevel the next floor of the tower
   */
  showRace(funcId: FuncId, handler?: () => void, raceType = 0, heroNum = 0, targetLevel = 0): void {
    Object.assign(this, { needNum: heroNum, needCamp: raceType, isFirst: raceType > 0 && targetLevel <= 1 })
    this.show(funcId, handler)
  }

  protected override afterOpen() {
    super.afterOpen()
    this.panel.listCamp.selectedIndex = this.needCamp
  }

  protected override setData() {
    super.setData()
    if (this.isFirst) this.posData = PositionStore.clonePosData(this.funcId, [])
  }

  /** Nobody who serves another hero, and only those who count. */
  protected override oneKeyTakeOnHeros() {
    super.oneKeyTakeOnHeros(
      this.heroList.filter(({ heroData }) => !heroData.isFetterHero && (!this.needCamp || heroData.baseTpl.camp === this.needCamp)),
    )
  }

  protected override get rule(): string {
    return this.needCamp ? `至少上阵${this.needNum}${CampType.getName(this.needCamp)}族英雄` : '从列表中选择英雄'
  }

  protected override get refusal(): string {
    return this.posData.grids.length ? `至少需要上阵${this.needNum}个种族英雄` : '至少需要上阵一个英雄'
  }
}
