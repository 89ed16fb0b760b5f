import { BaseMan, type Hears, type Taps } from '../../frame/BaseMan'
import { TplMan } from '../../frame/tpl/TplMan'
import { type FightResult, RaceTowerMsg, TowerMsg } from '../../protocol'
import { FuncId } from '../../protocol/FuncId'
import { TplName } from '../../protocol/tables'
import { FightOwner } from '../battle/FightOwner'
import { ExplainTipsMan } from '../common/ExplainTipsMan'
import { Managers } from '../Managers'
import { hasClearReward } from '../tower/clearRewards'
import { TowerData } from '../tower/TowerData'
import { TowerFloorList } from '../tower/TowerFloorList'
import { TowerRankMan } from '../tower/TowerRankMan'
import { TowerTGRwdMan } from '../tower/TowerTGRwdMan'
import { towerFuncs, towers } from '../tower/towers'
import type { TowerFloorEntry } from './RaceTowerInfoCell'
import { towerName } from './towerDays'

/** The rules of each tower. */
const rules = [124, 169, 170, 171, 172, 173]
/** Where the ways out of the screen stand; without the first one the others move up. */
const WAYS = [65, 165, 265]
/** Height of a floor, and how far above its end the button's box begins. */
const FLOOR = 362,
  BUTTON = 82
const typeOf = (funcId: number) => Math.max(0, towerFuncs.indexOf(funcId as never))

/** The floors of a tower, and the fights on them. */
export class RaceTowerInfoMan extends BaseMan<'RaceTower1'> {
  /** The tower that shows: 0 that of all camps, 1 to 5 those of the camps. */
  private type = 0
  /** For which tower and floor the list was scrolled. */
  private place = ''
  /** Those of all six towers. */
  private readonly fights = new FightOwner<FightResult>(this, {
    owns: funcId => towerFuncs.includes(funcId as never),
    shown: () => towerFuncs[this.type],
    foeName: ({ funcId, combat }) => (funcId === FuncId.TOWER ? this.getBattleTeamName(combat) : ''),
    hasNext: ({ funcId }) => towers[typeOf(funcId)].hasNext,
    closed: ({ funcId, win }, { further, watched }) => {
      if (!further) return
      if (win) return towers[typeOf(funcId)].next()
      if (!watched) return
      Managers.mainCityMan.openUI()
      this.show(typeOf(funcId))
    },
  })

  constructor() {
    super('RaceTower1')
  }

  show(type = 0): void {
    this.type = type
    this.openUI()
  }

  /** After whom the enemies on a floor of the tower are named. */
  getBattleTeamName(floor: number): string {
    const { heroId } = TplMan.getTplInfo(TplName.TOWER, floor) ?? {}
    return (heroId && TplMan.getTplInfo(TplName.HERO, heroId)?.name) || `${towerName(this.type)}${floor}层`
  }

  protected override hears(): Hears {
    return {
      [TowerMsg.BATTLE_RESULT_REC]: result => this.fights.end(result),
      [RaceTowerMsg.BATTLE_RESULT_REC]: result => this.fights.end(result),
    }
  }

  protected override taps(): Taps<'RaceTower1'> {
    return {
      btnTips: () => ExplainTipsMan.showById(rules[this.type]),
      btnRwd: () => TowerTGRwdMan.getIns().openUI(),
      btnRank: () => TowerRankMan.getIns().show(this.type),
      btnBuy: () => TowerData.triesOf(this.type > 0).buy('购买一次扫荡次数？'),
    }
  }

  override draw() {
    const { titleName, btnRwd, btnRank, btnTips, dotRwd, leftTimes, list } = this._ui,
      isRace = this.type > 0
    titleName.text = towerName(this.type)
    dotRwd.visible = hasClearReward()
    btnRwd.visible = !isRace
    btnRank.x = WAYS[isRace ? 0 : 1]
    btnTips.x = WAYS[isRace ? 1 : 2]
    leftTimes.text = TowerData.getLeftTimes(isRace)
    list.array = this.floors()
    const place = `${this.type} ${towers[this.type].passed}`
    if (place !== this.place) this.placeList()
    this.place = place
  }

  protected override initUI() {
    this.setLayer(0, 1, 0, 2)
    this._ui.list.on('resize', this, () => this.isOpen && this._ui.list.array && this.placeGuide())
  }

  protected override afterOpen() {
    this.place = ''
  }

  /** The next floor is the second one in sight, when the screen opens and when it has become another one. */
  private placeList() {
    this._ui.list.scrollTo(Math.max(0, this.next - 1))
    this.placeGuide()
  }

  /** Over the button of the next floor. */
  private placeGuide() {
    const { list, guidBox } = this._ui,
      { next } = this
    guidBox.visible = next >= 0
    guidBox.y = list.y + FLOOR * (next + 1) - BUTTON - list.scroller.value
  }

  /** Where the next floor stands in the list, -1 when all are cleared. */
  private get next(): number {
    return this._ui.list.array!.findIndex(({ isShowType }) => isShowType === 1)
  }

  /** From the highest one down. */
  private floors(): TowerFloorEntry[] {
    const { type } = this,
      tower = towers[type]
    return TowerFloorList.getIns()
      .getCurShowList(type, tower.passed)
      .map(data => ({ data, isShowType: tower.stateOf(data.tpl.id), curType: type }))
      .reverse()
  }
}
