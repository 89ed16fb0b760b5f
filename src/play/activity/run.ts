import { GameData } from '../../frame/GameData'
import { TimeUtil } from '../../frame/util/TimeUtil'
import type { Act, Offer } from '../../protocol'
import type { Row, TableOf, TplKey } from '../../protocol/tables'
import { findRow } from '../offer/rows'

/** The tables whose rows are runs of an event: by days of the server, or by dates. */
type BaseKey = TableOf<{ endTime: string }>
interface Ends {
  endDay?: number
  endTime: string
}
/** The record of an event during a run, with the row of that. */
export type Run<R, K extends TplKey> = R & Offer & { tpl: Row<K>; end: number }

/** Reads the record of an event: nothing while no run goes on, else the record with its row, and with its end. */
export const run =
  <K extends BaseKey>(table: K) =>
  <R extends Act>(record: R): Run<R, K> | undefined => {
    const tpl = record.activityId ? findRow(table, record.activityId) : undefined
    return tpl && { ...record, tpl, end: record.end ?? endOf(tpl as unknown as Ends) }
  }

/** When a run ends, by its row. */
export function endOf({ endDay, endTime }: Ends): number {
  return endDay ? GameData.getIns().openSrvTime + TimeUtil.getActEndTime(endDay, endTime) : TimeUtil.getActTimeByStr(endTime).getTime()
}

/** Besides tasks a record may tell what is claimed at thresholds, under ids from 1001 on. */
export const isTask = ({ tid }: { tid: number }) => tid <= 1000

/** A list in which news of one entry take its place. */
export const putIn = <T extends { tid: number }>(list: readonly T[], news: T): T[] => list.map(old => (old.tid === news.tid ? news : old))
