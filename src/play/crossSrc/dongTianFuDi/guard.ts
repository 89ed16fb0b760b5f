import type { Label, List, Sprite } from '../../../engine'
import { TplMan } from '../../../frame/tpl/TplMan'
import { TplName } from '../../../protocol/tables'
import { UIRole } from '../../common/UIRole'
import type { Defender } from './view/DongTianFuDiHeroCell'

const GUARD = 401001
/** His helmet would reach beyond his land. */
const SCALE = 0.58

/** Who defends each stronghold, as long as no player does. */
export const defenders: Defender[] = Array.from({ length: 5 }, () => ({ heroId: GUARD, maxHp: 1000, curHp: 1000 }))

/** Shows their leader, and all of them. */
export function showGuard(ui: { heroName: Label; labCP: Label; boxModel: Sprite; list: List<Defender> }): void {
  const { model, star } = TplMan.getTplInfo(TplName.HERO, GUARD)!
  ui.heroName.text = '守关大将：浑天大圣'
  ui.labCP.text = '9999'
  UIRole.addUIRole(model, ui.boxModel, star).scale(SCALE)
  ui.list.array = defenders
}
