import { BaseMan, type ScreenName } from '../../frame/BaseMan'
import { Managers } from '../Managers'
import { MyGuildStore } from './MyGuildStore'

/** The base of the popups that only members of a guild can open. They close when the player has lost it. */
export abstract class GuildPopMan<S extends ScreenName = never> extends BaseMan<S> {
  override checkOpen() {
    if (!MyGuildStore.hasGuild()) Managers.noticeMan.showNotice('你还没有仙盟')
    return MyGuildStore.hasGuild()
  }

  protected override initUI() {
    this.setLayer(1, 1, 1, 1)
  }
}
