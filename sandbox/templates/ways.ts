import type { Samples, TplKey } from '../../src/protocol/tables'

/** What each way to get things pays from: columns of tables. Whoever pays in a table of his own puts it here. */
const columns: [way: number, table: TplKey, ...fields: string[]][] = [
  [3, 'ADVENTURE', 'rwdDropShow', 'rwdEx'],
  [3, 'ADV_TG_RWD', 'rwd'],
  [3, 'ONLINE_REWARD_CONF', 'rwd'],
  [4, 'REWARDTASK_DATA', 'prize'],
  [5, 'TOWER', 'rwd', 'firstRwd'],
  [5, 'TOWER_TG_RWD', 'rwd'],
  [5, 'RACE_TOWER_TYPE_1', 'rwd', 'firstRwd'],
  [6, 'DAILYFB', 'mopUpPrize', 'firstPrize'],
  [7, 'EXPEDITION', 'rwd', 'chest'],
  [8, 'ENDLESS', 'rwd', 'firstRwd'],
  [16, 'TREASURE_PROP', 'item'],
  [16, 'TREASURE_BOXPRIZE', 'rwd'],
  [20, 'ACTIVITY_SIGN', 'prize'],
  [21, 'ACHIEVEMENT_BOXPRIZE', 'rwd'],
  [21, 'ACHIEVEMENT_WEEKPRIZE', 'rwd'],
  [23, 'MING_GE_PRAY_RWD', 'item'],
  [24, 'PALACE_GUARD_CONF', 'rwd'],
  [24, 'PALACE_LEVEL_CONF', 'chest', 'rwd'],
  [24, 'PALACE_SHOP_CONF', 'item'],
  [26, 'ACT_HEROBACK_SHOP', 'rwd'],
  [26, 'ACT_TIMECHANGE_GOODS', 'rwd'],
  [26, 'ACT_SECRET_GOODS', 'rwd'],
  [26, 'ELITECALL_SHOP_PRIZE', 'propStr'],
  [27, 'MING_GE_FB_MISSION', 'rwd', 'firstRwd'],
  [27, 'MING_GE_FB_CHEST', 'rwd'],
  [28, 'TOTEM_FB_LEVEL', 'rwd', 'firstRwd'],
  [31, 'TEMPLE_GROUP', 'prize'],
  [32, 'PRIVILEGE_SHOP', 'privilegeItem'],
  [34, 'WORLD_BOOS_PRIZE', 'rwd'],
]
/** And shops. */
const shops: Record<number, number[]> = {
  10: [10],
  11: [60],
  29: [20],
  30: [31],
  31: [80, 81],
  33: [90],
  35: [32],
  36: [33],
  37: [34],
  38: [40],
}
/** As many are named of one thing. */
const MOST = 5

type Cells = Record<string, unknown>

/** How much of each item every way pays. */
function paidBy(tables: Samples) {
  const paid = new Map<string, Map<number, number>>(),
    note = (way: number, cell: unknown) => {
      for (const [, item, num] of `${cell}`.matchAll(/(\d+:\d+):(\d+)/g)) {
        const ways = paid.get(item) ?? new Map<number, number>()
        paid.set(item, ways.set(way, (ways.get(way) ?? 0) + Number(num)))
      }
    }
  for (const [way, table, ...fields] of columns)
    for (const row of tables[table] as Cells[]) for (const field of fields) note(way, row[field])
  for (const [way, ids] of Object.entries(shops))
    for (const { shopId, propStr } of tables.SHOPGOODS!) if (ids.includes(shopId)) note(Number(way), propStr)
  return paid
}

/** Lets each thing name the ways that pay it, those first that pay most, before the ways that its own row names. */
export function nameWays(tables: Samples): Samples {
  const paid = paidBy(tables),
    name = (row: { id: number; getInfo: string }, ...types: number[]) => {
      const found = types.flatMap(type => [...(paid.get(`${type}:${row.id}`) ?? [])]).sort(([, a], [, b]) => b - a),
        own = row.getInfo.split('#').map(Number).filter(Boolean)
      row.getInfo = [...new Set([...found.map(([way]) => way), ...own])].slice(0, MOST).join('#') || '0'
    }
  // fragments and what souls eat are described by props
  for (const row of tables.PROP!) name(row, 3, 4, 6)
  for (const row of tables.RUNE!) name(row, 5)
  for (const row of tables.FAIRY!) name(row, 7)
  for (const row of tables.FAIRY_FRAGMENT!) name(row, 8)
  return tables
}
