export const MailMsg = {
  MAIL_LIST_REQ: '6.1',
  MAIL_LIST_REC: '6.2',
  NEW_MAIL_REC: '6.3',
  OPERATE_REQ: '6.4',
  OPERATE_REC: '6.5',
  DELETE_REQ: '6.6',
  DELETE_REC: '6.7',
} as const satisfies Record<string, keyof MailBodies>

export interface Mail {
  _idHex: string
  read: boolean
  /** 0, or the row of the template table that holds title and text. */
  contentId: number
  title: string
  text: string
  createTime: number
  /** An item string; empty once the player has taken it, or where there was nothing. */
  rwd: string
}

/** Some letters, by their ids. */
type Letters = { _idHexList: string[] }

export interface MailBodies {
  '6.1': undefined
  '6.2': { list: Mail[] }
  '6.3': { mail: Mail }
  /** Reads letters; `get` takes what lies in them too. */
  '6.4': Letters & { get: boolean }
  /** The same letters as they are now. */
  '6.5': { list: Mail[] }
  '6.6': Letters
  '6.7': Letters
}
