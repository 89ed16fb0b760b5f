import { BaseMan, type Taps } from '../../frame/BaseMan'
import { FuncId } from '../../protocol/FuncId'
import { type Feature, Managers } from '../Managers'
import { DotId } from '../redDot/DotId'
import { RedDotMan } from '../redDot/RedDotMan'

const dots = {
  dotCity: DotId.CITY_ENTER,
  dotHero: DotId.HERO_ENTER,
  dotBag: DotId.BAG_ENTER,
  dotExper: DotId.LI_LIAN_ENTER,
  dotGuild: DotId.GUILD_ENTER,
  dotArtifact: DotId.ARTIFACT_ENTER,
  dotAdventure: DotId.ADVENTURE_ENTER,
} as const
const NONE = -1

/** The tabs at the foot of the screen, and the way to the adventure among them. */
export class BottomBarMan extends BaseMan<'BottomBar'> {
  constructor() {
    super('BottomBar')
  }

  /** Marks a tab without opening its screen: a screen calls it when it has opened. None is marked with -1. */
  selectEnter(index: number): void {
    this.createUI()
    this._ui.tabEnter.selectedIndex = index
  }

  protected override initUI() {
    this.setLayer(0, 2)
    // a tab is marked when its screen has really opened
    this._ui.tabEnter.checkHandler = () => false
    this._ui.tabEnter.selectHandler = index => this.mark(index)
    this.mark(this._ui.tabEnter.selectedIndex)
    for (const [funcId, tab] of [
      [FuncId.EXPERIENCE, this._ui.btnExper],
      [FuncId.GUILD, this._ui.btnGuild],
      [FuncId.ARTIFACT, this._ui.btnArtifact],
    ] as const)
      Managers.funcMan.regFuncImg(funcId, tab)
    for (const [name, id] of Object.entries(dots)) RedDotMan.regDot(id, this._ui[name as keyof typeof dots])
  }

  /** The marked tab leads back to its screen too, when another one lies over it. */
  protected override taps(): Taps<'BottomBar'> {
    return {
      btnMainCity: () => this.enter('mainCityMan', 0),
      btnHero: () => this.enter('heroMan', 1),
      btnBag: () => this.enter('bagMan', 2),
      btnExper: () => this.enter('liLianMan', 3),
      btnGuild: () => this.enter('guildMan', 4),
      btnArtifact: () => this.enter('artifactMan', 5),
      btnAdventure: () => this.enter('adventureMan', NONE),
    }
  }

  /** Lays a light behind a tab. */
  private mark(index: number) {
    const { boxSelect, tabEnter } = this._ui,
      tab = tabEnter.getChildByName(`item${index}`)
    boxSelect.visible = !!tab
    if (tab) boxSelect.x = tab.x
  }

  private enter(feature: Feature, tab: number) {
    Managers[feature].openUI()
    if (Managers[feature].isOpen) this.selectEnter(tab)
  }
}
