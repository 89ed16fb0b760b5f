import { TplMan } from '../../frame/tpl/TplMan'
import { type Row, TplName } from '../../protocol/tables'
import { rowsOf } from '../offer/rows'

/** What a level of a guild brings, or of a member's activity or skill. The server may know higher ones than a page that was opened before: then the last one holds. */
export const levelRow = <K extends 'GUILD' | 'GUILD_ACTIVE' | 'GUILD_SKILL'>(table: K, level: number) =>
  (TplMan.getTplInfo(TplName[table], level as never) ?? rowsOf(table).at(-1)) as Row<K>
