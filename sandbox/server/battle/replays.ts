import { deflateSync, inflateSync } from 'node:zlib'
import { type BattleScript, type Duel, type VideoEntry, VideoMsg } from '../../../src/protocol'
import type { Player } from '../Player'
import { keep, newId, type Role, type Store } from '../Store'

/** So many of his last fights are kept for a player. */
const MOST = 10

interface Kept {
  entry: VideoEntry
  script: string
}
const keptOf = keep('battle', () => ({ fights: [] as Kept[], favourites: [] as Kept[] }))
/** Fights that only have to exist once somebody watches them. */
const invented = new Map<string, BattleScript | (() => BattleScript)>()

/** Keeps a fight that is over with whom it was fought by. @param ranks the places of both sides from 0 on, for modes that tell them */
export function keepFight(player: Player, play: BattleScript, ranks?: [a: number, b: number]): void {
  player.send(VideoMsg.VIDEO_ADD_ONE_REC, { item: keepFightFor(player.role, play, ranks) })
}

/** The same for somebody who need not be there. */
export function keepFightFor(role: Role, play: BattleScript, ranks?: [a: number, b: number]): VideoEntry {
  const { fights } = keptOf(role),
    entry = entryOf(play, 1)
  if (ranks) Object.assign(entry.data.replayProfile, { extraA: { rank: ranks[0] }, extraB: { rank: ranks[1] } })
  fights.unshift({ entry, script: pack(play) })
  fights.splice(MOST)
  return entry
}

/** Records of a role's fights, those that are kept no more without a replay. */
export function watchable<D extends Duel>(role: Role, records: D[]): D[] {
  const ids = keptFights(role).map(idOf)
  return records.map(record => (ids.includes(record.replayIdHex!) ? record : { ...record, replayIdHex: undefined }))
}

/** A role's last fights, the latest first: all of them, or those of a function. */
export const keptFights = (role: Role, funcId?: number): VideoEntry[] =>
  keptOf(role)
    .fights.map(({ entry }) => entry)
    .filter(({ data }) => !funcId || data.replayProfile.story?.funcId === funcId)

/** They stay when the fight is no longer kept elsewhere. */
export const favouritesOf = (role: Role): VideoEntry[] => keptOf(role).favourites.map(({ entry }) => entry)

export function addFavourite({ role, store }: Player, entry: VideoEntry): void {
  const play = findReplay(store, idOf(entry))
  if (play) keptOf(role).favourites.unshift({ entry: { ...entry, group: 2 }, script: pack(play) })
}

export function dropFavourite({ role }: Player, id: string): void {
  const kept = keptOf(role)
  kept.favourites = kept.favourites.filter(({ entry }) => idOf(entry) !== id)
}

export const idOf = ({ data }: VideoEntry) => data.replayProfile.replayIdHex
const pack = (play: BattleScript) => deflateSync(JSON.stringify(play)).toString('base64')

/** The id of an invented fight, which is made when it is first watched. */
export function replay(make: () => BattleScript): string {
  const id = newId()
  invented.set(id, make)
  return id
}

/** The ids of fights that are asked for again and again, by what they are. */
const known = new Map<string, string>()
/** The same for a fight that is shown more than once. @param name what tells it from all others */
export function replayOf(name: string, make: () => BattleScript): string {
  if (!known.has(name)) known.set(name, replay(make))
  return known.get(name)!
}

/** Lets anybody watch a fight that was invented already. */
export const publish = (play: BattleScript) => invented.set(play._idHex, play)

/** Any fight that can still be watched. */
export function findReplay({ roles }: Store, id: string): BattleScript | undefined {
  const made = invented.get(id),
    all = roles.flatMap(role => [...keptOf(role).fights, ...keptOf(role).favourites]),
    kept = all.find(({ entry }) => idOf(entry) === id)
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
