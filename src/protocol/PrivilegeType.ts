/** Advantages that players buy for a while. */
export const PrivilegeType = {
  TEMPLE: 1,
  ADVQUICK: 2,
  TOTEM: 3,
  REWARDTASK1: 4,
  REWARDTASK2: 5,
} as const
export type PrivilegeType = (typeof PrivilegeType)[keyof typeof PrivilegeType]
