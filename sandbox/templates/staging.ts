import type { Family } from '../art/models'

/** A skill that nothing is seen of. */
const still = {
  motion: '',
  moveType: '0',
  closeAttackDis: 0,
  attackType: 0,
  castDelay: 0,
  castEffect: [] as string[],
  castEffectOff: '',
  flyEffect: '',
  flySpeed: 0,
  actionTime: 0,
  skillTime: 0,
  settleDelay: 0,
  castSound: '',
  castSoundDelay: 0,
  settleSound: '',
  settleSoundDelay: 0,
  skillSound: '',
  skillSoundDelay: '',
  shake: 0,
  dark: '',
  startEffect: [] as string[],
  startSound: '',
  startSoundDelay: 0,
  beatenEffect: [] as string[],
  beatenMotion: 0,
  beatenY: 0,
}
/** How battles show a skill. */
type Staging = typeof still

// the motion "atk" strikes after 300 ms, and "skill" after 900
const hurts = { ...still, beatenMotion: 1 }
const blow = { ...hurts, motion: 'atk', moveType: '1', closeAttackDis: 112, settleDelay: 300, actionTime: 520, skillTime: 620 }
const shot = { ...hurts, motion: 'atk', attackType: 1, castDelay: 300, castEffectOff: '34#-62', flySpeed: 1100 }
const great = { ...hurts, motion: 'skill', settleDelay: 900, actionTime: 1250, skillTime: 1400, dark: '1#1100' }
const volley = { ...great, attackType: 1, castDelay: 880, castEffectOff: '34#-62', flySpeed: 1100 }
/** One effect over the other side. */
const wide = { ...great, attackType: 2, castDelay: 850, castEffectOff: '190#0', settleDelay: 1150, actionTime: 1500, skillTime: 1700 }
/** An effect on each target. */
const each = { ...great, attackType: 3, castDelay: 850, settleDelay: 1050, actionTime: 1400, skillTime: 1600 }
const kind = { ...each, beatenMotion: 0, dark: '' }

/** Who calls out, the plain attack and the active skill of each family. */
const families: Record<Family, [voice: string, plain: Staging, active: Staging]> = {
  sword: ['immortal', blow, { ...great, moveType: '2', closeAttackDis: 120 }],
  heavy: ['human', blow, { ...great, moveType: '1', closeAttackDis: 120, shake: 1 }],
  arrow: ['spirit', { ...shot, flyEffect: 'bullet/arrow', flySpeed: 1500 }, { ...volley, flyEffect: 'bullet/arrow', flySpeed: 1500 }],
  fire: ['demon', { ...shot, flyEffect: 'bullet/fireball' }, { ...wide, moveType: '3' }],
  // crystals grow from the ground
  ice: ['immortal', { ...shot, flyEffect: 'bullet/orb', beatenY: 1 }, each],
  thunder: ['god', { ...shot, flyEffect: 'bullet/orb' }, { ...each, shake: 1, dark: '2#1000' }],
  wind: ['spirit', { ...shot, flyEffect: 'bullet/orb' }, wide],
  water: ['god', { ...shot, flyEffect: 'bullet/orb' }, { ...wide, moveType: '3', shake: 1 }],
  heal: ['human', { ...shot, flyEffect: 'bullet/orb' }, kind],
  shield: ['god', { ...shot, flyEffect: 'bullet/talisman' }, kind],
  curse: ['demon', { ...shot, flyEffect: 'bullet/talisman' }, { ...volley, attackType: 4, flyEffect: 'bullet/talisman' }],
  bell: ['spirit', { ...shot, flyEffect: 'bullet/talisman' }, wide],
}

/** The skill of a family by its place: 0 plain attack, 1 active skill; the others are never seen. */
export function skillStaging(family: Family, place: number): Staging {
  if (place > 1) return still
  const [voice, ...both] = families[family],
    show = both[place],
    hits = [`skill/${family}_${show.attackType === 2 ? 'all_1' : '1'}`],
    cast = show.attackType === 2 || show.attackType === 3
  return {
    ...show,
    castEffect: cast ? hits : [],
    beatenEffect: cast ? [] : hits,
    startEffect: place ? [`skill/${family}`] : [],
    castSound: `se_${family}_${place + 1}.wav`,
    castSoundDelay: show.castDelay || show.settleDelay - 100,
    skillSound: `voice_${voice}_${place + 3}.wav`,
    // a skill is called out, a blow comes with a shout
    skillSoundDelay: place ? '1|0' : '2|100',
  }
}

/** What an artifact does to the other side. */
export const artifactStaging = (family: Family): Staging => ({
  ...wide,
  motion: '',
  castDelay: 200,
  settleDelay: 500,
  actionTime: 1100,
  skillTime: 1100,
  castEffect: [`skill/${family}_all_1`],
  castSound: `se_${family}_2.wav`,
  dark: '',
  shake: 1,
})
