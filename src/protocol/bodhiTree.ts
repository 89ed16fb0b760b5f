export const BodhiTreeMsg = {
  DATA_REC: '30.1',
  WATER_REQ: '30.2',
  FERTILIZE_REQ: '30.3',
  FRUIT_PRIZE_REQ: '30.4',
} as const satisfies Record<string, keyof BodhiTreeBodies>

/** The player's tree; moments in ms of server time. */
export interface BodhiTree {
  level: number
  /** What watering has added since the last fruit was picked, and lets it bear more. */
  grow: number
  /** When the fruit is ripe. */
  ripeTime: number
  /** From when on the next use costs nothing. */
  waterTime: number
  fertilizeTime: number
}

export interface BodhiTreeBodies {
  '30.1': { data: BodhiTree }
  '30.2': undefined
  '30.3': undefined
  '30.4': undefined
}
