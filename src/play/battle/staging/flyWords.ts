import { TplMan } from '../../../frame/tpl/TplMan'
import { BattleResultType } from '../../../protocol'
import { TplName } from '../../../protocol/tables'
import type { BattleResult } from '../script/BattleResult'
import type { BattleActor } from '../stage/BattleActor'
import { FlyWordQueue } from '../stage/FlyWordQueue'
import { FlyWordText } from '../stage/FlyWordText'
import { showResultWord } from '../stage/resultWords'

/** By the number that the row of a buff gives. */
const colors: Record<number, string> = { 1: '#fffcf0', 2: '#c9ff5c', 3: '#ffcb66' }
const SIZE = 24,
  CHANNEL = 2,
  GAP = 150

/** Lets the word of a result rise over its hero. */
export function checkFlyWord(result: BattleResult, actor: BattleActor): void {
  if (result.type === BattleResultType.BUFF_ADD) {
    const { tpl } = result.buff
    if (actor.data.alive && tpl?.show) showBuffWord(tpl.addFlyWord, tpl.flyWordColor, actor)
  } else if (result.type === BattleResultType.BUFF_ANNOUNCE) {
    const tpl = TplMan.getTplInfo(TplName.BUFF, result.buffTid)
    if (tpl) showBuffWord(tpl.triggerFlyWord, tpl.flyWordColor, actor)
  } else showResultWord(result, actor)
}

function showBuffWord(text: string, color: number, actor: BattleActor) {
  if (text) FlyWordQueue.push(new FlyWordText(0, -50, text, SIZE, colors[color] ?? colors[1]), actor, actor.data.pid, CHANNEL, GAP)
}
