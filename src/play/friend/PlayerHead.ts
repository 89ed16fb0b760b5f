import { Image, Label, Sprite } from '../../engine'
import { GameData } from '../../frame/GameData'
import { ResMan } from '../../frame/ResMan'
import { ResType } from '../../frame/ResType'
import { TplMan } from '../../frame/tpl/TplMan'
import type { PlayerSummary } from '../../protocol'
import { TplName } from '../../protocol/tables'
import { ScaleClick } from '../../uiScript/ScaleClick'
import { FriendDataMan } from './FriendDataMan'
import { PlayerData } from './PlayerData'

/** What a head needs to know of its player; some lists tell no more. */
type Player = Pick<PlayerSummary, 'profile'> & Partial<PlayerSummary>

/** The size in which a head is drawn, and that of the face in its frame. */
const SIZE = 120,
  FACE = 102
/** Everybody has this frame. */
const PLAIN_FRAME = 30001

const lookOf = ({ _idHex, profile: { headIcon, headFrame }, level }: Player) => [_idHex, headIcon, headFrame, level].join()

/** A player's head in its frame, with his level. A tap opens his card. */
export class PlayerHead extends Sprite {
  private readonly look: string

  constructor(private player: Player) {
    super()
    const { headIcon = 0, headFrame = 0 } = player.profile,
      head = TplMan.getTplInfo(TplName.HEAD, headIcon),
      frame = TplMan.getTplInfo(TplName.HEAD_FRAME, headFrame)
    this.look = lookOf(player)
    this.size(SIZE, SIZE).on('click', this, this.showCard)
    const face = head ? ResMan.getUrl(ResType.IMAGE_ICON, `head${head.icon}`) : ResMan.getUrl(ResType.IMAGE_BASEUI, 'head_Video.png')
    this.addChild(new Image(face)).size(FACE, FACE).apply({ centerX: 0, centerY: 0 })
    this.addChild(new Image(ResMan.getUrl(ResType.IMAGE_ICON, `headbox${frame?.icon ?? PLAIN_FRAME}`))).size(SIZE, SIZE)
    if (player.level) this.showLevel(player.level)
    new ScaleClick().attach(this)
  }

  /** How lists name him. */
  get playerData(): { name: string; zoneIndexName: string } {
    return PlayerData.getTmpPlayerData(this.player)
  }

  /** Puts a player's head into a box, in place of the one before. His own stays while it looks the same, since a finger may be on it. */
  static addPlayerHead(player: Player, box: Sprite): PlayerHead {
    const old = box.children.find(child => child instanceof PlayerHead)
    if (old?.look === lookOf(player)) return Object.assign(old, { player })
    old?.dispose()
    const head = box.addChild(new PlayerHead(player)),
      scale = Math.min(box.width, box.height) / SIZE
    return head.scale(scale, scale).pos((box.width - SIZE * scale) / 2, (box.height - SIZE * scale) / 2)
  }

  static addMyPlayerHead(box: Sprite): PlayerHead {
    const { idHex, profile, level } = GameData.getIns().master,
      { zoneIndex, zoneCode } = GameData.getIns()
    return PlayerHead.addPlayerHead({ _idHex: idHex, profile, level, srv: { code: zoneCode, index: zoneIndex } }, box)
  }

  private showLevel(level: number) {
    const sign = this.addChild(new Image(ResMan.getUrl(ResType.IMAGE_BASEUI, 'activity_icon.png')))
    sign.apply({ width: 48, height: 50, right: -8, bottom: -8 })
    sign.addChild(new Label(level)).apply({ fontSize: 23, color: '#fffdf1', stroke: 5, strokeColor: '#5a3512', centerX: 0, centerY: 0 })
  }

  private showCard() {
    FriendDataMan.showNeighbour(this.player)
  }
}
