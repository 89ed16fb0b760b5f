import { deflateSync, inflateSync } from 'node:zlib'
import type { BattleScript, VideoEntry } from '../../../src/protocol'
import type { Player } from '../Player'
import { keep, newId, type Role, type Store } from '../Store'

/** So many of his last fights are kept for a player. */
const MOST = 10

const keptOf = keep('battle', () => ({ fights: [] as { entry: VideoEntry; script: string }[] }))
/** Fights that only have to exist once somebody watches them. */
const invented = new Map<string, BattleScript | (() => BattleScript)>()

/** Keeps a fight that is over with whom it was fought by. */
export function keepFight({ role }: Player, play: BattleScript): void {
  const { fights } = keptOf(role)
  fights.unshift({ entry: entryOf(play, 1), script: deflateSync(JSON.stringify(play)).toString('base64') })
  fights.splice(MOST)
}

/** A role's last fights, the latest first: all of them, or those of a function. */
export const keptFights = (role: Role, funcId?: number): VideoEntry[] =>
  keptOf(role)
    .fights.map(({ entry }) => entry)
    .filter(({ data }) => !funcId || data.replayProfile.story?.funcId === funcId)

/** The id of an invented fight, which is made when it is first watched. */
export function replay(make: () => BattleScript): string {
  const id = newId()
  invented.set(id, make)
  return id
}

/** Any fight that can still be watched. */
export function findReplay({ roles }: Store, id: string): BattleScript | undefined {
  const made = invented.get(id),
    kept = roles.flatMap(role => keptOf(role).fights).find(({ entry }) => entry.data.replayProfile.replayIdHex === id)
  if (kept) return JSON.parse(inflateSync(Buffer.from(kept.script, 'base64')).toString())
  if (typeof made !== 'function') return made
  const play = { ...made(), _idHex: id }
  invented.set(id, play)
  return play
}

/** What lists show of a fight. */
export const entryOf = ({ _idHex, winner, a, b, rounds, roundMax, story, startTime }: BattleScript, group: number): VideoEntry => ({
  group,
  data: {
    playedTimes: 0,
    sharedTimes: 0,
    admiredTimes: 0,
    replayProfile: { replayIdHex: _idHex, winner, A: a, B: b, round: rounds.length, roundMax, story, createDate: startTime },
  },
})
