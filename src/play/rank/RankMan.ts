import { answer, type Callback, clock } from '../../engine'
import type { Hears } from '../../frame/DataMan'
import { GameCmd } from '../../frame/GameCmd'
import { LogicModule } from '../../frame/LogicModule'
import type { Body, MsgId, Sent } from '../../protocol'
import { LaterMan } from '../LaterMan'

/** The id above that of a request: its reply's. */
type ReplyTo<I extends MsgId> = MsgId &
  (I extends `${infer M}1` ? `${M}2` : I extends `${infer M}3` ? `${M}4` : I extends `${infer M}8` ? `${M}9` : never)

/** Requests wait so long for their reply. */
const PATIENCE = 10_000

/** The leaderboards, and whoever wants to know a ranking. */
export class RankMan extends LaterMan {
  /** The open requests, the oldest first, by the id of their reply: a reply doesn't tell which of them it answers. */
  private readonly open = new Map<MsgId, { done: Callback<[reply: never]>; until: number }[]>()

  /** Opens on a tab: 0 the boards of this server, 1 those across servers. */
  openTabIndex(_tab: number): void {
    this.openUI()
  }

  protected override hears(): Hears {
    return { [GameCmd.SOCKET_CLOSE]: () => this.forget() }
  }

  /** Sends a request whose reply is the id above it, and hands over its own reply, whoever else has asked the same. */
  ask<I extends MsgId>(id: I, body: Sent<I>[0], done: Callback<[reply: Body<ReplyTo<I>>]>): void {
    const replyId = id.replace(/\d$/, digit => `${Number(digit) + 1}`) as MsgId
    if (!this.open.has(replyId)) {
      this.open.set(replyId, [])
      LogicModule.regMsg(replyId, this, reply => this.hand(replyId, reply))
    }
    this.open.get(replyId)!.push({ done, until: clock.now + PATIENCE })
    this.sendMsg(id, ...([body] as Sent<I>))
  }

  private forget() {
    for (const requests of this.open.values()) requests.length = 0
  }

  private hand(replyId: MsgId, reply: unknown) {
    const requests = this.open.get(replyId)!
    while (requests[0]?.until < clock.now) requests.shift()
    answer(requests.shift()?.done, reply as never)
  }
}
