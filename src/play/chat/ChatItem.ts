/*
 * Draws one chat message as a head, a name, sometimes a city, and a bubble fitted to the text.
 * setInfo fills it from a record: the bubble is measured from the words, and arrange then places
 * the parts, mirrored for the player's own. showHead can run again by itself, so a column
 * refreshes heads without laying out the rest. Taps on the head lead to the sender, taps on links
 * to followLink.
 */
import { HtmlText, Image, Label, Sprite } from '../../engine'
import { GameData } from '../../frame/GameData'
import { ResMan } from '../../frame/ResMan'
import { ResType } from '../../frame/ResType'
import { TplMan } from '../../frame/tpl/TplMan'
import { StrUtil } from '../../frame/util/StrUtil'
import type { ChatRecord } from '../../protocol'
import { TplName } from '../../protocol/tables'
import { FriendDataMan } from '../friend/FriendDataMan'
import { PlayerData } from '../friend/PlayerData'
import { ChatChannel } from './ChatChannel'
import { followLink } from './followLink'

const HEAD = 86,
  FACE = 0.88,
  PLAIN_FRAME = 30001
/** The upper edge of the bubble, its least height, and by how much it is larger than its text. */
const TOP = 45,
  LEAST = 52,
  MORE = { width: 25, height: 14 }
/** From a bubble to the next message. */
const GAP = 15

/** A message: who says it, and a bubble with the words. One's own stand on the right. */
export class ChatItem extends Sprite {
  static readonly DEFAULTHTMLTYPE = 2210
  static readonly ITEMWIDTH = 616
  static readonly BACKX = 116
  static readonly PLAYERHEADX = 10
  static readonly PLAYERNAMEX = 126
  static readonly PLAYERCITYX = 280
  static readonly MSGX = 135

  private readonly back = this.addChild(new Image('img/chat/bg_chat.png'))
  private readonly head = this.addChild(new Sprite().size(HEAD, HEAD))
  private readonly face = this.head.addChild(new Image())
  private readonly frame = this.head.addChild(new Image())
  private readonly playerName = this.addChild(new Label().apply({ y: 10, fontSize: 22, color: '#785d41' }))
  private readonly city = this.addChild(new Label().apply({ y: 10, fontSize: 22, color: '#a08a6a' }))
  private readonly words = this.addChild(new HtmlText().apply({ width: 400, fontSize: 24, leading: 4 }))
  /**
   * Unset until setInfo; isOwn and all that uses it need it.
   */
  private msg!: ChatRecord

  constructor() {
    super()
    this.back.sizeGrid = '30,10,10,20'
    this.face.size(HEAD * FACE, HEAD * FACE).apply({ centerX: 0, centerY: 0 })
    this.frame.size(HEAD, HEAD).apply({ centerX: 0, centerY: 0 })
    this.head.apply({ mouseEnabled: true }).on('click', this, this.onHead)
    this.words.on('link', this, this.onLink)
  }

  /** What it takes of a column. */
  getShowHei(): number {
    // The shortest message takes 45 + 52 + 15 = 112.
    return this.back.y + this.back.height + GAP
  }

  setInfo(msg: ChatRecord, channel: number): void {
    const { sender, content } = msg,
      { back, words, playerName, city } = this
    // Kept first, because showHead and arrange ask isOwn, which reads it.
    this.msg = msg
    words.innerHTML = StrUtil.str2Html(content, ChatItem.DEFAULTHTMLTYPE, 'chat')
    // Measured only after innerHTML is set, as the bubble's size follows from the text.
    const { textWidth, textHeight } = words,
      height = Math.max(LEAST, textHeight + MORE.height)
    back.size(textWidth + MORE.width, height).y = TOP
    // Text 30 high gets the least bubble and is centred: 45 + (52 - 30) / 2 = 56. Text 60 high
    // gets a bubble of 74 and starts at 52, leaving 7 above and below.
    words.y = height === LEAST ? TOP + (LEAST - textHeight) / 2 : TOP + 7
    const place = TplMan.getTplInfo(TplName.CITY, sender.city)?.name
    city.visible = channel === ChatChannel.TPYE_PROVINCE && !!place
    city.text = `(${place})`
    playerName.text = (channel === ChatChannel.TPYE_CROSS ? `${PlayerData.getZoneIndexName(sender.srvIndex)}   ` : '') + sender.name
    this.showHead()
    this.arrange(textWidth)
  }

  /** One's own is the one that the player wears now. */
  showHead(): void {
    const { headIcon, headFrame = 0 } = this.isOwn ? GameData.getIns().master.profile : this.msg.sender,
      head = TplMan.getTplInfo(TplName.HEAD, headIcon),
      frame = TplMan.getTplInfo(TplName.HEAD_FRAME, headFrame)
    this.face.skin = head ? ResMan.getUrl(ResType.IMAGE_ICON, `head${head.icon}`) : ''
    this.frame.skin = ResMan.getUrl(ResType.IMAGE_ICON, `headbox${frame?.icon ?? PLAIN_FRAME}`)
  }

  private get isOwn(): boolean {
    return this.msg.sender.id === GameData.getIns().master.idHex
  }

  private arrange(textWidth: number) {
    const { back, head, playerName, city, words, isOwn } = this,
      { ITEMWIDTH, BACKX, PLAYERHEADX, PLAYERNAMEX, PLAYERCITYX, MSGX } = ChatItem,
      at = (x: number, width: number) => (isOwn ? ITEMWIDTH - x - width : x)
    head.x = at(PLAYERHEADX, head.width)
    playerName.x = at(PLAYERNAMEX, playerName.width)
    city.x = at(PLAYERCITYX, city.width)
    // By the width of the text, not the 400 of the field, or short words of one's own would stand
    // too far left.
    words.x = at(MSGX, textWidth)
    back.scaleX = isOwn ? -1 : 1
    // Width 0, because the flipped bubble extends to the left of its x.
    back.x = at(BACKX, 0)
  }

  private onHead() {
    const { id, srvCode } = this.msg.sender
    if (!this.isOwn && srvCode) FriendDataMan.getIns().showIdHexZoneCode(id, srvCode)
  }

  private onLink(payload: string) {
    followLink(payload)
  }
}
