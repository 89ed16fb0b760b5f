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
  private readonly last = new Map<MsgId, { body: string; sent: number; beats: number }>()
  /** Heartbeats that were sent, and those of them that were answered: the server keeps their order. */
  private beats = 0
  private answered = 0

  /** Answers whether this request may go out, which then is open. */
  begin(id: MsgId, content?: unknown): boolean {
    const body = JSON.stringify(content) ?? ''
    if (this.last.get(id)?.body === body) return false
    this.last.set(id, { body, sent: clock.now, beats: this.beats })
    return true
  }

  /** A heartbeat goes out. */
  beat(): void {
    this.beats++
  }

  /** Any message may be an answer: which request it is for, it doesn't tell. */
  hear(id: string): void {
    if (id === SystemMsg.HEART_BEAT_REC) this.hearBeat()
    else if (!UNASKED.includes(id)) this.forget()
  }

  forget(): void {
    this.last.clear()
  }

  /** Where answers take long, the heartbeat may be older than a request whose answer is still on its way. */
  private hearBeat() {
    this.answered++
    for (const [id, { sent, beats }] of this.last) if (beats < this.answered && clock.now - sent >= OVERDUE) this.last.delete(id)
  }
}
