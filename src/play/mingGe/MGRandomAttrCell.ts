import { TplMan } from '../../frame/tpl/TplMan'
import { AttrType } from '../../frame/util/AttrType'
import { TplName } from '../../protocol/tables'
import { BaseCell } from '../common/BaseCell'

/** A random attribute of a soul, as a line; without an id there is none yet. */
export class MGRandomAttrCell extends BaseCell<{ attrId?: number; maxTeam: number }> {
  protected override fill({ attrId, maxTeam }: { attrId?: number; maxTeam: number }): void {
    const row = attrId && TplMan.getTplInfo(TplName.MING_GE_RANDOM_ATTR, attrId),
      [attr] = row ? AttrType.splitStr2Arr(row.attr) : []
    this.set('labAttr', { text: row && attr ? AttrType.toNameValueStr(attr) + (row.team === maxTeam ? '(max)' : '') : '???:???' })
  }
}
