/*
 * Creates roles and keeps their level, experience, login days and notebook. Experience goes
 * through gainExp, which spends it level by level and leaves the new level and its reward to
 * setLevel. Days are counted in countDay, reached through beSeen when somebody comes or goes and
 * through checkDay while he stays. A new role has to be set on the player before he enters, since
 * enter reads it.
 */
import { MasterMsg, SystemMsg } from '../../../src/protocol'
import { master as tables } from '../../templates/master'
import { personal } from '../../templates/personal'
import { gain, times } from '../bag/bag'
import { now } from '../clock'
import { refusalOf } from './names'
import { firstLook } from './personal'
import { midnight } from '../offer/periods'
import type { Feature, Player } from '../Player'
import { newId, type Role } from '../Store'

/** What a new role begins with beside its heroes. */
export const START = '0:0:10000#0:1:100#0:4:1000#3:100021:3'

/** So much a client may remember about itself, under keys that are no longer. */
const MOST_NOTES = 200,
  LONGEST_KEY = 50

/** What each new level brings. */
const LEVEL_RWD = '0:1:20#0:0:20000#3:100001:20'

/**
 * Keeps the level between 1 and the number of rows in LEVEL. Only a rise is rewarded, once for
 * each level: from 3 to 6 multiplies LEVEL_RWD by 3. A lower level is sent but brings nothing.
 */
function setLevel(player: Player, level: number) {
  const { role } = player,
    oldLevel = role.level
  role.level = Math.min(Math.max(1, level), tables.LEVEL.length)
  sendLevel(player)
  player.changed('level')
  if (role.level <= oldLevel) return
  const rwd = times(LEVEL_RWD, role.level - oldLevel)
  gain(player, rwd)
  player.send(MasterMsg.LEVEL_UP_RWD_REC, { oldLevel, newLevel: role.level, rwd })
}

/** Experience fills up to the next level, and on from there. */
function gainExp(player: Player, exp: number) {
  const { role } = player
  let { level } = role
  role.exp += exp
  // What stays in exp counts from the start of the current level. If three levels need 100, 150
  // and 200, then 80 and a gain of 200 make 280, which leaves 180, then 30, two levels higher.
  for (let need = needOf(level); role.exp >= need; need = needOf(++level)) role.exp -= need
  if (level > role.level) setLevel(player, level)
  else sendLevel(player)
}

/**
 * A level whose row has no exp, or 0, needs Infinity, which ends the loop in gainExp; its
 * experience just piles up.
 */
const needOf = (level: number) => tables.LEVEL[level - 1].exp || Infinity

function sendLevel(player: Player) {
  const { level, exp } = player.role
  player.send(MasterMsg.LEVEL_EXP_REC, { level, exp })
}

/** Counts the day if it is another one than the last. */
function countDay(role: Role): boolean {
  // A new role has a lastActiveTime of 0, so its first entry counts as day 1.
  const isNew = midnight(now()) !== midnight(role.lastActiveTime)
  if (isNew) role.loginDays++
  if (isNew) role.lastActiveTime = now()
  return isNew
}

/** He comes or goes. */
function beSeen(role: Role) {
  // Has to come before the time is set, or a new day would look like the last one and go
  // uncounted.
  countDay(role)
  role.lastActiveTime = now()
}

/** Tells a player who stays on that a day has begun. */
export function checkDay(player: Player) {
  // A player who hasn't created a role yet has no days to count.
  if (!player.role || !countDay(player.role)) return
  player.send(SystemMsg.CROSS_TIME_REC, { timestamp: now() })
}

function refusal(player: Player, name: string): string {
  if (player.role) return '角色已存在'
  return refusalOf(name, player)
}

function newRole({ srvCode, account }: Player, name: string, gender: number): Role {
  const [home] = personal.CITY
  return {
    _idHex: newId(),
    srvCode,
    account: account.id,
    createTime: now(),
    lastActiveTime: 0,
    loginDays: 0,
    profile: {
      name,
      gender: Number(!!gender),
      ...firstLook(gender),
      province: home.province,
      city: home.code,
      modifyNameTime: 0,
    },
    level: 1,
    exp: 0,
    vip: { level: 0, point: 0, gifts: [] },
    paid: 0,
    noteBook: {},
    kept: {},
  }
}

export const master: Feature = {
  enter(player) {
    const { role } = player
    beSeen(role)
    player.send(MasterMsg.ID_HEX_REC, { _idHex: role._idHex })
    player.send(MasterMsg.PROFILE_INFO_REC, { data: role.profile })
    sendLevel(player)
    player.send(MasterMsg.NOTE_BOOK_REC, { data: role.noteBook })
  },
  shows: { [MasterMsg.ARCHIVE_REC]: ({ role: { createTime, loginDays } }) => ({ data: { createTime, loginDays } }) },
  leave: ({ role }) => beSeen(role),
  after: { exp: gainExp },
  answers: {
    [MasterMsg.INIT_INFO_REQ]: player => player.enter(),
    [MasterMsg.CREATE_MASTER_REQ](player, { name, gender }) {
      const note = refusal(player, name)
      player.send(MasterMsg.CREATE_MASTER_REC, { result: note ? 1 : 0, note })
      if (note) return
      player.role = newRole(player, name, gender)
      player.store.roles.push(player.role)
      player.enter()
      gain(player, START)
    },
    [MasterMsg.NOTE_BOOK_WRITE_REQ]({ role: { noteBook } }, { key, value }) {
      if (key.length > LONGEST_KEY) return
      // Text keys keep the order in which they were added, so deleting first moves a rewritten
      // note to the end, as the newest.
      delete noteBook[key]
      noteBook[key] = value
      // A write adds one key at most, so dropping one is enough to stay at the limit. Without any
      // chat key, the note just written goes again.
      const keys = Object.keys(noteBook)
      // the conversation that was read longest ago makes room
      if (keys.length > MOST_NOTES) delete noteBook[keys.find(old => old.startsWith('chat')) ?? key]
    },
  },

  commands: {
    主角: {
      level: {
        name: '等级',
        desc: '设定主角等级',
        params: ['等级'],
        // Text without a number, or 0, keeps the present level.
        run: (player, [level]) => setLevel(player, Number.parseInt(level, 10) || player.role.level),
      },
      exp: { name: '经验', desc: '获得主角经验', params: ['经验'], run: (player, [exp]) => gainExp(player, Number(exp) || 0) },
    },
  },
}
