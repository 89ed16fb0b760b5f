import { clock, type Sprite } from '../../engine'
import { TplMan } from '../../frame/tpl/TplMan'
import { TplName } from '../../protocol/tables'
import { BaseCell } from '../common/BaseCell'
import { UIRole } from '../common/UIRole'
import { platforms } from './looks'

export interface TowerEnemy {
  hero: { tid: number; level: number }
  /** The state of its floor, and the type of its tower. */
  isShowType: 0 | 1 | 2
  curType: number
}

const SIZE = 0.4
/** Whose figures are still to come. Each costs a few ms, so one appears a frame. */
const awaited = new Map<RaceTowerRoleCell, () => void>()

function appear() {
  const [cell, show] = [...awaited][0] ?? []
  if (!cell) return clock.clear(awaited, appear)
  awaited.delete(cell)
  show!()
}

/** An enemy on his platform; on the next floor with level and camp. */
export class RaceTowerRoleCell extends BaseCell<TowerEnemy> {
  private shown = ''

  protected override fill({ hero, isShowType, curType }: TowerEnemy): void {
    const tpl = TplMan.getTplInfo(TplName.HERO, hero.tid),
      box = this.part('effectBox')!,
      isNext = isShowType === 1
    this.set('levelTxt', { text: `${hero.level}级`, visible: isNext })
    this.set('iconImage', { skin: `img/baseUI/camp_hero${tpl?.camp ?? 1}.png`, visible: isNext })
    this.set('backLevel', { visible: isNext })
    this.set('effectImg', { skin: platforms[curType] })
    if (tpl) this.show(box, tpl.model, tpl.star)
  }

  /** The figure stays while it is the same. */
  private show(box: Sprite, model: string, star: number) {
    const look = `${model}.${star}`
    if (look === this.shown) return
    this.shown = look
    UIRole.removeUIRole(box)
    if (!awaited.size) clock.everyFrame(awaited, appear)
    awaited.set(this, () => !this.destroyed && UIRole.addUIRole(model, box, star).scale(SIZE))
  }
}
