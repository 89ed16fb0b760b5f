import { escapeHtml } from '../../engine'
import { PopupMan, type Hears, type Taps } from '../../frame/PopupMan'
import { HeroData } from '../../frame/data/HeroData'
import { GameCmd } from '../../frame/GameCmd'
import { Screens } from '../../frame/Screens'
import { TplMan } from '../../frame/tpl/TplMan'
import { ChatMsg, type ChatRecord, type ChatSender, HeroMsg, type PlayerSummary } from '../../protocol'
import { FuncId } from '../../protocol/FuncId'
import { TplName } from '../../protocol/tables'
import { GameAction } from '../action/GameAction'
import { MsgBoxMan } from '../common/MsgBoxMan'
import { FriendStore } from '../friend/FriendStore'
import { MyGuildStore } from '../guild/MyGuildStore'
import { HeroObserveMan } from '../hero/HeroObserveMan'
import { Managers } from '../Managers'
import { ChatChannel, type Conversation } from './ChatChannel'
import { ChatColumn } from './ChatColumn'
import { ChatLinkMan } from './ChatLinkMan'
import { ChatLinkUtil } from './ChatLinkUtil'

const { TYPES, TPYE_PRIVATE: PRIVATE, TPYE_SYSTEM: SYSTEM, TPYE_GUILD: GUILD, NOTEPRE } = ChatChannel
/** So many messages of a channel or a conversation are kept. */
const MOST = 50
/** More than that no badge tells. */
const MOST_UNREAD = 99
/** The behaviour that opens the friends, also where the chat lies over them. */
const FRIENDS = 1
/** Ms by which the clocks of client and server may differ. */
const SLACK = 1000

/** What stands in the field, and the items that it names. */
type Draft = { text: string } & Pick<typeof ChatLinkUtil, 'propData' | 'equData'>

/** What players say to each other: in channels and between two. */
export class ChatMan extends PopupMan<'Chat'> {
  private publicColumn!: ChatColumn
  private privateColumn!: ChatColumn
  /** The partner of the conversation that shows. */
  private partnerId = ''
  /** Somebody to talk to, of whom the server still has to tell. */
  private awaited?: { idHex: string; srvCode: string }
  private shownHero = ''
  /** When the player entered the game. */
  private came = 0
  /** When the player last spoke in each channel. */
  private spoke: Record<number, number> = {}
  /** What the player has typed last, and where, until he hears himself: lost with the connection, it stands in the field there again. */
  private unheard?: Draft & { time: number; where: string }

  /** What was typed and not sent, and whose the text in the field is, both by the keys of the note book. */
  private readonly drafts = new Map<string, Draft>()
  private typedAt = ''

  constructor() {
    super('Chat')
  }

  /** Posts a text, which may hold links, to a channel. False, and the reason on the screen, where the player may not speak there. */
  chatToServer(channel: number, text: string): boolean {
    return this.mayPost(channel) && this.sendMsg(ChatMsg.CHAT_MSG_SEND, { channel, content: text })
  }

  /** Opens the conversation with somebody. */
  privateChat(idHex: string, srvCode: string): void {
    this.awaited = { idHex, srvCode }
    this.openUI()
  }

  /** Shows the fight that a link leads to. */
  playVideo({ replayIdHex }: { replayIdHex: string }): void {
    Managers.videoMan.getVideo(replayIdHex)
  }

  /** Shows the hero that somebody has shared. */
  showHero({ displayIdHex }: { displayIdHex: string }): void {
    this.shownHero = displayIdHex
    this.sendMsg(HeroMsg.HERO_DISPLAY_DATA_REQ, { displayIdHex })
  }

  askDelete({ id, name }: ChatSender): void {
    MsgBoxMan.show(`确定删除与${escapeHtml(name)}的聊天记录吗？`, sure => sure && this.forget(id))
  }

  /** The conversation goes, on both sides of the connection. */
  forget(idHex: string): void {
    ChatChannel.privateChatData.delete(idHex)
    this.sendMsg(ChatMsg.CHAT_PRIVATEDEL_ASK, { idHex })
    Screens.drawLater(this)
  }

  protected override hears(): Hears {
    return {
      [ChatMsg.CHAT_DATA_REC]: ({ channels, privates }) => {
        this.came ||= this.data.serverTime
        ChatChannel.allChatData = channels
        // in some nothing was said yet, and only the player knows of them
        const silent = [...ChatChannel.privateChatData].filter(([, { list }]) => !list.length)
        ChatChannel.privateChatData = new Map([...silent, ...privates.map(talk => [talk.partner.id, talk] as const)])
        this.hearOwn([...Object.values(channels), ...privates.map(({ list }) => list)].flat())
        this.typeAgain()
      },
      [ChatMsg.CHAT_MSG_REC]: ({ msg }) => {
        keep((ChatChannel.allChatData[msg.channel] ??= []), msg)
        this.hearOwn([msg])
      },
      [ChatMsg.CHAT_PRIVATEMSG_REC]: ({ partner, msg }) => {
        const { privateChatData: talks } = ChatChannel,
          { list = [] } = talks.get(partner.id) ?? {}
        keep(list, msg)
        this.hearOwn([msg])
        ChatChannel.privateChatData = new Map([[partner.id, { partner, list }], ...[...talks].filter(([id]) => id !== partner.id)])
      },
      [HeroMsg.HERO_DISPLAY_DATA_REC]: ({ displayIdHex, hero, heroBg }) => {
        if (displayIdHex === this.shownHero) HeroObserveMan.getIns().show(new HeroData(hero), heroBg)
        this.shownHero = ''
      },
      [GameCmd.PLAYER_SNAPSHOT]: player => player._idHex === this.awaited?.idHex && this.meet({ partner: partnerOf(player), list: [] }),
    }
  }

  protected override taps(): Taps<'Chat'> {
    const { linkBox, inputText } = this._ui
    return {
      btnSend: () => this.send(),
      btnAdd: () => {
        const picker = ChatLinkMan.getIns()
        if (picker.isOpen) picker.closeUI()
        else picker.show(linkBox, token => this.putIn(token))
      },
      inputText: () => inputText.text && ChatLinkMan.getIns().closeUI(),
      newNumTipBox: () => {
        this.column.toEnd()
        this.read()
        Screens.drawLater(this)
      },
    }
  }

  override draw() {
    const { _ui: ui, channel } = this,
      isPrivate = channel === PRIVATE
    // the last one to write, where nobody is chosen
    if (isPrivate && !this.talk && !this.awaited) this.partnerId = ChatChannel.privateChatData.keys().next().value ?? ''
    this.showDraft()
    const { records } = this
    ui.publicBox.visible = !isPrivate
    ui.privateBox.visible = isPrivate
    ui.sendBox.visible = channel !== SYSTEM && (!isPrivate || !!this.talk)
    ui.noAnythingBox.visible = !records.length
    this.column.show(isPrivate ? this.partnerId : channel, records, channel)
    if (this.column.atEnd) this.read()
    if (isPrivate) this.showHeads()
    const unread = this.unreadOf(this.noteKey, records)
    ui.newNumTipBox.visible = unread > 0
    ui.newNumLabel.text = `${unread}条未读消息`
    this.showBadges()
  }

  protected override tell() {
    Managers.mainCityMan.showNum('btnChat', Managers.funcMan.checkFuncOpen(FuncId.CHAT, false) ? this.unreadPrivate : 0)
  }

  protected override initUI() {
    const { msgItemsPan, msgItemsBox, privateItemsPan, privateItemsBox, tabType, headList } = this._ui
    this.publicColumn = new ChatColumn(msgItemsPan, msgItemsBox)
    this.privateColumn = new ChatColumn(privateItemsPan, privateItemsBox)
    for (const { scroller } of [msgItemsPan, privateItemsPan]) scroller.on('scroll', this, this.scrolled)
    tabType.selectHandler = () => {
      ChatLinkMan.getIns().closeUI()
      Screens.drawLater(this)
    }
    headList.clickHandler = ({ partner }) => (partner ? this.choose(partner.id) : GameAction.do(FRIENDS))
  }

  /** Shows whom the player wants to talk to; or else the number in the city leads to what it counts. */
  protected override afterOpen() {
    const { awaited } = this,
      { privateChatData: talks } = ChatChannel,
      idHex = awaited?.idHex ?? [...talks].find(([id, { list }]) => this.unreadOf(NOTEPRE + id, list))?.[0],
      talk = talks.get(idHex!)
    if (!idHex) return
    this._ui.tabType.selectedIndex = TYPES.indexOf(PRIVATE)
    this._ui.headList.scrollTo(0)
    // nobody else's words count as read meanwhile
    this.partnerId = idHex
    if (talk) this.meet(talk)
    else Managers.playerMan.askSnapshot(idHex, awaited!.srvCode)
  }

  protected override afterClose() {
    this.awaited = undefined
    ChatLinkMan.getIns().closeUI()
  }

  private get channel(): number {
    return TYPES[this._ui.tabType.selectedIndex]
  }

  private get column(): ChatColumn {
    return this.channel === PRIVATE ? this.privateColumn : this.publicColumn
  }

  private get talk() {
    return ChatChannel.privateChatData.get(this.partnerId)
  }

  private get records(): ChatRecord[] {
    return (this.channel === PRIVATE ? this.talk?.list : ChatChannel.allChatData[this.channel]) ?? []
  }

  /** Where it is noted until when the player has read what shows. */
  private get noteKey(): string {
    return NOTEPRE + (this.channel === PRIVATE ? this.partnerId : this.channel)
  }

  /** What was said in channels before the player came counts for nobody. */
  private unreadOf(key: string, list: ChatRecord[]): number {
    const { master } = this.data,
      until = Math.max(master.readNoteBook(key) ?? 0, list[0]?.channel === PRIVATE ? 0 : this.came)
    return list.filter(({ time, sender }) => time > until && sender.id !== master.idHex).length
  }

  private get unreadPrivate(): number {
    return [...ChatChannel.privateChatData].reduce((sum, [id, { list }]) => sum + this.unreadOf(NOTEPRE + id, list), 0)
  }

  /** Who has come to the last message has read it. */
  private scrolled() {
    if (this._ui.newNumTipBox.visible && this.column.atEnd) Screens.drawLater(this)
  }

  private read() {
    const last = this.records.at(-1)?.time ?? 0,
      { master } = this.data
    if (last <= Math.max(master.readNoteBook(this.noteKey) ?? 0, this.channel === PRIVATE ? 0 : this.came)) return
    master.writeNoteBook(this.noteKey, last)
    this.tell()
  }

  private showBadges() {
    const ui = this._ui as unknown as Record<string, { visible: boolean; text: string }>
    for (const [i, type] of TYPES.entries()) {
      const [dot, num] = type === PRIVATE ? ['dotPrivate', 'dotPrivateNum'] : [`dotItem${i}`, `dotItemNum${i}`],
        unread = type === PRIVATE ? this.unreadPrivate : this.unreadOf(NOTEPRE + type, ChatChannel.allChatData[type] ?? [])
      ui[dot].visible = unread > 0
      ui[num].text = `${Math.min(unread, MOST_UNREAD)}`
    }
  }

  private showHeads() {
    const talks = [...ChatChannel.privateChatData.values()]
    // who is a friend is told anew when he has changed his name or head
    const friends = new Map(FriendStore.getFriendData().list.map(({ it }) => [it._idHex, partnerOf(it)]))
    const heads = talks.map(({ partner, list }) => ({
      partner: friends.get(partner.id) ?? partner,
      unread: this.unreadOf(NOTEPRE + partner.id, list),
      isChosen: partner.id === this.partnerId,
    }))
    this._ui.headList.array = [...heads, { unread: 0, isChosen: false }]
  }

  private choose(idHex: string) {
    this.awaited = undefined
    this.partnerId = idHex
    Screens.drawLater(this)
  }

  /** What is typed waits where it was typed: it is for nobody else. */
  private showDraft() {
    const { noteKey, typedAt, drafts } = this
    if (noteKey === typedAt) return
    // whoever is typing goes on only when he has seen for whom
    this._ui.inputText.close()
    drafts.set(typedAt, this.typed)
    this.typedAt = noteKey
    this.type(drafts.get(noteKey))
  }

  private get typed(): Draft {
    const { propData, equData } = ChatLinkUtil
    return { text: this._ui.inputText.text, propData, equData }
  }

  /** Fills the field, also while the player is typing there; with nothing it is empty. */
  private type({ text = '', propData, equData }: Partial<Draft> = {}) {
    Object.assign(ChatLinkUtil, { propData, equData })
    this._ui.inputText.enter(text)
  }

  /** His conversation comes first. */
  private meet(talk: Conversation) {
    const { id } = talk.partner
    ChatChannel.privateChatData = new Map([[id, talk], ...ChatChannel.privateChatData])
    this.choose(id)
  }

  /** A picked item takes the place of the one picked before; faces go to the end. False where there is no room for it. */
  private putIn(token: string): boolean {
    const { inputText } = this._ui,
      { propStr, propReg, equStr, equReg } = ChatLinkUtil,
      old = token === propStr ? propReg : token === equStr ? equReg : /$^/,
      shown = ChatLinkUtil.getShowStr(inputText.text.replace(old, '') + token),
      fits = [...shown].length <= inputText.maxChars
    if (fits) inputText.enter(shown)
    else Managers.noticeMan.showNotice('输入内容过长')
    return fits
  }

  private send() {
    const { inputText } = this._ui,
      text = ChatLinkUtil.getSendStr(masked(`${inputText.text}`.trim())),
      { channel, talk } = this
    if (!text) return Managers.noticeMan.showNotice('请输入内容')
    if (!this.maySpeak(channel)) return
    this.unheard = { ...this.typed, time: this.data.serverTime, where: this.typedAt }
    if (channel !== PRIVATE) this.chatToServer(channel, text)
    else {
      if (!talk) return
      const { id: idHex, srvCode = '' } = talk.partner
      this.sendMsg(ChatMsg.CHAT_PRIVATEMSG_SEND, { idHex, srvCode, content: text })
    }
    this.type()
    ChatLinkMan.getIns().closeUI()
    this.column.toEnd()
  }

  private hearOwn(records: ChatRecord[]) {
    const { unheard, data } = this
    if (unheard && records.some(({ sender, time }) => sender.id === data.master.idHex && time > unheard.time - SLACK))
      this.unheard = undefined
  }

  /** What was typed there since comes first. */
  private typeAgain() {
    const { unheard, typedAt, drafts } = this
    this.unheard = undefined
    if (!unheard) return
    const isHere = unheard.where === typedAt
    if ((isHere ? this.typed : drafts.get(unheard.where))?.text) return
    if (isHere) this.type(unheard)
    else drafts.set(unheard.where, unheard)
  }

  /** Says why not, where the player is too young or in no guild. */
  private mayPost(channel: number): boolean {
    const { level = 0 } = TplMan.getTplInfo(TplName.CHAT_LEVEL, channel) ?? {},
      refusal =
        (this.data.master.level < level && `${level}级后可在此频道发言`) ||
        (channel === GUILD && !MyGuildStore.hasGuild() && '您还未加入仙盟')
    if (refusal) Managers.noticeMan.showNotice(refusal)
    return !refusal
  }

  /** The same for what the player types, which takes a pause before the next. Who may speak has spoken. */
  private maySpeak(channel: number): boolean {
    const { seconds = 0 } = TplMan.getTplInfo(TplName.CHAT_LEVEL, channel) ?? {},
      { serverTime } = this.data,
      wait = Math.ceil(((this.spoke[channel] ?? 0) + seconds * 1000 - serverTime) / 1000)
    if (!this.mayPost(channel)) return false
    if (wait > 0) Managers.noticeMan.showNotice(`发言太频繁，请${wait}秒后再试`)
    else this.spoke[channel] = serverTime
    return wait <= 0
  }
}

function keep(list: ChatRecord[], msg: ChatRecord) {
  list.push(msg)
  list.splice(0, list.length - MOST)
}

const partnerOf = ({ _idHex: id, profile, level, srv }: PlayerSummary): ChatSender => {
  const { name, city, headIcon, headFrame } = profile
  return { id, name, city, headIcon, headFrame, level, srvCode: srv.code, srvIndex: srv.index }
}

/** Stars in place of words that nobody wants to read. */
const masked = (text: string) =>
  (TplMan.getTplInfo(TplName.MASK_WORD) ?? []).reduce(
    (clean, { content }) => (content ? clean.replaceAll(content, '*'.repeat(content.length)) : clean),
    text,
  )
