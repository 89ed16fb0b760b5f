/*
 * Lets players pay for weighted draws from a plate of prizes. A role keeps one pool for each
 * plate, with its goods, luck, opened chests and the time of the next free refresh. Hunts raise
 * the luck, enough luck opens chests, and opening the last of them begins a new round. Hunts are
 * also noted in a log that belongs to the server instead of the role, and a look at that log adds
 * entries for others.
 */
import { TreasureMsg, type TreasureLog, type TreasurePool } from '../../../src/protocol'
import { rowOf } from '../../templates/rows'
import { treasure as tables } from '../../templates/treasure'
import { draw, some } from '../chance'
import { gain, parse, pay } from '../bag/bag'
import { isFreeFrom, now } from '../clock'
import { everybody } from '../people'
import type { Feature, Player } from '../Player'
import { keep, keepWorld, type Role } from '../Store'
import { refuse, reward } from '../system'

/** What each hunt brings besides its prize: luck, and points for the shop. */
const LUCK = 10,
  POINTS = '0:13:10'
/** So many hunts are remembered of all who play on a server. */
const REMEMBERED = 12

const keptOf = keep('treasure', () => ({ pools: {} as Record<number, TreasurePool> })),
  logsOf = keepWorld('treasure', () => ({}) as Record<number, TreasureLog[]>)

/**
 * The new pool is stored as it is made, so the plate that a player first sees is the one that
 * later hunts draw from.
 */
const poolOf = (role: Role, mallId: number): TreasurePool =>
  (keptOf(role).pools[mallId] ??= { goods: newPlate(mallId), luck: 0, boxes: [], freeTime: 0 })

/** What can lie on each place of a plate. */
const choicesOf = (mallId: number) =>
  rowOf('TREASURE_DATA', mallId)!
    .groups.split('#')
    .map(group => tables.TREASURE_GROUP.filter(row => row.group === Number(group)))
/**
 * One prize is drawn by weight from each group. Its position in the list is the place that a hunt
 * reports to the client.
 */
const newPlate = (mallId: number) => choicesOf(mallId).map(choices => draw(choices, ({ weight }) => weight).propId)

function hunt(player: Player, mallId: number, times: number) {
  const { role } = player,
    row = tables.TREASURE_TYPE.find(row => row.mallId === mallId && row.times === times)
  // The number of times needs a row of its own for this plate, so an arbitrary count ends here.
  // From the row's vip level on, vipCost is asked instead of cost.
  if (!row || !pay(player, role.vip.level >= row.vip ? row.vipCost : row.cost)) return
  // Each draw is made from the whole plate again: one place can win several times in a hunt, and
  // the goods stay as they are.
  const pool = poolOf(role, mallId),
    prizes = pool.goods.map((id, place) => ({ place, ...rowOf('TREASURE_PROP', id)! })),
    won = Array.from({ length: times }, () => draw(prizes, ({ weight }) => weight)),
    items = won.map(({ item }) => parse(item)[0])
  // Luck and points count for each draw: a hunt of 10 times adds 100 luck and repeats the points
  // string ten times.
  pool.luck += LUCK * times
  gain(player, [...won.map(({ item }) => item), ...won.map(() => POINTS)].join('#'))
  note(role.srvCode, mallId, ...items.map(item => ({ name: role.profile.name, item })))
  player.send(TreasureMsg.TREASURE_DRAW_REC, { mallId, places: won.map(({ place }) => place), items })
}

/** The latest hunts come first. */
function note(srvCode: string, mallId: number, ...hunts: TreasureLog[]) {
  const log = (logsOf(srvCode)[mallId] ??= [])
  log.unshift(...hunts)
  // Cuts off everything from index 12 on, which is the oldest, since new hunts enter at the front.
  log.splice(REMEMBERED)
}

/** Others hunt too: one more whenever somebody looks. */
function tellLog(player: Player, mallId: number) {
  const { srvCode } = player,
    others = everybody(player).filter(who => 'fighters' in who),
    before = logsOf(srvCode)[mallId]?.length ?? 0
  // A log of 5 entries asks for 7 more. A full one asks for a single one, which pushes out the
  // oldest.
  for (const who of some(others, before < REMEMBERED ? REMEMBERED - before : 1)) {
    const [{ propId }] = some(choicesOf(mallId).flat(), 1)
    note(srvCode, mallId, { name: who.profile.name, item: parse(rowOf('TREASURE_PROP', propId)!.item)[0] })
  }
  player.send(TreasureMsg.TREASURE_LOG_REC, { mallId, list: logsOf(srvCode)[mallId] })
}

function claim(player: Player, mallId: number, index: number) {
  // The index is a position among the chests of this plate in table order, and boxes remembers
  // these positions.
  const pool = poolOf(player.role, mallId),
    chests = tables.TREASURE_BOXPRIZE.filter(row => row.mallId === mallId),
    chest = chests[index]
  if (!chest) return
  if (pool.boxes.includes(index)) return refuse(player, '奖励已领取')
  if (pool.luck < chest.luck) return refuse(player, '幸运值不足')
  pool.boxes.push(index)
  // With the last chest taken the round starts over, and the luck beyond that chest's need is
  // carried along: at 230 luck and a need of 200, 30 remain.
  if (pool.boxes.length === chests.length) Object.assign(pool, { boxes: [], luck: pool.luck - chests.at(-1)!.luck })
  reward(player, chest.rwd)
}

/**
 * A mallId comes from the client, while poolOf and choicesOf count on its row being there, so it
 * has to be checked before they are called.
 */
const isPool = (mallId: number) => !!rowOf('TREASURE_DATA', mallId)

/** Prizes on two plates, and chests for who hunts often. */
export const treasure: Feature = {
  shows: {
    [TreasureMsg.TREASURE_TOTALDATA_REC]: ({ role }) => ({
      data: Object.fromEntries(tables.TREASURE_DATA.map(({ id }) => [id, poolOf(role, id)])),
    }),
  },

  answers: {
    [TreasureMsg.TREASURE_REFRESH_ASK](player, { mallId }) {
      if (!isPool(mallId)) return
      const pool = poolOf(player.role, mallId),
        { refreshCost, refreshTime } = rowOf('TREASURE_DATA', mallId)!
      // A free refresh starts the next wait, with refreshTime in seconds. A paid one leaves the
      // running wait alone.
      if (isFreeFrom(pool.freeTime)) pool.freeTime = now() + refreshTime * 1000
      else if (!pay(player, refreshCost)) return
      // Only the goods are new; luck and opened chests outlast a refresh.
      pool.goods = newPlate(mallId)
      player.send(TreasureMsg.TREASURE_REFRESH_REC, { mallId, data: pool })
    },
    [TreasureMsg.TREASURE_DRAW_ASK]: (player, { mallId, times }) => hunt(player, mallId, times),
    [TreasureMsg.TREASURE_BOXPTRIZE_ASK]: (player, { mallId, index }) => void (isPool(mallId) && claim(player, mallId, index)),
    [TreasureMsg.TREASURE_LOG_ASK]: (player, { mallId }) => void (isPool(mallId) && tellLog(player, mallId)),
  },

  commands: {
    召唤: {
      huntLuck: {
        name: '幸运',
        desc: '寻宝的幸运值：1 幸运寻宝，2 高级寻宝',
        params: ['寻宝', '幸运值'],
        // What cannot be read as a number becomes NaN and so sets the luck to 0.
        run: ({ role }, [mallId, luck]) => isPool(Number(mallId)) && (poolOf(role, Number(mallId)).luck = Number(luck) || 0),
      },
    },
  },
}
