const DAY = 24 * 3600_000
/** Ms that testers have let pass, which outlive the sandbox. */
export const clock = { ahead: 0 }

/** The game servers' time. Testers can let days pass. */
export const now = () => Date.now() + clock.ahead

export function passDays(days: number) {
  clock.ahead += days * DAY
}

export const passHours = (hours: number) => passDays(hours / 24)
