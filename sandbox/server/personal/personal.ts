import { type Decorations, type Owned, PersonalMsg, type Profile } from '../../../src/protocol'
import { hero as tables } from '../../templates/hero'
import { rowOf } from '../../templates/rows'
import { now } from '../clock'
import { FEMALE_LOOK, MALE_LOOK } from '../../templates/personal'
import type { Person } from '../invented'
import type { Player } from '../Player'
import { keep, type Role } from '../Store'

/** What everybody wears from the start. */
const PLAIN_FRAME = 1
/** The skins, head frames and titles that a role owns. */
export const decorationsOf = keep(
  'personal',
  (): Decorations => ({ skins: [], frames: [{ tid: PLAIN_FRAME, expireTime: -1 }], titles: [] }),
)

export const ownsForever = (role: Role, kind: keyof Decorations, id: number) =>
  decorationsOf(role)[kind].some(({ tid, expireTime }) => tid === id && expireTime < 0)

/** Gives a decoration for some ms, or without them for ever. Time that is left counts on. Answers nothing where the player has it for ever already. */
export function adorn(player: Player, kind: keyof Decorations, tid: number, ms = 0): Owned | undefined {
  if (ownsForever(player.role, kind, tid)) return
  const list = decorationsOf(player.role)[kind],
    old = list.find(item => item.tid === tid),
    item = { tid, expireTime: ms ? Math.max(now(), old?.expireTime ?? 0) + ms : -1 }
  decorationsOf(player.role)[kind] = [...list.filter(other => other !== old), item]
  // frames and titles come quietly, as other prizes do
  if (kind === 'skins') player.send(PersonalMsg.ACTIVE_SKIN_REC, { skin: item })
  return item
}

export const isValid = ({ expireTime }: Owned) => expireTime < 0 || expireTime > now()
export const owns = (role: Role, kind: keyof Decorations, id: number) =>
  decorationsOf(role)[kind].some(item => item.tid === id && isValid(item))

/** What a role wears from the start, and again when something else has run out. */
export function firstLook(gender: number) {
  const look = gender ? FEMALE_LOOK : MALE_LOOK
  return { headIcon: look, avatarId: look, headFrame: PLAIN_FRAME, titleId: 0 }
}

/** Somebody's profile as others see it: a frame or title that has run out while he is away shows no longer. */
export function profileOf(who: Role | Person): Profile {
  const { profile } = who
  if ('fighters' in who) return profile
  const { headFrame, titleId } = firstLook(profile.gender)
  return {
    ...profile,
    headFrame: owns(who, 'frames', profile.headFrame) ? profile.headFrame : headFrame,
    titleId: owns(who, 'titles', profile.titleId) ? profile.titleId : titleId,
  }
}

/** What a player's skins of a hero add to it, worn or not. */
export const skinAttrs = (role: Role, protoId: number): string[] =>
  decorationsOf(role)
    .skins.filter(isValid)
    .flatMap(({ tid }) => tables.SKIN.find(row => row.id === tid && row.heroProtoId === protoId)?.attr ?? [])

/** What a player's titles add to each of his heroes. */
export const titleAttrs = (role: Role): string[] =>
  decorationsOf(role)
    .titles.filter(isValid)
    .flatMap(({ tid }) => rowOf('TITLE', tid)?.attr ?? [])
