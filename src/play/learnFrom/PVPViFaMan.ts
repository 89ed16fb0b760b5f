/*
 * Shows a win or a defeat, and offers the damage figures, sharing and the replay. openOverUi hands
 * the battle script to the base class, and the buttons later read it back as this.play for the
 * battle's id and the two names.
 */
import type { Taps } from '../../frame/BaseMan'
import { single } from '../../frame/single'
import type { BattleScript, FightResult } from '../../protocol'
import { FightResultMan } from '../battle/FightResultMan'
import { ResultEffects } from '../battle/ResultEffects'
import { ChatChannel } from '../chat/ChatChannel'
import { ChatLinkUtil } from '../chat/ChatLinkUtil'
import { MyGuildStore } from '../guild/MyGuildStore'
import { Managers } from '../Managers'

const EFFECT_Y = 8

/** How a fight for practice ended, to be told and seen again. */
export class PVPViFaMan extends FightResultMan<'PVPViFa'> {
  static readonly getIns = single(() => new PVPViFaMan('PVPViFa'))

  openOverUi({ funcId, win }: FightResult, play: BattleScript, closed: () => void): void {
    this.begin(funcId, play, () => closed())
    const { boxWin1, boxWin2, boxWin3, boxWin4, boxFail } = this._ui
    if (win) ResultEffects.win([boxWin1, boxWin2, boxWin3, boxWin4])
    else ResultEffects.lose(boxFail, EFFECT_Y)
  }

  protected override taps(): Taps<'PVPViFa'> {
    return {
      btnHurt: () => this.showStatis(),
      btnChatShare: () => this.share(ChatChannel.TPYE_ZONE),
      btnGuildShare: () => {
        // Without a guild a notice is shown and nothing is sent to the chat.
        if (MyGuildStore.hasGuild()) this.share(ChatChannel.TPYE_GUILD)
        else Managers.noticeMan.showNotice('你当前没有仙盟')
      },
      btnVideo: () => {
        // The id is taken before closing, so the replay doesn't depend on what closing leaves in
        // play.
        const { _idHex } = this.play!
        this.closeUI()
        Managers.videoMan.getVideo(_idHex)
      },
    }
  }

  /**
   * The link's label joins both names, as in [AVSB] for players A and B. Success is announced only
   * if chatToServer returns true; otherwise this method says nothing.
   */
  private share(channel: number) {
    const { _idHex, a, b } = this.play!,
      link = ChatLinkUtil.getFightChat(_idHex, `[${a.ms.profile.name}VS${b.ms.profile.name}]`)
    if (Managers.chatMan.chatToServer(channel, `我分享了切磋战斗${link},请点击查看录像！`))
      Managers.noticeMan.showNotice('分享成功请到聊天室查看')
  }
}
