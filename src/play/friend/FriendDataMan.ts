/*
 * Shows a card for one player at a time and asks the server for his details. Callers hand over
 * either a summary or just an id with a server code; both ways store the target first and then
 * open the popup, whose opening sends the request. The answer is matched against the id, so it
 * fills the card only if it is about the player now shown. What the buttons offer depends on
 * friendship, on the details and on whether he was already asked. Closing the card clears the
 * player.
 */
import { PopupMan, type Hears, type Taps } from '../../frame/PopupMan'
import { HeroData } from '../../frame/data/HeroData'
import { GameData } from '../../frame/GameData'
import { GlobalConfig } from '../../frame/GlobalConfig'
import { single } from '../../frame/single'
import { MasterMsg, type PlayerDetail, type PlayerSummary } from '../../protocol'
import { FuncId } from '../../protocol/FuncId'
import { Managers } from '../Managers'
import { FriendStore } from './FriendStore'
import { PlayerData } from './PlayerData'
import { PlayerHead } from './PlayerHead'

/** Another player's card. */
export class FriendDataMan extends PopupMan<'FriendData'> {
  static readonly getIns = single(() => new FriendDataMan('FriendData'))
  /** Whom it shows: none while only his id is known. */
  private showData?: PlayerSummary
  /** Whom it asks about: late answers for others count for nothing. */
  private showIdHex = ''
  private srvCode = ''
  private detailData?: PlayerDetail
  /** He was asked from this card. */
  private isAsked = false

  /** After a tap on a head or figure: neither the player himself has a card, nor anybody of another server. */
  static showNeighbour(player: Partial<PlayerSummary>): void {
    const { master, zoneCode } = GameData.getIns()
    // A player who comes without a server code gets no card, since his server cannot be compared
    // with this one.
    if (player._idHex !== master.idHex && player.srv?.code && player.srv.code === zoneCode)
      FriendDataMan.getIns().showDetail(player as PlayerSummary)
  }

  showDetail(player: PlayerSummary): void {
    this.ask(player._idHex, player.srv.code, player)
  }

  showIdHexZoneCode(idHex: string, srvCode: string): void {
    this.ask(idHex, srvCode)
  }

  protected override hears(): Hears {
    return {
      [MasterMsg.DETAIL_REC]: ({ detail }) => {
        // If the card moved from one player to another before the first answer came, that answer
        // has the wrong id and is dropped here.
        if (!this.isOpen || detail._idHex !== this.showIdHex) return
        this.detailData = detail
        // A summary given by the caller is kept; the details stand in for it only when the card
        // was opened by id alone.
        this.showData ??= detail
      },
    }
  }

  protected override taps(): Taps<'FriendData'> {
    return {
      btnFight: () => this.leaveFor(({ _idHex, srv }) => Managers.learnFromMan.fightTo(_idHex, srv.code)),
      btnChat: () => this.leaveFor(({ _idHex, srv }) => Managers.friendMan.clickToChat(_idHex, srv.code)),
      btnAddFriend: () => this.addFriend(),
      // there is no blacklist yet, and nobody hears reports
      btnJuBao: () => {},
      btnAddBlack: () => {},
    }
  }

  protected override afterOpen() {
    // Reads the id and server code that ask stored, so they must be set before openUI.
    this.sendMsg(MasterMsg.DETAIL_REQ, { _idHex: this.showIdHex, srvCode: this.srvCode })
  }

  protected override afterClose() {
    this.showIdHex = ''
    this.showData = this.detailData = undefined
  }

  override draw() {
    const { playerHeadBox, sexTag0, sexTag1, playerName, gangLab, vipNumLab, zhanLiLab, btnChat, btnAddFriend, heroList } = this._ui,
      { showData, detailData, showIdHex } = this,
      isFriend = FriendStore.isMyFriend(showIdHex),
      who = showData && PlayerData.getPlayerData(showData)
    playerHeadBox.removeChildren()
    if (showData) PlayerHead.addPlayerHead(showData, playerHeadBox)
    sexTag0.visible = who?.gender === 0
    // While nobody is known both tags stay hidden; any gender other than 0 shows the second one.
    sexTag1.visible = !!who && !sexTag0.visible
    playerName.text = who?.name ?? ''
    vipNumLab.text = who ? `V${who.vip}` : ''
    zhanLiLab.text = who ? `${who.power}` : ''
    // Three cases: blank until the details come, 暂无 when they hold no guild name, otherwise the
    // name.
    gangLab.text = detailData ? detailData.guild.guildName || '暂无' : ''
    btnChat.visible = !!detailData && isFriend
    btnAddFriend.visible = !isFriend
    btnAddFriend.disabled = this.isAsked || !this.canBeAsked
    heroList.array = this.heroes
  }

  /** The popup shows at once, and fills when the answer comes: the last player is gone from it. */
  private ask(idHex: string, srvCode: string, player?: PlayerSummary) {
    // All of it is replaced before the popup opens, so no details and no asked mark of the last
    // player can be drawn for the new one.
    Object.assign(this, { showIdHex: idHex, srvCode, showData: player, detailData: undefined, isAsked: false })
    this.openUI()
  }

  /**
   * True as long as the details are missing, so the button can be tapped before the answer;
   * afterwards the friend function must be open and the player must be of this server.
   */
  private get canBeAsked(): boolean {
    const { detailData } = this
    return !detailData || (Managers.funcMan.checkFuncOpen(FuncId.FRIEND, false) && detailData.srv.code === this.data.zoneCode)
  }

  private get heroes() {
    const { fighters = [], heroBgList = [] } = this.detailData ?? {}
    // Empty places among the fighters are skipped. A hero without a matching entry in heroBgList
    // still gets a cell, with heroBg undefined.
    return fighters.flatMap(hero =>
      hero ? [{ heroData: new HeroData(hero), heroBg: heroBgList.find(({ heroIdHex }) => heroIdHex === hero._idHex) }] : [],
    )
  }

  private leaveFor(go: (player: PlayerSummary) => void) {
    // Held in a local because afterClose empties the field, while go still needs the player after
    // the card is closed.
    const { showData } = this
    if (!showData) return
    this.closeUI()
    go(showData)
  }

  private addFriend() {
    const { showData } = this
    if (!showData) return GlobalConfig.reportError('normalError', '打开人物详情界面没有拿到人物数据')
    // addFriend returns false when the list is full or nothing could be sent; the button then
    // stays usable for another try.
    this.isAsked = Managers.friendMan.addFriend(showData)
    this.draw()
  }
}
