import { stage, type TapEvent } from '../../engine'
import { BaseMan, type Hears } from '../../frame/BaseMan'
import { GameCmd } from '../../frame/GameCmd'
import { single } from '../../frame/single'
import { TplMan } from '../../frame/tpl/TplMan'
import { TimeUtil } from '../../frame/util/TimeUtil'
import { MasterMsg } from '../../protocol'
import { FuncId } from '../../protocol/FuncId'
import { TplName } from '../../protocol/tables'
import { Managers } from '../Managers'
import { ChampionStore } from '../champion/ChampionStore'
import type { LimitActEntry } from './LimitActEnter/LimitActEnterCell'
import { TopBtnId } from './TopBtnId'

/** The list that drops from a button of the city, with the modes that run now or begin soon. */
export class LimitActEnterMan extends BaseMan<'LimitActEnter'> {
  static readonly getIns = single(() => new LimitActEnterMan())
  /** Whether the player's first data are complete. */
  private dataInit = false
  /** Whether the list is down. */
  private isShow = false
  protected override taps = () => ({})

  constructor() {
    super('LimitActEnter')
  }

  /** Drops the list, or folds it up. */
  clickToList(): void {
    if (this.isShow) this.hideList()
    else this.showList()
  }

  protected override hears(): Hears {
    return {
      [MasterMsg.INIT_COMPLETE_REC]: () => {
        this.dataInit = true
        this.openCheck()
      },
      [GameCmd.OPEN_UI]: ({ uiName }) => uiName === Managers.mainCityMan.uiClass && this.openCheck(),
    }
  }

  /** The button is there while the list has something to show. */
  override draw() {
    const entries = this.visibleEntries
    // when the next mode shows, or else when the last one ends
    for (const { tpl, startTime = 0, endTime = 0 } of this.entries)
      for (const moment of [endTime + 1, startTime - tpl.previewTime * 1000]) this.lookAgainAt(moment)
    Managers.mainCityMan.setTopBtnOpen(TopBtnId.LIMITACT, this, entries.length > 0)
    if (!entries.length) this.hideList()
    else if (this.isShow) this._ui.enterList.array = entries
  }

  protected override initUI() {
    this.setLayer(0, 2, 0, 0, Managers.mainCityMan.uiView.boxLimitActEnter)
    this._ui.enterList.clickHandler = ({ tpl }) => tpl.funcId === FuncId.CHAMPION && Managers.championMan.openTabUi(1)
  }

  private openCheck() {
    if (this.dataInit) this.openUI()
  }

  /** Every mode that is open to the player, with its times where it has any. */
  private get entries(): LimitActEntry[] {
    const { openTime: startTime, endTime } = ChampionStore
    return (TplMan.getTplInfo(TplName.LIMITACTENTER) ?? [])
      .filter(({ funcId }) => Managers.funcMan.checkFuncOpen(funcId, false))
      .map(tpl => (tpl.funcId === FuncId.CHAMPION ? { tpl, startTime, endTime } : { tpl }))
  }

  /** What runs or begins soon: the next first, and last what has no time. */
  private get visibleEntries(): LimitActEntry[] {
    const now = TimeUtil.getTimeStamp()
    return this.entries
      .filter(({ tpl, startTime = 0, endTime = Infinity }) => now <= endTime && now + tpl.previewTime * 1000 >= startTime)
      .sort((a, b) => (a.startTime ?? Infinity) - (b.startTime ?? Infinity) || a.tpl.power - b.tpl.power)
  }

  private showList() {
    this.isShow = true
    Managers.mainCityMan.showLimitAct()
    stage.on('press', this, this.pressed)
    this.draw()
  }

  private hideList() {
    this.isShow = false
    Managers.mainCityMan.hideLimitAct()
    stage.off('press', this, this.pressed)
  }

  /** A press beside the list folds it up; the button does so by itself. */
  private pressed({ stageX: x, stageY: y }: TapEvent) {
    if (Managers.mainCityMan.isHitLimitAct({ x, y })) return
    const { enterList } = this._ui,
      at = this._ui.stageToLocal(x, y),
      high = enterList.template!.props.height! * enterList.array!.length
    if (at.x < 0 || at.y < 0 || at.x > enterList.width || at.y > high) this.hideList()
  }
}
