import { clock } from '../../engine/Clock'
import { ChatMsg, type MsgId, SystemMsg } from '../../protocol'

/** A request is open for so many ms at most: the server answers some with nothing. */
const PATIENCE = 2000
/** What comes unasked, at any time, and answers nobody. */
const UNASKED: string[] = [ChatMsg.CHAT_MSG_REC, SystemMsg.BULLETIN_REC, SystemMsg.PLAYER_ONLINE_REQ]

/** Requests whose answer is on its way: asked a second time by an impatient thumb, they would pay or use up twice. */
export class OpenRequests {
  private readonly last = new Map<MsgId, { body: string; until: number }>()

  /** Answers whether this request may go out, which then is open. */
  begin(id: MsgId, content?: unknown): boolean {
    const body = JSON.stringify(content) ?? '',
      last = this.last.get(id)
    if (last?.body === body && clock.now < last.until) return false
    this.last.set(id, { body, until: clock.now + PATIENCE })
    return true
  }

  /** Any message may be an answer: which request it is for, it doesn't tell. */
  hear(id: string): void {
    if (!UNASKED.includes(id)) this.forget()
  }

  forget(): void {
    this.last.clear()
  }
}
