/** How to open the popups that show a given rune, by the names of their screens. */
import { GameData } from '../../frame/GameData'
import { ItemType } from '../../protocol'
import { RuneChooseMan } from './RuneChooseMan'
import { RuneDetailMan } from './RuneDetailMan'
import { RunePreviewTipMan } from './RunePreviewTipMan'
import { RuneTipMan } from './RuneTipMan'

const { bag } = GameData.getIns()
const wearer = () => bag.hero.list.find(({ runeDic }) => runeDic[1])!
const runeOf = (tid: number) => bag.rune.getTidItem(tid)!

export const RuneDetail = () => RuneDetailMan.getIns().show(wearer().runeDic[1], 1, 1, wearer())
export const RuneDetailPlain = () => RuneDetailMan.getIns().show(runeOf(5), 0)
export const HeroRuneOn = () => RuneChooseMan.getIns().show(1, wearer().idHex!)
export const RuneTip = () => RuneTipMan.getIns().show({ type: ItemType.RUNE, tid: 3 })
export const RunePreviewTip = () => RunePreviewTipMan.getIns().show({ type: ItemType.RUNE, tid: 3 })
