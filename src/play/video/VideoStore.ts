import type { VideoEntry } from '../../protocol'

/** The list of them. */
const FAVOURITES = 2

/** Recorded fights, by the lists that they stand in. */
export const VideoStore = {
  entries: [] as VideoEntry[],
  /** The lists that the server has told. */
  known: new Set<number>(),
  /** How often others have liked the player's own fights. */
  likeNum: 0,

  groupOf: (group: number): VideoEntry[] => VideoStore.entries.filter(entry => entry.group === group),

  /** What the server says of some lists takes the place of what was known. A damaged record can't be shown. */
  replace(groups: number[], list: VideoEntry[]): void {
    for (const group of groups) VideoStore.known.add(group)
    VideoStore.entries = [
      ...VideoStore.entries.filter(({ group }) => !groups.includes(group)),
      ...list.filter(({ data }) => data?.replayProfile),
    ]
  },

  add(entry: VideoEntry): void {
    VideoStore.entries = [entry, ...VideoStore.entries]
  },

  find: (replayIdHex: string): VideoEntry | undefined => VideoStore.entries.find(entry => idOf(entry) === replayIdHex),

  /** A fight has changed, in all lists. */
  patch(replayIdHex: string, change: (entry: VideoEntry) => void): void {
    for (const entry of VideoStore.entries) if (idOf(entry) === replayIdHex) change(entry)
  },

  /** A fight has become a favourite, or is none any more. */
  collect(replayIdHex: string, isFavourite: boolean): void {
    const entry = VideoStore.find(replayIdHex)
    VideoStore.patch(replayIdHex, entry => (entry.isCollect = Number(isFavourite)))
    VideoStore.entries = VideoStore.entries.filter(other => other.group !== FAVOURITES || idOf(other) !== replayIdHex)
    if (entry && isFavourite) VideoStore.add({ ...entry, group: FAVOURITES })
  },
}

const idOf = ({ data }: VideoEntry) => data.replayProfile.replayIdHex
