import { AttrType } from '../../../frame/util/AttrType'
import type { Bodies } from '../../../protocol'
import { compareAttrs, LevelUpResultMan } from '../../common/LevelUpResultMan'
import { Managers } from '../../Managers'
import { HeroMaterialMan } from '../HeroMaterialMan'
import { TotemGradeUp } from './TotemGradeUp'
import { TotemStore } from './TotemStore'

/** Takes over what has become of a totem, and tells what it has gained: by the injection, by a grade, by a level. */
export function oneTotemDataRec({ item, isLevelUp }: Bodies['17.2']): void {
  const totem = TotemStore.getTotemData(item.tid)
  if (!totem) return
  const { level, totalInjectNum, grade, baseTpl } = totem,
    gains = TotemStore.getInjectAttr(totem),
    before = TotemStore.getTotalAttr(totem)
  if (item.totalInjectNum > totalInjectNum) Managers.noticeMan.showNotice(gains.map(attr => AttrType.toNameValueStr(attr, '+')).join(','))
  if (item.grade > grade) {
    // nobody goes on choosing for the grade before
    HeroMaterialMan.getIns().closeUI()
    TotemGradeUp.getIns().show(item.tid, item.grade)
  }
  TotemStore.updateTotemData(item)
  if (!isLevelUp) return
  const attrs = compareAttrs(before, TotemStore.getTotalAttr(totem))
  LevelUpResultMan.getIns().openUpUi(LevelUpResultMan.getShowData(baseTpl.name, level, item.level, attrs))
}
