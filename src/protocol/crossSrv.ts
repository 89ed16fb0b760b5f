export const CrossSrvMsg = {
  CROSSSRV_DATA_REQ: '20000.1',
  CROSSSRV_DATA_REC: '20000.2',
  CROSSSRV_MEM_REQ: '20000.3',
  CROSSSRV_MEM_REC: '20000.4',
} as const satisfies Record<string, keyof CrossSrvBodies>

export interface CrossSrvBodies {
  '20000.1': undefined
  /** Comes with the player's data on every server, so that the world level is always known. */
  '20000.2': { enabled: boolean; worldLevel: number }
  '20000.3': undefined
  '20000.4': { memberList: { code: string; index: number; name: string; worldLevel: number }[] }
}
