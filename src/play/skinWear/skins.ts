import { TplMan } from '../../frame/tpl/TplMan'
import { type Row, TplName } from '../../protocol/tables'

const STARS = 5

/** The hero that shows a skin: that of five stars, or the first of its line. */
export function bestOf(protoId: number): Row<'HERO'> | undefined {
  const line = TplMan.getTplInfo(TplName.HERO, null, { protoId }) ?? []
  return line.find(({ star }) => star === STARS) ?? line[0]
}
