/** The game's ids at the publisher's platform, one for each way of publishing it. */
export const GameIdDef = {
  WEB: '10001',
  WEB_TEST: '10002',
  ANDROID: '10003',
  ANDROID_TEST: '10004',
  IOS: '10005',
  IOS_TEST: '10006',
  MINI_GAME: '10007',
  MINI_GAME_TEST: '10008',
  /** Needs no compliance notice, and brings its own help pages. */
  OVERSEAS: '10149',
} as const
