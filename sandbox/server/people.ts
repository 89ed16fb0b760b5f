import type { PlayerDetail, PlayerSummary, RankEntry, RankReply } from '../../src/protocol'
import { FuncId } from '../../src/protocol/FuncId'
import { heroModels } from '../art/models'
import { heroId } from '../templates/hero'
import { personal } from '../templates/personal'
import { heroBg } from './battle/fighter'
import { sideOf, troop } from './battle/sides'
import { servers } from './LoginServer'
import type { Player } from './Player'
import { playerOf } from './presence'
import type { Role } from './Store'

/** An invented player: as the player card shows him, and how far he has come. */
export interface Person extends PlayerDetail {
  /** In the arena. */
  cups: number
  /** Of the story. */
  stage: number
  /** Of the tower. */
  floors: number
}
/** Whoever a player may meet. Only invented ones have `fighters`. */
export type Somebody = Role | Person

const OWN = 120,
  /** As many of each other server are known here. */
  ABROAD = 20
const places = '青丘 蓬莱 昆仑 醉月 听雨 扶摇 逍遥 长安 江南 北冥 落花 踏雪'.split(' '),
  callings = '客 小仙 剑 散人 道长 公子 狐 行者 真人 童子'.split(' ')
const guilds = '凌霄阁 万剑宗 烟雨楼 逍遥派 青莲门 听雪堂 藏锋谷 桃源里 摘星台 御风营 九歌社 不周山'.split(' ')
/** Whoever shows a name has to bear these too. */
const oddNames = ['<b>甲', '&lt;乙', '{@*}丙', `"丁'>`, '<a 1>', 'WWWWWW']
/** Heroes that may have five to ten stars. */
const models = heroModels.filter(({ star }) => star > 4)

/** Everybody invented, by servers, the same at each start. Their heroes join them when somebody looks. */
const people = servers.flatMap(({ code, index }) => Array.from({ length: OWN }, (_, i) => invent(i, { code, index })))

function invent(i: number, srv: PlayerSummary['srv']): Person {
  const level = 10 + ((i * 37 + srv.index) % 101),
    look = 1 + ((i * 7 + srv.index) % heroModels.length),
    city = personal.CITY[i % personal.CITY.length],
    guildName = guilds[i % 13] ?? ''
  const profile = {
    name: (i % 9 === 4 && oddNames[(i - 4) / 9]) || places[i % 12] + callings[Math.floor(i / 12)],
    gender: i % 2,
    avatarId: look,
    titleId: 0,
    headIcon: look,
    headFrame: 1 + (i % 4),
    province: city.province,
    city: city.code,
    modifyNameTime: 0,
  }
  let team: PlayerDetail['fighters'] | undefined
  return {
    _idHex: `${srv.index}`.padStart(4, '0') + `${i}`.padStart(20, '0'),
    profile,
    level,
    vip: (i * i) % 11,
    online: i % 3 > 0,
    guildName,
    guild: { guildName },
    srv,
    cups: 900 + level * 8 + ((i * 13) % 90),
    stage: Math.floor(level * 1.7) + (i % 10),
    floors: Math.floor(level * 1.7) + (i % 7),
    get fighters() {
      return (team ??= teamOf(i, level).map((hero, pos) => ({ ...hero!, _idHex: `${pos + 1}${this._idHex.slice(1)}` })))
    },
    get power() {
      return this.fighters.reduce((power, hero) => power + hero!.power!, 0)
    },
    get heroBgList() {
      return this.fighters.map(hero => heroBg(hero!))
    },
  }
}

function teamOf(i: number, level: number): PlayerDetail['fighters'] {
  const star = Math.max(5, 4 + Math.floor(level / 20)),
    heroes = Array.from({ length: 5 }, (_, pos) => `${pos + 1}:${heroId(models[(i + pos * 3) % models.length].id, star)}`)
  return troop(heroes.join('#'), { name: '', level: Math.floor(level * 1.5) }).heros.map(({ hero }) => hero)
}

/** Real roles and invented players of the player's own server, or of all. */
export function everybody({ store, srvCode }: Player, across = false): Somebody[] {
  const isNear = (who: Somebody) => srvOf(who).code === srvCode
  return [...store.roles.filter(role => across || isNear(role)), ...people.filter((who, i) => isNear(who) || (across && i % OWN < ABROAD))]
}

/** Anybody by his id. */
export const find = ({ store }: Player, idHex: string): Somebody | undefined =>
  store.roles.find(role => role._idHex === idHex) ?? people.find(({ _idHex }) => _idHex === idHex)

export const srvOf = (who: Somebody): PlayerSummary['srv'] =>
  'fighters' in who ? who.srv : { code: who.srvCode, index: servers.find(({ code }) => code === who.srvCode)!.index }

/** Somebody as lists show him. */
export function summaryOf(who: Somebody): PlayerSummary {
  const { _idHex, profile, level } = who,
    srv = srvOf(who)
  if ('fighters' in who)
    return { _idHex, profile, level, srv, vip: who.vip, power: who.power, online: who.online, guildName: who.guildName }
  return { _idHex, profile, level, srv, vip: who.vip.level, power: cpOf(who), online: !!playerOf(who), guildName: '' }
}

/** Somebody as the player card shows him, with his main line-up. */
export function detailOf(who: Somebody): PlayerDetail {
  const summary = summaryOf(who),
    role = 'fighters' in who ? undefined : who,
    fighters = 'fighters' in who ? who.fighters : mainTeam(who).map(({ hero }) => hero)
  return { ...summary, guild: { guildName: summary.guildName }, fighters, heroBgList: fighters.map(hero => heroBg(hero!, role)) }
}

const mainTeam = (role: Role) => sideOf(role, FuncId.ADVENTURE_BOSS).heros
/** A role's combat power: that of its main line-up. */
export const cpOf = (role: Role) => mainTeam(role).reduce((cp, { hero }) => cp + hero.power!, 0)

/** The best by what a board counts. Whoever has none of it has no place. */
export function ranking(value: (who: Somebody) => number, player: Player, limit: number, across = false): RankReply {
  const places = everybody(player, across)
      .map(who => ({ who, value: value(who) }))
      .filter(({ value }) => value > 0)
      .sort((a, b) => b.value - a.value),
    myRank = places.findIndex(({ who }) => who === player.role),
    entry = ({ who, value }: (typeof places)[number]): RankEntry => ({ owner: summaryOf(who), value })
  return { list: places.slice(0, limit).map(entry), myRank, my: places[myRank] && entry(places[myRank]) }
}
