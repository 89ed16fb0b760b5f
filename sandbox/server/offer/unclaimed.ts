import { rowOf } from '../../templates/rows'
import { holding, lasting } from '../bag/bag'
import { lackOf } from '../functions'
import { sendMail } from '../friend/mail'
import type { During } from './periods'
import type { Feature, Player } from '../Player'
import { keep } from '../Store'
import { unique } from '../unique'

/** What a player can claim for a time. */
interface Claims {
  funcId: number
  /** What its letters are called, if not after the function: no two have the same. */
  title?: string
  during: During
  /** What he has earned by now and not claimed, as item strings. */
  ready(player: Player): readonly string[]
  /** The part of it that he has paid for. */
  paid?(player: Player): readonly string[]
}

const all: Claims[] = []
/** Has what nobody claimed sent by mail when its time is over. What begins anew by itself, such as tasks of every day, sends only what was paid for. */
export const mailUnclaimed = (claims: Claims) => void all.push(claims)

/** What was ready when the player was last there, and since when it could be earned, by its title. */
const keptOf = keep('unclaimed', () => ({}) as Record<string, { since: number; rwd: string }>)

/** By their titles: two with the same would take each other's time for over, and pay again and again. */
let titled: Map<string, Claims> | undefined

function look(player: Player) {
  const kept = keptOf(player.role),
    open: [title: string, since: number, earned: Claims['ready']][] = []
  titled ??= unique(all.map(claims => [claims.title ?? `${rowOf('FUNC_OPEN', claims.funcId)?.name}奖励`, claims]))
  for (const [title, { funcId, during, ready, paid }] of titled) {
    const period = during(player.role),
      last = kept[title],
      earned = period?.end ? ready : period?.renews && paid
    if (last && last.since !== period?.since) {
      delete kept[title]
      sendMail(player, { title, text: '未领取的奖励已为上仙送达，请查收。', rwd: last.rwd })
    }
    if (period && earned && !lackOf(player, funcId)) open.push([title, period.since, earned])
  }
  // points that wait open steps as if he had taken them
  const taker = holding(player, open.flatMap(([, , earned]) => earned(player)).join('#'))
  for (const [title, since, earned] of open) {
    const rwd = lasting(earned(taker).join('#'))
    if (rwd) kept[title] = { since, rwd }
    else delete kept[title]
  }
}

/** What was earned in events comes to the player, if he doesn't come for it: also what a fight earns that he leaves. */
export const unclaimed: Feature = { enter: look, leave: look, after: { answered: look } }
