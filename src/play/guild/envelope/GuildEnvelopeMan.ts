/*
 * Runs the page of guild envelopes with its three tabs: sending, grabbing and the ranking of
 * senders. MyGuildStore holds the envelopes; this class keeps just the chosen kind and whether a
 * paid envelope is awaited. Taps change that state or send a message, then draw builds all three
 * tabs anew from the store. The reply to a grab is the exception: it opens the detail page or
 * shows a notice.
 */
import type { Hears, Taps } from '../../../frame/PopupMan'
import { Screens } from '../../../frame/Screens'
import { single } from '../../../frame/single'
import { TplMan } from '../../../frame/tpl/TplMan'
import { ItemUtil } from '../../../frame/util/ItemUtil'
import { StrUtil } from '../../../frame/util/StrUtil'
import { type GuildEnvelope, GuildMsg } from '../../../protocol'
import { type Row, TplName } from '../../../protocol/tables'
import { MoneyCellData } from '../../common/cell/MoneyCellData'
import { GridFactory } from '../../common/grid/GridFactory'
import { MsgBoxMan } from '../../common/MsgBoxMan'
import { FriendDataMan } from '../../friend/FriendDataMan'
import { PlayerHead } from '../../friend/PlayerHead'
import { Managers } from '../../Managers'
import { guildDots } from '../guildDots'
import { GuildPopMan } from '../GuildPopMan'
import { MyGuildStore } from '../MyGuildStore'
import { GuildEnvelopeGetMan } from './GuildEnvelopeGetMan'

/**
 * The numbers are places in tabType and must match the order of the boxes in draw.
 */
const SEND = 0,
  GRAB = 1,
  /** The kind that lies in the middle at first. */
  MIDDLE = 1

/** Envelopes with money: to be sent, to be grabbed, and who has given the most. */
export class GuildEnvelopeMan extends GuildPopMan<'GuildEnvelope'> {
  static readonly getIns = single(() => new GuildEnvelopeMan('GuildEnvelope'))
  /** The place of the chosen kind among all. */
  private kind = MIDDLE
  /** How many envelopes the player will have sent when the one that he has paid for is there. */
  private wanted = 0

  openTabIndex(tab: number): void {
    this.openUI()
    // Opening can be refused, so the tab is touched only if the page is there. It comes after
    // openUI, as afterOpen picks a tab of its own.
    if (this.isOpen) this._ui.tabType.selectedIndex = tab
  }

  /** Brings a kind to the middle, as the one to send. */
  setShowSendBox(kind: number, show: boolean): void {
    // A call for a box that goes out of view changes nothing.
    if (!show) return
    this.kind = kind
    Screens.drawLater(this)
  }

  protected override hears(): Hears {
    return {
      [GuildMsg.GUILD_ENVELOPE_GET_REC]: ({ envelope, amount }) => {
        // An amount of 0 means that others were faster.
        if (amount) GuildEnvelopeGetMan.getIns().openGetDetail(envelope)
        else Managers.noticeMan.showNotice('手慢了，红包已被抢光')
      },
    }
  }

  protected override taps(): Taps<'GuildEnvelope'> {
    const back = () => this.turn(-1),
      on = () => this.turn(1)
    return {
      btnSendLeft: back,
      envelopeBox0: back,
      btnSendRight: on,
      envelopeBox2: on,
      btnSend: () => this.send(),
      rankFirstDetailBtn: () => FriendDataMan.getIns().showDetail(MyGuildStore.envelopes.senders[0].owner),
    }
  }

  protected override initUI() {
    const { tabType, getEnvelopeList } = this._ui
    // The handler need not know which tab was chosen, since draw reads selectedIndex.
    tabType.selectHandler = () => Screens.drawLater(this)
    getEnvelopeList.clickHandler = envelope => this.grab(envelope)
  }

  protected override afterOpen() {
    this.kind = MIDDLE
    this.wanted = 0
    // Starts where there is something to do: on grabbing if an envelope waits, otherwise on
    // sending.
    this._ui.tabType.selectedIndex = guildDots.dotEnvelope() ? GRAB : SEND
    this.sendMsg(GuildMsg.GUILD_MYENVELOPE_ASK)
    this.sendMsg(GuildMsg.GUILD_ENVELOPE_ASK)
  }

  override draw() {
    const { tabType, sendBox, getBox, rankBox, dotEnvelope } = this._ui
    // With 2 sent, wanted is 3; once the store counts 3, the page turns to grabbing. Setting
    // wanted back to 0 keeps later draws from pulling the player there again.
    if (this.wanted && this.sent >= this.wanted) {
      this.wanted = 0
      tabType.selectedIndex = GRAB
    }
    for (const [i, box] of [sendBox, getBox, rankBox].entries()) box.visible = i === tabType.selectedIndex
    dotEnvelope.visible = guildDots.dotEnvelope()
    this.showKinds()
    this.showEnvelopes()
    this.showSenders()
  }

  private get kinds(): Row<'GUILD_ENVELOPE'>[] {
    return TplMan.getTplInfo(TplName.GUILD_ENVELOPE)!
  }
  /** So many places beside the chosen one. */
  private kindAt(offset: number): Row<'GUILD_ENVELOPE'> {
    const { kinds } = this
    // Goes round in a circle. Adding the length keeps the remainder from being negative: with 4
    // kinds, from 0 one step back is (0 - 1 + 4) % 4 = 3. Offsets here are -1, 0 and 1.
    return kinds[(this.kind + offset + kinds.length) % kinds.length]
  }
  private turn(step: number) {
    // indexOf compares objects, so getTplInfo has to hand out the same rows each time. The result
    // keeps kind within the list.
    this.kind = this.kinds.indexOf(this.kindAt(step))
    Screens.drawLater(this)
  }

  private showKinds() {
    const { _ui: ui } = this,
      { money, envelopeNum, tip, prize, cost } = this.kindAt(0),
      price = ItemUtil.parseItemStr(cost)
    // Box 0 shows the kind before the chosen one, box 1 the chosen one, box 2 the next.
    for (const [i, box] of [ui.envelopeBox0, ui.envelopeBox1, ui.envelopeBox2].entries())
      box.dataSource = { ...this.kindAt(i - 1), isChosen: i === MIDDLE }
    ui.sendTimesLab.text = `(今日仙盟还可发${MyGuildStore.envelopesLeft}次)`
    ui.sendMoneyBox.dataSource = MoneyCellData.getStrTypeData(money)
    ui.sendEnvelopeNum.text = `${envelopeNum}`
    ui.sendEnvelopeTip.text = tip
    ui.senderPrizeList.array = ItemUtil.splitStr2Arr(prize)
    GridFactory.addWealthGridByInfo(price, ui.sendbtnMoneyType)
    ui.sendbtnMoneyNum.text = `${price.num}`
  }

  private get sent(): number {
    // Who is not among the senders has sent 0.
    return MyGuildStore.envelopes.senders.find(({ owner }) => owner._idHex === this.data.master.idHex)?.num ?? 0
  }
  /** Asks first. It then lies among those to be grabbed, whichever way the player learns of it: he sees that it is paid for. */
  private send() {
    // The kind is fixed before the question, so the one paid for is the one that was asked about.
    const { id, cost } = this.kindAt(0)
    MsgBoxMan.confirm(
      () => `是否花费${StrUtil.getHtmlByItemStr(cost)}发红包？`,
      () => {
        // Counted after the yes and before the message goes out, so that draw can recognise even a
        // quick answer.
        this.wanted = this.sent + 1
        this.sendMsg(GuildMsg.GUILD_ENVELOPE_SEND_ASK, { id })
      },
    )
  }

  /** Those that are still open: what can be grabbed comes first, then the newest. */
  private showEnvelopes() {
    const { getEnvelopeList, getEmptyBox } = this._ui,
      list = MyGuildStore.envelopes.list.filter(MyGuildStore.getEnvelopeTime)
    // If only a can be grabbed, 0 - 1 = -1 puts it first; if both or neither can, the difference
    // is 0 and the later issueTime decides. The store's list stays as it is.
    getEnvelopeList.array = list.toSorted(
      (a, b) => Number(MyGuildStore.canGrab(b)) - Number(MyGuildStore.canGrab(a)) || b.issueTime - a.issueTime,
    )
    getEmptyBox.visible = !list.length
  }

  private grab(envelope: GuildEnvelope) {
    // The detail page for a grabbed envelope opens when the reply comes; one that cannot be
    // grabbed shows its claims at once.
    if (MyGuildStore.canGrab(envelope)) this.sendMsg(GuildMsg.GUILD_ENVELOPE_GET_ASK, { _idHex: envelope._idHex })
    else GuildEnvelopeGetMan.getIns().openGetDetail(envelope)
  }

  private showSenders() {
    const { rankFirstBox, rankEmptyLab, rankFirstName, rankFirstHeadBox, rankFirstDetailBtn, rankList, rankEmptyBox } = this._ui,
      { senders } = MyGuildStore.envelopes,
      first = senders[0]?.owner
    // Takes the senders in the order in which the store has them, the first as the top giver.
    rankFirstBox.visible = !!first
    rankEmptyLab.visible = rankEmptyBox.visible = !first
    rankList.array = senders.map((sender, i) => ({ ...sender, index: i + 1 }))
    // Without senders the name and head are left alone, as their box is hidden.
    if (!first) return
    rankFirstName.text = first.profile.name
    PlayerHead.addPlayerHead(first, rankFirstHeadBox)
    // The player needs no details about himself.
    rankFirstDetailBtn.visible = first._idHex !== this.data.master.idHex
  }
}
