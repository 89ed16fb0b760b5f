import type { Sprite } from '../../engine'
import { ResMan } from '../../frame/ResMan'
import { ResType } from '../../frame/ResType'
import { TplMan } from '../../frame/tpl/TplMan'
import { StrUtil } from '../../frame/util/StrUtil'
import { type PalaceCell, PalaceCellType } from '../../protocol'
import { TplName } from '../../protocol/tables'
import { BaseCell } from '../common/BaseCell'
import { UIRole } from '../common/UIRole'

const NEXT = 1,
  TAKEN = 2,
  PASSED = 3
/** Larger guards would cover the strips of the row behind them. */
const GUARD_SIZE = 0.32

/** A cell of the maze: what waits there, an arrow over what can be taken; what was taken is bare, what was passed by grey. */
export class PalaceTile extends BaseCell<PalaceCell> {
  /** Moves its name and power, where they are, into a layer that no figure of the nearer rows can cover. */
  liftSign(layer: Sprite): void {
    const sign = this.part('iconTileContet')!,
      { x, y } = sign.localToStage(0, 0),
      place = layer.stageToLocal(x, y)
    layer.addChild(sign).pos(place.x, place.y)
  }

  protected override fill({ type, state, guard, power }: PalaceCell): void {
    const { name = '', pic = '' } = TplMan.getTplInfo(TplName.PALACE_CELL_TYPE, type) ?? {},
      size = type === PalaceCellType.BOSS ? 0.8 : 0.5
    this.gray = state === PASSED
    this.set('top', { visible: state !== TAKEN })
    this.set('iconTileContet', { visible: state !== TAKEN, gray: this.gray })
    this.set('arrowImg', { visible: state === NEXT })
    this.set('topRwdImage', { skin: pic && ResMan.getUrl(ResType.IMAGE, `Palace/${pic}.png`), scaleX: size, scaleY: size })
    this.set('iconTileLabel', { text: name, visible: !power })
    this.set('fightIconContent', { visible: !!power })
    this.set('lab1CP', { text: StrUtil.num2Str(power ?? 0) })
    this.showGuard(type === PalaceCellType.GUARD && state !== TAKEN ? guard : undefined)
  }

  private showGuard(guard?: number) {
    const box = this.part('guard')!,
      hero = guard && TplMan.getTplInfo(TplName.HERO, TplMan.getTplInfo(TplName.PALACE_GUARD_CONF, guard)?.heroId ?? 0)
    if (hero) UIRole.addUIRole(hero.model, box, 0).scale(GUARD_SIZE)
    else UIRole.removeUIRole(box)
  }
}
