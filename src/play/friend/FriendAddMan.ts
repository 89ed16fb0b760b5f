/*
 * Fills one list from two kinds of answers: players found by a typed name, and players who are
 * recommended. Either answer goes through take, which keeps the people together with a flag for
 * their origin, and draw derives the title, the list and the empty notice from these two fields.
 * Opening the popup forgets who was asked before and looks for recommendations.
 */
import { PopupMan, type Hears, type Taps } from '../../frame/PopupMan'
import { single } from '../../frame/single'
import { TplMan } from '../../frame/tpl/TplMan'
import { FriendMsg, type PlayerSummary } from '../../protocol'
import { GlobalId } from '../../protocol/GlobalId'
import { Managers } from '../Managers'
import { FriendStore } from './FriendStore'

/** Finds players by their names, or shows some who are recommended. */
export class FriendAddMan extends PopupMan<'FriendAdd'> {
  static readonly getIns = single(() => new FriendAddMan('FriendAdd'))
  /** Who was asked since the popup opened. */
  readonly asked = new Set<string>()
  private found: PlayerSummary[] = []
  /** By his name, not by recommendation. */
  private isSearch = false

  protected override hears(): Hears {
    return {
      [FriendMsg.FRIEND_SEARCH_REC]: ({ items }) => this.take(items, true),
      [FriendMsg.FRIEND_RECOMMEND_REC]: ({ items }) => this.take(items, false),
    }
  }

  protected override taps(): Taps<'FriendAdd'> {
    return { btnSearch: () => this.search(), btnRefresh: () => this.askFor(() => Managers.friendMan.refreshRecommend()) }
  }

  protected override afterOpen() {
    this.asked.clear()
    this._ui.inputText.text = ''
    // FriendMan drops this call if the last look was under 2500 ms ago; the people found before
    // then stay on the list.
    Managers.friendMan.refreshRecommend()
  }

  override draw() {
    const { searchList, friendNumLab, labFound, noAnythingBox } = this._ui
    searchList.array = [...this.found]
    labFound.text = this.isSearch ? '查找结果' : '推荐好友'
    // Only a search without a hit shows the notice; an empty recommendation does not.
    noAnythingBox.visible = this.isSearch && !this.found.length
    friendNumLab.text = `好友数：${FriendStore.getFriendData().list.length}/${TplMan.getGlobalValue(GlobalId.FRIENDS)}`
  }

  private take(items: PlayerSummary[], isSearch: boolean) {
    this.found = items
    this.isSearch = isSearch
    // An answer can come after the popup was closed: it is kept, but the list is left alone.
    if (this.isOpen) this._ui.searchList.scrollTo(0)
  }

  private search() {
    // A name of nothing but spaces becomes empty here and gets the notice instead of a request.
    const name = `${this._ui.inputText.text}`.trim()
    if (name) this.askFor(() => this.sendMsg(FriendMsg.FRIEND_SEARCH_ASK, { name }))
    else Managers.noticeMan.showNotice('请输入玩家名字')
  }
}
