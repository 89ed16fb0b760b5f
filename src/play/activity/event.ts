import type { ScreenName } from '../../frame/BaseMan'
import type { Body, MsgId, Offer } from '../../protocol'
import { OfferMan, type OfferRules } from '../offer/OfferMan'

/** What an `OfferMan` is told of an event: its function, where it belongs, and how to read its record. */
type EventRules<I extends MsgId, R extends Offer> = Omit<OfferRules<R>, 'data' | 'read'> & {
  funcId: number
  data: I
  read(body: Body<I>): R | undefined
}

/** The base of an event with a screen of its own. */
export function event<S extends ScreenName, I extends MsgId, R extends Offer>(uiClass: S, rules: EventRules<I, R>) {
  abstract class EventMan extends OfferMan<S, R> {
    constructor() {
      super(uiClass, rules.funcId)
    }

    protected override get rules(): OfferRules<R> {
      // which messages bring such records is too much for the compiler; `data` and `read` fit each other already
      return rules as never
    }
  }
  return EventMan
}
