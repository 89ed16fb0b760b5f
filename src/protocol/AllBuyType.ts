/** What `allBuyType` says of a daily pack: sold with the others by one tap, or what that tap buys. */
export const AllBuyType = { TOGETHER: 1, ALL: 2 } as const
