interface Entry {
  heroId: number
  power: number
}
interface Pool {
  groupArr: readonly { power: number; groupPower: number; heroArr: readonly Entry[] }[]
  allPower: number
}

/** To four places: a hundredth of a per cent. */
const round = (chance: number) => Math.round(chance * 10_000) / 10_000

/**
 * The chance of the chosen hero, whose weight is added to the one that he has, and those of everybody else with so many stars.
 * His is what the others leave, or rounding would show.
 */
export function callOdds({ groupArr, allPower }: Pool, chosen: Entry | undefined, starOf: (heroId: number) => number) {
  const stars = [0, 0, 0, 0, 0, 0],
    isChosen = ({ heroId }: Entry) => heroId === chosen?.heroId
  for (const { power, groupPower, heroArr } of groupArr) {
    const all = groupPower + heroArr.filter(isChosen).length * (chosen?.power ?? 0)
    for (const entry of heroArr) if (!isChosen(entry)) stars[starOf(entry.heroId)] += (power * entry.power) / (allPower * all)
  }
  const others = stars.map(round)
  return { up: Math.max(0, 1 - others.reduce((sum, chance) => sum + chance)), others }
}
