import { pack, unpack } from 'msgpackr'

/** Who connects: the client's first frame, before any message. */
export interface Identity {
  token: string
  zoneCode: string
  /** The role chosen at login, if any. */
  masterIdHex?: string
}

/** The code with which the server closes the connection of a player whom it refuses: coming back would not help. */
export const REFUSED = 4001

/** What the server sends when it is done with a message: it deals with them in the order in which they come. */
export const DONE = new Uint8Array()

export const packIdentity = (identity: Identity): Uint8Array<ArrayBuffer> => new Uint8Array(pack(identity))
export const unpackIdentity = (frame: Uint8Array): Identity => unpack(frame)

/** A message travels as its id and its body in one binary frame; without a body, as its id alone. */
export const packMsg = (id: string, body?: unknown): Uint8Array<ArrayBuffer> => new Uint8Array(pack(body === undefined ? [id] : [id, body]))
export const unpackMsg = (frame: Uint8Array): [id: string, body?: unknown] => unpack(frame)
