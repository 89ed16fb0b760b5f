import type { ScreenName, Taps, ViewOf } from '../../frame/BaseMan'
import { type Page, TabContainerMan } from '../../frame/TabContainerMan'
import type { hub } from '../../ui/pieces'
import { Managers } from '../Managers'
import { RedDotMan } from '../redDot/RedDotMan'

/** The base of screens made with `hub`. */
export abstract class HubMan<S extends ScreenName> extends TabContainerMan<S> {
  /** For subclasses: the page behind each sign, and the red dot on it. Pages still to come may stand here. */
  protected abstract signs(): readonly (readonly [page: Page, dotId?: number])[]

  override checkOpen(): boolean {
    const isOpen = super.checkOpen()
    if (!isOpen) Managers.noticeMan.showNotice('活动已结束或暂未开启')
    return isOpen
  }

  /** Opens on the first page that waits for the player, unless that of last time does. */
  override openUI(): void {
    const last = this._ui && this.pages[this.tabMain.selectedIndex],
      waiting = this.signs().flatMap(([page, dotId]) => (dotId && RedDotMan.isOn(dotId) && page.tabVisibleCheck() ? page : []))
    if (!waiting.length || waiting.includes(last!)) super.openUI()
    else this.openPage(waiting[0])
  }

  protected override taps(): Taps<S> {
    return {} as Taps<S>
  }

  protected override get tabMain() {
    return this.fields.tabMain
  }

  protected override get ctnSub() {
    return this.fields.ctnSub
  }

  protected override regSubMans() {
    for (const [i, [page]] of this.signs().entries()) this.regSubMan(page, i)
  }

  protected override initUI() {
    this.setLayer(0)
    for (const [i, [, dotId]] of this.signs().entries())
      if (dotId) RedDotMan.regDot(dotId, this.tabMain.getChildByName(`item${i}`)!.getChildByName('dot')!)
  }

  private get fields() {
    return this._ui as unknown as ViewOf<ReturnType<typeof hub<[]>>>
  }
}
