/** Where something is said. */
export const ChatChannel = { TPYE_GUILD: 1, TPYE_ZONE: 2 } as const
export type ChatChannel = (typeof ChatChannel)[keyof typeof ChatChannel]
