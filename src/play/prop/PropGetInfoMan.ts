import { BaseMan } from '../../frame/BaseMan'
import { QualityType } from '../../frame/def/QualityType'
import { TplMan } from '../../frame/tpl/TplMan'
import { StrUtil } from '../../frame/util/StrUtil'
import type { Item, ItemTpl } from '../../frame/util/TplQuery'
import { TplName } from '../../protocol/tables'
import { GridFactory } from '../common/grid/GridFactory'
import { Managers } from '../Managers'
import type { Way } from './PropGetInfoCell'

/** From the popup's upper edge to the ways, what one of them takes, how many show without scrolling, and what the paper needs below. */
const TOP = 236,
  WAY = 124,
  MOST = 4,
  BELOW = 46

/** Shows where there is more of an item or currency, and leads there. */
export class PropGetInfoMan extends BaseMan<'PropGetInfo'> {
  private static _ins?: PropGetInfoMan
  private item!: Item
  protected override taps = () => ({})

  static getIns(): PropGetInfoMan {
    return (PropGetInfoMan._ins ??= new PropGetInfoMan('PropGetInfo'))
  }

  showGetInfoDetail(tid: number, type: number): void {
    this.item = { tid, type }
    this.openUI()
    this._ui.htmlPan.scroller.value = 0
    this._ui.propGetList.scrollTo(0)
  }

  override draw() {
    const { boxCtn, labName, htmlDesc, propGetList } = this._ui
    GridFactory.addItemGrid(this.item, boxCtn).mouseEnabled = false
    const { name = '', quality = 0, desc = '', getInfo } = (this.item.baseTpl ?? {}) as Partial<ItemTpl & { desc: string; getInfo: string }>
    labName.apply({ text: name, color: QualityType.toColor(quality) })
    htmlDesc.innerHTML = StrUtil.str2Html(desc)
    propGetList.array = waysOf(getInfo)
    propGetList.height = Math.min(MOST, Math.max(1, propGetList.array!.length)) * WAY
    this._ui.height = TOP + propGetList.height + BELOW
  }

  protected override initUI() {
    this.setLayer(1, 1, 1, 1)
  }
}

/** The ways that a template row names by their ids. Those that are open come first, and the first of them is recommended. */
function waysOf(ids?: string): Way[] {
  const ways = StrUtil.splitToNumArr(ids).flatMap(id => {
    const way = TplMan.getTplInfo(TplName.PROPGETINFO, id)
    return way ? { id, open: !way.funcId || Managers.funcMan.checkFuncOpen(way.funcId, false), isRecommend: false } : []
  })
  ways.sort((a, b) => Number(b.open) - Number(a.open))
  if (ways[0]?.open) ways[0].isRecommend = true
  return ways
}
