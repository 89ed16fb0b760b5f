import { single } from '../frame/single'
import { TabPageMan } from '../frame/TabPageMan'
import { Managers } from './Managers'

/** Stands in the registry for a feature that is still to come: it opens nothing and says so. A hub may name it as a page, whose tab stays away. */
export class LaterMan extends TabPageMan {
  static readonly getIns = single(() => new LaterMan())
  /** For the events among them, whose buttons stay away until then. */
  readonly actOpen: boolean = false
  protected override taps = () => ({})

  /** For screens that others open on one of their tabs. */
  openTabUi(_tab: number): void {
    this.openUI()
  }

  override tabVisibleCheck(): boolean {
    return false
  }

  override checkOpen() {
    Managers.noticeMan.showNotice('功能尚未开放')
    return false
  }
}
