import type { MsgId } from '../../protocol'

/**
 * Requests that the server is still dealing with: asked a second time by an impatient thumb, they would pay or use up twice.
 * Where the network stalls, that may last: all that was sent meanwhile reaches the server at once.
 */
export class OpenRequests {
  /** In the order in which they went out: so the server deals with them. */
  private readonly open: { id: MsgId; request: string }[] = []

  /** Answers whether this request may go out, which then is open. */
  begin(id: MsgId, content?: unknown): boolean {
    const request = id + JSON.stringify(content)
    if (this.open.some(other => other.request === request)) return false
    this.open.push({ id, request })
    return true
  }

  /** Whether one of these is open, whatever it asks. */
  has(...ids: MsgId[]): boolean {
    return this.open.some(({ id }) => ids.includes(id))
  }

  /** The server is done with the one that has waited longest. */
  end(): void {
    this.open.shift()
  }
}
