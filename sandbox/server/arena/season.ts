import { type Tier, tierAt } from '../../../src/protocol/tables/tier'
import { sendMail } from '../friend/mail'
import { adorn } from '../personal/personal'
import type { Feature, Player } from '../Player'
import { keep } from '../Store'

/** A ranking that pays its places by mail, again and again. */
interface Contest {
  /** What its letters are called: no two contests have the same. */
  title: string
  /** When it has ended last, for the player; nothing before its first end. */
  due(player: Player): number | undefined
  /** His place at that end, from 1 on; 0 for none. */
  placeOf(player: Player): number
  tiers: readonly (Tier & { titleId?: number; frameId?: number })[]
  /** For how many ms the title and the frame of a place are worn; for ever when left out. */
  ms?: number
}

const contests: Contest[] = []
/** Makes a ranking known that pays its places. */
export const contest = (contest: Contest): Contest => {
  contests.push(contest)
  return contest
}

/** The last ends that were paid, by the contests' titles. */
const keptOf = keep('season', () => ({ paid: {} as Record<string, number> }))

/** Pays what has ended since the player was paid last: each contest once, however long he was away. */
function settle(player: Player) {
  const { paid } = keptOf(player.role)
  for (const one of contests) {
    const due = one.due(player) ?? 0
    if (due <= (paid[one.title] ?? player.role.createTime)) continue
    paid[one.title] = due
    award(player, one)
  }
}

function award(player: Player, { title, tiers, placeOf, ms }: Contest) {
  const place = placeOf(player),
    tier = tierAt(tiers, place)
  if (!tier) return
  const { prize, titleId, frameId } = tier
  sendMail(player, { title, text: `恭喜上仙获得第${place}名，奖励如下，请查收。`, rwd: prize })
  if (titleId) adorn(player, 'titles', titleId, ms)
  if (frameId) adorn(player, 'frames', frameId, ms)
}

/** The prizes of all rankings. */
export const season: Feature = { enter: settle, after: { beat: settle } }
