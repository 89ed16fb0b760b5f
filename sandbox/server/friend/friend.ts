import {
  type AidHero,
  type FriendApply,
  type FriendGift,
  FriendMsg,
  type HeroRecord,
  ItemType,
  type PlayerSummary,
  SystemMsg,
} from '../../../src/protocol'
import { FuncId } from '../../../src/protocol/FuncId'
import { GlobalId } from '../../../src/protocol/GlobalId'
import { Kind } from '../../templates/kinds'
import { globalNumber } from '../../templates/rows'
import { some } from '../chance'
import { itemsOf } from '../bag/bag'
import { fighter } from '../battle/fighter'
import { everybody, find, type Somebody, summaryOf } from '../people'
import type { Feature, Player } from '../Player'
import { playerOf } from '../presence'
import { keep, keepDaily, newId, type Role } from '../Store'
import { refuse, reward } from '../system'
import { forget } from './chat'

/** Whom a new player finds: friends, people who ask, and points that friends have given. */
const FRIENDS = 12,
  APPLICATIONS = 3,
  GIFTS = 4
/** Friendship points, among the currencies, and how many a gift has. */
const FRIENDSHIP = 5,
  POINTS = 10,
  /** The same for the first hero that is lent on a day. */
  LOAN = 20
const MOST_FOUND = 10,
  RECOMMENDED = 6
/** Where friends' heroes may help. */
const AIDED: number[] = [FuncId.ENDLESS, FuncId.EXPEDITION],
  /** So many times as strong as the player's strongest hero may a hired one be. */
  LIMIT = 1.2

/** A friend's hero. */
interface Hire {
  friend: string
  heroIdHex: string
}

/** Friends and people who ask, by their ids, who was asked, and the hero that is hired until another one is. */
const keptOf = keep('friend', () => ({
  friends: undefined as string[] | undefined,
  applicants: [] as string[],
  asked: [] as string[],
  gifts: [] as { _idHex: string; from: string }[],
  hired: [] as Hire[],
}))
/** Whoever is lent, or hired for the expedition, stays for the day. A friend is thanked once a day, however often he is hired. */
const aidTodayOf = keepDaily('hired', () => ({
  lent: [] as { funcId: number; heroIdHex: string }[],
  hired: [] as Hire[],
  thanked: [] as string[],
}))
/** Who got points from the player today, and whether his friends have given theirs. */
const givenOf = keepDaily('friendGifts', () => ({ ids: [] as string[], hasGot: false }))
export const friendsOf = (role: Role) => (keptOf(role).friends ??= [])

const summary = (player: Player, idHex: string): PlayerSummary => summaryOf(find(player, idHex)!)
const friendOf = (player: Player, idHex: string) => ({ it: summary(player, idHex) })
const applyOf = (player: Player, idHex: string): FriendApply => ({ applicant: summary(player, idHex) })
const giftOf = (player: Player, { _idHex, from }: { _idHex: string; from: string }): FriendGift => ({
  _idHex,
  it: summary(player, from),
  num: POINTS,
})

/** A role of another phone, if somebody plays it now. */
const onlineOf = (who: Somebody): Player | undefined => ('fighters' in who ? undefined : playerOf(who))

function meetPeople(player: Player) {
  const kept = keptOf(player.role),
    ids = everybody(player)
      .filter(who => 'fighters' in who)
      .map(({ _idHex }) => _idHex)
  kept.friends = ids.slice(0, FRIENDS)
  kept.applicants = ids.slice(FRIENDS, FRIENDS + APPLICATIONS)
}

/** Every day some of the invented friends give points. */
function receive(player: Player) {
  const today = givenOf(player.role)
  if (today.hasGot) return
  today.hasGot = true
  const givers = friendsOf(player.role).filter(id => 'fighters' in find(player, id)!)
  for (const from of some(givers, GIFTS)) bring(player.role, from)
}

/** Both have each other as friends from now on. */
function befriend(role: Role, who: Somebody) {
  link(role, who)
  if (!('fighters' in who)) link(who, role)
}

function link(role: Role, who: Somebody) {
  settle(role, who._idHex)
  if (friendsOf(role).includes(who._idHex)) return
  friendsOf(role).push(who._idHex)
  playerOf(role)?.send(FriendMsg.FRIEND_ADD_REC, { friend: { it: summaryOf(who) } })
}

/** Somebody's question has its answer. */
function settle(role: Role, applicantIdHex: string) {
  const kept = keptOf(role)
  if (!kept.applicants.includes(applicantIdHex)) return
  kept.applicants = kept.applicants.filter(id => id !== applicantIdHex)
  playerOf(role)?.send(FriendMsg.FRIEND_SENDER_REM, { applicantIdHex })
}

function part(role: Role, _idHex: string) {
  keptOf(role).friends = friendsOf(role).filter(id => id !== _idHex)
  forget(role, _idHex)
  playerOf(role)?.send(FriendMsg.FRIEND_REM_REC, { _idHex })
}

const isFull = (role: Role) => friendsOf(role).length >= globalNumber(GlobalId.FRIENDS)

/** Lets somebody ask for a role's friendship. */
function apply(role: Role, who: Somebody) {
  const { applicants } = keptOf(role),
    isKnown = [...applicants, ...friendsOf(role)].includes(who._idHex)
  if (isKnown || applicants.length >= globalNumber(GlobalId.FRIEND_APPLICATIONS)) return
  applicants.push(who._idHex)
  playerOf(role)?.send(FriendMsg.FRIEND_SEND_REC, { item: { applicant: summaryOf(who) } })
}

/** So many strangers ask. */
function beAsked(player: Player, count: number) {
  const { applicants } = keptOf(player.role),
    known = [player.role._idHex, ...friendsOf(player.role), ...applicants]
  for (const who of everybody(player)
    .filter(({ _idHex }) => !known.includes(_idHex))
    .slice(0, count))
    apply(player.role, who)
}

/** Invented players accept at once. */
function hearAnswers(player: Player) {
  const kept = keptOf(player.role)
  for (const idHex of kept.asked) if (!isFull(player.role)) befriend(player.role, find(player, idHex)!)
  kept.asked = []
}

/** Points for somebody, who takes them when he likes. Invented players need none. */
function thank(player: Player, who: Somebody) {
  if (!('fighters' in who)) bring(who, player.role._idHex)
}

function bring(role: Role, from: string) {
  const gift = { _idHex: newId(), from },
    player = playerOf(role)
  keptOf(role).gifts.push(gift)
  player?.send(FriendMsg.FRIEND_GIFT_ADD, { item: giftOf(player, gift) })
}

/** Friends see who comes and goes. */
function tellFriends(player: Player, online: boolean) {
  const { _idHex } = player.role
  for (const id of friendsOf(player.role)) onlineOf(find(player, id)!)?.send(SystemMsg.PLAYER_ONLINE_REQ, { _idHex, online })
}

/** Gives points to friends who have none of the player's today. */
function give(player: Player, ids: string[]) {
  const given = givenOf(player.role),
    now = [...new Set(ids)].filter(id => friendsOf(player.role).includes(id) && !given.ids.includes(id))
  given.ids.push(...now)
  for (const id of now) thank(player, find(player, id)!)
  if (now.length) player.changed('counted', { kind: Kind.GIFT, num: now.length })
  player.tell(FriendMsg.FRIEND_GIFT_SEND_REC)
}

const heroesOf = (who: Somebody): HeroRecord[] =>
  'fighters' in who
    ? who.fighters.flatMap(hero => hero ?? [])
    : (itemsOf(who, ItemType.HERO) as HeroRecord[]).map(hero => fighter(hero, who))

/** What a friend lends: a real player whom he has chosen, all others their first hero. */
function offerOf(player: Player, friend: string, funcId: number): AidHero | undefined {
  const who = find(player, friend)
  if (!who) return
  const heroes = heroesOf(who),
    chosen = 'fighters' in who ? heroes[0]?._idHex : aidTodayOf(who).lent.find(aid => aid.funcId === funcId)?.heroIdHex,
    hero = heroes.find(({ _idHex }) => _idHex === chosen),
    isGiant = 'fighters' in who && friend === friendsOf(player.role)[0]
  return hero && { funcId, hero: isGiant ? giant(player.role, hero._idHex) : hero, friendName: who.profile.name }
}

/** Tells whom friends lend, and who is hired: his friend may lend another one by now. */
function sendOffers(player: Player, funcId: number) {
  const own = hired(player, funcId),
    isNew = ({ hero }: AidHero) => !own.some(aid => aid.hero._idHex === hero._idHex),
    offers = AIDED.includes(funcId) ? friendsOf(player.role).flatMap(id => offerOf(player, id, funcId) ?? []) : []
  player.send(FriendMsg.AID_ME_HERO_LIST_REC, { funcId, items: [...own, ...offers.filter(isNew)] })
}

const strongestOf = (role: Role) => heroesOf(role).reduce((best, hero) => (hero.power! > best.power! ? hero : best))

/** Somebody too strong to be hired: one friend offers such a hero. */
function giant(role: Role, _idHex: string): HeroRecord {
  const best = strongestOf(role)
  return fighter({ ...best, _idHex, level: best.level * 2 }, role)
}

/** The heroes of friends that a player has hired for a function. */
export function hired(player: Player, funcId: number): AidHero[] {
  return hiresOf(player.role, funcId).flatMap(({ friend, heroIdHex }) => {
    const who = find(player, friend),
      hero = who && heroesOf(who).find(({ _idHex }) => _idHex === heroIdHex)
    return hero ? [{ funcId, hero, friendName: who.profile.name }] : []
  })
}

/** The same heroes, to stand beside the player's own. */
export const guestsOf = (player: Player, funcId: number): HeroRecord[] => hired(player, funcId).map(({ hero }) => hero)

function hiresOf(role: Role, funcId: number): Hire[] {
  if (funcId === FuncId.EXPEDITION) return aidTodayOf(role).hired
  return funcId === FuncId.ENDLESS ? keptOf(role).hired : []
}

function aidOf(player: Player): AidHero[] {
  const heroes = heroesOf(player.role)
  return aidTodayOf(player.role).lent.flatMap(({ funcId, heroIdHex }) => {
    const hero = heroes.find(({ _idHex }) => _idHex === heroIdHex)
    return hero ? [{ funcId, hero }] : []
  })
}

/** Friends, their gifts and their heroes; and the cards of all players. */
export const friend: Feature = {
  enter(player) {
    const { role } = player
    if (!keptOf(role).friends) meetPeople(player)
    receive(player)
    tellFriends(player, true)
    const { applicants, gifts } = keptOf(role)
    player.send(FriendMsg.FRIEND_DATA_REC, {
      data: {
        list: friendsOf(role).map(id => friendOf(player, id)),
        apply: { items: applicants.map(id => applyOf(player, id)) },
        gift: { items: gifts.map(gift => giftOf(player, gift)) },
      },
    })
    for (const aid of aidOf(player)) player.send(FriendMsg.MY_AID_HERO_UPDATE_REC, { aid })
  },
  shows: {
    [FriendMsg.FRIEND_GIFT_SEND_REC]: ({ role }) => ({ ids: givenOf(role).ids }),
    // invented friends grow by the day only
    [FriendMsg.FRIEND_LIST_CHANGE]: player => ({
      updates: friendsOf(player.role).flatMap(id => ('fighters' in find(player, id)! ? [] : friendOf(player, id))),
    }),
  },
  leave(player) {
    // another phone may have taken over
    if (!playerOf(player.role)) tellFriends(player, false)
  },
  after: {
    beat(player) {
      hearAnswers(player)
      receive(player)
    },
  },
  answers: {
    [FriendMsg.FRIEND_SEARCH_ASK](player, { name }) {
      const found = name.trim() ? everybody(player).filter(who => who !== player.role && who.profile.name.includes(name.trim())) : []
      player.send(FriendMsg.FRIEND_SEARCH_REC, { items: found.slice(0, MOST_FOUND).map(summaryOf) })
    },
    [FriendMsg.FRIEND_RECOMMEND_ASK](player) {
      const known = [player.role._idHex, ...friendsOf(player.role)],
        strangers = everybody(player).filter(({ _idHex }) => !known.includes(_idHex)),
        from = Math.floor(Math.random() * Math.max(1, strangers.length - RECOMMENDED))
      player.send(FriendMsg.FRIEND_RECOMMEND_REC, { items: strangers.slice(from, from + RECOMMENDED).map(summaryOf) })
    },
    [FriendMsg.FRIEND_SEND_ASK](player, { _idHex }) {
      const who = everybody(player).find(who => who._idHex === _idHex),
        { asked } = keptOf(player.role)
      if (!who || who === player.role || friendsOf(player.role).includes(_idHex)) return
      if (!('fighters' in who)) apply(who, player.role)
      else if (!asked.includes(_idHex)) asked.push(_idHex)
    },
    [FriendMsg.FRIEND_SENDER_HANDLE](player, { applicantIdHex, ok }) {
      const { role } = player,
        who = find(player, applicantIdHex)
      if (!who || !keptOf(role).applicants.includes(applicantIdHex)) return
      if (ok && isFull(role)) return void refuse(player, '好友已经达到上限了！')
      if (ok && !('fighters' in who) && isFull(who)) return void refuse(player, '对方好友已经达到上限了！')
      if (ok) befriend(role, who)
      else settle(role, applicantIdHex)
    },
    [FriendMsg.FRIEND_REM_ASK](player, { tarIdHex }) {
      const who = find(player, tarIdHex)
      if (!who || !friendsOf(player.role).includes(tarIdHex)) return
      part(player.role, tarIdHex)
      if (!('fighters' in who)) part(who, player.role._idHex)
    },

    [FriendMsg.FRIEND_GIFT_SEND]: (player, { ids }) => give(player, ids),
    [FriendMsg.FRIEND_GIFT_GET](player, { giftIdHex }) {
      const kept = keptOf(player.role),
        taken = kept.gifts.filter(({ _idHex }) => !giftIdHex || _idHex === giftIdHex)
      if (!taken.length) return
      kept.gifts = kept.gifts.filter(gift => !taken.includes(gift))
      reward(player, `0:${FRIENDSHIP}:${POINTS * taken.length}`)
      player.send(FriendMsg.FRIEND_GIFT_REM, { _idHexList: taken.map(({ _idHex }) => _idHex) })
    },

    [FriendMsg.MY_AID_HERO_SUBMIT_REQ](player, { funcId, heroIdHex }) {
      const today = aidTodayOf(player.role),
        isFirst = !today.lent.length,
        hero = heroesOf(player.role).find(({ _idHex }) => _idHex === heroIdHex)
      if (!hero || !AIDED.includes(funcId)) return
      today.lent = [...today.lent.filter(aid => aid.funcId !== funcId), { funcId, heroIdHex }]
      player.send(FriendMsg.MY_AID_HERO_SUBMIT_REC, { item: { funcId, hero } })
      if (isFirst) reward(player, `0:${FRIENDSHIP}:${LOAN}`)
    },
    [FriendMsg.AID_ME_HERO_LIST_REQ]: (player, { funcId }) => sendOffers(player, funcId),
    /** One at a time for the endless trial, some a day for the expedition, and nobody who is far stronger than the player's own. */
    [FriendMsg.HIRE_HERO_REQ](player, { funcId, heroIdHex }) {
      const { role } = player,
        friend = friendsOf(role).find(id => offerOf(player, id, funcId)?.hero._idHex === heroIdHex),
        aid = friend && offerOf(player, friend, funcId),
        hires = hiresOf(role, funcId)
      if (!AIDED.includes(funcId)) return
      if (!aid) {
        sendOffers(player, funcId)
        return void refuse(player, '英雄已经离开，请重新选择')
      }
      if (hires.some(hire => hire.heroIdHex === heroIdHex)) return
      if (fighter(aid.hero, role).power! > LIMIT * strongestOf(role).power!) return void refuse(player, '战力超出范围')
      if (funcId === FuncId.ENDLESS) hires.length = 0
      // whom his owner has given away since counts no more
      else if (hired(player, funcId).length >= globalNumber(GlobalId.EXPEDITION_HIRES)) return void refuse(player, '今日雇佣次数已用完')
      hires.push({ friend, heroIdHex })
      const { thanked } = aidTodayOf(role)
      if (!thanked.includes(friend)) thank(player, find(player, friend)!)
      thanked.push(friend)
      player.send(FriendMsg.HIRE_HERO_REC, { funcId, aid })
    },
    [FriendMsg.CANCEL_HIRE_HERO_REQ](player, { funcId }) {
      if (funcId !== FuncId.ENDLESS) return
      keptOf(player.role).hired = []
      player.send(FriendMsg.CANCEL_HIRE_HERO_REC, { funcId })
    },
  },

  commands: {
    好友: {
      asked: { name: '申请', desc: '有人申请成为好友', params: ['人数'], run: (player, [count]) => beAsked(player, Number(count) || 1) },
    },
  },
}
