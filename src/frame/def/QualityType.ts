import { ColorDef } from './ColorDef'

const onPaper = [
  ColorDef.QUALITY_WHITE,
  ColorDef.QUALITY_GREEN,
  ColorDef.QUALITY_BLUE,
  ColorDef.QUALITY_PURPLE,
  ColorDef.QUALITY_ORANGE,
  ColorDef.QUALITY_RED,
]
const onDark = [
  ColorDef.QUALITY_WHITE2,
  ColorDef.QUALITY_GREEN2,
  ColorDef.QUALITY_BLUE2,
  ColorDef.QUALITY_PURPLE2,
  ColorDef.QUALITY_ORANGE2,
  ColorDef.QUALITY_RED2,
]
/** What has no quality looks like the plainest. */
const pick = (colours: string[], quality: number) => colours[quality] ?? colours[0]

/** How rare an item or a hero is. */
export const QualityType = {
  WHITE: 0,
  GREEN: 1,
  BLUE: 2,
  PURPLE: 3,
  ORANGE: 4,
  RED: 5,

  /** For names on light paper. */
  toColor: (quality: number) => pick(onPaper, quality),
  /** For names on dark ground: the heads of the equipment and fairy details. */
  toColor2: (quality: number) => pick(onDark, quality),
  /** The text and the outline of a difficulty, which counts from 1. */
  getRewardTaskColor: (difficulty: number) => pick(onDark, difficulty - 1),
  getRewardTaskStrokeColor: (difficulty: number) => pick(onPaper, difficulty - 1),
} as const
