/*
 * Gives testers commands that fill a role with heroes and goods. One replaces the heroes and the
 * first line-up and tops goods up to a minimum, one enlists more heroes beside those already
 * there, and one adds a fixed load of items. Goods are written as type:id:number, joined by '#',
 * and reach the role through gain.
 */
import { BattleMsg } from '../../src/protocol'
import { bag } from '../templates/bag'
import { equip } from '../templates/equip'
import { fairy } from '../templates/fairy'
import { mingGe } from '../templates/mingGe'
import { rune } from '../templates/rune'
import { gain, owned, parse } from './bag/bag'
import { formCompany, formCrowd } from './hero/company'
import { dismiss, enlist, heroesOf } from './hero/hero'
import { fillBox } from './friend/mail'
import { lineUpsOf } from './hero/lineUps'
import type { Feature, Player } from './Player'
import { firstLineUp } from './hero/position'

/** What he has at least: currencies, equipment and props. */
export const GOODS = [
  '0:0:100000#0:1:1000#0:4:10000#0:5:200',
  '2:1001:5#2:1006:5#2:1011:5#2:1016:5',
  '3:100001:500#3:100021:10#3:100022:5#3:100031:20#3:100071:10#3:100072:20',
  '5:5:3#5:101:10#7:200:1#7:300:1#8:3:120#3:100007:20#3:100045:1#3:100065:50#3:100005:20#3:100006:2',
].join('#')

/** For testers: makes the player somebody who has played for long, with other heroes and all sorts of goods. */
function makeVeteran(player: Player) {
  const { role } = player
  // The list is copied, so that nothing dismiss does to the role's own list can change the one it
  // was given. The old heroes must go before the new ones are enlisted, or those would be
  // dismissed too.
  dismiss(player, [...heroesOf(role)])
  enlist(player, formCompany())
  // Worked out only now, because it reads the role after its heroes were exchanged. The splice
  // replaces the first line-up in place and leaves the others as they are.
  const data = firstLineUp(role)
  lineUpsOf(role).splice(0, 1, data)
  player.send(BattleMsg.POSITION_SET_REC, { data })
  player.changed('heroes')
  // Only the gap is given: of 500 wanted with 400 owned, 100 are missing, and with 700 owned the
  // number is 0, not -200. Running the command again therefore doesn't pile these goods up.
  const missing = parse(GOODS).map(({ type, tid, num }) => `${type}:${tid}:${Math.max(0, num - owned(role, type, tid))}`)
  gain(player, missing.join('#'))
  fillBox(player)
}

/** What testers want to have: every prop, pieces of every tier, and what raising them costs. */
function fillBag(player: Player) {
  // Writes one entry for each row: type 3, number 20 and id 100001 give '3:100001:20'.
  const many = (type: number, num: number, rows: { id: number }[]) => rows.map(({ id }) => `${type}:${id}:${num}`),
    pieces = equip.EQUIP.filter(({ isRefine }) => !isRefine),
    refined = equip.EQUIP.filter(({ isRefine }) => isRefine)
  // These are fixed amounts, whatever the player owns, so each run adds them anew. The slices go
  // by position, so reordering a table changes what is given; where a filter comes first, they
  // count among its matches.
  const items = [
    '0:0:10000000#0:1:20000#0:4:1000000',
    ...many(
      3,
      20,
      bag.PROP.filter(({ id, type }) => id < 200000 && type !== 1),
    ),
    '3:100014:2000#3:100025:1000#3:100052:500#3:100016:100#3:100063:500#3:100064:300',
    ...many(2, 5, pieces),
    ...many(2, 3, refined),
    ...many(4, 60, bag.FRAGMENT.slice(0, 2)),
    ...many(4, 15, bag.FRAGMENT.slice(2, 5)),
    ...many(5, 6, rune.RUNE.slice(0, 5)),
    ...many(5, 2, rune.RUNE.filter(({ level }) => level === 1 || level > 13).slice(5)),
    '5:101:60#5:102:30#6:100037:30#6:100038:20#3:100007:100#3:100036:2000#0:7:2000',
    ...many(
      6,
      1,
      mingGe.MING_GE.filter(({ type }) => type),
    ),
    ...many(7, 1, fairy.FAIRY.filter(({ level }) => !level).slice(0, 5)),
    '7:304:1',
    ...many(8, 60, fairy.FAIRY_FRAGMENT.slice(0, 3)),
    ...many(8, 20, fairy.FAIRY_FRAGMENT.slice(3, 6)),
  ]
  gain(player, items.join('#'))
  // One more of each refined piece, beside the three in the list, with marks that go round from 1
  // to 5: the sixth piece gets 1 again.
  for (const [i, { id }] of refined.entries()) gain(player, `2:${id}:1`, { campMark: (i % 5) + 1 })
}

export const veteran: Feature = {
  commands: {
    英雄: {
      veteran: { name: '老玩家', desc: '英雄全部换成老玩家的阵容，并补足各种物品', run: makeVeteran },
      crowd: {
        name: '招兵',
        desc: '获得各阵营的英雄',
        params: ['数量'],
        // Parameters arrive as text; a missing one, a word or 0 falls back to 10.
        run: (player, [count]) => enlist(player, formCrowd(Number(count) || 10)),
      },
    },
    背包: { all: { name: '百宝箱', desc: '各种物品都来一些', run: fillBag } },
  },
}
