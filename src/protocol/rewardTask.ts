import type { ItemCount } from './items'

export const RewardTaskMsg = {
  REWARDTASK_DATA_ASK: '22.1',
  REWARDTASK_DATA_REC: '22.2',
  REWARDTASK_REFRESH_ASK: '22.3',
  REWARDTASK_REFRESH_REC: '22.4',
  REWARDTASK_GET_ASK: '22.5',
  REWARDTASK_GET_REC: '22.6',
  REWARDTASK_PRIZE_ASK: '22.7',
  REWARDTASK_PRIZE_REC: '22.8',
  REWARDTASK_ALLPRIZE_ASK: '22.9',
  REWARDTASK_ALLPRIZE_REC: '22.10',
  REWARDTASK_M2_REC: '22.12',
} as const satisfies Record<string, keyof RewardTaskBodies>

/** An errand for heroes. */
export interface RewardTask {
  _idHex: string
  tid: number
  /** Offered (0), running (1) or finished (2). */
  state: 0 | 1 | 2
  /** Who is out for it, by their ids. */
  heros: string[]
  /** In ms of server time; 0 while it is only offered. */
  endTime: number
}

interface RewardTasks {
  list: RewardTask[]
  /** Left today. */
  freeRefresh: number
  /** An item string. */
  refreshCost: string
}

export interface RewardTaskBodies {
  '22.1': undefined
  '22.2': RewardTasks
  '22.3': undefined
  '22.4': RewardTasks
  /** Sends heroes out. */
  '22.5': { _idHex: string; heros: string[] }
  '22.6': { task: RewardTask }
  /** Takes a prize; `quick` finishes the task at once before, for its price. */
  '22.7': { _idHex: string; quick?: true }
  '22.8': { _idHex: string; reward: { items: ItemCount[] } }
  '22.9': undefined
  '22.10': { ids: string[]; reward: { items: ItemCount[] } }
  /** The bounty tokens held, after some were spent. */
  '22.12': { m2: number }
}
