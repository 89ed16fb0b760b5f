/*
 * Draws one partner of a private chat with head, name, level and unread count, or an add button
 * when there is no partner. The close button shows on the chosen partner and asks the chat manager
 * to delete whoever is in dataSource at the time of the tap.
 */
import type { TapEvent } from '../../engine'
import type { ChatSender } from '../../protocol'
import { BaseCell } from '../common/BaseCell'
import { PlayerHead } from '../friend/PlayerHead'
import { Managers } from '../Managers'

/** Somebody with whom the player talks; without a partner it leads to more of them. */
export interface PrivateHead {
  partner?: ChatSender
  unread: number
  isChosen: boolean
}

export class ChatPrivateHead extends BaseCell<PrivateHead> {
  override built(): void {
    this.part('btnClose')!.on('click', this, (event: TapEvent) => {
      event.stop()
      // A partner is certain here, since fill shows btnClose only when there is one.
      Managers.chatMan.askDelete(this.dataSource.partner!)
    })
  }

  protected override fill({ partner, unread, isChosen }: PrivateHead): void {
    const isSomebody = !!partner,
      head = this.part('head')!
    head.visible = isSomebody
    if (partner) PlayerHead.addPlayerHead({ profile: partner as never }, head)
    this.set('btnAdd', { visible: !isSomebody })
    this.set('playerName', { text: partner?.name ?? '找好友' })
    this.set('levelBack', { visible: isSomebody })
    this.set('levelNum', { text: `${partner?.level ?? ''}` })
    this.set('imgMask', { visible: isChosen })
    this.set('dotBack', { visible: unread > 0 })
    // The number stops at 99, so 120 unread messages read as 99.
    this.set('dotNum', { text: `${Math.min(unread, 99)}` })
    this.set('btnClose', { visible: isSomebody && isChosen })
  }
}
