import { clock, Image, Label, Sprite } from '../../engine'
import { PopupMan, type Hears, type Taps } from '../../frame/PopupMan'
import { GameCmd } from '../../frame/GameCmd'
import { LogicModule } from '../../frame/LogicModule'
import { Waits } from '../../frame/net/Waits'
import { Screens } from '../../frame/Screens'
import { StrUtil } from '../../frame/util/StrUtil'
import { MasterMsg } from '../../protocol'

const COME = 120,
  FADE = 400
/** Ms for which a notice can be read: at least, and for each of its characters. */
const STAY = 1400,
  READ = 100
/** From the stage's upper edge to the newest notice, as a share of its height. */
const PLACE = 0.4
/** Below the top bar. */
const TROUBLE_TOP = 120
/** Characters that can be read while a notice floats. */
const LONGEST = 60
/** Px in a line of a notice. */
const WIDEST = 600
const GAP = 8,
  MOST = 4
/** The highest text that shows without scrolling, and what the paper needs besides. */
const HIGHEST = 620,
  FRAME = 282

/** Short notices float over everything and go by themselves; a new one pushes the older ones up. Long ones have a screen to be read on. */
export class NoticeMan extends PopupMan<'Notice'> {
  private shown: Sprite[] = []
  /** Stays as long as the network keeps the player waiting. */
  private trouble?: Sprite
  /** Long texts, the one that is being read first. What the server repeats meanwhile is there already. */
  private readonly unread = new Set<string>()

  constructor() {
    super('Notice')
  }

  showNotice(text: string): void {
    const notice = makeNotice(text)
    notice.apply({ centerX: 0, y: Screens.notices.height * PLACE })
    for (const older of this.shown) older.y -= notice.height + GAP
    this.shown.push(Screens.notices.addChild(notice))
    if (this.shown.length > MOST) this.drop(this.shown[0])
    clock.once(Math.max(STAY, text.length * READ), notice, () => clock.tween(notice, { alpha: 0 }, FADE, () => this.drop(notice)))
  }

  /** Shows what the server has to say: as a notice, or on the screen if it is too long for one. */
  announce(text: string): void {
    if (text.length > LONGEST) this.unread.add(text)
    else this.showNotice(text)
    if (!this.isOpen) this.readOn()
  }

  protected override taps(): Taps<'Notice'> {
    return { btnSure: () => this.closeUI() }
  }

  protected override afterClose() {
    const [text] = this.unread
    this.unread.delete(text)
    clock.nextFrame(this, this.readOn)
  }

  /** A lost connection is told of until all data are back: nothing can be paid before. */
  protected override hears(): Hears {
    return {
      [GameCmd.SOCKET_CLOSE]: comesBack => this.showTrouble(comesBack && '网络连接已断开，正在重新连接...'),
      [GameCmd.SOCKET_CONNECTED]: () => this.showTrouble(false),
      [MasterMsg.INIT_COMPLETE_REC]: () => this.showTrouble(false),
      [GameCmd.NET_SLOW]: isSlow => (isSlow || !LogicModule.connection?.isBehind) && this.showTrouble(isSlow && Waits.TEXT),
    }
  }

  private showTrouble(text: string | false) {
    this.trouble?.dispose()
    this.trouble = text ? Screens.notices.addChild(makeNotice(text)) : undefined
    this.trouble?.apply({ centerX: 0, top: TROUBLE_TOP })
  }

  private readOn() {
    const [text] = this.unread
    if (!text) return
    this.openUI()
    const { htmlNotice, panelNotice } = this._ui
    htmlNotice.innerHTML = StrUtil.str2Html(text)
    panelNotice.height = Math.min(HIGHEST, htmlNotice.textHeight)
    panelNotice.scroller.value = 0
    this._ui.height = panelNotice.height + FRAME
  }

  private drop(notice: Sprite) {
    this.shown = this.shown.filter(n => n !== notice)
    clock.clearAll(notice)
    clock.stopTween(notice)
    notice.dispose()
  }
}

function makeNotice(text: string): Sprite {
  const notice = new Sprite(),
    label = new Label(text),
    line = label.textWidth * 1.1
  // what fits isn't broken: the game's own font, which may come later, is a little wider
  label.apply({ color: '#fff6e1', fontSize: 26, align: 'center', width: Math.min(WIDEST, line), wordWrap: line > WIDEST })
  const width = label.width + 100,
    height = label.textHeight + 28
  notice.addChild(new Image('img/baseUI/toast.png')).size(width, height)
  notice.addChild(label).pos(50, 14)
  clock.tween<Sprite>(notice.apply({ width, height, mouseEnabled: false, alpha: 0 }), { alpha: 1 }, COME)
  return notice
}
