/*
 * Shows two prayer logs side by side in one popup, the player's own and the server's. Opening
 * sends a request, and the reply's two lists are stored on the manager. Drawing passes both
 * through the same writer, one line per prayer with its time and find.
 */
import type { HtmlText, Panel } from '../../engine'
import { PopupMan, type Hears } from '../../frame/PopupMan'
import { single } from '../../frame/single'
import { TimeUtil } from '../../frame/util/TimeUtil'
import { MingGePrayMsg, type Prayer } from '../../protocol'
import { tellFind } from '../common/tellFind'

/** What the player and others have found by praying. */
export class DestinyRecordMan extends PopupMan<'DestinyRecord'> {
  static readonly getIns = single(() => new DestinyRecordMan('DestinyRecord'))
  /** Nothing until the server has told them. */
  private own?: Prayer[]
  private server?: Prayer[]
  protected override taps = () => ({})

  protected override hears(): Hears {
    return { [MingGePrayMsg.SERVER_LOG_REC]: ({ own, server }) => Object.assign(this, { own, server }) }
  }

  protected override afterOpen() {
    this.sendMsg(MingGePrayMsg.SERVER_LOG_REQ)
  }

  override draw() {
    const { htmlLogP, panLogP, noneP, htmlLogS, panLogS, noneS } = this._ui
    write(this.own, htmlLogP, panLogP)
    write(this.server, htmlLogS, panLogS)
    // Before a reply `own` is undefined, and `undefined === 0` is false, so the empty note appears
    // only for a list that has arrived without entries.
    noneP.visible = this.own?.length === 0
    noneS.visible = this.server?.length === 0
  }
}

/**
 * A list not told yet counts as empty, which clears the text.
 */
function write(prayers: Prayer[] = [], text: HtmlText, panel: Panel) {
  const lines = prayers.map(prayer => `${TimeUtil.getTimeStmapStr(prayer.time, '[MM]-[DD] [hh]:[mm]')} ${tellFind(prayer)}`)
  text.innerHTML = lines.join('<br>')
  panel.refresh()
}
