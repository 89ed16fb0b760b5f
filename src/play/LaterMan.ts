import { BaseMan } from '../frame/BaseMan'
import { Managers } from './Managers'

/** Stands in the registry for a feature that is still to come: it opens nothing and says so. */
export class LaterMan extends BaseMan {
  private static _ins?: LaterMan
  /** For the events among them, whose buttons stay away until then. */
  readonly actOpen: boolean = false
  protected override taps = () => ({})

  static getIns(): LaterMan {
    return (LaterMan._ins ??= new LaterMan())
  }

  /** For screens that others open on one of their tabs. */
  openTabUi(_tab: number): void {
    this.openUI()
  }

  override checkOpen() {
    Managers.noticeMan.showNotice('功能尚未开放')
    return false
  }
}
