export const RecruitMsg = {
  RECRUIT_DATA_ASK: '9.1',
  RECRUIT_DATA_REC: '9.2',
  RECRUIT_CALL_ASK: '9.3',
  RECRUIT_CALL_REC: '9.4',
} as const satisfies Record<string, keyof RecruitBodies>

/** How far the player is with his draws. */
export interface RecruitRecord {
  /** Of the advanced draws, which add up to one of their own. */
  points: number
  /** Free draws, by the kind of draw: how many are left, and in ms of server time since when the next one ripens. */
  statusMap: Record<number, { freeTimes: number; lastRefreshTime: number }>
}

/** What a draw brought. */
export interface RecruitResult {
  type: number
  /** The templates of the heroes, in the order in which they came. */
  heroes: number[]
  /** What came besides, as an item string. */
  items: string
}

export interface RecruitBodies {
  '9.1': undefined
  '9.2': { data: RecruitRecord }
  /** A kind of draw; the server takes what is paid for it. */
  '9.3': { value: number }
  '9.4': { result: RecruitResult }
}
