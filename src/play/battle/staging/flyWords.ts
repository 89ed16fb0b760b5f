import { DESIGN_WIDTH } from '../../../engine'
import { TplMan } from '../../../frame/tpl/TplMan'
import { AttrType } from '../../../frame/util/AttrType'
import { AttrChangeReason, BattleResultType } from '../../../protocol'
import { type Row, TplName } from '../../../protocol/tables'
import type { BattleResult, ResultOf } from '../script/BattleResult'
import type { BattleActor } from '../stage/BattleActor'
import { FlyWordNumber } from '../stage/FlyWordNumber'
import { FIRST_SIZE, FlyWordQueue } from '../stage/FlyWordQueue'
import { FlyWordText } from '../stage/FlyWordText'

/** The words of buffs: their colours by the number that the row gives, and how they follow each other. */
const buffColors: Record<number, string> = { 1: '#fffcf0', 2: '#c9ff5c', 3: '#ffcb66' }
const BUFF_SIZE = 24,
  BUFF_CHANNEL = 2,
  BUFF_GAP = 150

const CHANNEL = 0
const events: Record<number, [text: string, color: string]> = {
  [BattleResultType.BUFF_ADD_FAIL]: ['抵抗', '#fffcf0'],
  [BattleResultType.RESURRECT]: ['复活', '#c9ff5c'],
  [BattleResultType.DEAD]: ['阵亡', '#d8cfd8'],
}
/** What stands over a number, by the reason of the change; plain blows and healing speak for themselves. */
const reasons: Record<number, string> = {
  [AttrChangeReason.SUCK]: '吸血',
  [AttrChangeReason.SKILL_SUCK]: '吸血',
  [AttrChangeReason.REBOUND]: '反弹',
  [AttrChangeReason.BUFF_SHARE_HURT]: '分担',
  [AttrChangeReason.STRIKE_BACK]: '反击',
}
/** How health is written that was won, lost, and lost by a critical blow. */
const HEAL = { font: 'fcup1_num', fontSize: 34 },
  HURT = { font: 'hurt_num', fontSize: 34 },
  CRIT = { font: 'crit_num', fontSize: 46, leading: -26 }
/** By how much a number grows that tells of the whole health; others grow by their share. */
const GROWTH = 0.5
/** From the signs over a hero down to its chest, where its words begin: higher up they would cross the hero behind it. */
const CHEST = 85

/** Lets the word of a result rise over its hero. */
export function checkFlyWord(result: BattleResult, actor: BattleActor): void {
  if (result.type === BattleResultType.BUFF_ADD) {
    const { tpl } = result.buff
    if (actor.data.alive && tpl?.show) showBuffWord(tpl.addFlyWord, tpl, actor)
  } else if (result.type === BattleResultType.BUFF_ANNOUNCE) {
    const tpl = TplMan.getTplInfo(TplName.BUFF, result.buffTid)
    if (tpl) showBuffWord(tpl.triggerFlyWord, tpl, actor)
  } else if (events[result.type]) showWord(new FlyWordText(0, 0, events[result.type][0], 28, events[result.type][1]), actor)
  else if ('attrValue' in result && result.attrType === AttrType.HP_CUR && result.attrValue) showWord(numberOf(result, actor), actor)
}

function showBuffWord(text: string, { flyWordColor }: Row<'BUFF'>, actor: BattleActor) {
  if (!text) return
  const word = new FlyWordText(0, -50, text, BUFF_SIZE, buffColors[flyWordColor] ?? buffColors[1])
  FlyWordQueue.push(word, actor, actor.data.pid, BUFF_CHANNEL, BUFF_GAP)
}

/** Over the whole scene: the artifacts too lie in the way of rising words. */
function showWord(word: FlyWordText | FlyWordNumber, { x, wordY, parent, data }: BattleActor) {
  const half = (word.width / 2) * FIRST_SIZE,
    seen = Math.max(half, Math.min(x, DESIGN_WIDTH - half))
  FlyWordQueue.push(word.pos(seen, wordY + CHEST - word.height / 2), parent!.parent!, data.pid, CHANNEL)
}

function numberOf({ attrValue, reason, crit }: ResultOf<typeof BattleResultType.ATTR_CHANGE>, { data }: BattleActor): FlyWordNumber {
  const { font, fontSize, ...look } = attrValue > 0 ? HEAL : crit ? CRIT : HURT,
    amount = Math.floor(Math.abs(attrValue)),
    lines = [crit ? '暴击' : reasons[reason], (attrValue > 0 ? '+' : '-') + amount].filter(Boolean),
    size = fontSize * (1 + GROWTH * Math.min(1, amount / (data.hpMax || 1)))
  return new FlyWordNumber(0, 0, lines.join('\n'), font).apply({ ...look, fontSize: Math.round(size), align: 'center' })
}
