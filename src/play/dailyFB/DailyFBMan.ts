/*
 * Runs the screen of the five daily dungeons and keeps their data current. Messages from the
 * server are written into DailyFBData, which the drawing, the cells and the red dots read back;
 * fights and sweeps go through dungeons. Types count from 1, while tabs, banners and dungeons
 * count from 0, hence the many steps of one.
 */
import { BaseMan, type Hears, type Taps } from '../../frame/BaseMan'
import { GameCmd } from '../../frame/GameCmd'
import { type Body, DailyFBMsg } from '../../protocol'
import { FuncId } from '../../protocol/FuncId'
import { FightOwner } from '../battle/FightOwner'
import { ExplainTipsMan } from '../common/ExplainTipsMan'
import { Managers } from '../Managers'
import { DotId } from '../redDot/DotId'
import { RedDotMan } from '../redDot/RedDotMan'
import { DailyFBData } from './DailyFBData'
import { dungeons } from './dungeons'

const RULES = 801
/** The banner of each type. */
const banners = [0, 1, 4, 2, 3]

/** Five dungeons that pay materials every day. */
export class DailyFBMan extends BaseMan<'DailyFB'> {
  private readonly fights = new FightOwner<Body<'88.8'>>(this, {
    owns: funcId => funcId === FuncId.DAILY_FB,
    hasNext: ({ type }) => dungeons[type - 1].hasNext,
    closed: ({ type, win }, { further, watched }) => {
      if (!further) return
      // A win goes on in the same dungeon. A loss leads back to its tab, but only if the fight was
      // watched.
      if (win) return dungeons[type - 1].next()
      if (watched) this.openTabUi(type - 1)
    },
  })

  constructor() {
    super('DailyFB')
  }

  openTabUi(tab: number): void {
    this.openUI()
    // openUI can be refused while the function is closed, so the tab is set only on an open
    // screen.
    if (this.isOpen) this._ui.tabType.selectedIndex = tab
  }

  fightFB(type: number, level: number): void {
    dungeons[type - 1].fight(level)
  }

  mopUpFB(type: number, level: number): void {
    dungeons[type - 1].sweep(level)
  }

  override checkOpen() {
    return Managers.funcMan.checkFuncOpen(FuncId.DAILY_FB)
  }

  protected override hears(): Hears {
    return {
      [DailyFBMsg.DAILYFB_BASE_REC]: ({ data }) => (DailyFBData._dailyFBData = data),
      [DailyFBMsg.DAILYFB_ONE_REC]: ({ type, data }) => (DailyFBData._dailyFBData[type] = data),
      // Brings only part of a dungeon's data, so it is laid over what is known. Replacing the
      // entry would lose the plays already used whenever the message doesn't carry them.
      [DailyFBMsg.DAILYFB_ONE_LEVEL_REC]: ({ type, ...levels }) =>
        (DailyFBData._dailyFBData[type] = { ...DailyFBData.getOneFBData(type), ...levels }),
      [DailyFBMsg.DAILYFB_OVERDATA_REC]: result => this.fights.end(result),
      // No dungeon data changes here, but hasDot depends on the function being open.
      [GameCmd.FUNC_OPEN]: () => DailyFBMan.dataChanged(),
    }
  }

  protected override taps(): Taps<'DailyFB'> {
    return { btnTips: () => ExplainTipsMan.showById(RULES) }
  }

  override draw() {
    const { infoImg, fbList, freeTimesLab } = this._ui
    // Type 3 has index 2 in banners and so shows daily4.png.
    infoImg.skin = `common/daily${banners[this.type - 1]}.png`
    freeTimesLab.text = DailyFBData.leftOf(this.type).free
    fbList.array = DailyFBData.levelsOf(this.type)
    // Dots stand on all five tabs, not only on the chosen one.
    for (const type of DailyFBData.FBLIST) this._ui[`dot${(type - 1) as 0 | 1 | 2 | 3 | 4}`].visible = this.hasDot(type)
  }

  protected override tell() {
    RedDotMan.setDot(DotId.FUBEN_ENTER, this, DailyFBData.FBLIST.some(this.hasDot))
  }

  protected override initUI() {
    this.setLayer(0)
    this._ui.tabType.selectHandler = () => this.showType()
  }

  protected override afterOpen() {
    // The screen is drawn at once from what is known, without waiting for this answer.
    this.sendMsg(DailyFBMsg.DAILYFB_BASE_ASK)
    this.showType()
  }

  /** From the recommended level on. */
  private showType() {
    this.draw()
    // Levels count from 1 and the list from 0: a recommended level 3 scrolls to index 2.
    this._ui.fbList.scrollTo(DailyFBData.recommended(this.type) - 1)
  }

  private get type(): number {
    return this._ui.tabType.selectedIndex + 1
  }

  private hasDot = (type: number) => Managers.funcMan.checkFuncOpen(FuncId.DAILY_FB, false) && DailyFBData.leftOf(type).free > 0
}
