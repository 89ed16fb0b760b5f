import { clock } from '../../engine/Clock'
import { ChatMsg, type MsgId, SystemMsg } from '../../protocol'

/** Ms after which the answer to a heartbeat tells that a request has none: the server answers some with nothing. */
export const OVERDUE = 2000
/** What comes unasked, at any time, and answers nobody. */
const UNASKED: string[] = [ChatMsg.CHAT_MSG_REC, SystemMsg.BULLETIN_REC, SystemMsg.PLAYER_ONLINE_REQ]

/**
 * Requests whose answer is on its way: asked a second time by an impatient thumb, they would pay or use up twice.
 * Where the network stalls, that may last: all that was sent meanwhile reaches the server at once.
 */
export class OpenRequests {
  private readonly last = new Map<MsgId, { body: string; sent: number }>()

  /** Answers whether this request may go out, which then is open. */
  begin(id: MsgId, content?: unknown): boolean {
    const body = JSON.stringify(content) ?? ''
    if (this.last.get(id)?.body === body) return false
    this.last.set(id, { body, sent: clock.now })
    return true
  }

  /** Any message may be an answer: which request it is for, it doesn't tell. */
  hear(id: string): void {
    if (id === SystemMsg.HEART_BEAT_REC) for (const [open, { sent }] of this.last) clock.now - sent < OVERDUE || this.last.delete(open)
    else if (!UNASKED.includes(id)) this.forget()
  }

  forget(): void {
    this.last.clear()
  }
}
