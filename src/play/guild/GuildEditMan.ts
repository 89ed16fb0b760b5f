import type { ScreenName } from '../../frame/PopupMan'
import { Screens } from '../../frame/Screens'
import type { MyGuild } from '../../protocol'
import { GuildPopMan } from './GuildPopMan'
import { MyGuildStore } from './MyGuildStore'

/** The base of popups in which a leader changes something of his guild. They close when it is so: what is refused isn't lost. */
export abstract class GuildEditMan<S extends ScreenName> extends GuildPopMan<S> {
  private wanted?: Partial<MyGuild>

  /** Tells what the guild will have when the request is granted. */
  protected wait(wanted: Partial<MyGuild>): void {
    this.wanted = wanted
    Screens.drawLater(this)
  }

  protected override afterOpen() {
    this.wanted = undefined
  }

  override draw() {
    const guild = MyGuildStore.getMyGuildData()
    if (this.wanted && Object.entries(this.wanted).every(([key, value]) => guild?.[key as keyof MyGuild] === value)) this.closeUI()
  }
}
