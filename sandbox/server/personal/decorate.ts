/*
 * Settles what a player may wear, and gives and takes the frames and titles he owns. A wish to
 * wear goes through wear, which asks mayWear and passes the outcome to change. What is owned lies
 * in decorationsOf and what is worn in role.profile, so dropOld has to bring the second into line
 * whenever something leaves the first. It runs on entering and on the beat, while honour hands out
 * what deeds have earned once requests are answered.
 */
import { type Decorations, isUnlocked, PersonalMsg, type Profile } from '../../../src/protocol'
import { FuncId } from '../../../src/protocol/FuncId'
import { Kind } from '../../templates/kinds'
import { rowOf } from '../../templates/rows'
import { countOf } from '../task/counts'
import { topStage } from '../trial/endless'
import { passedOf } from '../trial/floors'
import { friendsOf } from '../friend/friend'
import { knownOf } from '../hero/hero'
import { adorn, decorationsOf, firstLook, isValid, owns, ownsForever } from './personal'
import type { Feature, Player } from '../Player'
import { change } from './profile'
import type { Role } from '../Store'

const DAY = 24 * 3600_000
const kinds = ['skins', 'frames', 'titles'] as const

/** What frames and titles are given for by themselves, by their ids; rankings give the others. */
const deeds: { [K in 'frames' | 'titles']: Record<number, (role: Role) => boolean> } = {
  frames: {
    2: role => role.level >= 30,
    3: role => passedOf(role, FuncId.TOWER) >= 100,
    4: role => role.vip.level >= 6,
  },
  titles: {
    1: role => role.level >= 10,
    2: role => role.level >= 30,
    3: role => countOf(role, Kind.BOUNTY) >= 100,
    4: role => passedOf(role, FuncId.TOWER) >= 50,
    5: role => topStage(role) >= 100,
    6: role => friendsOf(role).length >= 50,
    7: role => countOf(role, Kind.GOLD) >= 100,
    11: role => countOf(role, Kind.HERO10) >= 10,
  },
}

/**
 * Nothing records a finished deed but the decoration itself, so all are gone through each time.
 * Ownership is asked first, which spares counting again. A copy with a time limit doesn't stop it:
 * adorn without ms then makes it permanent.
 */
function honour(player: Player) {
  for (const kind of ['frames', 'titles'] as const)
    for (const [id, isDone] of Object.entries(deeds[kind]))
      if (!ownsForever(player.role, kind, Number(id)) && isDone(player.role)) adorn(player, kind, Number(id))
}

/** Whether a role may wear something, by the field of the profile that names it. */
const mayWear = {
  // A head is matched by the protoId of a hero, so each known tid is looked up in HERO; a figure
  // is matched by the tid itself.
  headIcon: (role, id) => canShow(role, rowOf('HEAD', id), tid => rowOf('HERO', tid)?.protoId),
  avatarId: (role, id) => canShow(role, rowOf('AVATAR', id), tid => tid),
  headFrame: (role, id) => owns(role, 'frames', id),
  titleId: (role, id) => owns(role, 'titles', id),
} satisfies { [F in keyof Profile]?: (role: Role, id: number) => boolean }
type Worn = keyof typeof mayWear

/** @param idOf how the row names a hero that the role has had */
const canShow = (role: Role, row: Parameters<typeof isUnlocked>[0] | undefined, idOf: (tid: number) => number | undefined) =>
  !!row &&
  isUnlocked(row, {
    hero: id => knownOf(role).some(tid => idOf(tid) === id),
    vip: role.vip.level,
    skin: id => owns(role, 'skins', id),
  })

/**
 * An empty text lets change write the field, and a refusal leaves it as it was.
 */
function wear(player: Player, field: Worn, id: number) {
  const { role } = player
  change(player, role.profile[field] === id ? '正在穿戴中' : mayWear[field](role, id) ? '' : '尚未解锁', { [field]: id })
}

/** What has run out goes. Who wore it looks in that as when he began. */
function dropOld(player: Player) {
  const { role } = player,
    owned = decorationsOf(role),
    gone: Partial<Record<keyof Decorations, number[]>> = {}
  for (const kind of kinds) {
    const old = owned[kind].filter(item => !isValid(item))
    if (!old.length) continue
    gone[kind] = old.map(({ tid }) => tid)
    owned[kind] = owned[kind].filter(isValid)
  }
  // On a beat where nothing has run out, no message goes out.
  if (!Object.keys(gone).length) return
  player.send(PersonalMsg.DELETE_REC, gone)
  // Looks at all fields, not just frames and titles, because a skin that has run out can lock a
  // head or a figure too. A field of 0, as firstLook sets titleId, is left alone; it would
  // otherwise count as lost.
  const bare = (Object.keys(mayWear) as Worn[]).filter(field => role.profile[field] && !mayWear[field](role, role.profile[field]))
  if (bare.length) change(player, '', Object.fromEntries(bare.map(field => [field, firstLook(role.profile.gender)[field]])))
}

/**
 * Without a number the id is 1 and the days are 0, which adorn takes as for ever. With 7 days it
 * gets 604,800,000 ms, added to any time left.
 */
const give =
  (kind: 'frames' | 'titles') =>
  (player: Player, [id, days]: string[]) =>
    void adorn(player, kind, Number(id) || 1, (Number(days) || 0) * DAY)

/** What players wear: heads, frames, figures and titles. */
export const decorate: Feature = {
  enter: dropOld,
  after: { beat: dropOld, answered: honour },
  answers: {
    [PersonalMsg.CHANGE_HEAD_REQ]: (player, { headIcon }) => wear(player, 'headIcon', headIcon),
    [PersonalMsg.CHANGE_AVATAR_REQ]: (player, { avatarId }) => wear(player, 'avatarId', avatarId),
    [PersonalMsg.CHANGE_FRAME_REQ]: (player, { headFrame }) => wear(player, 'headFrame', headFrame),
    [PersonalMsg.CHANGE_TITLE_REQ]: (player, { titleId }) => wear(player, 'titleId', titleId),
  },
  commands: {
    装饰: {
      frame: { name: '头像框', desc: '获得头像框，0天为永久', params: ['编号', '天数'], run: give('frames') },
      title: { name: '称号', desc: '获得称号，0天为永久', params: ['编号', '天数'], run: give('titles') },
    },
  },
}
