export const ConnectMsg = {
  SERVER_CONNECTED_REC: '1.1',
} as const satisfies Record<string, keyof ConnectBodies>

export interface ConnectBodies {
  /** The server's first message. A code other than 0 refuses the player and says why in `note`. Times are in ms, also `zone`, by which its clocks are ahead of UTC. */
  '1.1': { code: number; note: string; masterCreated: boolean; openTime: number; mergeTime: number; timestamp: number; zone?: number }
}
