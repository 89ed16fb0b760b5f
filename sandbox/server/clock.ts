const DAY = 24 * 3600_000
/** Ms by which the game servers' clocks are ahead of UTC: they stand in China, whatever machine they run on. */
export const ZONE = 8 * 3600_000
/** Ms that testers have let pass, which outlive the sandbox. */
export const clock = { ahead: 0 }

/** The game servers' time. Testers can let days pass. */
export const now = () => Date.now() + clock.ahead
/** A moment on the servers' calendar: its UTC fields tell it. */
export const dateOf = (ms: number) => new Date(ms + ZONE)

/** Whether what was to be free from a moment on is so: phones count that time themselves, and may be ahead by a second. */
export const isFreeFrom = (moment: number) => moment - 1000 <= now()

export function passDays(days: number) {
  clock.ahead += days * DAY
}

export const passHours = (hours: number) => passDays(hours / 24)

/** When the game servers opened, and when they were last joined with others, 0 for never. Only the store knows. */
interface History {
  openTime: number
  mergeTime: number
}
let history: History = { openTime: 0, mergeTime: 0 }
export const tellHistory = (of: History) => void (history = of)
export const openTime = () => history.openTime
export const mergeTime = () => history.mergeTime
