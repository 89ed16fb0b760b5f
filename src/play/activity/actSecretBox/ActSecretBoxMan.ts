import { clock } from '../../../engine'
import type { Hears, Taps } from '../../../frame/BaseMan'
import { ItemUtil } from '../../../frame/util/ItemUtil'
import { ActivityMsg, ItemType } from '../../../protocol'
import { FuncId } from '../../../protocol/FuncId'
import type { Row } from '../../../protocol/tables'
import { MoneyCellData } from '../../common/cell/MoneyCellData'
import { GridFactory } from '../../common/grid/GridFactory'
import { holdChanged } from '../../common/holdBack'
import { Managers } from '../../Managers'
import { TopBtnId } from '../../mainCity/TopBtnId'
import { findRow } from '../../offer/rows'
import { DotId } from '../../redDot/DotId'
import { event } from '../event'
import { run } from '../run'
import { FLIP } from './ActSecretBoxCell'
import { SecretBoxChooseMan } from './SecretBoxChooseMan'
import { SecretBoxTipsMan } from './SecretBoxTipsMan'

/** So many cards lie there; the one in the middle asks for a grand prize until there is one. */
const CARDS = 35,
  MIDDLE = 17,
  KEY = 100216
/** In the place of a prize row: the grand prize. */
const GRAND = 0

/** Cards that hide the prizes of a round, a grand one among them. */
export class ActSecretBoxMan extends event('SecretBox1', {
  funcId: FuncId.SECRETBOX,
  dots: [DotId.ACT_SECRETBOX],
  button: TopBtnId.SECRETBOX,
  popup: true,
  data: ActivityMsg.SECRET_DATA_REC,
  read: run('ACT_SECRET_BASE'),
}) {
  /** The round, from 1 on. */
  get turn(): number {
    return this.srvData!.turn
  }
  get actTpl(): Row<'ACT_SECRET_BASE'> {
    return this.srvData!.tpl
  }
  /** The round of the cycle whose prizes lie under the cards. */
  get round(): number {
    return this.turn % this.actTpl.prizeGroupMax || this.actTpl.prizeGroupMax
  }
  /** Until the first card is turned another grand prize can be chosen. */
  get canChoose(): boolean {
    return !Object.keys(this.srvData!.cards).length
  }

  /** Whether a prize of this round has been won. */
  hasGotTid(id: number): boolean {
    return Object.values(this.srvData!.cards).includes(id)
  }

  protected override hears(): Hears {
    return { ...super.hears(), [ActivityMsg.SECRET_PRIZE_REC]: ({ tid }) => this.turned(tid) }
  }

  protected override taps(): Taps<'SecretBox1'> {
    return {
      btnTip: () => SecretBoxTipsMan.getIns().showDetail(),
      btnProp: () => {
        if (this.canChoose) SecretBoxChooseMan.getIns().openUI()
        else Managers.noticeMan.showNotice('翻牌后不能更换终极大奖')
      },
      btnNext: () => this.goOn(),
      btnAddProp: () => Managers.actSecretBoxMall.openUI(),
    }
  }

  /** Keys are good for nothing else. */
  protected override get ready(): boolean {
    return this.keys > 0
  }

  protected override initUI() {
    super.initUI()
    this._ui.listCell.clickHandler = ({ tid }, place) => {
      if (tid === GRAND) this.goOn()
      else if (tid === undefined) this.flip(place)
    }
  }

  override draw() {
    const { boxCtn, imgAdd, imgGot, roundLab, btnNext, listCell, moneyBox } = this._ui,
      { activityId, turn, cards, pick } = this.srvData!,
      grand = this.grandPrize,
      hasWon = this.hasGotTid(GRAND)
    imgAdd.visible = !grand
    if (grand) GridFactory.addItemGrid(ItemUtil.parseItemStr(grand), boxCtn).mouseEnabled = false
    else GridFactory.removeGrid(boxCtn)
    imgGot.visible = hasWon
    roundLab.text = `第${turn}轮`
    btnNext.gray = !hasWon
    holdChanged(turn, btnNext)
    listCell.array = Array.from({ length: CARDS }, (_, place) => {
      const tid = cards[place],
        rwd = tid === GRAND ? grand : tid && findRow('ACT_SECRET_PRIZE', tid)?.rwd
      return { round: `${activityId} ${turn}`, tid, rwd: rwd || undefined, asks: !pick && place === MIDDLE }
    })
    moneyBox.dataSource = MoneyCellData.getTypeData({ type: ItemType.PROP, tid: KEY, num: this.keys })
  }

  private get keys(): number {
    return ItemUtil.getNumByType(ItemType.PROP, KEY)
  }

  /** The one that was chosen for this round. */
  private get grandPrize(): string | undefined {
    const { pick } = this.srvData!
    return pick ? findRow('ACT_SECRET_ROUND', pick)?.rwd : undefined
  }

  private flip(place: number) {
    if (!this.srvData!.pick && !this.isUnderWay(ActivityMsg.SECRET_SET_REQ)) return SecretBoxChooseMan.getIns().openUI()
    if (!this.keys) {
      Managers.noticeMan.showNotice('乾坤钥不足')
      return Managers.actSecretBoxMall.openUI()
    }
    this.sendAlone(ActivityMsg.SECRET_PRIZE_REQ, { place })
  }

  /** The grand prize is celebrated when its card has turned. */
  private turned(tid: number) {
    const { grandPrize } = this
    if (tid === GRAND) clock.once(2 * FLIP, this, () => Managers.comRwdMan.show(ItemUtil.splitStr2Arr(grandPrize)))
  }

  private goOn() {
    if (this.hasGotTid(GRAND)) this.sendMsg(ActivityMsg.SECRET_NEXT_REQ)
    else Managers.noticeMan.showNotice('获得终极大奖后可前往下一轮')
  }
}
