/** What the skins' shops sell: skins, all of a shop at once, and packs beside them. */
export const SkinGoods = { SKIN: 0, ALL: 1, PACK: 2 } as const
