import type { Task } from './task'

/** What records of all offers may say: when the offer closes, 0 between two runs, or when it begins anew. */
export interface Offer {
  end?: number
  renews?: number
}

/** An event: `activityId` names the row of its present run. It is 0 between two runs, and all else may be missing then. */
export interface Act extends Offer {
  activityId: number
}

/** Steps that pay, and whether the fund that they belong to was bought. */
export interface Quests extends Offer {
  list: Task[]
  bought?: boolean
}

/** A pack, and how often the player has bought it in the present period. */
export interface Bought {
  tid: number
  purchaseNum: number
}
export interface Packs extends Offer {
  items: Bought[]
}

/** The day that the player has reached, and the days whose gifts were taken and whose offers were bought. */
export interface Days extends Offer {
  day: number
  got: number[]
  bought?: number[]
}

/** Pays a prize a day while it is active; `gotTime` says on how many days it was taken. */
export interface Card {
  tid: number
  active: boolean
  gotToday: boolean
  gotTime: number
}
