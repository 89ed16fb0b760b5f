import { TplMan } from '../../frame/tpl/TplMan'
import { type ItemCount, ItemType, type PrayerState } from '../../protocol'
import { TplName } from '../../protocol/tables'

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

  /** Whether a soul of the lowest quality waits, which can be sold where it lies. What souls only eat is none. */
  get hasPlain(): boolean {
    return PrayStore.finds.some(({ type, tid }) => {
      const soul = type === ItemType.MING_GE && TplMan.getTplInfo(TplName.MING_GE, tid)
      return !!soul && soul.type > 0 && soul.quality === 1
    })
  },
}
