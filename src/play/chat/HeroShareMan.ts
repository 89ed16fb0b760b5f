/*
 * Shares a hero in two steps. A tap on a channel asks the server to display the hero, and the
 * displayIdHex of its answer becomes a link in a chat message. The hero's id, its name and the
 * channel are kept in fields between request and answer, so show must come before share.
 */
import { stage, type TapEvent } from '../../engine'
import { BaseMan, type Hears, type Taps } from '../../frame/BaseMan'
import type { HeroData } from '../../frame/data/HeroData'
import { ScreenAdapter } from '../../frame/ScreenAdapter'
import { single } from '../../frame/single'
import { HeroMsg } from '../../protocol'
import { FuncId } from '../../protocol/FuncId'
import { MyGuildStore } from '../guild/MyGuildStore'
import { Managers } from '../Managers'
import { ChatChannel } from './ChatChannel'
import { ChatLinkUtil } from './ChatLinkUtil'

/** Ms from one share to the next, whatever hero and channel it is. */
const PAUSE = 30_000

/** Shows a hero to the others in the chat: a choice of channels at the finger. */
export class HeroShareMan extends BaseMan<'HeroShare'> {
  static readonly getIns = single(() => new HeroShareMan('HeroShare'))
  private heroIdHex?: string
  private heroName = ''
  private channel = 0
  private lastShareTime?: number

  /** Opens above a point of the stage. */
  show(hero: HeroData | undefined, x: number, y: number): void {
    if (!hero || !Managers.funcMan.checkFuncOpen(FuncId.CHAT)) return
    this.heroIdHex = hero.idHex
    this.heroName = hero.baseTpl.name
    this.openUI()
    const place = ScreenAdapter.getPointInLayer(1, x, y)
    // Shifts the window left and up from the point: 400, 600 in the layer gives 240, 450.
    this._ui.pos(place.x - 160, place.y - 150)
  }

  protected override hears(): Hears {
    return {
      [HeroMsg.HERO_DISPLAY_REC]: ({ heroIdHex, displayIdHex }) => {
        // While the answer is on its way, show may have replaced the hero; its name would then be
        // joined to another hero's link.
        if (heroIdHex !== this.heroIdHex) return
        const text = `看看我这个${ChatLinkUtil.getHeroChat(displayIdHex, `[${this.heroName}]`)}如何？点击英雄名查看`
        if (Managers.chatMan.chatToServer(this.channel, text)) Managers.noticeMan.showNotice('分享成功，请到聊天室查看')
      },
    }
  }

  protected override taps(): Taps<'HeroShare'> {
    return {
      btn2World: () => this.share(ChatChannel.TPYE_ZONE),
      btn2Guild: () => {
        if (MyGuildStore.hasGuild()) this.share(ChatChannel.TPYE_GUILD)
        else Managers.noticeMan.showNotice('您还未加入仙盟')
      },
    }
  }

  protected override initUI() {
    this.setLayer(1)
    // Keeps presses inside the window from reaching the stage, where afterOpen has them close it.
    this._ui.on('press', null, (event: TapEvent) => event.stop())
  }

  protected override afterOpen() {
    stage.on('press', this, this.closeUI)
  }

  protected override afterClose() {
    // Takes the same event, caller and method as in afterOpen, or the listener would stay on the
    // stage.
    stage.off('press', this, this.closeUI)
  }

  private share(channel: number) {
    const now = Date.now(),
      wait = Math.ceil(((this.lastShareTime ?? -Infinity) + PAUSE - now) / 1000)
    this.closeUI()
    if (wait > 0) return Managers.noticeMan.showNotice(`分享太频繁，请${wait}秒后再试`)
    this.channel = channel
    // The pause starts only if the request went out, so a failed one can be repeated at once.
    if (this.sendMsg(HeroMsg.HERO_DISPLAY_REQ, { heroIdHex: this.heroIdHex! })) this.lastShareTime = now
  }
}
