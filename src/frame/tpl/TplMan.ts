import { type Entries, type Row, TplName, tables } from '../../protocol/tables'
import type { Table } from '../../protocol/tables/table'
import { CommonUtil } from '../CommonUtil'
import { GameCmd } from '../GameCmd'
import { Logger } from '../Logger'
import { LogicModule } from '../LogicModule'
import { ByteReader } from './ByteReader'
import { TextPool } from './TextPool'
import { TplReader } from './TplReader'
import { single } from '../single'

/** How long tables are read before the screen may draw again, in ms, and the pause between. */
const SLICE = 20,
  PAUSE = 1
/** The engine's clock stands still within a frame, and frames may come late: slices go by the machine's. */
const now = () => performance.now()

type Key = string | number
type Entry<N extends TplName> = Entries<N>[keyof Entries<N>]
type Filter<E> = E extends readonly unknown[] ? never : { [F in keyof E]?: Key | null }
type Fail = (error: unknown) => void

/** Owns the static data of the game: reads the template file while the client starts, and answers queries from then on. */
export class TplMan {
  static readonly getIns = single(() => new TplMan())
  readonly tplClassDic: Record<string, Table> = Object.create(null)
  readonly tplInsDic: Record<string, TplReader> = Object.create(null)
  readonly time_len: { name: string; timeTotal: number }[] = []
  /** Bytes of the file as it was loaded. */
  len1 = 0
  /** What inflating took, in ms. */
  time1 = 0
  private t1 = 0

  /**
   * Reads the whole template file. "templateParsed" tells the end, and can come before this returns.
   * Where the file is empty, damaged or cut, `onFail` comes instead; that too can be now or some pauses later.
   */
  init(buffer: ArrayBuffer | Uint8Array, onFail: Fail) {
    this.initReg()
    this.t1 = now()
    this.len1 = buffer.byteLength
    let data: Uint8Array
    try {
      data = CommonUtil.uncompress(new Uint8Array(buffer))
    } catch (error) {
      onFail(error)
      return
    }
    this.time1 = now() - this.t1
    Logger.log('总体解压缩时间：', this.time1, '解压缩前长度：', this.len1, '解压缩后长度：', data.length)
    this.parseData(new ByteReader(data), new TextPool(), onFail)
  }

  static regTpl(tableName: string, table: Table, { tplClassDic } = TplMan.getIns()) {
    if (tplClassDic[tableName]) throw new Error(`模板表解析注册重复，名称：${tableName}`)
    tplClassDic[tableName] = table
  }

  private initReg() {
    for (const table of Object.values(tables)) TplMan.regTpl(table.name, table as Table, this)
  }

  /** Reads at least one table, then more while there is time; the rest follows after a pause. */
  private parseData(reader: ByteReader, texts: TextPool, onFail: Fail) {
    const start = now()
    try {
      do this.initTpl(reader.readUTFString(), reader.readBlocks(reader.readInt32()), texts)
      while (reader.bytesAvailable && now() - start <= SLICE)
    } catch (error) {
      onFail(error)
      return
    }
    if (reader.bytesAvailable) {
      setTimeout(() => this.parseData(reader, texts, onFail), PAUSE)
      return
    }
    LogicModule.sendCmd(GameCmd.TEMPLATES_PARSED)
    Logger.log('总初始化时间：', now() - this.t1)
  }

  private initTpl(tableName: string, rows: Uint8Array, texts: TextPool) {
    const table = this.tplClassDic[tableName]
    if (!table) return
    const start = now(),
      reader = new TplReader(table)
    reader.init(rows, texts)
    this.tplInsDic[tableName] = reader
    const timeTotal = now() - start
    this.time_len.push({ name: tableName, timeTotal })
    Logger.log('表名：', tableName, '初始化时间：', timeTotal)
  }

  /** The entry under a key, or without one the list of all entries that match the filter. Null where there is none. */
  static getTplInfo<N extends TplName, K extends keyof Entries<N>>(tableName: N, key: K): Entries<N>[K] | null
  static getTplInfo<N extends TplName>(tableName: N, key?: null, filter?: Filter<Entry<N>> | null): Entry<N>[] | null
  static getTplInfo(tableName: string, key?: Key | null, filter?: Record<string, unknown> | null) {
    return TplMan.getIns().tplInsDic[tableName]?.getInfo(key, filter) ?? null
  }

  static getGlobal(id: number): Row<'GLOBAL'> | null {
    return TplMan.getTplInfo(TplName.GLOBAL, id)
  }

  /** A global value as a whole number, with kind 1 as text, with kind 2 as a decimal number. */
  static getGlobalValue(id: number, kind?: 0 | 2): number
  static getGlobalValue(id: number, kind: 1): string
  static getGlobalValue(id: number, kind = 0): number | string {
    const { value } = TplMan.getGlobal(id) ?? { value: '' }
    if (kind === 0) return Number.parseInt(value, 10)
    return kind === 2 ? Number.parseFloat(value) : value
  }

  /** For developers: what the tables cost. */
  showParseTime() {
    const line = '模板表状态数据----------------------'
    Logger.log(line)
    Logger.log('解压前长度：', this.len1, '一级解压时间：', this.time1)
    for (const { name, timeTotal } of this.time_len) Logger.log('表名：', name, '总时间：', timeTotal)
    Logger.log(
      '当前二级解压总时间：',
      this.time_len.reduce((sum, { timeTotal }) => sum + timeTotal, 0),
    )
    Logger.log(line)
  }
}
