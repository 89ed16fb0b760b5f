export const GMMsg = {
  MENU_REQ: '99999.2',
  MENU_REC: '99999.3',
  EXECUTE_REQ: '99999.4',
} as const satisfies Record<string, keyof GMBodies>

/** A command for testers, with what it asks for. */
export interface GMCommand {
  id: string
  name: string
  desc: string
  /** Captions of the inputs. */
  params: string[]
}

export interface GMBodies {
  '99999.2': undefined
  '99999.3': { groups: { name: string; commands: GMCommand[] }[] }
  '99999.4': { id: string; params: string[] }
}
