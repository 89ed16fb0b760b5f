/** Where players talk, by the number that messages name. */
export const ChatChannel = {
  TPYE_GUILD: 1,
  /** Everybody on the server. */
  TPYE_ZONE: 2,
  TPYE_PRIVATE: 3,
  TPYE_CITY: 11,
  TPYE_PROVINCE: 12,
  TPYE_CROSS: 20,
  TPYE_SYSTEM: 99,
} as const
