/** True so many times of a hundred. */
export const isLucky = (percent: number) => Math.random() * 100 < percent

/** Any one of them. */
export const one = <T>(entries: readonly T[]): T => entries[Math.floor(Math.random() * entries.length)]

/** One of them, each as often as its weight says. */
export function draw<T>(entries: readonly T[], weightOf: (entry: T) => number): T {
  let rest = Math.random() * entries.reduce((sum, entry) => sum + weightOf(entry), 0)
  return entries.find(entry => (rest -= weightOf(entry)) < 0)!
}

/** All of them, in any order. */
export const shuffled = <T>(entries: readonly T[]): T[] =>
  entries
    .map(entry => [Math.random(), entry] as const)
    .sort(([a], [b]) => a - b)
    .map(([, entry]) => entry)

/** Some of them, in any order. */
export const some = <T>(entries: readonly T[], count: number): T[] => shuffled(entries).slice(0, count)
