/** How the cells of a list appear one after another. */
export const ListEffectType = {
  SCALE: 'scale',
  ALPHA: 'alpha',
} as const
export type ListEffectType = (typeof ListEffectType)[keyof typeof ListEffectType]
