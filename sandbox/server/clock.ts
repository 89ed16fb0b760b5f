const DAY = 24 * 3600_000
let ahead = 0

/** The game servers' time. Testers can let days pass. */
export const now = () => Date.now() + ahead

export function passDays(days: number) {
  ahead += days * DAY
}

export const passHours = (hours: number) => passDays(hours / 24)
