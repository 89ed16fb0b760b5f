import { clock, stage, type TapEvent } from '../../engine'
import { BaseMan } from '../../frame/BaseMan'
import { type CmdName, type Command, GameCmd } from '../../frame/GameCmd'
import { TplMan } from '../../frame/tpl/TplMan'
import { TimeUtil } from '../../frame/util/TimeUtil'
import { MasterMsg, type MsgId } from '../../protocol'
import { FuncId } from '../../protocol/FuncId'
import { TplName } from '../../protocol/tables'
import { Managers } from '../Managers'
import { ChampionStore } from './ChampionStore'
import type { LimitActEntry } from './LimitActEnter/LimitActEnterCell'
import { TopBtnId } from './TopBtnId'

/** The list that drops from a button of the city, with the modes that run now or begin soon. */
export class LimitActEnterMan extends BaseMan<'LimitActEnter'> {
  private static _ins?: LimitActEnterMan
  /** Whether the player's first data are complete. */
  private dataInit = false
  /** Whether the list is down. */
  private isShow = false
  private entries?: LimitActEntry[]

  constructor() {
    super('LimitActEnter')
  }

  static getIns(): LimitActEnterMan {
    return (LimitActEnterMan._ins ??= new LimitActEnterMan())
  }

  /** Drops the list, or folds it up. */
  clickToList(): void {
    if (this.isShow) this.hideList()
    else this.showList()
  }

  protected override getMsgs(): MsgId[] {
    return [MasterMsg.INIT_COMPLETE_REC]
  }

  protected override getCmds(): CmdName[] {
    return [GameCmd.OPEN_UI, GameCmd.CROSS_DAY]
  }

  protected override exeMsg() {
    this.dataInit = true
    this.openCheck()
  }

  protected override exeCmd(...[data, name]: Command<'openUI' | 'crossDay'>) {
    if (name === GameCmd.CROSS_DAY) this.buildEntries()
    else if (data.uiName === Managers.mainCityMan.uiClass) this.openCheck()
  }

  protected override initUI() {
    this.setLayer(0, 2, 0, 0, Managers.mainCityMan.uiView.boxLimitActEnter)
    this._ui.enterList.mouseHandler = (event, index) => this.tapped(event, index)
  }

  protected override afterOpen() {
    this.checkButton()
  }

  private openCheck() {
    if (!this.dataInit) return
    if (!this.entries) this.buildEntries()
    this.openUI()
  }

  /** The championship's times are those known now: they are read again after an hour. */
  private buildEntries() {
    const rows = TplMan.getTplInfo(TplName.LIMITACTENTER)
    this.entries = (rows ?? []).map(tpl => {
      const { openTime: startTime, endTime } = ChampionStore.getIns()
      return tpl.funcId === FuncId.CHAMPION ? { tpl, startTime, endTime } : { tpl }
    })
    if (rows) clock.once(TimeUtil.ONEHOURMILLISECONDS, this, this.buildEntries)
  }

  /** What runs or begins soon: the next first, and last what has no time. */
  private get visibleEntries(): LimitActEntry[] {
    const now = TimeUtil.getTimeStamp()
    return (this.entries ?? [])
      .filter(({ tpl, startTime = 0, endTime = Infinity }) => now <= endTime && now + tpl.previewTime * 1000 >= startTime)
      .sort((a, b) => (a.startTime ?? Infinity) - (b.startTime ?? Infinity) || a.tpl.power - b.tpl.power)
  }

  /** The button is there while the list has something to show. */
  private checkButton() {
    const some = this.visibleEntries.length > 0
    Managers.mainCityMan.setTopBtnOpen(TopBtnId.LIMITACT, this, some)
    if (!some) this.hideList()
  }

  private showList() {
    this.isShow = true
    Managers.mainCityMan.showLimitAct()
    stage.on('press', this, this.pressed)
    this.refresh()
  }

  private refresh() {
    const entries = this.visibleEntries
    if (entries.length) this._ui.enterList.array = entries
    else this.checkButton()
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

  private tapped({ type }: TapEvent, index: number) {
    const entry = (this._ui.enterList.array as LimitActEntry[])[index]
    if (type === 'click' && entry?.tpl.funcId === FuncId.CHAMPION) Managers.championMan.openTabUi(1)
  }
}
