/*
 * Makes equipment, runes and fairies out of other items, and keeps for each role the smelting
 * points and the latest records. The equipment and fairy requests work out the cost, pay it in one
 * go, hand out the result and note it down. Rune synthesis may fail; the runes it uses up bring
 * points in either case, and enough points can be exchanged for a prize. Changes to the points are
 * followed by `sendForge`, so the client sees the new total.
 */
import { type EquipRecord, FORGE_PIECES, ForgeMsg, type ForgeRecord, HeroMsg, ItemType, planForge } from '../../../src/protocol'
import { equip } from '../../templates/equip'
import { rune } from '../../templates/rune'
import { rowOf } from '../../templates/rows'
import { isLucky } from '../chance'
import { discard, gain, isCount, itemsOf, owned, pay, spend } from './bag'
import { now } from '../clock'
import { markFor } from './equip'
import type { Feature, Player } from '../Player'
import { keep, newId } from '../Store'
import { reward } from '../system'

/** Smelting points that bring the reward, and the reward. */
const GOAL = 1000,
  PRIZE = '5:5:1'
/** Runes that a synthesis takes, and records that are kept. */
const FEWEST = 2,
  MOST = 5,
  RECORDS = 50
/** How many materials a refined piece takes. */
const MATERIALS = 3

/** What the forge keeps of a role: how often each rune was reforged, the smelting points, and what was made. */
export const forgeOf = keep('forge', () => ({
  map: {} as Record<number, number>,
  point: 0,
  records: [] as ForgeRecord[],
  fairies: [] as ForgeRecord[],
}))

export function sendForge(player: Player) {
  const { map, point } = forgeOf(player.role)
  player.send(ForgeMsg.FORGER_DATA_REC, { data: { map, point, goal: GOAL, rwd: PRIZE } })
}

/** Remembers what was made, the newest first. */
function note({ role }: Player, list: 'records' | 'fairies', items: string, m0 = 0) {
  const forge = forgeOf(role)
  // The newest record goes in front and the list is cut at 50, so the oldest one drops out.
  forge[list] = [{ time: now(), items, m0 }, ...forge[list]].slice(0, RECORDS)
}

/** The same for equipment, and tells how many pieces were made: some of them may be in others by now. */
function noteEquip(player: Player, items: string, m0: number, made: number) {
  note(player, 'records', items, m0)
  player.changed('forged', made)
}

/** What a piece is made of. The best ones become nothing, which stands in the table as 0. */
const sourceOf = (tid: number) => (tid ? equip.EQUIP.find(({ makeId }) => makeId === tid) : undefined)
const join = (pieces: { tid: number; num: number }[]) => pieces.map(({ tid, num }) => `2:${tid}:${num}`).join('#')

export const forge: Feature = {
  enter: sendForge,

  answers: {
    [ForgeMsg.FORGE_EQU](player, { tid, num }) {
      const source = sourceOf(tid),
        m0 = num * (rowOf('EQUIP', tid)?.makeM0 ?? 0)
      // Refined sources are turned away here, as they have a request of their own that looks at
      // marks. Pieces and currency stand in one cost string, so a lack of either takes nothing.
      if (!source || source.isRefine || !isCount(num) || !pay(player, `2:${source.id}:${num * FORGE_PIECES}#0:0:${m0}`)) return
      reward(player, `2:${tid}:${num}`)
      noteEquip(player, `2:${tid}:${num}`, m0, num)
    },

    [ForgeMsg.FORGE_ONEKEY](player, { type }) {
      // The plan covers one type of equipment and leaves refined rows out. It reckons with what
      // the player owns now, and an empty plan ends the request without payment.
      const rows = equip.EQUIP.filter(row => row.type === type && !row.isRefine),
        counts = Object.fromEntries(rows.map(({ id }) => [id, owned(player.role, ItemType.EQUIP, id)])),
        { list, used, m0, made } = planForge(counts, rows, owned(player.role, ItemType.WEALTH, 0))
      if (!list.length || !pay(player, `${join(used)}#0:0:${m0}`)) return
      reward(player, join(list))
      noteEquip(player, join(list), m0, made)
    },

    [ForgeMsg.REFINE_EQUIP_FORGE_REQ](player, { tid, equipIdHexList }) {
      // Ids that aren't in the bag vanish in `flatMap`, so the check for three materials refuses
      // them too. One entry may be named several times if it holds enough units: for A, A, B,
      // entry A needs a count of 2 and B a count of 1.
      const source = sourceOf(tid),
        stacks = itemsOf(player.role, ItemType.EQUIP) as EquipRecord[],
        materials = equipIdHexList.flatMap(idHex => stacks.find(({ _idHex }) => _idHex === idHex) ?? []),
        isThere = materials.every(piece => piece.tid === source?.id && piece.num >= materials.filter(other => other === piece).length),
        m0 = rowOf('EQUIP', tid)?.makeM0 ?? 0
      if (!source?.isRefine || materials.length !== MATERIALS || !isThere || !pay(player, `0:0:${m0}`)) return
      // The number of marked materials, 0 to 3, picks the row that holds the chance of a mark on
      // the new piece. Which marks they are doesn't matter.
      const marked = materials.filter(({ campMark }) => campMark).length,
        campMark = markFor(equip.EQUIP_JLDZ_CM_RATE.find(({ id }) => id === marked)!.rate)
      // One unit goes for each time an entry is named; the check above made sure that it lasts
      // that long.
      for (const { _idHex } of materials) spend(player, ItemType.EQUIP, _idHex, 1)
      gain(player, `2:${tid}:1`, { campMark })
      noteEquip(player, `2:${tid}:1`, m0, 1)
      player.send(ForgeMsg.REFINE_EQUIP_FORGE_REC, { equip: { _idHex: newId(), tid, num: 1, campMark } })
    },

    [ForgeMsg.FORGER_RUNE_ASK](player, { runeIdHexList }) {
      // The bag is filtered by the ids, so an unknown id or one named twice leaves fewer runes
      // than ids, and the comparison of the counts refuses the request.
      const runes = itemsOf(player.role, ItemType.RUNE).filter(({ _idHex }) => runeIdHexList.includes(_idHex)),
        count = runes.length,
        row = rune.RUNE_FORGE.find(({ id }) => id === runes[0]?.tid)
      if (!row || count !== runeIdHexList.length || count < FEWEST || count > MOST || runes.some(({ tid }) => tid !== row.id)) return
      if (!pay(player, row.cost)) return
      // Each rune adds the row's rate to the chance: at a rate of 20, three runes give 60 percent.
      // After a failure the first rune stays, so of four runes three are lost.
      const isMade = isLucky(row.rate * count),
        gone = isMade ? runes : runes.slice(1)
      discard(player, ItemType.RUNE, gone)
      // Points come from the runes that are really gone: a failure with four runes counts three
      // times the rune's `exp`, a success four times.
      forgeOf(player.role).point += gone.length * rowOf('RUNE', row.id)!.exp
      if (isMade) reward(player, `5:${row.targetId}:1`)
      sendForge(player)
      player.send(ForgeMsg.FORGER_RUNE_REC, { result: isMade ? 0 : 1 })
    },

    [ForgeMsg.FORGER_PRIZE_ASK](player) {
      const forge = forgeOf(player.role)
      // One request exchanges one prize and the rest stays: 2300 points become 1300, enough to ask
      // again.
      if (forge.point < GOAL) return
      forge.point -= GOAL
      reward(player, PRIZE)
      sendForge(player)
    },

    [HeroMsg.FAIRY_FORGE_REQ](player, { tid }) {
      const { make = '', make1 = '' } = rowOf('FAIRY', tid) ?? {}
      // A part without a colon names no item and is left out, because `parse` throws on such an
      // entry.
      if (!make || !pay(player, [make, make1].filter(cost => cost.includes(':')).join('#'))) return
      reward(player, `7:${tid}:1`)
      note(player, 'fairies', `7:${tid}:1`)
      // Each fairy is an entry of its own and new ones are added at the end, so the last with this
      // tid is the one just made. Searching from the front could find an older one.
      player.send(HeroMsg.FAIRY_FORGE_REC, { fairy: itemsOf(player.role, ItemType.FAIRY).findLast(fairy => fairy.tid === tid)! })
    },

    [ForgeMsg.FORGER_RECORD_ASK]: player => player.send(ForgeMsg.FORGER_RECORD_REC, { list: forgeOf(player.role).records }),
    [ForgeMsg.FAIRY_RECORD_REQ]: player => player.send(ForgeMsg.FAIRY_RECORD_REC, { list: forgeOf(player.role).fairies }),
  },

  commands: {
    背包: {
      luck: {
        name: '鸿运',
        desc: '各种玺印的下一次重铸必为幸运重铸',
        run(player) {
          // Sets each rune's counter to the `luckyTimes` of its own row, replacing whatever count
          // was there.
          for (const { id, luckyTimes } of rune.RUNE) forgeOf(player.role).map[id] = luckyTimes
          sendForge(player)
        },
      },
    },
  },
}
