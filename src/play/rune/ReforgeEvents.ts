import type { Row } from '../../protocol/tables'
import { LaterMan } from '../LaterMan'

/** For a time, reforging runes costs less. The event is still to come. */
export class RuneReforgeSaleMan extends LaterMan {
  actTpl?: Pick<Row<'TIME_ACT_BASE'>, 'endDay' | 'endTime'>
}

/** The week card of those who reforge, still to come too. */
export class RuneReforgeGiftMan extends LaterMan {}
