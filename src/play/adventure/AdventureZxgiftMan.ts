import { PopupMan, type Hears } from '../../frame/PopupMan'
import { Screens } from '../../frame/Screens'
import { TplMan } from '../../frame/tpl/TplMan'
import { CdTimer } from '../../frame/util/CdTimer'
import { type Bodies, OnlineRewardMsg } from '../../protocol'
import { type Row, TplName } from '../../protocol/tables'

/** A gift for time online. */
export interface OnlineGift {
  row: Row<'ONLINE_REWARD_CONF'>
  state: 0 | 1 | 2
  /** Ms until it is earned. */
  left: number
}

/** Gifts for staying online. The server tells of them when one is taken; that the next ones ripen is reckoned here. */
export class AdventureZxgiftMan extends PopupMan<'AdventureZxgift'> {
  static readonly ONLINE_REWARDED = 0
  static readonly ONLING_REWARDING = 1
  static readonly NO_ONLING_REWARD = 2
  private record: Bodies['35.1'] = { states: {}, nextTime: 0 }
  protected override taps = () => ({})

  constructor() {
    super('AdventureZxgift')
  }

  get gifts(): OnlineGift[] {
    const { states, nextTime } = this.record,
      rows = TplMan.getTplInfo(TplName.ONLINE_REWARD_CONF) ?? [],
      next = rows.find(({ id }) => states[id] === AdventureZxgiftMan.NO_ONLING_REWARD)
    return rows.map(row => {
      const state = states[row.id] ?? AdventureZxgiftMan.ONLINE_REWARDED,
        left = state === AdventureZxgiftMan.NO_ONLING_REWARD ? nextTime + (row.time - next!.time) * 1000 - this.data.serverTime : 0
      return { row, state: state && left <= 0 ? AdventureZxgiftMan.ONLING_REWARDING : state, left: Math.max(0, left) }
    })
  }

  /** The one that can be taken, else the next one; none when all are taken. */
  get next(): OnlineGift | undefined {
    return this.gifts.find(({ state }) => state !== AdventureZxgiftMan.ONLINE_REWARDED)
  }

  protected override hears(): Hears {
    return { [OnlineRewardMsg.ON_LINE_RWD_REC]: record => (this.record = record) }
  }

  protected override initUI() {
    this._ui.listRwd.clickHandler = ({ row, state }) =>
      state === AdventureZxgiftMan.ONLING_REWARDING && this.sendMsg(OnlineRewardMsg.ON_LINE_RWD_REQ, { id: row.id })
  }

  override draw() {
    const { listRwd, refreshTimeTip, refreshTimeLab } = this._ui,
      { gifts } = this,
      coming = gifts.find(({ left }) => left > 0)
    listRwd.array = gifts
    refreshTimeTip.visible = refreshTimeLab.visible = !!coming
    if (coming) CdTimer.showLeft(refreshTimeLab, this.data.serverTime + coming.left, () => Screens.drawLater(this))
  }
}
