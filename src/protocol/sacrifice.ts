/** Heroes and fragments that are turned into resources. What comes of it is told by the bag. */
export const SacrificeMsg = {
  HERO_SACRIFICE_REQ: '11.1',
  FRAG_SACRIFICE_REQ: '11.2',
} as const satisfies Record<string, keyof SacrificeBodies>

export interface SacrificeBodies {
  '11.1': { ids: string[] }
  '11.2': { id: number; num: number }
}
