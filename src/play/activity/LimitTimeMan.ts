import { build } from '../../engine'
import type { Page } from '../../frame/TabContainerMan'
import { TplMan } from '../../frame/tpl/TplMan'
import { TplName } from '../../protocol/tables'
import { hubSign } from '../../ui/pieces'
import { HubMan } from '../common/HubMan'
import { Managers } from '../Managers'
import { TopBtnId } from '../mainCity/TopBtnId'

/** Holds the pages of events. They join it by themselves, each with its sign. */
export class LimitTimeMan extends HubMan<'LimitTime'> {
  private readonly members = new Map<Page, { picture: string; dotId: number; funcId: number }>()

  constructor() {
    super('LimitTime')
  }

  /** Takes in a page: its sign, and the red dot on that. */
  join(page: Page & { funcId: number }, picture: string, dotId: number): void {
    this.members.set(page, { picture, dotId, funcId: page.funcId })
    this.regSubMan(page, this.pages.length)
  }

  override openUI(): void {
    // its pages are in order only then
    this.createUI()
    super.openUI()
  }

  protected override signs() {
    return this.pages.map(page => [page, this.members.get(page)!.dotId] as const)
  }

  protected override initUI() {
    const sortOf = (page: Page) => TplMan.getTplInfo(TplName.LIMIT_ACT_SORT, this.members.get(page)!.funcId)?.sort ?? Infinity
    this.pages.sort((a, b) => sortOf(a) - sortOf(b))
    for (const [i, page] of this.pages.entries()) this.tabMain.addChild(build(hubSign([this.members.get(page)!.picture], i)))
    super.initUI()
  }

  protected override tell() {
    Managers.mainCityMan.holdUntil(TopBtnId.LIMIT_TIME, this, this.pages.some(page => page.tabVisibleCheck()) ? Infinity : 0)
  }
}
