/*
 * Shows one server with its foldable roles and turns taps into calls of the two handlers that its
 * item carries. Whether the roles show is not kept here but comes with the item, so whoever owns
 * the items has to change expand and fill the cell anew.
 */
import type { List, TapEvent } from '../../engine'
import type { MasterEntry } from '../../protocol'
import { BaseCell } from '../common/BaseCell'
import { type ServerEntry, signOf } from './servers'

export interface ServerItem {
  srvInfo: ServerEntry
  /** Its roles show below it. */
  expand: boolean
  /** Height of the cell. */
  size: number
  expandHandler: () => void
  selectHandler: (server: ServerEntry, masterIdHex?: string) => void
}

/** A server, which a tap chooses. The arrow unfolds its roles; a tap on one of them chooses both. */
export class LoginServerCell extends BaseCell<ServerItem> {
  private listRole!: List<MasterEntry>

  override built(): void {
    this.listRole = this.part<List<MasterEntry>>('listRole')!
    this.listRole.clickHandler = role => this.choose(role)
    this.part('boxSrv')!.on('click', this, this.tapServer)
  }

  protected override fill({ srvInfo, expand }: ServerItem): void {
    const { index, name, recommend, roleList } = srvInfo
    this.set('labIndex', { text: `${index}区` })
    this.set('labName', { text: name })
    this.set('imgRec', { visible: recommend })
    this.set('imgState', { skin: signOf(srvInfo) })
    this.set('showRole', { visible: !!roleList, rotation: expand ? 180 : 0 })
    // A server without roles has no roleList, so undefined can arrive here even when it is
    // expanded.
    this.listRole.array = expand ? roleList : []
  }

  private tapServer({ target }: TapEvent) {
    // The listener sits on the whole box, so the target tells the arrow apart; unfolding must not
    // choose the server too.
    if (this.part('showRole')!.contains(target)) this._dataSource.expandHandler()
    else this.choose()
  }

  private choose(role?: MasterEntry) {
    this._dataSource.selectHandler(this._dataSource.srvInfo, role?.masterIdHex)
  }
}
