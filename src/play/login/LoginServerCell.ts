import type { List, Sprite, TapEvent } from '../../engine'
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
  private row!: Sprite
  private listRole!: List<MasterEntry>

  override built(): void {
    this.row = this.getChildByName('boxSrv')!
    this.listRole = this.getChildByName<List<MasterEntry>>('listRole')!
    this.row.on('click', this, this.tapServer)
    this.listRole.mouseHandler = (event, index) => event.type === 'click' && this.choose(this.listRole.array![index])
  }

  protected override fill({ srvInfo, expand }: ServerItem): void {
    const { index, name, recommend, roleList } = srvInfo
    const parts = {
      labIndex: { text: `${index}区` },
      labName: { text: name },
      imgRec: { visible: recommend },
      imgState: { skin: signOf(srvInfo) },
      showRole: { visible: !!roleList, rotation: expand ? 180 : 0 },
    }
    for (const [part, props] of Object.entries(parts)) this.row.getChildByName(part)?.apply(props)
    this.listRole.array = expand ? roleList : []
  }

  private tapServer({ target }: TapEvent) {
    if (this.row.getChildByName('showRole')!.contains(target)) this._dataSource.expandHandler()
    else this.choose()
  }

  private choose(role?: MasterEntry) {
    this._dataSource.selectHandler(this._dataSource.srvInfo, role?.masterIdHex)
  }
}
