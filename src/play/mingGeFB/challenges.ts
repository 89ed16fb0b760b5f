import type { HtmlText, Image } from '../../engine'
import { TplMan } from '../../frame/tpl/TplMan'
import { StrUtil } from '../../frame/util/StrUtil'
import { TplName } from '../../protocol/tables'
import { type Mission, MingGeFBData } from './MingGeFBData'

type Lines = Record<`labChallenge${1 | 2 | 3}`, HtmlText> & Record<`imgStar${1 | 2 | 3}`, Image>
/** The colour of the words on paper. */
const ON_PAPER = 2211

export const starSkin = (isMet: boolean) => `img/Destiny/star${isMet ? '' : 1}.png`

/** What a mission asks for, in words. */
export const challengesOf = ({ challenge }: Mission, colour: number): string[] =>
  challenge.split(':').map(id => StrUtil.str2Html(TplMan.getTplInfo(TplName.MING_GE_FB_CHALLENGE, Number(id))?.desc ?? '', colour))

/** Fills the lines of `challenges`, with the stars that are earned so far. */
export function showChallenges(ui: Lines, missionId: number, colour = ON_PAPER): void {
  const mission = TplMan.getTplInfo(TplName.MING_GE_FB_MISSION, missionId)
  if (!mission) return
  const met = MingGeFBData.getChallenge(mission.chapter, missionId),
    texts = challengesOf(mission, colour)
  for (const n of [1, 2, 3] as const) {
    ui[`labChallenge${n}`].innerHTML = texts[n - 1] ?? ''
    ui[`imgStar${n}`].skin = starSkin(!!met[n - 1])
  }
}
