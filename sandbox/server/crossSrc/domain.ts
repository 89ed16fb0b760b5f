import { DongTianFuDiMsg, ItemType } from '../../../src/protocol'
import { samples } from '../../templates'
import { rowOf } from '../../templates/rows'
import { parse, pay, times } from '../bag/bag'
import { now } from '../clock'
import type { Feature, Player } from '../Player'
import { keep, type Role } from '../Store'
import { refuse, reward } from '../system'

const MINUTE = 60_000
/** So many minutes find a piece of equipment, of this quality. */
const FIND = 120,
  QUALITY = 4

const MOST = samples.DONGTAIFUDI_SELF!.length
const finds = samples.EQUIP!.filter(({ quality, id }) => quality === QUALITY && id < 2000)

const keptOf = keep('domain', () => ({
  currentLevel: 1,
  lastHangGotTime: now(),
  /** Minutes of earlier claims that have found nothing yet. */
  searched: 0,
}))
function send(player: Player) {
  const { searched: _, ...data } = keptOf(player.role)
  player.send(DongTianFuDiMsg.SELF_DATA_REC, { data })
}

/** Whole minutes since the last claim, as far as the level lets them count. */
function minutesOf(role: Role): number {
  const { currentLevel, lastHangGotTime } = keptOf(role),
    { maxLimitTime } = rowOf('DONGTAIFUDI_SELF', currentLevel)!
  return Math.floor(Math.min(now() - lastHangGotTime, maxLimitTime * 1000) / MINUTE)
}

/** What the domain has earned since the last claim. The time of that decides what was found, so that whoever asks twice hears the same. */
function income(role: Role): string {
  const { currentLevel, lastHangGotTime, searched } = keptOf(role),
    minutes = minutesOf(role)
  if (minutes < 1) return ''
  const { sources } = rowOf('DONGTAIFUDI_SELF', currentLevel)!,
    found = Array.from(
      { length: Math.floor((searched + minutes) / FIND) },
      (_, i) => finds[Math.floor(lastHangGotTime / 1000 + i * 7) % finds.length],
    )
  return [times(sources, minutes), ...found.map(({ id }) => `${ItemType.EQUIP}:${id}:1`)].join('#')
}

/** The player's own domain, which earns while he is away. */
export const domain: Feature = {
  answers: {
    [DongTianFuDiMsg.SELF_DATA_REQ]: send,
    [DongTianFuDiMsg.LEVEL_UP_REQ](player) {
      const kept = keptOf(player.role)
      if (kept.currentLevel >= MOST) return void refuse(player, '已满级')
      if (!pay(player, rowOf('DONGTAIFUDI_SELF', kept.currentLevel)!.levelCost)) return
      kept.currentLevel++
      player.send(DongTianFuDiMsg.LEVEL_UP_REC, { currentLevel: kept.currentLevel })
    },
    [DongTianFuDiMsg.SELF_LOOK_RWD_REQ]: player =>
      player.send(DongTianFuDiMsg.SELF_LOOK_RWD_REC, { reward: { items: parse(income(player.role)) } }),
    [DongTianFuDiMsg.SELF_GET_RWD_REQ](player) {
      const items = income(player.role),
        kept = keptOf(player.role)
      if (!items) return void refuse(player, '需要累计至少一分钟才能领取')
      kept.searched = (kept.searched + minutesOf(player.role)) % FIND
      kept.lastHangGotTime = now()
      reward(player, items)
      send(player)
    },
    /** Nobody has taken a stronghold yet. */
    [DongTianFuDiMsg.MAP_DATA_REFRESH_REQ]: player => player.send(DongTianFuDiMsg.MAP_DATA_REFRESH_REC, undefined),
  },

  commands: {
    竞技: {
      domain: {
        name: '洞天',
        desc: '设定洞天福地的等级',
        params: ['等级'],
        run(player, [level]) {
          keptOf(player.role).currentLevel = Math.min(MOST, Math.max(1, Number(level) || 1))
          send(player)
        },
      },
    },
  },
}
