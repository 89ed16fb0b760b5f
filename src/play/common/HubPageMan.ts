import type { ScreenName } from '../../frame/BaseMan'
import { TabPageMan } from '../../frame/TabPageMan'
import { Managers } from '../Managers'

/** A page of a hub that belongs to a function. While that is closed, its tab is hidden, and who is led there hears why. */
export abstract class HubPageMan<S extends ScreenName = never> extends TabPageMan<S> {
  constructor(
    uiClass: S,
    readonly funcId: number,
  ) {
    super(uiClass)
  }

  override tabVisibleCheck(): boolean {
    return Managers.funcMan.checkFuncOpen(this.funcId, false)
  }

  override checkOpen(): boolean {
    return Managers.funcMan.checkFuncOpen(this.funcId)
  }
}
