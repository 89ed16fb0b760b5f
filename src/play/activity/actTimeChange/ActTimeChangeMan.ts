/*
 * Runs the event in which a hero is exchanged for another. HeroChange handles the exchange itself;
 * this class gives it the terms: who fits, what it costs, and which messages ask for an offer and
 * decide on it. Server data passes through receive to HeroChange, and closing the screen is
 * reported to it by leave.
 */
import type { Taps } from '../../../frame/BaseMan'
import { ItemUtil } from '../../../frame/util/ItemUtil'
import { ActivityMsg, type HeroChangeData } from '../../../protocol'
import { FuncId } from '../../../protocol/FuncId'
import { ExplainTipsMan } from '../../common/ExplainTipsMan'
import { Managers } from '../../Managers'
import { rowsOf } from '../../offer/rows'
import { HeroChange } from '../../recruit/HeroChange'
import { DotId } from '../../redDot/DotId'
import { event } from '../event'
import { type Run, run } from '../run'

/** The explanation text. */
const RULES = 1532
/** Gods and demons, and with how many stars they can change. */
const CAMPS = [4, 5],
  STAR = 5

/** Gods and demons become others of their kind. */
export class ActTimeChangeMan extends event('ActTimechange', {
  funcId: FuncId.LIMIT_CHANGE,
  dots: [DotId.ACT_TIMECHANGE, DotId.ACT_LIMIT_TIME],
  sign: 'icon/activity1063.png',
  data: ActivityMsg.TIMECHANGE_DATA_REC,
  read: run('ACT_TIMECHANGE_BASE'),
}) {
  private readonly changes = new HeroChange({
    // Both conditions must hold: a hero of camp 4 with five stars fits, one of camp 4 with six or
    // of camp 3 with five does not.
    isFit: ({ baseTpl: { camp, star } }) => CAMPS.includes(camp) && star === STAR,
    costOf: () => this.cost,
    ask: heroIdHex => this.sendMsg(ActivityMsg.TIMECHANGE_HERO_REQ, { heroIdHex }),
    decide: save => this.sendMsg(ActivityMsg.TIMECHANGE_SAVE_REQ, { save }),
    buy: () => Managers.timeChangeShopMan.openUI(),
  })

  protected override taps(): Taps<'ActTimechange'> {
    return { ...this.changes.taps, btnTip: () => ExplainTipsMan.showById(RULES) }
  }

  /**
   * Without a record HeroChange is given undefined, not the offer it had before.
   */
  protected override receive(srvData?: Run<HeroChangeData, 'ACT_TIMECHANGE_BASE'>) {
    super.receive(srvData)
    this.changes.receive(srvData?.change)
  }

  /**
   * The hint needs a visible change button and enough items to pay, so the button is looked at
   * after show() has run.
   */
  override draw() {
    const { btnChange, moveTipImg } = this._ui
    this.changes.show()
    moveTipImg.visible = btnChange.visible && !ItemUtil.checkEnough(this.cost)
  }

  protected override initUI() {
    super.initUI()
    this.changes.build(this._ui)
  }

  protected override afterClose() {
    this.changes.leave()
  }

  protected override get ready(): boolean {
    return false
  }

  private get cost(): string {
    return rowsOf('ACT_TIMECHANGE_COST')[0].cost
  }
}
