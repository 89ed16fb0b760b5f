import { PopupMan, type Taps } from '../../frame/PopupMan'
import { ColorDef } from '../../frame/def/ColorDef'
import { single } from '../../frame/single'
import { TplMan } from '../../frame/tpl/TplMan'
import { type AttrMap, AttrType } from '../../frame/util/AttrType'
import { StrUtil } from '../../frame/util/StrUtil'
import { TplName } from '../../protocol/tables'

/** Five heroes of five camps count as a camp of their own. */
const MIXED = 0

/** Shows which camps overcome which, and what the camps of a line-up earn. */
export class PositionCampMan extends PopupMan<'PositionCamp'> {
  static readonly getIns = single(() => new PositionCampMan('PositionCamp'))

  /** How many heroes there are of each camp. */
  static getCampNumDic(camps: number[]): Record<number, number> {
    const counts: Record<number, number> = {}
    for (const camp of camps) counts[camp] = (counts[camp] ?? 0) + 1
    if (camps.length >= 5 && Object.keys(counts).length === camps.length) counts[MIXED] = 5
    return counts
  }

  /** @param camps that of every hero */
  show(camps: number[]): void {
    this.openUI()
    const counts = PositionCampMan.getCampNumDic(camps),
      { listCamp, htmlAttrTotal } = this._ui
    listCamp.array = [1, 2, 3, 4, 5, MIXED].map(camp => ({ camp, num: counts[camp] ?? 0 }))
    listCamp.scrollTo(Math.max(0, listCamp.array.findIndex(({ num }) => num > 1))) // biome-ignore format: one line reads better
    htmlAttrTotal.innerHTML = totalOf(counts)
  }

  protected override taps = (): Taps<'PositionCamp'> => ({})
}

/** All that the camps earn, in words. */
function totalOf(counts: Record<number, number>): string {
  const total: AttrMap = {},
    earned = TplMan.getTplInfo(TplName.POSITION_CAMP)!.filter(({ camp, num }) => num > 1 && counts[camp] === num)
  for (const { attr } of earned) AttrType.mergeDic2Dic(total, AttrType.splitStr2Dic(attr))
  const attrs = AttrType.attrDic2Arr(total).map(
    ({ type, value }) =>
      `${AttrType.toName(type)}<span style="color:${ColorDef.NORMAL_GREEN}">+${AttrType.toStr(type, value)}</span>${StrUtil.getHtmlSpace()}`,
  )
  return attrs.length ? `总加成效果：${attrs.join('')}` : '未激活阵营光环'
}
