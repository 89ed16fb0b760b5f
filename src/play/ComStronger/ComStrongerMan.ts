import { BaseMan, type Taps } from '../../frame/BaseMan'
import { single } from '../../frame/single'
import { TplMan } from '../../frame/tpl/TplMan'
import { StrUtil } from '../../frame/util/StrUtil'
import { TplName } from '../../protocol/tables'
import type { StrongerLineUp } from './ComStrongerCell'

/** What the analysis needs besides its text, and how high it is at least. */
const MARGIN = 68,
  LEAST = 175

/** Line-ups that are worth aiming at; an analysis unfolds below its row. */
export class ComStrongerMan extends BaseMan<'ComStronger'> {
  static readonly getIns = single(() => new ComStrongerMan('ComStronger'))
  private strongerModelObjs: StrongerLineUp[] = []

  /** Opens the analysis of a line-up; -1 closes it. */
  onClickIndex(index = 0): void {
    this.refreshListContent(index)
  }

  protected override initUI() {
    this.setLayer(0, 1)
    this.strongerModelObjs = TplMan.getTplInfo(TplName.COME_STRONGER)!.map((model, index) => ({ model, index, isShow: false }))
  }

  protected override taps(): Taps<'ComStronger'> {
    return { DestClose: () => this.onClickIndex(-1) }
  }

  protected override afterOpen() {
    this.refreshListContent()
  }

  /** One list is split in two around the open analysis. */
  private refreshListContent(open = -1) {
    const { ContentPanel, contentBox, listTop, listDown, ContentDes, ContextBack, CoreHeroLine } = this._ui,
      rows = this.strongerModelObjs.filter(({ model }) => model.ids),
      isAbove = ({ index }: StrongerLineUp) => open < 0 || index <= open
    for (const row of this.strongerModelObjs) row.isShow = row.index === open
    listTop.array = rows.filter(isAbove)
    listDown.array = rows.filter(row => !isAbove(row))
    listDown.visible = listDown.array.length > 0
    ContentDes.visible = open >= 0
    if (open >= 0) {
      CoreHeroLine.innerHTML = StrUtil.str2Html(this.strongerModelObjs[open].model.dest, 2461)
      ContextBack.height = ContentDes.height = Math.max(LEAST, CoreHeroLine.textHeight + MARGIN)
    }
    ContentDes.y = listTop.height
    listDown.y = ContentDes.y + (open >= 0 ? ContentDes.height : 0)
    contentBox.height = listDown.y + (listDown.visible ? listDown.height : 0)
    ContentPanel.refresh()
    this.reveal(ContentDes.visible ? ContentDes.y + ContentDes.height : 0)
  }

  /** Scrolls down by exactly what is hidden. */
  private reveal(bottom: number) {
    const { ContentPanel } = this._ui,
      hidden = bottom - ContentPanel.scroller.value - ContentPanel.height
    if (hidden > 0) ContentPanel.scroller.value += hidden
  }
}
