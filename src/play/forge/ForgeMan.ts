import { BaseMan, type Hears, type Taps } from '../../frame/BaseMan'
import type { OwnRune } from '../../frame/data/RuneBag'
import { GameCmd } from '../../frame/GameCmd'
import { Screens } from '../../frame/Screens'
import { TplMan } from '../../frame/tpl/TplMan'
import { type Equip, EquipParser } from '../../frame/util/EquipParser'
import { ForgeMsg, type ForgeState, HeroMsg } from '../../protocol'
import { FuncId } from '../../protocol/FuncId'
import { GlobalId } from '../../protocol/GlobalId'
import { TplName } from '../../protocol/tables'
import { Managers } from '../Managers'
import { DotId } from '../redDot/DotId'
import { RedDotMan } from '../redDot/RedDotMan'
import { ForgeData } from './ForgeData'
import { ForgeEquipPage } from './ForgeEquipPage'
import { ForgeFairyPage } from './ForgeFairyPage'
import { ForgeRefinePage } from './ForgeRefinePage'
import { ForgeRunePage } from './ForgeRunePage'

const PARTS = [1, 2, 3, 4]

/** Makes better equipment, runes and fairies out of what the player has. Each mode has a page of its own. */
export class ForgeMan extends BaseMan<'Forge'> {
  forge: ForgeState = { map: {}, point: 0, goal: 0, rwd: '' }
  /** The page that shows: equipment, runes, refined equipment, fairies. */
  private tab = 0
  private pages!: [ForgeEquipPage, ForgeRunePage, ForgeRefinePage, ForgeFairyPage]
  /** The runes for the next synthesis, by their ids. */
  private runeIds: readonly string[] = []

  constructor() {
    super('Forge')
  }

  override openUI(): void {
    this.openTabUi(0)
  }

  openTabUi(tab: number): void {
    this.tab = tab
    super.openUI()
  }

  override checkOpen(): boolean {
    return Managers.funcMan.checkFuncOpen(FuncId.FORGE)
  }

  /** Makes all that can be made of a part. */
  forgeOneKey(type: number): void {
    this.sendMsg(ForgeMsg.FORGE_ONEKEY, { type })
  }

  /** How often a rune was reforged since its last lucky time. */
  getRuneReforgeTimes(tid: number): number {
    return this.forge.map[tid] ?? 0
  }

  /** Whether the smelting points have earned their reward. */
  get canClaim(): boolean {
    return !!this.forge.goal && this.forge.point >= this.forge.goal
  }

  /** The runes that can become better ones. */
  get mergeable(): OwnRune[] {
    return this.data.bag.rune.list.filter(({ tid }) => TplMan.getTplInfo(TplName.RUNE_FORGE, tid))
  }

  /** Those chosen for the next synthesis, as far as they are still there. */
  get runes(): OwnRune[] {
    return this.runeIds.flatMap(idHex => this.data.bag.rune.getItem(idHex) ?? [])
  }

  addRuneToList({ _idHex }: OwnRune): void {
    this.setShowList([...this.runes.map(rune => rune._idHex), _idHex])
  }

  delRuneToList({ _idHex }: OwnRune): void {
    this.setShowList(this.runeIds.filter(idHex => idHex !== _idHex))
  }

  setShowList(list: readonly string[]): void {
    this.runeIds = [...list]
    if (this.isOpen) Screens.drawLater(this)
  }

  /** Whether a rune may be added to the chosen ones. */
  checkSelect(rune: OwnRune): boolean {
    return this.fits(rune, this.runes)
  }

  /** Whether a rune goes with others; if not, the player hears why. */
  fits({ tid }: OwnRune, others: OwnRune[]): boolean {
    const isOther = others.some(other => other.tid !== tid),
      isFull = others.length >= TplMan.getGlobalValue(GlobalId.FORGE_RUNES)
    if (isOther || isFull) Managers.noticeMan.showNotice(isOther ? '只能选择同一种玺印' : '玺印数已经满了')
    return !isOther && !isFull
  }

  equipOf(tid: number): Equip[] {
    return this.data.bag.equip.list.filter(piece => piece.tid === tid)
  }

  owned(tid: number): number {
    return this.data.bag.equip.getNum(tid)
  }

  protected override hears(): Hears {
    return {
      [ForgeMsg.FORGER_DATA_REC]: ({ data }) => (this.forge = data),
      [ForgeMsg.FORGER_RUNE_REC]: ({ result }) => {
        this.runeIds = []
        if (result) Managers.noticeMan.showNotice('合成失败，返还1枚玺印')
      },
      [ForgeMsg.REFINE_EQUIP_FORGE_REC]: ({ equip }) => {
        this.pages?.[2].clear()
        Managers.comRwdMan.show([EquipParser.parseData(equip)])
      },
      // what has become of the pieces lies in the bag
      [GameCmd.SOCKET_RECONNECTED]: () => this.pages?.[2].clear(),
      // the server has shown it
      [HeroMsg.FAIRY_FORGE_REC]: () => {},
    }
  }

  override draw() {
    this.pages[this.tab].draw()
    this._ui.dotFw.visible = this.canClaim
  }

  protected override tell() {
    const isOpen = Managers.funcMan.checkFuncOpen(FuncId.FORGE, false)
    RedDotMan.setDot(DotId.FORGE_ENTER, this, isOpen && (this.canClaim || PARTS.some(part => ForgeData.canMake(part, 0))))
  }

  protected override initUI() {
    this.setLayer(0, 1)
    this.pages = [new ForgeEquipPage(this), new ForgeRunePage(this), new ForgeRefinePage(this), new ForgeFairyPage(this)]
    this._ui.tabType.selectHandler = index => this.select(index)
  }

  protected override taps(): Taps<'Forge'> {
    const [equip, rune, refine, fairy] = this.pages
    return { ...equip.taps, ...rune.taps, ...refine.taps, ...fairy.taps }
  }

  protected override afterOpen() {
    this._ui.tabType.turnTo(this.tab)
  }

  private select(index: number) {
    const { zbBox, fwBox, jlBox, xqBox } = this._ui
    this.tab = index
    for (const [i, box] of [zbBox, fwBox, jlBox, xqBox].entries()) box.visible = i === index
    this.pages[index].open()
    Screens.drawLater(this)
  }
}
