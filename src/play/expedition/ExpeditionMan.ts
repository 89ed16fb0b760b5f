import { BaseMan, type Hears, type Taps } from '../../frame/BaseMan'
import { HeroData } from '../../frame/data/HeroData'
import { TplMan } from '../../frame/tpl/TplMan'
import { ItemUtil } from '../../frame/util/ItemUtil'
import { StrUtil } from '../../frame/util/StrUtil'
import { WealthType } from '../../frame/util/WealthType'
import { type AidHero, type Bodies, ExpeditionMsg } from '../../protocol'
import { FuncId } from '../../protocol/FuncId'
import { type Row, TplName } from '../../protocol/tables'
import { expeditionWay } from '../../ui/expedition/way'
import { FightOwner } from '../battle/FightOwner'
import { ExplainTipsMan } from '../common/ExplainTipsMan'
import { GridFactory } from '../common/grid/GridFactory'
import { Panorama } from '../common/Panorama'
import { FriendStore } from '../friend/FriendStore'
import { Managers } from '../Managers'
import { DotId } from '../redDot/DotId'
import { RedDotMan } from '../redDot/RedDotMan'
import { ExpeditionAidMan } from './ExpeditionAidMan'
import { ExpeditionChestBox } from './ExpeditionChestBox'
import { ExpeditionChooseMan } from './ExpeditionChooseMan'
import { ExpeditionDetailMan } from './ExpeditionDetailMan'
import { ExpeditionLevelBox } from './ExpeditionLevelBox'
import { ExpeditionPositionMan } from './ExpeditionPositionMan'
import { ExpeditionVideoMan } from './ExpeditionVideoMan'

/** The explanation text. */
const RULES = 804
/** By so much the map stands higher, so that the row at its foot covers no level. */
const LIFT = 60
const chestLevels = [3, 6, 9, 12, 15] as const
/** What the expedition pays: copper, and what its shop takes. */
const currencies = [WealthType.M0, WealthType.P0] as const

/** Fifteen levels, each held by another player's team. Wounds stay from fight to fight, until the next cycle. */
export class ExpeditionMan extends BaseMan<'Expedition'> {
  /** How far the player is; nothing until the server has told it. */
  private state?: Bodies['89.2']['data']
  private levels!: ExpeditionLevelBox[]
  private chests!: ExpeditionChestBox[]
  private map!: Panorama
  private readonly fights = new FightOwner<Bodies['89.8']>(this, { owns: funcId => funcId === FuncId.EXPEDITION })

  constructor() {
    super('Expedition')
    for (const entry of [DotId.EXPEDITION, DotId.EXPEDITION_AID]) RedDotMan.collect(entry, DotId.EXPEDITION_MY_AID)
  }

  override checkOpen() {
    return Managers.funcMan.checkFuncOpen(FuncId.EXPEDITION)
  }

  /** The difficulty of this cycle, 0 before it is chosen. */
  getChoseDiff = (): number => this.state?.diff ?? 0
  /** The highest difficulty that was ever cleared. */
  getPassDiff = (): number => this.state?.passDiff ?? 0
  /** The highest level cleared in this cycle. */
  getPassLevel = (): number => this.state?.passLevel ?? 0
  /** What is left of the health of heroes who were hurt, by their ids. */
  getHeroHPExtend = (): Record<string, number> => this.state?.hp ?? {}
  /** The same of a level's enemy, by template. */
  getHPRate = (level: number, tid: number): number => this.state?.foes[level]?.[tid] ?? 1
  /** Friends' heroes for this cycle. */
  getCanHireHeros = (): HeroData[] => (this.state?.hired ?? []).map(({ hero }) => new HeroData(hero))
  checkHireHero = (idHex: string): boolean => !!this.state?.hired.some(({ hero }) => hero._idHex === idHex)

  setHireHero = (aid?: AidHero): void => {
    if (aid && !this.checkHireHero(aid.hero._idHex)) this.state?.hired.push(aid)
  }

  /** The row of a level in this cycle's difficulty. */
  rowOf(level: number): Row<'EXPEDITION'> | undefined {
    return TplMan.getTplInfo(TplName.EXPEDITION, null, { diff: this.getChoseDiff(), level })?.[0]
  }

  protected override hears(): Hears {
    return {
      [ExpeditionMsg.DATA_REC]: ({ data }) => this.update(data),
      [ExpeditionMsg.DIFF_CHOSE_REC]: ({ difficulty }) => {
        Object.assign(this.state ?? {}, { diff: difficulty })
        ExpeditionChooseMan.getIns().closeUI()
      },
      [ExpeditionMsg.GET_CHEST_REC]: ({ id }) => this.state?.chests.push(id),
      [ExpeditionMsg.BATTLE_RESULT_REC]: result => this.fights.end(result),
    }
  }

  protected override taps(): Taps<'Expedition'> {
    return {
      btnTips: () => ExplainTipsMan.showById(RULES),
      btnShop: () => Managers.shopMan.openTabUi(2, 0),
      btnAid: () => ExpeditionAidMan.getIns().openUI(),
      btnActExpedtion: () => Managers.actCTExpeditionMan.openUI(),
    }
  }

  override draw() {
    const { labTitle, boxCtn0, boxCtn1, labNum0, labNum1, btnActExpedtion } = this._ui,
      passed = this.getPassLevel(),
      diff = TplMan.getTplInfo(TplName.EXPEDITION_DIFF, this.getChoseDiff()),
      today = ItemUtil.splitStr2Arr(this.state?.today)
    labTitle.text = `昆仑秘境${diff ? `(${diff.name})` : ''}`
    for (const [i, level] of this.levels.entries()) level.updateState(i < passed ? 2 : i === passed && diff ? 1 : 0)
    for (const chest of this.chests) chest.updateState(this.chestState(chest.level))
    for (const [i, box] of [boxCtn0, boxCtn1].entries()) GridFactory.addWealthGrid(currencies[i], box)
    for (const [i, label] of [labNum0, labNum1].entries())
      label.text = StrUtil.num2Str(today.find(({ type, tid }) => !type && tid === currencies[i])?.num ?? 0)
    btnActExpedtion.visible = Managers.actCTExpeditionMan.actOpen
    this.askDifficulty()
  }

  protected override tell() {
    const isOpen = Managers.funcMan.checkFuncOpen(FuncId.EXPEDITION, false),
      waits = !!this.state && (!this.state.diff || chestLevels.some(level => this.chestState(level) === 1))
    RedDotMan.setDot(DotId.EXPEDITION, this, isOpen && waits)
    RedDotMan.setDot(DotId.EXPEDITION_MY_AID, this, isOpen && !!FriendStore.data && !FriendStore.getAidHero(FuncId.EXPEDITION))
  }

  protected override initUI() {
    const { _ui: ui } = this
    this.setLayer(0, 1, 0, 2)
    this.levels = expeditionWay.map((_, i) => new ExpeditionLevelBox(i + 1, ui[`box${(i + 1) as 1}`]))
    this.chests = chestLevels.map(level => new ExpeditionChestBox(level, ui[`chest${level}`]))
    this.map = new Panorama(ui, [ui.boxMap], LIFT)
    ui.scroller = this.map
    RedDotMan.regDot(DotId.EXPEDITION_AID, ui.dotAid)
    RedDotMan.regDot(DotId.ACT_TASK_EXPEDITION_FUNC, ui.dotAct)
  }

  protected override afterOpen() {
    this.sendMsg(ExpeditionMsg.DATA_REQ)
    this.showPresent()
  }

  private chestState(level: number): number {
    const row = this.rowOf(level)
    if (!row || level > this.getPassLevel()) return 0
    return this.state!.chests.includes(row.id) ? 2 : 1
  }

  private update(data: Bodies['89.2']['data']) {
    const hasMoved = data.passLevel !== this.getPassLevel() || data.diff !== this.getChoseDiff()
    this.state = data
    // the answer to the choice may have been lost; without one, a new cycle begins
    if (data.diff) ExpeditionChooseMan.getIns().closeUI()
    else for (const man of [ExpeditionVideoMan, ExpeditionDetailMan, ExpeditionPositionMan]) man.getIns().closeUI()
    if (this.isOpen && hasMoved) this.showPresent()
  }

  /** A new cycle begins with the choice, once the page is seen. */
  private askDifficulty() {
    const choice = ExpeditionChooseMan.getIns()
    if (this.state?.diff === 0 && !choice.isOpen) choice.openUI()
  }

  /** Brings the next level into the middle. */
  private showPresent() {
    const [x] = expeditionWay[Math.min(this.getPassLevel(), expeditionWay.length - 1)]
    this.map.value = x - this._ui.width / 2
  }
}
