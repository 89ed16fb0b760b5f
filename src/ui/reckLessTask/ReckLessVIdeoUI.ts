/*
 * Builds a view of records from the given video cell.
 */
import { records } from '../pieces'

export const ReckLessVIdeoUI = records('play/reckLessTask/ReckLessVideoCell', 3)
