/*
 * Keeps the friends window and sends its requests, while the data itself lives in FriendStore.
 * Taps send messages and change no stored data; the server's answers are written to the store by
 * the handlers in hears, and draw and tell read them back from there. The gifts tab is different:
 * it draws a copy made when the tab was chosen, so that taken gifts keep their rows. Friends and
 * applicants are sorted when a tab is chosen, not when news come. Other popups and cells use the
 * same public methods for asking, removing and giving.
 */
import type { Label, List, Sprite } from '../../engine'
import { BaseMan, type Hears, type Taps } from '../../frame/BaseMan'
import { ColorDef } from '../../frame/def/ColorDef'
import { GameCmd } from '../../frame/GameCmd'
import { Screens } from '../../frame/Screens'
import { TplMan } from '../../frame/tpl/TplMan'
import { StrUtil } from '../../frame/util/StrUtil'
import { TimeUtil } from '../../frame/util/TimeUtil'
import { WealthType } from '../../frame/util/WealthType'
import { type Friend, type FriendGift, FriendMsg, type PlayerSummary, SystemMsg } from '../../protocol'
import { FuncId } from '../../protocol/FuncId'
import { GlobalId } from '../../protocol/GlobalId'
import { GridFactory } from '../common/grid/GridFactory'
import { MsgBoxMan } from '../common/MsgBoxMan'
import { Managers } from '../Managers'
import { FriendAddMan } from './FriendAddMan'
import { FriendDataMan } from './FriendDataMan'
import { FriendStore } from './FriendStore'

/** The tabs. */
const FRIENDS = 0,
  GIFTS = 1
/** Ms between two looks for strangers. */
const PACE = 2500

/** The player's friends, what they give him, and who asks to be one. */
export class FriendMan extends BaseMan<'Friend'> {
  /** Friends can be removed now. */
  isDeleting = false
  /** Those of the moment when the tab was chosen: what is taken stays in its place. */
  private gifts: FriendGift[] = []
  /**
   * Zero puts the last look far in the past, so the first one is let through.
   */
  private askedAt = 0

  constructor() {
    super('Friend')
  }

  override checkOpen() {
    return Managers.funcMan.checkFuncOpen(FuncId.FRIEND)
  }

  /** Asks somebody to become a friend; false when there is no room for him, or no connection. */
  addFriend({ _idHex }: Pick<PlayerSummary, '_idHex'>): boolean {
    // With a full list nothing is sent. If sending fails no notice is shown here, and the false
    // result tells the caller that nobody was asked.
    const isFull = FriendStore.isFriendMax(),
      isSent = !isFull && this.sendMsg(FriendMsg.FRIEND_SEND_ASK, { _idHex })
    if (isFull || isSent) Managers.noticeMan.showNotice(isFull ? '好友已经达到上限了！' : '请求已发送，请耐心等待')
    return isSent
  }

  remFriend({ it }: Friend): void {
    // Nothing is removed here: after a yes the request goes out, and the friend and his chat
    // disappear when FRIEND_REM_REC comes.
    MsgBoxMan.show(
      `好友删除后，将清空聊天记录，是否删除好友？<br>${StrUtil.getHtmlByColor(it.profile.name, ColorDef.NORMAL_GREEN)}`,
      sure => sure && this.sendMsg(FriendMsg.FRIEND_REM_ASK, { tarIdHex: it._idHex }),
    )
  }

  handleSender(applicantIdHex: string, ok: boolean): void {
    this.sendMsg(FriendMsg.FRIEND_SENDER_HANDLE, { applicantIdHex, ok })
  }

  sendShipToFriend(friendIdHex: string): void {
    this.sendMsg(FriendMsg.FRIEND_GIFT_SEND, { ids: [friendIdHex] })
  }

  getShipFromFriend(giftIdHex: string): void {
    this.sendMsg(FriendMsg.FRIEND_GIFT_GET, { giftIdHex })
  }

  /** Looks for strangers to recommend, not all the time. */
  refreshRecommend(): void {
    const now = TimeUtil.getTimeStamp()
    // After a look at 10000, one at 12000 is dropped and one at 12500 goes out. A dropped call
    // does not move the mark, so steady tapping cannot hold back the next look.
    if (now - this.askedAt < PACE) return
    this.askedAt = now
    this.sendMsg(FriendMsg.FRIEND_RECOMMEND_ASK)
  }

  clickPlayerHead(player: PlayerSummary): void {
    FriendDataMan.getIns().showDetail(player)
  }

  clickToChat(idHex: string, srvCode: string): void {
    Managers.chatMan.privateChat(idHex, srvCode)
  }

  /** There is no blacklist yet, and nobody hears reports. */
  addBlackFriend(_idHex: string): void {}
  remBlackFriend(_idHex: string): void {}
  reportPlayer(_idHex: string, _reason: number, _text: string): void {}

  protected override hears(): Hears {
    return {
      [FriendMsg.FRIEND_DATA_REC]: ({ data }) => {
        FriendStore.setFriendData(data)
        // A copy, so that gifts removed from the store later do not vanish from the rows on
        // screen.
        this.gifts = [...data.gift.items]
      },
      [FriendMsg.FRIEND_SEND_REC]: ({ item }) => FriendStore.addApplyItem(item),
      [FriendMsg.FRIEND_SENDER_REM]: ({ applicantIdHex }) => FriendStore.remApplyItem(applicantIdHex),
      [FriendMsg.FRIEND_ADD_REC]: ({ friend }) => FriendStore.addFriendToList(friend),
      [FriendMsg.FRIEND_REM_REC]: ({ _idHex }) => {
        FriendStore.remFriendFromList(_idHex)
        Managers.chatMan.forget(_idHex)
      },
      // The function is handed over without its object, so addFriendToList must not rely on this;
      // the same holds for remGiftItem below.
      [FriendMsg.FRIEND_LIST_CHANGE]: ({ updates }) => updates.forEach(FriendStore.addFriendToList),
      [FriendMsg.FRIEND_GIFT_ADD]: ({ item }) => {
        FriendStore.addGiftItem(item)
        // A new gift renews the copy, which also drops the greyed rows of gifts already taken.
        this.gifts = [...FriendStore.getFriendData().gift.items]
      },
      // The copy in gifts is left alone on purpose: fill greys a row once its gift is missing from
      // the store.
      [FriendMsg.FRIEND_GIFT_REM]: ({ _idHexList = [] }) => _idHexList.forEach(FriendStore.remGiftItem),
      [FriendMsg.GIFT_UPDATE_REC]: ({ gift }) => FriendStore.updateGift(gift),
      [FriendMsg.FRIEND_GIFT_SEND_REC]: body => FriendStore.updataSendMap(body),
      [GameCmd.CROSS_DAY]: () => FriendStore.endLoans(),
      [FriendMsg.MY_AID_HERO_UPDATE_REC]: ({ aid }) => FriendStore.updateMyAidHero(aid),
      [SystemMsg.PLAYER_ONLINE_REQ]: ({ _idHex, online }) => FriendStore.changeFriendOnline(_idHex, online),
    }
  }

  protected override taps(): Taps<'Friend'> {
    return {
      btnMyFriendAdd: () => FriendAddMan.getIns().openUI(),
      btnMyFriendDel: () => {
        this.isDeleting = !this.isDeleting
        Screens.drawLater(this)
      },
      btnMyFriendSend: () => this.giveAll(),
      btnGiftGet: () => {
        // A request without a gift id asks for all gifts, while getShipFromFriend names a single
        // one.
        if (FriendStore.getFriendData().gift.items.length) this.sendMsg(FriendMsg.FRIEND_GIFT_GET, {})
        else Managers.noticeMan.showNotice('没有可领取的礼物')
      },
    }
  }

  protected override initUI() {
    const { tabType, myFriendShipIcon, giftFriendShipIcon } = this._ui
    this.setLayer(0)
    tabType.selectHandler = index => this.showTab(index)
    for (const box of [myFriendShipIcon, giftFriendShipIcon]) GridFactory.addWealthGrid(WealthType.FRIENDSHIP, box)
  }

  protected override afterOpen() {
    this.isDeleting = false
    this._ui.tabType.turnTo(FRIENDS)
  }

  protected override tell() {
    const { apply, gift } = FriendStore.getFriendData(),
      isOpen = Managers.funcMan.checkFuncOpen(FuncId.FRIEND, false)
    // While the function is closed the count is 0, whatever is waiting. Otherwise 3 applicants and
    // 4 gifts show as 7.
    Managers.mainCityMan.showNum('btnFriend', isOpen ? apply.items.length + gift.items.length : 0)
  }

  override draw() {
    const ui = this._ui,
      { apply, gift } = FriendStore.getFriendData(),
      index = ui.tabType.selectedIndex,
      boxes = [ui.myFriendBox, ui.giftBox, ui.sendBox, ui.blackBox]
    // The boxes stand in the order of the tabs, so the position of a box is the index of its tab.
    for (const [i, box] of boxes.entries()) box.visible = i === index
    showCount(ui.sendNumBox, ui.sendNum, apply.items.length)
    showCount(ui.giftNumBox, ui.giftNum, gift.items.length)
    ui.myFriendShipNum.text = ui.giftFrendShipNum.text = `${WealthType.toValue(WealthType.FRIENDSHIP) ?? 0}`
    ui.btnMyFriendDel.label = this.isDeleting ? '取消删除' : '删除好友'
    // fill has to run on each draw: it writes the chosen tab's list and returns it, and the notice
    // depends on what was just written.
    ui.noAnythingBox.visible = !this.fill(index).array?.length
  }

  private showTab(index: number) {
    const { myFriendList, giftList, sendPlayerList, blackList } = this._ui
    // Choosing another tab ends the removing of friends, so it is off when the player comes back.
    if (index !== FRIENDS) this.isDeleting = false
    // news leave everybody where the player has seen him
    FriendStore.sortMyFriend()
    FriendStore.sortMyApply()
    // Gifts taken since the last choice drop out here, which is the moment their greyed rows
    // disappear.
    this.gifts = [...FriendStore.getFriendData().gift.items]
    for (const list of [myFriendList, giftList, sendPlayerList, blackList]) list.scrollTo(0)
    Screens.drawLater(this)
  }

  /** Shows the list of a tab with its count. */
  private fill(index: number): List {
    const ui = this._ui,
      { list, apply, gift } = FriendStore.getFriendData(),
      of = (id: number) => TplMan.getGlobalValue(id)
    if (index === FRIENDS) {
      ui.myFriendList.array = [...list]
      ui.myFriendPlayerNum.text = `好友数：${list.length}/${of(GlobalId.FRIENDS)}`
      return ui.myFriendList
    }
    if (index === GIFTS) {
      // hasSend marks a row whose gift is no longer in the store, that is, one already taken. With
      // 4 rows and one of them taken, one is greyed and the count below says 3.
      ui.giftList.array = this.gifts.map(item => ({ ...item, hasSend: !gift.items.some(({ _idHex }) => _idHex === item._idHex) }))
      ui.giftHasNumLab.text = `礼物数:${gift.items.length}`
      return ui.giftList
    }
    // The last two tabs are filled together, and the index only decides which list is returned for
    // the empty notice.
    ui.sendPlayerList.array = [...apply.items]
    ui.sendPlayerNumLab.text = `申请人数:${apply.items.length}/${of(GlobalId.FRIEND_APPLICATIONS)}`
    ui.blackList.array = []
    ui.blackNumLab.text = `黑名单:0/${of(GlobalId.FRIEND_BLACKLIST)}`
    return index === 2 ? ui.sendPlayerList : ui.blackList
  }

  /** To so many at once as the rules allow, in the order of the list. */
  private giveAll() {
    // Sorting comes before the cut, so those who are picked are the ones at the top of the list as
    // it is drawn next.
    FriendStore.sortMyFriend()
    Screens.drawLater(this)
    const { list } = FriendStore.getFriendData(),
      ids = list.slice(0, TplMan.getGlobalValue(GlobalId.FRIEND_GIFTS)).map(({ it }) => it._idHex)
    // One friend without a gift is enough to send the request, and the ids then include those who
    // already got theirs. With no friends at all the notice is shown.
    if (ids.some(id => !FriendStore.sent.has(id))) this.sendMsg(FriendMsg.FRIEND_GIFT_SEND, { ids })
    else Managers.noticeMan.showNotice('没有可赠送的好友')
  }
}

function showCount(box: Sprite, text: Label, count: number) {
  // At zero the whole box is hidden, though its text is still written.
  box.visible = count > 0
  text.text = `${count}`
}
