import { PopupMan, type ScreenName } from '../../frame/PopupMan'
import { Managers } from '../Managers'
import { MyGuildStore } from './MyGuildStore'

/** The base of the popups that only members of a guild can open. They close when the player has lost it. */
export abstract class GuildPopMan<S extends ScreenName = never> extends PopupMan<S> {
  override checkOpen() {
    if (!MyGuildStore.hasGuild()) Managers.noticeMan.showNotice('你还没有仙盟')
    return MyGuildStore.hasGuild()
  }
}
