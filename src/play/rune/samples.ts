/** How to open the popups that show a given rune, by the names of their screens. */
import { GameData } from '../../frame/GameData'
import { LogicModule } from '../../frame/LogicModule'
import { GMMsg, HeroMsg, ItemType } from '../../protocol'
import { RuneChooseMan } from './RuneChooseMan'
import { RuneDetailMan } from './RuneDetailMan'
import { RuneLvUpMan } from './RuneLvUpMan'
import { RunePreviewTipMan } from './RunePreviewTipMan'
import { RuneReforgeMan } from './RuneReforgeMan'
import { RuneSkillUpMan } from './RuneSkillUpMan'
import { RuneTipMan } from './RuneTipMan'
import { RuneTuPoMan } from './RuneTuPoMan'
import { RuneTupoSelectMan } from './RuneTupoSelectMan'
import { RuneTupoTipMan } from './RuneTupoTipMan'

const { bag } = GameData.getIns()
/**
 * Searched anew on each call, so it follows changes made to the bag since loading. Some hero must
 * wear a rune in slot 1, or the samples that read `runeDic` from the result throw.
 */
const wearer = () => bag.hero.list.find(({ runeDic }) => runeDic[1])!
const runeOf = (tid: number) => bag.rune.getTidItem(tid)!

export const RuneDetail = () => RuneDetailMan.getIns().show(wearer().runeDic[1], 1, 1, wearer())
/**
 * Opened from 0, as a rune in the bag, so it needs neither slot nor hero, unlike the worn one
 * above.
 */
export const RuneDetailPlain = () => RuneDetailMan.getIns().show(runeOf(5), 0)
export const HeroRuneOn = () => RuneChooseMan.getIns().show(1, wearer().idHex!)
export const RuneLvUp = () => RuneLvUpMan.getIns().show(wearer().runeDic[1], 1, wearer())
export const RuneLvUpFull = () => RuneLvUpMan.getIns().show(runeOf(25))
export const RuneTuPo = () => RuneTuPoMan.getIns().show(runeOf(5))
/**
 * Starts with nothing selected, and the callback drops whatever is chosen.
 */
export const RuneTupoSelect = () => RuneTupoSelectMan.getIns().show([], runeOf(5)._idHex, () => {})
export const RuneTupoTip = () => RuneTupoTipMan.getIns().show(wearer().runeDic[1].skillIds)
export const RuneSkillUp = () => {
  // The rune in slot 1 needs two skills. The ids afterwards are made up by adding 1, so nothing
  // has to be levelled up: a skill 301 would be shown turning into 302.
  const [before, other] = wearer().runeDic[1].skillIds
  RuneSkillUpMan.getIns().show([
    { before, after: before + 1 },
    { before: other, after: other + 1 },
  ])
}
/**
 * The wearer is found by slot 1 but slot 2 is opened, so that hero must have a rune in both.
 */
export const RuneReforge = () => RuneReforgeMan.getIns().show(wearer().runeDic[2], 2, wearer())
/** With a roll that waits to be saved. */
export const RuneReforgeRoll = () => {
  const { idHex, runeDic } = wearer()
  RuneReforge()
  // Sent after the popup is open, for the very rune it shows: id, hero and slot must match those
  // passed by `RuneReforge`.
  LogicModule.sendMsg(HeroMsg.RUNE_REFORGE_REQ, { runeIdHex: runeDic[2]._idHex, heroIdHex: idHex, pos: 2, useLuckyItem: false })
}
export const RuneReforgeLucky = () => {
  RuneReforge()
  // The popup is opened first here too, so the command takes effect while it is showing.
  LogicModule.sendMsg(GMMsg.EXECUTE_REQ, { id: 'luck', params: [] })
}
export const RuneTip = () => RuneTipMan.getIns().show({ type: ItemType.RUNE, tid: 3 })
export const RunePreviewTip = () => RunePreviewTipMan.getIns().show({ type: ItemType.RUNE, tid: 3 })
