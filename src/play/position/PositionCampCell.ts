/*
 * Lists the bonus steps of one camp and lights the one that is earned. The cell gets a camp and a
 * number of heroes from PositionCampMan, looks up the rows of that camp, and builds a line of HTML
 * for each step above one hero.
 */
import { ColorDef } from '../../frame/def/ColorDef'
import { ResMan } from '../../frame/ResMan'
import { ResType } from '../../frame/ResType'
import { TplMan } from '../../frame/tpl/TplMan'
import { AttrType } from '../../frame/util/AttrType'
import { CampType } from '../../frame/util/CampType'
import { StrUtil } from '../../frame/util/StrUtil'
import { TplName } from '../../protocol/tables'
import { BaseCell } from '../common/BaseCell'

const IDLE = '#85755c'
const coloured = (text: string, color: string) => `<span style="color:${color}">${text}</span>`

/** What heroes of one camp earn together, by their number; camp 0 stands for five different ones. */
export class PositionCampCell extends BaseCell<{ camp: number; num: number }> {
  protected override fill({ camp, num }: { camp: number; num: number }): void {
    const rows = TplMan.getTplInfo(TplName.POSITION_CAMP)!.filter(row => row.camp === camp),
      lines = rows
        .filter(row => row.num > 1)
        .map(row => {
          // The number must match exactly: with 3 heroes the row for 3 is coloured while the row
          // for 2 stays idle, so steps do not add up.
          const [color, valueColor] = row.num === num ? [ColorDef.NORMAL_BASE2, ColorDef.NORMAL_GREEN] : [IDLE, IDLE],
            who = camp ? `上阵${row.num}个${CampType.getName(camp)}族英雄` : '上阵5个不同种族英雄',
            attrs = AttrType.splitStr2Arr(row.attr).map(
              ({ type, value }) =>
                StrUtil.getHtmlSpace() + coloured(AttrType.toName(type), color) + coloured(`+${AttrType.toStr(type, value)}`, valueColor),
            )
          return `${coloured(who, color)}${attrs.join('')}<br>`
        })
    // Taken from the unfiltered rows, so a row for one hero can give the name though it makes no
    // line.
    this.set('labName', { text: rows[0]?.name ?? '' })
    this.set('imgCamp', { skin: ResMan.getUrl(ResType.IMAGE_ICON, `camp${camp}`), gray: !rows.some(row => row.num > 1 && row.num === num) })
    this.set('boxMask', { visible: num > 1 })
    this.set('htmlAttr', { innerHTML: lines.join('') })
  }
}
