/** The colours of texts. */
export const ColorDef = {
  /** Qualities on light paper; green also marks an active bonus. */
  QUALITY_WHITE: '#7e7361',
  QUALITY_GREEN: '#33852f',
  QUALITY_BLUE: '#2c6ca7',
  QUALITY_PURPLE: '#873aa7',
  QUALITY_ORANGE: '#cd6213',
  QUALITY_RED: '#aa2b0d',
  QUALITY_WHITE1: '#7e7361',
  /** A camp mark that suits the hero. */
  QUALITY_GREEN1: '#35e17e',
  QUALITY_BLUE1: '#3a9bff',
  QUALITY_PURPLE1: '#b55dff',
  QUALITY_ORANGE1: '#fe9500',
  QUALITY_RED1: '#f43f1b',
  /** Qualities on dark ground. */
  QUALITY_WHITE2: '#ead4af',
  QUALITY_GREEN2: '#3ee223',
  QUALITY_BLUE2: '#23b6ed',
  QUALITY_PURPLE2: '#b135f8',
  QUALITY_ORANGE2: '#ff8429',
  QUALITY_RED2: '#e21833',
  NORMAL_BASE: '#785d41',
  NORMAL_BASE2: '#683f12',
  NORMAL_NUMBASE: '#683f12',
  NORMAL_BASE3: '#a24a0a',
  /** On dark ground. */
  NORMAL_WHITE: '#fffdf1',
  /** Not enough, or running out. */
  NORMAL_RED: '#db1b0d',
  /** The same on dark ground. */
  NORMAL_RED2: '#ff9a85',
  /** Enough, gained, or the present one. */
  NORMAL_GREEN: '#398f00',
  /** What counts in a question: amounts and limits. */
  TIP_GREEN: '#398f00',
  /** Not reached yet. */
  NORMAL_GRAY: '#a3aaaf',
  SKILL_LEVEL1: '#683f12',
  SKILL_LEVEL2: '#873aa7',
  SKILL_LEVEL3: '#d96a10',
  SKILL_LEVEL4: '#f54117',
  PALACE_CURE_NUM_GREEN: '#2d860a',

  /** The red that can be read where a text of this colour can. */
  getRed: (color: string): string => (color === ColorDef.NORMAL_WHITE ? ColorDef.NORMAL_RED2 : ColorDef.NORMAL_RED),

  /** The colour of a skill's level, which counts from 0 here; the highest ones share the last. */
  getSkillLevel(index: number): string {
    const { SKILL_LEVEL1, SKILL_LEVEL2, SKILL_LEVEL3, SKILL_LEVEL4 } = ColorDef
    return [SKILL_LEVEL1, SKILL_LEVEL2, SKILL_LEVEL3][Math.max(0, index)] ?? SKILL_LEVEL4
  },
} as const
