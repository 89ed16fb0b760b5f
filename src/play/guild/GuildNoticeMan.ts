/*
 * Shows the guild's logs of one kind and keeps the moment when they were last read. The chosen box
 * gives the kind, draw filters the store's logs by it, and tell turns each into a line of HTML.
 */
import { escapeHtml } from '../../engine'
import { DataMan } from '../../frame/DataMan'
import type { Taps } from '../../frame/PopupMan'
import { Screens } from '../../frame/Screens'
import { single } from '../../frame/single'
import { TplMan } from '../../frame/tpl/TplMan'
import { StrUtil } from '../../frame/util/StrUtil'
import { TimeUtil } from '../../frame/util/TimeUtil'
import type { GuildLog } from '../../protocol'
import { TplName } from '../../protocol/tables'
import { GuildMemberMan } from './GuildMemberMan'
import { GuildPopMan } from './GuildPopMan'
import { MyGuildStore } from './MyGuildStore'

/** What has happened in the guild: donations, or its boss. */
export class GuildNoticeMan extends GuildPopMan<'GuildNotice'> {
  static readonly getIns = single(() => new GuildNoticeMan('GuildNotice'))

  protected override taps(): Taps<'GuildNotice'> {
    // The index of the box serves twice: as the type of the logs, and as the duty that showIdle
    // takes, 0 for donations and 1 for fights.
    return { btnDeatil: () => GuildMemberMan.getIns().showIdle(this._ui.checkBoxs.chosen[0]) }
  }

  protected override initUI() {
    const { checkBoxs } = this._ui
    checkBoxs.isSingle = true
    checkBoxs.on('click', this, this.showTop)
  }

  protected override afterOpen() {
    this._ui.checkBoxs.chosen = [0]
    this.noteRead()
  }
  /**
   * Noted again on closing, so that logs which came in while the popup was open count as read too.
   */
  protected override afterClose() {
    this.noteRead()
  }

  override draw() {
    const { checkBoxs, logsBox, noAnythingBox } = this._ui,
      [type] = checkBoxs.chosen,
      logs = MyGuildStore.logs.filter(({ id }) => TplMan.getTplInfo(TplName.GUILD_LOGS, id)?.type === type)
    logsBox.innerHTML = logs.map(tell).join('<br>')
    noAnythingBox.visible = !logs.length
  }

  /** The other kind was chosen. */
  private showTop() {
    this._ui.logsPan.scroller.value = 0
    Screens.drawLater(this)
  }

  private noteRead() {
    this.data.master.writeNoteBook(MyGuildStore.GUILDREADTIME, Math.floor(TimeUtil.getTimeStamp()))
    DataMan.dataChanged()
  }
}

/** The names of players stand in the finished text: whatever they hold, it is only read. */
function tell({ id, time, args }: GuildLog): string {
  // The template becomes HTML before the arguments go in, and they are escaped: a player called
  // <b>乙 appears as &lt;b&gt;乙, while the template keeps its own markup.
  const text = StrUtil.str2Html(TplMan.getTplInfo(TplName.GUILD_LOGS, id)!.text),
    moment = TimeUtil.getTimeStmapStr(time, '[MM]-[DD] [hh]:[mm]')
  return `${moment} ${StrUtil.replaceDS(text, args.map(escapeHtml))}`
}
