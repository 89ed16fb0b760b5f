import { SoundMan } from '../../../frame/SoundMan'
import { TplMan } from '../../../frame/tpl/TplMan'
import { MathUtil } from '../../../frame/util/MathUtil'
import { GlobalId } from '../../../protocol/GlobalId'
import type { Row } from '../../../protocol/tables'
import { Managers } from '../../Managers'
import { skinnedSkill } from '../script/skinnedSkill'
import { BattleTween } from '../stage/BattleTween'

/** Out of so many times heroes speak as often as a global value says. */
const CHANCES = 10000
/** What a skill's voice waits for. */
const AT_START = 1,
  AT_ATTACK = 2

/** All that a skill may sound like. */
export const skillSounds = (skill: Row<'SKILL'>, skin = 0): string[] =>
  [skinnedSkill(skill, skin, 'castSound').castSound, skinnedSkill(skill, skin, 'settleSound').settleSound, skill.skillSound].filter(Boolean)

/** What a hero says before it moves. */
export function skillStartSound(skill: Row<'SKILL'>): void {
  speak(skill, AT_START)
}

export function hitMotionSound(skill: Row<'SKILL'>, skin: number): void {
  const { castSound, castSoundDelay } = skinnedSkill(skill, skin, 'castSound')
  playLater(castSound, castSoundDelay)
  speak(skill, AT_ATTACK)
}

export function settleSound(skill: Row<'SKILL'>, skin: number): void {
  const { settleSound, settleSoundDelay } = skinnedSkill(skill, skin, 'settleSound')
  playLater(settleSound, settleSoundDelay)
}

function speak({ skillSound, skillSoundDelay }: Row<'SKILL'>, moment: number) {
  if (!skillSound || MathUtil.randomInt(0, CHANCES) >= TplMan.getGlobalValue(GlobalId.VOICE_CHANCE)) return
  const [wanted, ms] = skillSoundDelay.split('|').map(Number)
  if (wanted === moment) BattleTween.after(ms, () => isSeen() && SoundMan.playBattleVoice(skillSound))
}

export function playLater(sound: string, ms: number): void {
  if (sound) BattleTween.after(ms, () => isSeen() && SoundMan.playSound(sound))
}

/** An idle fight goes on under the pages that cover it, but nobody hears it there. */
const isSeen = () => Managers.battleMan.uiView.isShown
