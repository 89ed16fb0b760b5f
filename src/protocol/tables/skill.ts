import { type Field, int, intOr0, mapTable, name, table, text } from './table'

/** Names of animations; one that ends in "1" is shown over the heroes, any other under them. */
const effects = (title: string): Field<string[]> => ({
  titles: [title],
  read: cell => (cell ? cell.split('#') : []),
  write: names => [names.join('#')],
})

/** Skills and the buffs they leave. */
export const skill = {
  /**
   * `protoId` is shared by all levels of a skill. `type` 0 plain attack, 1 active, others passive.
   * From `motion` on it is told how a battle shows the skill. Times are ms from the attack on; 0 stands for at once, an empty text for nothing.
   */
  SKILL: table('英雄技能', {
    id: int('id'),
    protoId: int('protoId'),
    name: text('name'),
    icon: text('icon'),
    level: int('level'),
    type: int('type'),
    desc: text('desc'),
    heroSkill: int('heroSkill'),
    unlockRound: int('unlockRound'),
    cdRound: int('cdRound'),
    showBuff: text('showBuff'),
    attr: text('attr'),
    cp: int('cp'),
    cpRate: int('cpRate'),
    /** Of the hero; without one it neither moves nor strikes. */
    motion: text('motion'),
    /** "0" strikes from the slot, "1" beside the targets, "2" before the first target's line, "3" from the middle of the field. */
    moveType: text('moveType'),
    /** How far from the targets. */
    closeAttackDis: intOr0('closeAttackDis'),
    /** 0 by hand, 1 bullets, 2 one effect over the field, 3 an effect on each target, 4 bullets that nobody waits for. */
    attackType: intOr0('attackType'),
    /** When bullets and effects leave. */
    castDelay: intOr0('castDelay'),
    castEffect: effects('castEffect'),
    /** "x#y" from where effects and bullets would begin. */
    castEffectOff: text('castEffectOff'),
    flyEffect: text('flyEffect'),
    /** In px a second. */
    flySpeed: intOr0('flySpeed'),
    /** When the next step begins. */
    actionTime: intOr0('actionTime'),
    /** When the hero may go back. */
    skillTime: intOr0('skillTime'),
    /** When the results are seen. */
    settleDelay: intOr0('settleDelay'),
    castSound: text('castSound'),
    castSoundDelay: intOr0('castSoundDelay'),
    settleSound: text('settleSound'),
    settleSoundDelay: intOr0('settleSoundDelay'),
    /** What the hero says, now and then. */
    skillSound: text('skillSound'),
    /** "kind|ms": kind 1 counts from the start of the skill, 2 from the attack. */
    skillSoundDelay: text('skillSoundDelay'),
    /** Whether the ground shakes with the results. */
    shake: intOr0('shake'),
    /** "phase#ms" of darkness: phase 1 begins as the hero moves, 2 as it strikes. */
    dark: text('dark'),
    startEffect: effects('startEffect'),
    startSound: text('startSound'),
    startSoundDelay: intOr0('startSoundDelay'),
    beatenEffect: effects('beatenEffect'),
    /** Whether who is struck reels. */
    beatenMotion: intOr0('beatenMotion'),
    /** How high it is struck, where that is not the hero's own height. */
    beatenY: intOr0('beatenY'),
  }),
  BUFF: table('buff', {
    id: int('BuffID'),
    name: name('名称'),
    icon: text('图标'),
    effect: text('状态特效'),
    teamEffect: text('队伍特效'),
    teamEffectOff: text('队伍特效偏移'),
    addFlyWord: text('新增飘字'),
    triggerFlyWord: text('触发飘字'),
    flyWordColor: int('飘字颜色'),
    desc: text('描述'),
    type: int('效果类型'),
    show: int('战斗显示图标'),
    effectPos: intOr0('挂载位置'),
    effectOffset: text('挂载位置修正'),
  }),
  /** `type`: its tab among the skills that talents and runes share. */
  SKILL_PREVIEW: table('技能预览', { id: int('id'), type: int('type'), skillId: int('skillId') }),
  /** What skins change of how skills look and sound, by skin, then skill; an empty value changes nothing. */
  SKIN_SKILL_EFFECT_REPLACE: mapTable(
    '皮肤技能特效替换',
    {
      skinId: int('skinId'),
      skillId: int('skillId'),
      castSound: text('castSound'),
      castSoundDelay: intOr0('castSoundDelay'),
      flyEffect: text('flyEffect'),
      castEffect: effects('castEffect'),
      settleSound: text('settleSound'),
      settleSoundDelay: intOr0('settleSoundDelay'),
      beatenEffect: effects('beatenEffect'),
      startEffect: effects('startEffect'),
      startSound: text('startSound'),
      startSoundDelay: intOr0('startSoundDelay'),
    },
    'skinId',
    'skillId',
  ),
}
