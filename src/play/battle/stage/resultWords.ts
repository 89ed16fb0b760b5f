import { AttrType } from '../../../frame/util/AttrType'
import { AttrChangeReason, BattleResultType } from '../../../protocol'
import type { BattleResult } from '../script/BattleResult'
import type { BattleActor } from './BattleActor'
import { FlyWordNumber } from './FlyWordNumber'
import { FlyWordQueue } from './FlyWordQueue'
import { FlyWordText } from './FlyWordText'

/** What stands over a number, by the reason of the change; plain blows and healing speak for themselves. */
const reasons: Record<number, string> = {
  [AttrChangeReason.SUCK]: '吸血',
  [AttrChangeReason.SKILL_SUCK]: '吸血',
  [AttrChangeReason.REBOUND]: '反弹',
  [AttrChangeReason.BUFF_SHARE_HURT]: '分担',
  [AttrChangeReason.STRIKE_BACK]: '反击',
}
const events: Record<number, [text: string, color: string]> = {
  [BattleResultType.BUFF_ADD_FAIL]: ['抵抗', '#fffcf0'],
  [BattleResultType.RESURRECT]: ['复活', '#c9ff5c'],
  [BattleResultType.DEAD]: ['阵亡', '#d8cfd8'],
}
/** Font and size of what is lost, lost by a critical blow, and won. */
const HURT = ['Sanctuary_num', 34],
  CRIT = ['Sanctuary_num', 46],
  HEAL = ['fcup1_num', 34]
const CHANNEL = 0

/** Lets the word of a result rise from its hero: what health it won or lost, and what became of it. Buffs have words of their own. */
export function showResultWord(result: BattleResult, { x, wordY, parent, data }: BattleActor): void {
  const word = wordOf(result)
  if (word && parent) FlyWordQueue.push(word.pos(x, wordY), parent, data.pid, CHANNEL)
}

function wordOf(result: BattleResult): FlyWordText | FlyWordNumber | null {
  if ('attrValue' in result) return result.attrType === AttrType.HP_CUR && result.attrValue ? numberOf(result) : null
  const event = events[result.type]
  return event ? new FlyWordText(0, 0, event[0], 28, event[1]) : null
}

function numberOf({ attrValue, reason, crit }: { attrValue: number; reason: number; crit?: boolean }): FlyWordNumber {
  const [font, fontSize] = attrValue > 0 ? HEAL : crit ? CRIT : HURT,
    sign = attrValue > 0 ? '+' : '-'
  const lines = [crit ? '暴击' : reasons[reason], sign + Math.floor(Math.abs(attrValue))].filter(Boolean)
  return new FlyWordNumber(0, 0, lines.join('\n'), font as string).apply({ fontSize, align: 'center' })
}
