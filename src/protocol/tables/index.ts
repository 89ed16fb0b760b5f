/** The template tables: one file a feature, one description a table. Client and sandbox read and write by them. */
import { achievement } from './achievement'
import { activity } from './activity'
import { adventure } from './adventure'
import { arena } from './arena'
import { artifact } from './artifact'
import { bag } from './bag'
import { battle } from './battle'
import { bodhiTree } from './bodhiTree'
import { boss } from './boss'
import { combinedSer } from './combinedSer'
import { common } from './common'
import { crossSrc } from './crossSrc'
import { equip } from './equip'
import { fairy } from './fairy'
import { guild } from './guild'
import { hero } from './hero'
import { login } from './login'
import { mainCity } from './mainCity'
import { master } from './master'
import { mingGe } from './mingGe'
import { notepad } from './notepad'
import { palace } from './palace'
import { personal } from './personal'
import { position } from './position'
import { recharge } from './recharge'
import { reckLessTask } from './reckLessTask'
import { recruit } from './recruit'
import { rewardTask } from './rewardTask'
import { rune } from './rune'
import { sanctuary } from './sanctuary'
import { shop } from './shop'
import { skill } from './skill'
import { social } from './social'
import type { Fields, RowOf, SampleOf, Table } from './table'
import { tower } from './tower'
import { treasure } from './treasure'
import { trial } from './trial'
import { weekCard } from './weekCard'
import { welfare } from './welfare'

export const tables = {
  ...master,
  ...common,
  ...login,
  ...mainCity,
  ...hero,
  ...skill,
  ...battle,
  ...position,
  ...adventure,
  ...rewardTask,
  ...reckLessTask,
  ...bag,
  ...equip,
  ...fairy,
  ...artifact,
  ...rune,
  ...mingGe,
  ...recruit,
  ...tower,
  ...trial,
  ...palace,
  ...sanctuary,
  ...treasure,
  ...boss,
  ...bodhiTree,
  ...arena,
  ...crossSrc,
  ...guild,
  ...social,
  ...personal,
  ...shop,
  ...recharge,
  ...welfare,
  ...achievement,
  ...notepad,
  ...combinedSer,
  ...weekCard,
  ...activity,
}

type Tables = typeof tables
export type TplKey = keyof Tables

/** The tables' own names, by which the client asks for them. */
export const TplName = Object.fromEntries(Object.entries(tables).map(([key, { name }]) => [key, name])) as {
  [K in TplKey]: Tables[K]['name']
}
export type TplName = (typeof TplName)[TplKey]

type ByName = { [K in TplKey as Tables[K]['name']]: Tables[K] }
/** What a table answers, by the keys it is asked for. */
export type Entries<N extends TplName> = ByName[N] extends Table<string, Fields, infer E> ? E : never
/** A row as the client reads it: `Row<'HERO'>`. */
export type Row<K extends TplKey> = Tables[K] extends { fields?: infer F extends Fields } ? RowOf<F> : never
/** The tables whose rows have these fields, and perhaps more. */
export type TableOf<R> = { [K in TplKey]: Row<K> extends R ? K : never }[TplKey]
/** A row as the sandbox writes it. */
export type Sample<K extends TplKey> = Tables[K] extends { fields?: infer F extends Fields } ? SampleOf<F> : never
export type Samples = { [K in TplKey]?: Sample<K>[] }
