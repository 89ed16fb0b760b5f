import { ItemUtil } from '../../frame/util/ItemUtil'
import { BaseCell } from '../common/BaseCell'
import { GridFactory } from '../common/grid/GridFactory'
import { Managers } from '../Managers'
import { TowerData } from './TowerData'
import type { TowerFloor } from './TowerFloorList'

/** A floor of the tower, or what stands above the last one. */
export interface TowerPart {
  tpl?: TowerFloor
  /** The roof. */
  top?: boolean
}

/** So many floors beyond the next one tell what their first clear brings. */
const PREVIEWS = 5

/** What a floor of the tower looks like, from the outside. */
export class TowerCell extends BaseCell<TowerPart> {
  override built(): void {
    this.part('clickArea')!.on('click', this, () => {
      if (this.dataSource.tpl!.id > TowerData.getTargetLevel()) Managers.noticeMan.showNotice('关卡尚未开启！')
    })
  }

  protected override fill({ tpl, top = false }: TowerPart): void {
    const next = TowerData.getTargetLevel(),
      ahead = tpl ? tpl.id - next : 0,
      hasPreview = ahead > 0 && ahead <= PREVIEWS
    this.set('top', { visible: top && !tpl })
    this.set('body', { visible: !!tpl })
    this.set('tier', { text: tpl ? `第${tpl.id}层` : '' })
    this.set('chose', { visible: !!tpl && !ahead })
    this.set('firstRwd', { visible: hasPreview })
    if (hasPreview) GridFactory.addItemGrid(ItemUtil.parseItemStr(tpl!.firstRwd), this.part('firstCtn')!)
  }
}
