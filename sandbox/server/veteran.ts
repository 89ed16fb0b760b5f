import { BattleMsg } from '../../src/protocol'
import { gain, owned, parse } from './bag'
import { formCompany } from './company'
import { dismiss, enlist, heroesOf } from './hero'
import { fillBox } from './mail'
import { lineUpsOf } from './lineUps'
import type { Player } from './Player'
import { firstLineUp } from './position'

/** What he has at least: currencies, equipment and props. */
export const GOODS = [
  '0:0:100000#0:1:1000#0:4:10000#0:5:200',
  '2:1001:5#2:1006:5#2:1011:5#2:1016:5',
  '3:100001:500#3:100021:10#3:100022:5#3:100031:20#3:100071:10#3:100072:20',
  '5:5:3#5:101:10#7:200:1#7:300:1#8:3:120#3:100007:20',
].join('#')

/** For testers: makes the player somebody who has played for long, with other heroes and all sorts of goods. */
export function makeVeteran(player: Player) {
  const { role } = player
  dismiss(player, [...heroesOf(role)])
  enlist(player, formCompany())
  const data = firstLineUp(role)
  lineUpsOf(role).splice(0, 1, data)
  player.send(BattleMsg.POSITION_SET_REC, { data })
  player.changed('heroes')
  const missing = parse(GOODS).map(({ type, tid, num }) => `${type}:${tid}:${Math.max(0, num - owned(role, type, tid))}`)
  gain(player, missing.join('#'))
  fillBox(player)
}
