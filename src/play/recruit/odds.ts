/** Prizes among which a draw decides, and their weight among other such groups. */
export interface PrizeGroup<P extends { power: number }> {
  power: number
  heroArr: readonly P[]
}

const sum = (list: readonly { power: number }[]) => list.reduce((total, { power }) => total + power, 0)

/**
 * The chance of every prize, and of each whole group, in per cent. In each group the first prize takes what rounding leaves:
 * so the prizes add up to what their group has.
 */
export function ratesOf<P extends { power: number }>(groups: readonly PrizeGroup<P>[], decimals: number) {
  const all = sum(groups)
  return groups.map(({ power, heroArr }) => {
    const own = sum(heroArr),
      rates = heroArr.map(prize => ((100 * power * prize.power) / (all * own)).toFixed(decimals)),
      others = rates.slice(1).reduce((total, gl) => total + Number(gl), 0)
    rates[0] = (100 * (power / all) - others).toFixed(decimals)
    return { gl: (100 * (power / all)).toFixed(0), heroArr: heroArr.map((prize, i) => ({ ...prize, gl: rates[i] })) }
  })
}

/** The likeliest first; what is equally likely keeps its order. */
export const byRate = (a: { gl: string }, b: { gl: string }) => Number(b.gl) - Number(a.gl)
