import type { TapEvent } from '../../engine'
import { BaseMan } from '../../frame/BaseMan'
import { QualityType } from '../../frame/def/QualityType'
import { TplMan } from '../../frame/tpl/TplMan'
import { StrUtil } from '../../frame/util/StrUtil'
import { type Item, type ItemTpl, TplQuery } from '../../frame/util/TplQuery'
import { TplName } from '../../protocol/tables'
import { GridFactory } from '../common/grid/GridFactory'
import { Managers } from '../Managers'
import type { Way } from './PropGetInfoCell'

/** Shows where there is more of an item or currency, and leads there. */
export class PropGetInfoMan extends BaseMan<'PropGetInfo'> {
  private static _ins?: PropGetInfoMan

  static getIns(): PropGetInfoMan {
    return (PropGetInfoMan._ins ??= new PropGetInfoMan('PropGetInfo'))
  }

  showGetInfoDetail(tid: number, type: number): void {
    const item: Item = { tid, type }
    TplQuery.queryItem(item)
    const { name = '', quality = 0, desc = '', getInfo } = (item.baseTpl ?? {}) as Partial<ItemTpl & { desc: string; getInfo: string }>
    this.openUI()
    const { boxCtn, labName, htmlDesc, htmlPan, propGetList } = this._ui
    GridFactory.addItemGrid(item, boxCtn).mouseEnabled = false
    labName.apply({ text: name, color: QualityType.toColor(quality) })
    htmlDesc.innerHTML = StrUtil.str2Html(desc)
    htmlPan.scroller.value = 0
    propGetList.array = waysOf(getInfo)
    propGetList.scrollTo(0)
  }

  protected override initUI() {
    this.setLayer(1, 1, 1, 1)
  }

  protected override onClick({ target }: TapEvent) {
    if (target === this._ui.btnClose) this.closeUI()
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
