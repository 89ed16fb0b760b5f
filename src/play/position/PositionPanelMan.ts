import { clock, stage } from '../../engine'
import { type Hears, PopupMan, type ScreenName, type ScreenView, type Taps } from '../../frame/PopupMan'
import type { HeroData } from '../../frame/data/HeroData'
import { GlobalConfig } from '../../frame/GlobalConfig'
import { ResMan } from '../../frame/ResMan'
import { ResType } from '../../frame/ResType'
import { Screens } from '../../frame/Screens'
import { TplMan } from '../../frame/tpl/TplMan'
import { CampType } from '../../frame/util/CampType'
import { BattleMsg, type LineUp } from '../../protocol'
import { FuncId } from '../../protocol/FuncId'
import { TplName } from '../../protocol/tables'
import { ArtifactReplaceMan } from '../artifact/ArtifactReplaceMan'
import { GridFactory } from '../common/grid/GridFactory'
import type { ItemGrid } from '../common/grid/ItemGrid'
import { ArtifactStore } from '../artifact/ArtifactStore'
import { HeroUtil } from '../hero/HeroUtil'
import { Managers } from '../Managers'
import { FormationMan } from './FormationMan'
import { PositionCampMan } from './PositionCampMan'
import { iconPlace, PositionGrid } from './PositionGrid'
import { type HeroEntry, MOST_HEROES, PositionStore } from './PositionStore'

type Point = { x: number; y: number }
const FLIGHT_MS = 250
const cells = [1, 2, 3, 4, 5, 6, 7, 8, 9] as const

/**
 * The line-up for a fight, which begins from here; and the base of every screen that sets a line-up.
 * It changes a copy. What is kept changes only by the server's word.
 */
export class PositionPanelMan<S extends ScreenName = 'BattlePosition'> extends PopupMan<S> {
  protected funcId!: FuncId
  /** Whom the player can choose from, for as long as the screen is open. */
  protected heroList: HeroEntry[] = []
  protected posData!: LineUp
  /** Whose fights it is for. */
  private fightId!: FuncId
  private handler?: () => void
  private posGridList!: PositionGrid[]
  /** The icon of a hero on its way between list and field; until it arrives, taps on heroes do nothing. */
  private takingHero?: ItemGrid

  /**
   * @param handler begins the fight, once, when the line-up has been sent
   * @param fightId the function of the fight, where line-ups have others
   */
  show(funcId: FuncId, handler?: () => void, fightId = funcId): void {
    this.funcId = funcId
    this.fightId = fightId
    this.handler = handler
    this.openUI()
  }

  /** An impatient player has opened it once more: behind the fight it would wait with the same one. */
  protected override hears(): Hears {
    return { [BattleMsg.BATTLE_PLAY_REC]: ({ funcId }) => funcId === this.fightId && this.closeUI() }
  }

  /** News wait for the icon that flies. */
  override draw() {
    if (!this.takingHero) this.freshPanel()
  }

  /** All layouts have these buttons; who adds others adds their taps. */
  protected override taps(): Taps<S> {
    return {
      btnForm: () => FormationMan.getIns().show(this.posData.tid, tid => this.setFormation(tid)),
      btnCamp: () => PositionCampMan.getIns().show(this.getCamps()),
      btnArtifact: () => ArtifactReplaceMan.getIns().openUseTid(this.posData.artifactTid || -1, tid => this.setArtifact(tid)),
      btnOneKey: () => this.oneKeyTakeOnHeros(),
      btnBattle: () => this.save2Server(),
    } as Taps<S>
  }

  protected override initUI() {
    const { panel } = this,
      { listCamp, listHero } = panel
    this.posGridList = cells.map(pos => new PositionGrid(panel[`imgPos${pos}`], pos, this))
    listCamp.array = [0, 1, 2, 3, 4, 5]
    listCamp.selectHandler = () => {
      listHero.scrollTo(0)
      Screens.drawLater(this)
    }
    listHero.clickHandler = (entry, index) => this.onHeroClick(entry, index)
  }

  protected override afterOpen() {
    this.setData()
    this.panel.listCamp.selectedIndex = 0
  }

  /** What was being chosen for it goes too. */
  protected override afterClose() {
    this.land()
    for (const popup of [FormationMan, ArtifactReplaceMan, PositionCampMan]) popup.getIns().closeUI()
  }

  // What a screen with rules of its own does in its own way

  /** Sets whom there is to choose from, and the line-up to begin with. */
  protected setData(): void {
    this.heroList = this.data.bag.hero.list.map(heroData => ({ heroData }))
    this.posData = PositionStore.clonePosData(this.funcId, this.heroList)
  }

  /** The order of the list. */
  protected heroSort(a: HeroEntry, b: HeroEntry): number {
    const one = a.heroData,
      other = b.heroData
    return other.baseTpl.star - one.baseTpl.star || other.level - one.level || one.tid - other.tid
  }

  protected onHeroClick({ heroData, select }: HeroEntry, index: number): void {
    if (select) this.takeOffHero(heroData)
    else this.takeOnHero(heroData, iconPlace(this.panel.listHero.getCell(index)!))
  }

  protected oneKeyTakeOnHeros(candidates = this.heroList): void {
    this.posData.grids = PositionStore.getOnekeyHero(this.posData.tid, candidates)
    this.freshPanel()
  }

  /** Saves the line-up and begins the fight. */
  protected save2Server(): void {
    if (!this.save(this.posData)) return
    // it stays open if the lost connection drops the fight
    this.handler?.()
    this.closeUI()
  }

  /** Shows who stands where, and what comes of it. */
  protected freshBottom(): void {
    const { imgForm, btnCamp, labCP } = this.panel,
      { tid, grids, artifactTid } = this.posData,
      { icon, pos: openCells } = TplMan.getTplInfo(TplName.FORMATION, tid)!
    imgForm.skin = ResMan.getUrl(ResType.IMAGE_ICON, `form${icon}`)
    for (const field of this.posGridList) {
      const grid = grids.find(({ pos }) => pos === field.pos)
      field.lock = !openCells.includes(`${field.pos}`)
      field.updateInfo(grid && this.heroOf(grid))
    }
    CampType.handleMixCamp(btnCamp, this.getCamps())
    labCP.text = this.posGridList.reduce((sum, { heroData }) => sum + (heroData ? HeroUtil.getCP(heroData, null, artifactTid) : 0), 0)
  }

  // What they call

  /** Everything that depends on the line-up. */
  protected freshPanel(): void {
    if (!this.isOpen) return
    this.freshHeroList()
    this.freshBottom()
    this.freshArtifact()
  }

  /** @param from where the icon of its cell lies, seen from the stage */
  protected takeOnHero(heroData: HeroData, from: Point) {
    const { protoId, priority } = heroData.baseTpl,
      { tid, grids } = this.posData,
      isPlaced = grids.some(grid => this.heroOf(grid)?.baseTpl.protoId === protoId),
      taken = Object.fromEntries(grids.map(({ pos }) => [pos, true])),
      pos = PositionStore.getPriorityPos(priority, taken, TplMan.getTplInfo(TplName.FORMATION, tid)!.pos)
    if (this.takingHero) return
    if (grids.length >= MOST_HEROES || !pos) return Managers.noticeMan.showNotice('上阵人数已满')
    if (isPlaced) return Managers.noticeMan.showNotice('不能同时上阵两个相同的英雄')
    grids.push({ _idHex: heroData.idHex!, pos })
    this.freshHeroList()
    this.fly(heroData, from, this.posGridList[pos - 1].getPos())
  }

  takeOffHero(heroData: HeroData): void {
    if (this.takingHero) return
    const field = this.posGridList.find(field => field.heroData === heroData)
    if (field) this.fly(heroData, field.getPos(), this.placeOf(heroData))
    this.posData.grids = this.posData.grids.filter(({ _idHex }) => _idHex !== heroData.idHex)
    this.freshPanel()
  }

  /** Brings a hero to another field; who stands there takes his place. */
  moveHero(from: number, to: number): void {
    for (const grid of this.posData.grids) {
      if (grid.pos === from) grid.pos = to
      else if (grid.pos === to) grid.pos = from
    }
    this.freshPanel()
  }

  /** How many heroes of a camp stand in the line-up. */
  protected countCamp(camp: number): number {
    return this.posData.grids.filter(grid => this.heroOf(grid)?.baseTpl.camp === camp).length
  }

  /** Sends a line-up to the server, or says why not. */
  protected save(posData: LineUp): boolean {
    if (posData.grids.length) this.sendMsg(BattleMsg.POSITION_SET_REQ, posData)
    else Managers.noticeMan.showNotice('至少需要上阵一个英雄')
    return posData.grids.length > 0
  }

  /** What all layouts share. */
  protected get panel(): ScreenView<'BattlePosition'> {
    return this._ui as unknown as ScreenView<'BattlePosition'>
  }

  private freshHeroList() {
    const { listHero, listCamp, noAnythingBox } = this.panel,
      camp = listCamp.selectedIndex,
      placed = new Set(this.posData.grids.map(({ _idHex }) => _idHex))
    for (const entry of this.heroList) entry.select = placed.has(entry.heroData.idHex!)
    listHero.array = this.heroList.filter(({ heroData }) => !camp || heroData.baseTpl.camp === camp).sort((a, b) => this.heroSort(a, b))
    noAnythingBox.visible = !listHero.array.length
  }

  private freshArtifact() {
    const { btnArtifact, imgDotArtifact } = this.panel,
      { artifactTid: tid = 0 } = this.posData,
      box = btnArtifact.getChildByName('boxCtn')!
    if (tid > 0) GridFactory.addArtifactGrid({ tid }, box)
    else GridFactory.removeGrid(box)
    imgDotArtifact.visible = tid <= 0 && this.funcId === FuncId.ADVENTURE_BOSS && ArtifactStore.haveArtifact()
  }

  /** Everybody goes where the new formation has room for him. */
  private setFormation(tid: number) {
    if (tid === this.posData.tid) return
    const grids: LineUp['grids'] = [],
      taken: Record<number, boolean> = {}
    for (const grid of this.posData.grids) {
      const hero = this.heroOf(grid)
      if (!hero) {
        this.reportLost('setFormation1')
        continue
      }
      const pos = PositionStore.getPriorityPos(hero.baseTpl.priority, taken, TplMan.getTplInfo(TplName.FORMATION, tid)!.pos)
      if (!pos) return Managers.noticeMan.showNotice('上阵人数已满')
      grids.push({ ...grid, pos })
      taken[pos] = true
    }
    Object.assign(this.posData, { tid, grids })
    this.freshPanel()
  }

  private setArtifact(tid: number) {
    if (!this.isOpen) GlobalConfig.reportError('normalError', `${this.uiClass}Man-artifactSelect1`)
    this.posData.artifactTid = tid
    this.freshPanel()
  }

  /** The camp of every hero, in the order in which they came. */
  private getCamps(): number[] {
    const heroes = this.posData.grids.flatMap(grid => this.heroOf(grid) ?? [])
    if (heroes.length < this.posData.grids.length) this.reportLost('getCamps1')
    return heroes.map(({ baseTpl }) => baseTpl.camp)
  }

  private heroOf({ _idHex }: LineUp['grids'][number]): HeroData | undefined {
    return PositionStore.getHeroData(_idHex, this.heroList)
  }

  /** Somebody stands in the line-up whom the player doesn't have. */
  private reportLost(where: string) {
    const { heroList, posData, data, isOpen } = this,
      counts = `heroList:${heroList.length}，grids:${posData.grids.length}，bagHeroList:${data.bag.hero.list.length}，isOpen:${isOpen}`
    GlobalConfig.reportError('normalError', `${this.uiClass}Man-${where}，${counts}`)
  }

  /** Where a hero is found that leaves the fields: in the list, or behind the button of its camp. */
  private placeOf(hero: HeroData): Point {
    const { listHero, listCamp } = this.panel,
      index = listHero.array!.findIndex(({ heroData }) => heroData === hero)
    return iconPlace(listHero.getCell(index) ?? listCamp.getCell(hero.baseTpl.camp)!)
  }

  private fly(hero: HeroData, from: Point, to: Point) {
    this.takingHero = stage.addChild(GridFactory.getItemGrid(hero).pos(from.x, from.y).apply({ mouseEnabled: false }))
    clock.tween<ItemGrid>(this.takingHero, to, FLIGHT_MS, () => this.land())
  }

  private land() {
    if (!this.takingHero) return
    clock.stopTween(this.takingHero)
    this.takingHero.dispose()
    this.takingHero = undefined
    this.freshPanel()
  }
}
