import type { ScreenName } from '../../frame/PopupMan'
import type { MyGuild } from '../../protocol'
import { GuildPopMan } from './GuildPopMan'
import { MyGuildStore } from './MyGuildStore'

/** The base of popups in which a leader changes something of his guild. They close when it is so: what is refused isn't lost. */
export abstract class GuildEditMan<S extends ScreenName> extends GuildPopMan<S> {
  private wanted?: Partial<MyGuild>

  /** Asks for what the guild shall have, unless it has that already. */
  protected change(wanted: Partial<MyGuild>, ask: () => void): void {
    this.wanted = wanted
    if (this.isSo(wanted)) this.closeUI()
    else ask()
  }

  protected override afterOpen() {
    this.wanted = undefined
  }

  override draw() {
    if (this.wanted && this.isSo(this.wanted)) this.closeUI()
  }

  private isSo(wanted: Partial<MyGuild>): boolean {
    const guild = MyGuildStore.getMyGuildData()
    return Object.entries(wanted).every(([key, value]) => guild?.[key as keyof MyGuild] === value)
  }
}
