/** How a fight is shown: as it happens, joined while it lasts, or from its start. */
export const VideoType = { LIVE: 0, JOIN: 1, REPLAY: 2 } as const
