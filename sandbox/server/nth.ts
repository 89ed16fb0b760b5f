/**
 * What stands at a place of a list that a request names, if anything does. Forged ones say [0] for 0, and so take the same thing
 * again and again, or 'constructor', and so get what is no entry at all.
 */
export const nth = <T>(list: readonly T[] | undefined, place: number): T | undefined =>
  typeof place === 'number' ? list?.[place] : undefined
