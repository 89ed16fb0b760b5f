/*
 * Edits the guild's text and shows its length against the limit. Opening loads the present text
 * and counts it, typing counts again, and the sure button hands change the new text with the
 * request that sends it.
 */
import type { Taps } from '../../frame/PopupMan'
import { single } from '../../frame/single'
import { GUILD_INFO, GuildMsg } from '../../protocol'
import { GuildEditMan } from './GuildEditMan'
import { MyGuildStore } from './MyGuildStore'

/** Writes the guild's manifesto. */
export class GuildManifestoMan extends GuildEditMan<'GuildManifesto'> {
  static readonly getIns = single(() => new GuildManifestoMan('GuildManifesto'))

  protected override taps(): Taps<'GuildManifesto'> {
    return {
      btnSure: () => {
        const info = this._ui.inputText.text
        this.change({ info }, () => this.sendMsg(GuildMsg.GUILD_EDIT_INFO_ASK, { info }))
      },
    }
  }

  protected override initUI() {
    this._ui.inputText.on('input', this, this.count)
  }

  protected override afterOpen() {
    super.afterOpen()
    this._ui.inputText.text = MyGuildStore.getMyGuildData()!.info
    this.count()
  }

  private count() {
    // Spreading counts code points: an emoji that takes two UTF-16 units counts as 1, not 2.
    this._ui.numTip.text = `${[...this._ui.inputText.text].length}/${GUILD_INFO}`
  }
}
