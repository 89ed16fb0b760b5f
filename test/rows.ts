import { TplMan } from '../src/frame/tpl/TplMan'
import { TplReader } from '../src/frame/tpl/TplReader'
import { type Samples, type TplKey, tables } from '../src/protocol/tables'
import type { Table } from '../src/protocol/tables/table'

type Rows = { [K in keyof Samples]: Partial<NonNullable<Samples[K]>[number]>[] }

/** Gives the client some template rows, in which only what the test needs is filled in. They are found as in the game. */
export function useRows(rows: Rows): void {
  for (const [name, list] of Object.entries(rows)) {
    const table = tables[name as TplKey] as Table,
      { datas } = (TplMan.getIns().tplInsDic[table.name] = new TplReader(table))
    for (const row of list as Record<string, string>[]) {
      const [key] = Object.keys(table.fields ?? row)
      if (table.store) table.store(datas, row)
      else datas[row[key]] = row
    }
  }
}
