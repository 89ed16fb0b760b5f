import { ItemType, type ItemCount, MingGePrayMsg, type Prayer, SystemMsg } from '../../../src/protocol'
import { FuncId } from '../../../src/protocol/FuncId'
import { chancesOf } from '../../../src/protocol/tables/prayers'
import { samples } from '../../templates'
import { Kind } from '../../templates/kinds'
import { rowOf } from '../../templates/rows'
import { draw, isLucky } from '../chance'
import { gain, itemString, owned, parse, pay } from './bag'
import { runOf } from '../offer/calendar'
import { now } from '../clock'
import { everybody } from '../people'
import type { Feature, Player } from '../Player'
import { keep, keepDaily, keepWorld, type Role } from '../Store'
import { reward } from '../system'

const PILL = '3:100007:1',
  FREE = 1
/** So many finds wait at most. */
const MOST_FINDS = 18
/** What so many prayers bring besides. */
const PRIZE = { times: 20, rwd: '3:100036:50' }
/** For each of the plainest souls that is sold. */
const PRICE = 5000
const MOST_LINES = 30

const keptOf = keep('mingGePray', () => ({ level: 1, times: 0, finds: [] as ItemCount[], log: [] as Prayer[] }))
const usedOf = keepDaily('mingGePrayFree', () => ({ free: 0 }))
/** What was found on a server, the newest first. */
const worldOf = keepWorld('mingGePray', () => ({ log: [] as Prayer[] }))

/** Others have prayed before: only invented players can have done so unseen. */
function readLog(player: Player): Prayer[] {
  const { log } = worldOf(player.srvCode),
    others = everybody(player).filter(who => 'fighters' in who)
  if (!log.length)
    for (const [i, { profile }] of others.slice(0, 10).entries())
      log.push({ name: profile.name, level: 1 + (i % 4), item: find(1 + (i % 4)), time: now() - (i + 1) * 600_000 })
  return log
}

const RAREST = 4
const isRarest = ({ type, tid }: ItemCount) => type === ItemType.MING_GE && rowOf('MING_GE', tid)!.quality === RAREST

/** By the shares of the level's rewards. @param rate so many times as often as else the rarest souls come */
function find(level: number, rate?: number): ItemCount {
  const rows = samples.MING_GE_PRAY_RWD!.filter(row => row.level === level),
    chances = chancesOf(rows, ({ item }) => isRarest(parse(item)[0]), rate)
  return parse(draw(chances, ({ chance }) => chance).item)[0]
}
/** What the event of rare souls makes of their chance. */
const rateFor = (role: Role) => rowOf('ACT_SOULUP_BASE', runOf(FuncId.SOUL_CALL_UP)(role)?.id)?.rate

/** The first of a day is free, a pill pays for any other; else the level has its price. */
function payFor(player: Player, level: number): boolean {
  const used = usedOf(player.role),
    { cost } = rowOf('MING_GE_PRAY', level)!,
    [pill] = parse(PILL)
  if (used.free < FREE) return !!++used.free
  if (!pay(player, owned(player.role, pill.type, pill.tid) ? PILL : cost)) return false
  player.changed('prayed', parse(cost)[0].num)
  return true
}

const isPlain = ({ type, tid }: ItemCount) =>
  type === ItemType.MING_GE && rowOf('MING_GE', tid)!.type > 0 && rowOf('MING_GE', tid)!.quality === 1

function openTo({ level }: Role): boolean {
  return level >= rowOf('MING_GE_POSITION', 1)!.masterLevel
}

/** Prayers for destiny souls. A lucky one lights the next level, any other falls back to the first. */
export const mingGePray: Feature = {
  shows: {
    [MingGePrayMsg.DATA_REC]({ role }) {
      const { level, times } = keptOf(role)
      return { level, times, free: Math.max(0, FREE - usedOf(role).free), prize: PRIZE }
    },
    [MingGePrayMsg.TMP_BAG_REC]: ({ role }) => ({ items: keptOf(role).finds }),
  },
  answers: {
    [MingGePrayMsg.PRAY_REQ](player) {
      const kept = keptOf(player.role),
        { level } = kept
      if (!openTo(player.role) || kept.finds.length >= MOST_FINDS || !payFor(player, level)) return
      const item = find(level, rateFor(player.role)),
        prayer: Prayer = { name: player.role.profile.name, level, item, time: now() }
      kept.finds.push(item)
      kept.times++
      player.changed('counted', { kind: Kind.PRAY, num: 1 })
      kept.level = isLucky(rowOf('MING_GE_PRAY', level)!.rate / 100) ? level + 1 : 1
      kept.log = [prayer, ...kept.log].slice(0, MOST_LINES)
      worldOf(player.srvCode).log = [prayer, ...readLog(player)].slice(0, MOST_LINES)
      // the find lights up in its place
      player.tellNews()
      player.send(MingGePrayMsg.PRAY_REC, { level, item })
    },

    [MingGePrayMsg.SERVER_LOG_REQ]: player =>
      player.send(MingGePrayMsg.SERVER_LOG_REC, { own: keptOf(player.role).log, server: readLog(player) }),

    [MingGePrayMsg.PRIZE_REQ](player) {
      const kept = keptOf(player.role)
      if (kept.times < PRIZE.times) return
      kept.times -= PRIZE.times
      reward(player, PRIZE.rwd)
    },

    [MingGePrayMsg.ZAWU_REQ](player, { sell }) {
      const kept = keptOf(player.role),
        gone = sell ? kept.finds.filter(isPlain) : kept.finds
      if (!gone.length) return
      kept.finds = kept.finds.filter(item => !gone.includes(item))
      if (sell) return reward(player, `0:0:${PRICE * gone.length}`)
      gain(player, itemString(gone))
      player.send(SystemMsg.NOTICE_REC, { text: '已放入背包' })
    },
  },

  commands: {
    兽魂: {
      pray: {
        name: '祈祷',
        desc: '点亮祈祷等级',
        params: ['1至4'],
        run: ({ role }, [level]) => (keptOf(role).level = Math.min(4, Math.max(1, Number(level) || 4))),
      },
    },
  },
}
