import { ItemType, RecruitMsg, type RecruitRecord } from '../../../src/protocol'
import type { Sample } from '../../../src/protocol/tables'
import { recruit as tables } from '../../templates/recruit'
import { rowOf } from '../../templates/rows'
import { draw } from '../chance'
import { gain, hasRoom, NO_ROOM, owned, pay } from '../bag/bag'
import { isFreeFrom, now } from '../clock'
import type { Feature, Player } from '../Player'
import { keep, type Role } from '../Store'
import { refuse } from '../system'

/** Kinds of draws that are free now and then, and the tickets of each kind. */
const FREE = [1, 5]
const tickets: Record<number, number> = { 1: 100021, 2: 100021, 5: 100022, 6: 100022 }
/** The very first draw of this kind brings somebody who begins with five stars. */
const LUCKY = 5,
  BEST = '6:1'
/** Kinds that bring ten heroes at once. */
const TEN = [2, 4, 6]
/** Kinds that bring points, and how many for each hero. */
const ADVANCED = [5, 6],
  POINTS = 10

const keptOf = keep(
  'recruit',
  (): RecruitRecord => ({
    points: 0,
    statusMap: Object.fromEntries(FREE.map(type => [type, { freeTimes: 0, lastRefreshTime: 0 }])),
  }),
)

export function addPoints(player: Player, points: number) {
  keptOf(player.role).points += points
}

/** Draws a row of a table: its group by the weights of a text such as "3:60#4:32", then one of that group by its own. */
export function drawFrom<T extends { group: number; power: number }>(groups: string, rows: readonly T[]): T {
  const weights = groups.split('#').map(entry => entry.split(':').map(Number)),
    [group] = draw(weights, ([, weight]) => weight)
  return draw(
    rows.filter(row => row.group === group),
    ({ power }) => power,
  )
}

/** Takes the free draw, or else points, friendship, tickets or ingots. Answers what comes with the heroes, or nothing when the player can't pay. */
function payFor(player: Player, row: Sample<'RECRUIT'>): string | undefined {
  const { role } = player,
    { id, propNum, friendship, m1, moneyExp, points } = row,
    kept = keptOf(role)
  if (isFree(role, row)) {
    kept.statusMap[id].lastRefreshTime = now()
    return ''
  }
  if (points) {
    if (kept.points < points || role.vip.level < row.vip) return
    kept.points -= points
    return ''
  }
  if (m1 && owned(role, ItemType.PROP, tickets[id]) < propNum) return pay(player, `0:1:${m1}`) ? `0:4:${moneyExp}` : undefined
  return pay(player, friendship ? `0:5:${friendship}` : `3:${tickets[id]}:${propNum}`) ? '' : undefined
}

function isFree(role: Role, { id, freeTime }: Sample<'RECRUIT'>): boolean {
  const status = keptOf(role).statusMap[id]
  return !!status && isFreeFrom(status.lastRefreshTime + freeTime * 1000)
}

export const recruit: Feature = {
  shows: { [RecruitMsg.RECRUIT_DATA_REC]: ({ role }) => ({ data: keptOf(role) }) },

  answers: {
    [RecruitMsg.RECRUIT_DATA_ASK]: player => player.tell(RecruitMsg.RECRUIT_DATA_REC),

    [RecruitMsg.RECRUIT_CALL_ASK](player, { value: type }) {
      if (!hasRoom(player.role)) return void refuse(player, NO_ROOM)
      const row = rowOf('RECRUIT', type),
        isFirst = keptOf(player.role).statusMap[type]?.lastRefreshTime === 0,
        items = row && payFor(player, row)
      if (items === undefined) return
      const groups = type === LUCKY && isFirst ? BEST : row!.groups,
        heroes = Array.from({ length: TEN.includes(type) ? 10 : 1 }, () => drawFrom(groups, tables.RECRUIT_GROUP).heroId)
      gain(player, [...heroes.map(tid => `1:${tid}:1`), items].join('#'))
      player.send(RecruitMsg.RECRUIT_CALL_REC, { result: { type, heroes, items } })
      addPoints(player, ADVANCED.includes(type) ? heroes.length * POINTS : 0)
      player.changed('recruited', { heroes })
    },
  },

  commands: {
    召唤: {
      points: {
        name: '积分',
        desc: '获得召唤积分',
        params: ['数量'],
        run: ({ role }, [points]) => (keptOf(role).points += Number(points) || 1000),
      },
    },
  },
}
