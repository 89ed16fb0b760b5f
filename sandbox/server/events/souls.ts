/*
 * Runs two offers that share nothing but this list. During the soul run, prayers are counted for
 * quests and a percentage of their cost is saved up, then mailed when the run is over. In the skin
 * mall the current run decides which shop is open, and that one check governs packs, single skins,
 * bundles and the preview fights. Preview fights are made on first demand and kept in memory for
 * everybody.
 */
import { LimitSkinMsg, SoulUpMsg } from '../../../src/protocol'
import { FuncId } from '../../../src/protocol/FuncId'
import { SkinGoods } from '../../../src/protocol/tables/skinGoods'
import { heroId } from '../../templates/hero'
import { Kind } from '../../templates/kinds'
import { souls as tables } from '../../templates/events/souls'
import { rowOf } from '../../templates/rows'
import { wonBy } from '../battle/fight'
import { replay } from '../battle/replays'
import { troop } from '../battle/sides'
import { atEnd, runOf } from '../offer/calendar'
import { countOf } from '../task/counts'
import { sendMail } from '../friend/mail'
import { GONE, packs, quests, sale } from '../offer/offers'
import type { During } from '../offer/periods'
import { adorn, ownsForever } from '../personal/personal'
import type { Feature } from '../Player'
import { keep, type Role } from '../Store'
import { refuse } from '../system'

const prayers = runOf(FuncId.SOUL_CALL_UP)
/** `m0`: the copper that comes back when the run is over. */
const keptOf = keep('soulUp', () => ({ since: 0, m0: 0 }))
function stateOf(role: Role) {
  const run = prayers(role)
  // Prayers are counted from the start of the run, so earlier ones do not matter. Without a run
  // both numbers are 0.
  return { times: run ? countOf(role, Kind.PRAY, run.since) : 0, m0: run ? keptOf(role).m0 : 0 }
}

const skinRun = runOf(FuncId.SKIN_MALL)
/** The shops of skins take turns. */
const during =
  (shop: number): During =>
  role => {
    const run = skinRun(role)
    // Only the shop named by the row of the current run gets a period; for the others, and between
    // runs, the result is undefined, which the callers take as closed.
    return rowOf('LIMIT_SKIN_SHOP_BASE', run?.id)?.shop === shop ? run : undefined
  }
const isPack = ({ type }: { type: number }) => type === SkinGoods.PACK
const [skinPacks, skins] = [tables.LIMIT_SKIN_SHOP_ITEMS.filter(isPack), tables.LIMIT_SKIN_SHOP_ITEMS.filter(row => !isPack(row))]
/**
 * A row without a `skinId` is a bundle and stands for all single skins of its shop: if a shop has
 * rows with 11, 12 and 0, the bundle gives [11, 12].
 */
const idsOf = ({ skinId, shop }: (typeof skins)[number]) =>
  skinId ? [skinId] : skins.flatMap(row => (row.shop === shop && row.skinId ? row.skinId : []))

/** The fights that show skins, by these. */
const shows = new Map<number, string>()
/** A fight in which the hero of a skin leads, and wins. */
function showOf(skinId: number): string {
  // Removing the leader from the eight ids leaves at least seven, enough for three companions and
  // four opponents without repeating him. If 1005 leads, 1001, 1002 and 1006 join him against
  // 1007, 1009, 1012 and 1013. He must stay first, since the skin is put on place 1.
  const { heroProtoId, name } = rowOf('SKIN', skinId)!,
    others = [1001, 1002, 1005, 1006, 1007, 1009, 1012, 1013].filter(id => id !== heroProtoId),
    side = (protoIds: number[]) => protoIds.map((id, i) => `${i + 1}:${heroId(id, 5)}`).join('#'),
    make = () =>
      wonBy(
        troop(side([heroProtoId, ...others.slice(0, 3)]), { name, level: 100, skins: { 1: skinId } }),
        troop(side(others.slice(3, 7)), { name: '试炼对手', level: 100 }),
        { funcId: FuncId.SKIN_MALL, combat: 0 },
      )
  // `make` is handed over only when no replay is stored for the skin. Nothing in the fight depends
  // on the player who asks, so one replay serves all.
  return shows.get(skinId) ?? shows.set(skinId, replay(make)).get(skinId)!
}

/** Rare souls, and skins for a time. */
export const souls: Feature[] = [
  quests({
    funcId: FuncId.SOUL_CALL_UP,
    data: SoulUpMsg.DATA_REC,
    claim: SoulUpMsg.PRIZE_REQ,
    rows: tables.ACT_SOULUP_PRIZE.map(({ times: num, ...row }) => ({ ...row, num, kind: Kind.PRAY })),
    during: prayers,
  }),
  {
    shows: {
      [SoulUpMsg.TIMES_REC]: ({ role }) => stateOf(role),
      // The quests above use this same message; this entry supplies its count of prayers and the
      // saved copper.
      [SoulUpMsg.DATA_REC]: ({ role }) => stateOf(role),
    },
    after: {
      prayed({ role }, cost) {
        const run = prayers(role),
          kept = keptOf(role)
        if (!run) return
        kept.since = run.since
        // Rounded down at each prayer, not once at the end: a cost of 255 with `back` 30 adds 76,
        // and the half is lost.
        kept.m0 += Math.floor((cost * rowOf('ACT_SOULUP_BASE', run.id)!.back) / 100)
      },
    },
  },
  atEnd(prayers, keptOf, (player, kept) => {
    sendMail(player, { title: '兽魂UP金币返还', text: '活动已结束，祈祷消耗的部分金币已返还，请上仙查收。', rwd: `0:0:${kept.m0}` })
    // Cleared only after the mail has read it; otherwise the next run would add to copper that was
    // already returned.
    kept.m0 = 0
  }),

  packs({
    funcId: FuncId.SKIN_MALL,
    data: LimitSkinMsg.DATA_REC,
    rows: skinPacks.map(row => ({ ...row, during: during(row.shop) })),
    during: skinRun,
  }),
  {
    funcId: FuncId.SKIN_MALL,
    sells(payItemId, { role }) {
      const row = skins.find(row => row.payItemId === payItemId)
      // Payments for packs end here too, as `skins` leaves them out; the packs feature above deals
      // with those.
      if (!row) return
      if (!during(row.shop)(role)) return GONE
      const ids = idsOf(row)
      // One skin owned for good is enough to refuse a whole bundle.
      if (ids.some(id => ownsForever(role, 'skins', id))) return '已拥有'
      return sale(payItemId, row.price, row.rwd, player => {
        for (const id of ids) adorn(player, 'skins', id)
      })
    },
    answers: {
      [LimitSkinMsg.PLAY_REQ](player, { skinId }) {
        // The first condition keeps a request with skin 0 from matching a bundle, which has no
        // single hero to show.
        const row = skins.find(row => row.skinId && row.skinId === skinId)
        if (!row) return
        if (during(row.shop)(player.role)) player.send(LimitSkinMsg.PLAY_REC, { replayIdHex: showOf(skinId) })
        else refuse(player, GONE)
      },
    },
  },
]
