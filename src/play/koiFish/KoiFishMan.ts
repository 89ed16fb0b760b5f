import type { Hears, Taps } from '../../frame/BaseMan'
import { CdTimer } from '../../frame/util/CdTimer'
import { ItemUtil } from '../../frame/util/ItemUtil'
import { TimeUtil } from '../../frame/util/TimeUtil'
import { type Body, KoiFishMsg, type KoiNumber } from '../../protocol'
import { FuncId } from '../../protocol/FuncId'
import { event } from '../activity/event'
import { LuckFishNumMan } from '../activity/NumbersMan'
import { run } from '../activity/run'
import { ExplainTipsMan } from '../common/ExplainTipsMan'
import { Managers } from '../Managers'
import { TopBtnId } from '../mainCity/TopBtnId'
import { rowsOf } from '../offer/rows'
import { DotId } from '../redDot/DotId'
import type { OwnNumber } from './KoiFishNumCell'
import { LuckFishAwardMan } from './LuckFishAwardMan'

/** The explanation text. */
const RULES = 1542

const digitsOf = (num: number) => `${num}`.padStart(3, '0')

/** Payments bring numbers, one of which is the koi of the day. */
export class KoiFishMan extends event('LuckFish', {
  funcId: FuncId.KOI_FISH,
  dots: [DotId.KOI_FISH_NUM_ENTER, DotId.KOI_FISH_ENTER],
  button: TopBtnId.KOIFISH,
  popup: true,
  data: KoiFishMsg.DATA_REC,
  read: run('KOI_FISH_BASE'),
}) {
  private shared: Body<typeof KoiFishMsg.SRV_DATA_REC> = { drawTime: 0, names: [] }
  /** So many numbers of this run has the player seen. */
  private seen = 0

  /** Those of today's draw, and of tomorrow's. The server knows them by their places in the whole run. */
  get numbers(): OwnNumber[] {
    return (this.srvData?.nums ?? []).flatMap((number, index) => {
      if (number.draw <= this.lastDraw) return []
      const fixed = this.isDrawn(number) ? '已开奖，号码不能再修改' : number.changed ? '每组号码只能修改一次' : ''
      return { index, digits: digitsOf(number.num), fixed, change: num => this.sendMsg(KoiFishMsg.NUM_REQ, { index, num }) }
    })
  }

  /** The player has looked at his numbers. */
  look(): void {
    this.seen = this.srvData!.nums.length
  }

  override draw() {
    const { boxWays, labOver, cdPrizeBox, cdPrizeTimeLab, prizeNumBox, prizeNumLab, nameList, noNamesLab, previewList, dotNum } = this._ui,
      { drawTime, drawn, names } = this.shared
    // after the last draw nothing brings a number any more
    labOver.visible = drawn !== undefined && drawTime + TimeUtil.ONEDAYMILLISECONDS > this.srvData!.end
    boxWays.visible = !labOver.visible
    cdPrizeBox.visible = drawn === undefined
    prizeNumBox.visible = drawn !== undefined
    prizeNumLab.text = drawn === undefined ? '' : digitsOf(drawn)
    // its number is there then
    if (drawTime > TimeUtil.getTimeStamp()) CdTimer.showLeft(cdPrizeTimeLab, drawTime, () => this.sendMsg(KoiFishMsg.SRV_DATA_REQ))
    nameList.array = names
    noNamesLab.visible = !names.length
    previewList.array = ItemUtil.splitStr2Arr(rowsOf('KOI_FISH_PRIZE').at(-1)!.rwd)
    dotNum.visible = this.ready
  }

  protected override receive(srvData?: typeof this.srvData) {
    if (srvData?.activityId !== this.srvData?.activityId) this.seen = 0
    super.receive(srvData)
  }

  protected override hears(): Hears {
    return {
      ...super.hears(),
      [KoiFishMsg.SRV_DATA_REC]: (shared: typeof this.shared) => void (this.shared = shared),
      [KoiFishMsg.NUM_REC]: () => Managers.noticeMan.showNotice('修改成功'),
    }
  }

  protected override taps(): Taps<'LuckFish'> {
    return {
      btnTips: () => ExplainTipsMan.showById(RULES),
      btnMyNum: () => LuckFishNumMan.getIns().openUI(),
      btnPrize: () => LuckFishAwardMan.getIns().openUI(),
    }
  }

  /** Numbers that the player has not seen yet, and could change. */
  protected override get ready(): boolean {
    return this.srvData!.nums.some((number, i) => i >= this.seen && !number.changed && !this.isDrawn(number))
  }

  private isDrawn({ draw }: KoiNumber): boolean {
    const { drawTime } = this.shared
    return draw <= (TimeUtil.getTimeStamp() < drawTime ? this.lastDraw : drawTime)
  }

  /** The draw before the present one. */
  private get lastDraw(): number {
    return this.shared.drawTime - TimeUtil.ONEDAYMILLISECONDS
  }
}
