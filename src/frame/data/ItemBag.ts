import type { ItemRecord } from '../../protocol'
import { GameCmd } from '../GameCmd'
import { LogicModule } from '../LogicModule'
import { TplQuery } from '../util/TplQuery'

/** What every entry of a bag tells, whatever its kind. */
export interface Entry {
  tid: number
  num: number
}
/** An entry as the client keeps it: the server's record with its kind and its template row. */
export type Owned<R extends ItemRecord, T> = R & { type: number; baseTpl: T }

/**
 * What the player owns of one kind of item. Initial data may come again at any time and then replace what is there.
 * However the count of a template changes, "itemChangeNum" tells it: screens with costs listen to nothing else.
 */
export class ItemBag<T extends Entry, R extends ItemRecord = ItemRecord> {
  list: T[] = []

  constructor(readonly type: number) {}

  init(records: R[]): void {
    this.list = records.map(record => this.complete(record)).filter(TplQuery.isKnown)
    LogicModule.sendCmd(GameCmd.ITEM_INIT)
  }

  addNew(records: R[]): void {
    for (const record of records) this.put(this.complete(record))
    LogicModule.sendCmd(GameCmd.ITEM_ADD_NEW)
    this.tellNum(records)
  }

  /** Takes over what has become of an entry, and answers whether it was still there. */
  change(record: R): boolean {
    const isThere = !!this.getItem(record._idHex)
    if (isThere) this.put(this.complete(record))
    return isThere
  }

  /** What there is nothing left of goes. */
  changeNum(changes: { _idHex: string; num: number }[]): void {
    const changed = changes.flatMap(({ _idHex, num }) => {
      const item = this.getItem(_idHex)
      if (item) item.num = num
      return item ?? []
    })
    if (changed.some(({ num }) => !num)) this.list = this.list.filter(item => item.num || !changed.includes(item))
    if (changed.length) this.tellNum(changed)
  }

  delete(idHexList: string[]): void {
    const gone = this.list.filter(item => idHexList.includes(this.idOf(item)))
    if (!gone.length) return
    this.list = this.list.filter(item => !gone.includes(item))
    LogicModule.sendCmd(GameCmd.ITEM_DELETE, this.news(gone))
    this.tellNum(gone)
  }

  getItem(idHex?: string): T | undefined {
    return this.list.find(item => this.idOf(item) === idHex)
  }

  getTidItem(tid: number): T | undefined {
    return this.list.find(item => item.tid === tid)
  }

  /** How many of a template the player owns. */
  getNum(tid: number): number {
    return this.list.reduce((sum, item) => (item.tid === tid ? sum + item.num : sum), 0)
  }

  /** For subclasses: makes the client's entry of a record. */
  protected complete(record: R): T {
    const item = { ...record, type: this.type }
    TplQuery.queryItem(item)
    return item as unknown as T
  }

  protected idOf(item: T): string {
    return (item as T & ItemRecord)._idHex
  }

  /** Adds an entry, in the place of the one with the same id if there is any. What the tables don't know is left out. */
  protected put(item: T): void {
    const { list } = this,
      at = list.findIndex(other => this.idOf(other) === this.idOf(item))
    list.splice(at < 0 ? list.length : at, 1, ...[item].filter(TplQuery.isKnown))
  }

  private tellNum(items: Entry[]) {
    LogicModule.sendCmd(GameCmd.ITEM_CHANGE_NUM, this.news(items))
  }

  private news(items: Entry[]) {
    return { type: this.type, itemType: this.type, list: [...new Set(items.map(({ tid }) => tid))] }
  }
}
