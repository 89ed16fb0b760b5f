import { PopupMan, type ScreenName } from '../../../frame/PopupMan'

/** A popup of the domains: it opens without growing, and a tap beside it leaves it open. */
export abstract class DomainPopMan<S extends ScreenName> extends PopupMan<S> {
  override cover = 2
  override grows = false
}
