import type { Samples } from '../../src/protocol/tables'

/** What can lie on the plate, a group for each place: out of 10000 hunts so many win it, and the first group is rare. */
const groups: [chance: number, items: string[]][] = [
  [150, ['3:100022:5', '3:100053:1', '3:100016:2', '3:100071:5']],
  [1700, ['0:4:20000', '3:100003:2', '3:100001:50']],
  [950, ['0:1:100', '3:100052:5', '3:100007:5', '3:100065:5']],
  [2000, ['0:0:30000', '3:100001:30', '0:1:20']],
  [600, ['3:100022:1', '0:1:200', '3:100071:2']],
  [1800, ['0:0:50000', '0:4:10000', '3:100002:5']],
  [1300, ['3:100021:3', '3:100025:20', '3:100061:3']],
  [1500, ['0:1:50', '3:100014:20', '3:100063:5']],
]
/** The advanced hunt pays so much more for its ticket. */
const pools = [
  { id: 1, ticket: 100005, worth: 1 },
  { id: 2, ticket: 100006, worth: 3 },
]
const chests = ['3:100001:50', '0:1:50', '3:100021:5', '3:100052:10', '3:100022:2']
/** Hunts at a go, and what ten of them cost from this VIP level on. */
const TEN = 10,
  VIP = 4,
  FEWER = 8

const more = (item: string, worth: number) => item.replace(/\d+$/, num => `${Number(num) * worth}`)
const groupOf = (pool: number, i: number) => (pool - 1) * 10 + i + 1

const prizes = pools.flatMap(({ id: pool, worth }) =>
  groups.flatMap(([weight, items], i) =>
    items.map((item, k) => ({
      id: groupOf(pool, i) * 10 + k,
      group: groupOf(pool, i),
      item: more(item, worth),
      weight,
      special: i ? 0 : 1,
    })),
  ),
)

export const treasure = {
  TREASURE_DATA: pools.map(({ id }) => ({
    id,
    groups: groups.map((_, i) => groupOf(id, i)).join('#'),
    refreshCost: '0:1:30',
    refreshTime: 7200,
  })),
  TREASURE_TYPE: pools.flatMap(({ id, ticket }) => [
    { id: id * 10 + 1, mallId: id, times: 1, cost: `3:${ticket}:1`, vip: 0, vipCost: `3:${ticket}:1` },
    { id: id * 10 + 2, mallId: id, times: TEN, cost: `3:${ticket}:${TEN}`, vip: VIP, vipCost: `3:${ticket}:${FEWER}` },
  ]),
  TREASURE_GROUP: prizes.map(({ id, group }, i) => ({ id: i + 1, group, propId: id, weight: 1 })),
  TREASURE_PROP: prizes.map(({ group: _, ...prize }) => prize),
  TREASURE_BOXPRIZE: pools.flatMap(({ id, worth }) =>
    chests.map((rwd, i) => ({ id: id * 10 + i, mallId: id, luck: 200 * (i + 1), rwd: more(rwd, worth) })),
  ),
} satisfies Samples
