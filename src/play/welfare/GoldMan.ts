/*
 * Runs the money tree, whose three boxes give copper a limited number of times between refreshes.
 * Opening the screen asks the server for the state; the answer is kept in `goldData`, and drawing
 * works out amounts and uses left from it and the tables. The countdown started by each drawing
 * asks again when it ends, so requests and answers form a loop that lasts while the screen is
 * open. Uses added by the contest are worked out here, on top of what the server's entries leave.
 */
import { faults } from '../../engine'
import type { Hears, Taps } from '../../frame/BaseMan'
import { LogicModule } from '../../frame/LogicModule'
import { PopupMan } from '../../frame/PopupMan'
import { single } from '../../frame/single'
import { TplMan } from '../../frame/tpl/TplMan'
import { CdTimer } from '../../frame/util/CdTimer'
import { StrUtil } from '../../frame/util/StrUtil'
import { TimeUtil } from '../../frame/util/TimeUtil'
import { GoldMsg, type GoldTree } from '../../protocol'
import { GlobalId } from '../../protocol/GlobalId'
import { TplName } from '../../protocol/tables'
import { MoneyCellData } from '../common/cell/MoneyCellData'
import { ExplainTipsMan } from '../common/ExplainTipsMan'
import { Managers } from '../Managers'
import { DotId } from '../redDot/DotId'
import { RedDotMan } from '../redDot/RedDotMan'

/** Its explanation text. */
const RULES = 123
const boxes = [1, 2, 3] as const

const limitOf = (id: number) => TplMan.getTplInfo(TplName.GOLD_BASE, id)!.limit

/** The money tree gives copper, some of it for nothing. */
export class GoldMan extends PopupMan<'Gold'> {
  static readonly getIns = single(() => new GoldMan())
  private goldData?: GoldTree

  constructor() {
    super('Gold')
  }

  protected override hears(): Hears {
    return { [GoldMsg.GOLG_BASE_REC]: ({ data }) => (this.goldData = data) }
  }

  /** The contest's extra uses light no dot. */
  protected override tell() {
    // Compares with the table's limit alone: at a limit of 3, three uses put the dot out even if
    // the contest still allows two more.
    const isFree = !!this.goldData?.boxList.some(({ id, num }) => id === 1 && num < limitOf(id))
    RedDotMan.setDot(DotId.TOP_WEATH_M0, this, isFree)
  }

  protected override initUI() {
    const { dotAct, btnMoney1, btnMoney2 } = this._ui
    RedDotMan.regDot(DotId.ACT_TASK_GOLD_FUNC, dotAct)
    // The second and third boxes have a price to show, hence `i + 2`: index 0 reads row 2 and
    // index 1 reads row 3.
    for (const [i, cell] of [btnMoney1, btnMoney2].entries())
      Object.assign(cell, {
        dataSource: MoneyCellData.getStrTypeData(TplMan.getTplInfo(TplName.GOLD_BASE, i + 2)!.cost),
        mouseEnabled: false,
      })
  }

  protected override afterOpen() {
    this._ui.btnActGold.visible = Managers.actCTGoldMan.actOpen
    this.ask()
  }

  /**
   * While the connection is behind, `||` stops before the request, so a tap in that time is
   * dropped and not queued.
   */
  protected override taps(): Taps<'Gold'> {
    // three boxes, three requests: each has its own price, which stays
    const shake = (boxId: number) => () => LogicModule.connection?.isBehind || this.sendMsg(GoldMsg.GOLG_PRIZE_GET, { boxId })
    return {
      btnGet0: shake(1),
      btnGet1: shake(2),
      btnGet2: shake(3),
      btnTips: () => ExplainTipsMan.showById(RULES),
      btnActGold: () => {
        this.closeUI()
        Managers.actCTGoldMan.openUI()
      },
    }
  }

  override draw() {
    const { goldData, _ui: ui } = this
    // The screen can be drawn before the first answer has come; there is nothing to count from
    // until then.
    if (!goldData) return
    const refresh = TimeUtil.getRefreshTimeStamp(TplMan.getGlobalValue(GlobalId.GOLD_REFRESH, 1), goldData.lastRefreshTime),
      amounts = this.amounts(),
      uses = this.usesLeft(goldData)
    for (const i of [0, 1, 2] as const) {
      ui[`getMoney${i}`].text = StrUtil.num2Str(amounts[i])
      ui[`surplusNum${i}`].text = uses[i]
      ui[`btnGet${i}`].visible = !!uses[i]
      ui[`sellOut${i}`].visible = !uses[i]
    }
    // if the server is a moment behind, the next end is a second away
    CdTimer.showLeft(ui.cdTimeLab, refresh, () => this.ask())
  }

  /** The copper in each box. */
  private amounts(): number[] {
    const { level, vipTpl } = this.data.master,
      row = TplMan.getTplInfo(TplName.GOLD_PRIZE, level)
    // A level without a row is reported but does not stop the drawing: the amounts of level 1
    // stand in.
    if (!row) faults.report('normalError', `金币获取界面主角等级不对：${level}`)
    const prizes = row ?? TplMan.getTplInfo(TplName.GOLD_PRIZE, 1)!
    return boxes.map(id => Math.round(prizes[`boxPrize${id}`] * (vipTpl?.goldShopExt ?? 1)))
  }

  /** While its contest goes on, some boxes can be used more often. */
  private usesLeft({ boxList }: GoldTree): number[] {
    // The setting is a comma-separated text, so the ids stay strings and are compared with the box
    // number as a string.
    const favoured = Managers.actCTGoldMan.actOpen ? TplMan.getGlobalValue(GlobalId.GOLD_MORE_BOXES, 1).split(',') : [],
      more = TplMan.getGlobalValue(GlobalId.GOLD_MORE_USES)
    return boxes.map(box => {
      // Starts from the server's entry: a limit of 3 with 1 used leaves 2. A box without an entry
      // sums to 0, not to its full limit.
      const own = boxList.filter(({ id }) => id === box).reduce((sum, { num }) => sum + limitOf(box) - num, 0)
      return Math.max(0, own + more * favoured.filter(id => id === `${box}`).length)
    })
  }

  private ask() {
    // The countdown may run out after the screen is closed; this check then ends the loop of
    // requests.
    if (this.isOpen) this.sendMsg(GoldMsg.GOLG_BASE_ASK)
  }
}
