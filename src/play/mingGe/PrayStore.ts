import type { ItemCount, PrayerState } from '../../protocol'

/** So many finds can wait. */
export const MOST_FINDS = 18

/** Where the player's prayers for souls stand, and what they have brought so far. */
export const PrayStore = {
  state: { level: 1, free: 0, times: 0, prize: { times: 0, rwd: '' } } as PrayerState,
  finds: [] as ItemCount[],

  get hasPrize(): boolean {
    const { times, prize } = PrayStore.state
    return prize.times > 0 && times >= prize.times
  },
}
