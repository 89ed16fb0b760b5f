import { ItemUtil } from '../../frame/util/ItemUtil'
import { HefuGiftMsg } from '../../protocol'
import { FuncId } from '../../protocol/FuncId'
import { event } from '../activity/event'
import { Managers } from '../Managers'

/** A gift for all whose server was joined with others. It greets them once a login until it is taken. */
export class HefuGiftMan extends event('Hefugift', {
  funcId: FuncId.COMSER_TARGET,
  dots: [],
  popup: true,
  data: HefuGiftMsg.RWD_DATA_REC,
  read: record => record,
}) {
  /** No dot leads here. */
  protected override readonly ready = false
  private hasGreeted = false

  protected override taps = () => ({ btnGet: () => this.sendMsg(HefuGiftMsg.GET_RWD_REQ) })

  override draw() {
    const { listRwd, btnGet, btnGetLab, labName } = this._ui,
      { rwd, got } = this.srvData!
    listRwd.array = ItemUtil.splitStr2Arr(rwd)
    btnGet.disabled = got
    btnGetLab.text = got ? '已领取' : '领取奖励'
    labName.text = `当前服务器：${this.data.zoneName}`
  }

  protected override tell() {
    super.tell()
    if (this.hasGreeted || !this.actOpen || this.srvData!.got) return
    this.hasGreeted = true
    Managers.mainCityMan.openAtReturn(this)
  }
}
