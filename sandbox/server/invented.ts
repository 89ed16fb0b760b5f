import type { HeroRecord, PlayerDetail, PlayerSummary } from '../../src/protocol'
import { heroModels } from '../art/models'
import { pieceId } from '../templates/equip'
import { heroId } from '../templates/hero'
import { master } from '../templates/master'
import { personal } from '../templates/personal'
import { heroBg } from './battle/fighter'
import { recruit } from './battle/sides'
import { now, openTime } from './clock'
import { servers } from './LoginServer'
import { daysSince } from './offer/periods'
import type { Role } from './Store'

/** An invented player: as the player card shows him, and how far he has come. */
export interface Person extends Omit<PlayerDetail, 'guildName' | 'guild'> {
  /** His first points in the arena: what he is made for, while all else grows. */
  cups: number
  /** His level at a moment. */
  levelAt(ms: number): number
  /** Of the story. */
  stage: number
  /** Of the tower. */
  floors: number
}
/** Whoever a player may meet. Only invented ones have `fighters`. */
export type Somebody = Role | Person

/** So many live on each server. */
export const OWN = 120
const places = [
    '青丘 蓬莱 昆仑 醉月 听雨 扶摇 逍遥 长安 江南 北冥 落花 踏雪',
    '桃源 瑶池 天山 醉花 听风 凌波 忘忧 洛阳 塞北 南溟 飞雪 寻梅',
    '岱舆 瀛洲 终南 醉墨 听泉 乘云 无忧 金陵 岭南 东海 流云 望月',
    '丹穴 空桑 天台 醉琴 听松 踏歌 自在 姑苏 漠北 西陵 归鸿 拂柳',
  ].map(names => names.split(' ')),
  callings = '客 小仙 剑 散人 道长 公子 狐 行者 真人 童子'.split(' ')
/** Heroes that may have five to fourteen stars. */
const models = heroModels.filter(({ star }) => star > 6),
  TOP_LEVEL = master.LEVEL.length

/** How far the invented have come of what they are made for: fast in the first days, and on for two months. */
const growth = (at = now()) => Math.min(2, 0.5 + 0.4 * Math.log(1 + Math.max(0, daysSince(openTime(), at))))

/** Everybody invented, by servers, the same at each start. Their heroes join them when somebody looks. */
export const people = servers.flatMap(({ code, index }, place) =>
  Array.from({ length: OWN }, (_, i) => invent(place * OWN + i, { code, index })),
)

function invent(i: number, srv: PlayerSummary['srv']): Person {
  const talent = 10 + ((i * 37 + srv.index) % 101),
    look = 1 + ((i * 7 + Math.floor(i / heroModels.length) + srv.index) % heroModels.length),
    // as many live in each province
    { code } = personal.PROVINCE[i % personal.PROVINCE.length],
    cities = personal.CITY.filter(({ province }) => province === code),
    city = cities[i % cities.length]
  const profile = {
    name: places[Math.floor(i / OWN) % places.length][i % 12] + callings[Math.floor((i % OWN) / 12)],
    gender: i % 2,
    avatarId: look,
    titleId: 0,
    headIcon: look,
    headFrame: 1 + (i % 4),
    province: city.province,
    city: city.code,
    modifyNameTime: 0,
  }
  const grown = (at?: number) => Math.floor(talent * growth(at))
  let team: PlayerDetail['fighters'] = [],
    teamLevel = 0
  return {
    _idHex: `${srv.index}`.padStart(4, '0') + `${i % OWN}`.padStart(20, '0'),
    profile,
    get level() {
      return this.levelAt(now())
    },
    levelAt: ms => Math.min(TOP_LEVEL, grown(ms)),
    vip: (i * i) % 11,
    online: i % 3 > 0,
    srv,
    cups: 900 + talent * 8 + ((i * 13) % 90),
    get stage() {
      return Math.floor(this.level * 1.5) + (i % 10)
    },
    get floors() {
      return Math.floor(this.level * 1.5) + (i % 7)
    },
    get fighters() {
      const level = grown()
      if (level !== teamLevel) team = teamOf(i, level).map((hero, pos) => ({ ...hero!, _idHex: `${pos + 1}${this._idHex.slice(1)}` }))
      teamLevel = level
      return team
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
  const star = Math.min(14, Math.max(5, 4 + Math.floor(level / 20))),
    // where two begin with the same hero, others go with it
    step = 3 + Math.floor(i / models.length),
    worn = { equip: { equipMap: piecesAt(level) } }
  return Array.from({ length: 5 }, (_, pos) =>
    recruit(heroId(models[(i + pos * step) % models.length].id, star), Math.floor(level * 1.5), worn),
  )
}

/** What their heroes wear: a plain piece in each slot, of the tier that their level brings. */
function piecesAt(level: number): HeroRecord['equip']['equipMap'] {
  const pieces = [0, 1, 2, 3].map(part => pieceId(part, Math.floor(level / 32)))
  return Object.fromEntries(pieces.map((tid, part) => [part + 1, { _idHex: `${tid}`, tid, num: 1, campMark: 0 }]))
}

export const srvOf = (who: Somebody): PlayerSummary['srv'] =>
  'fighters' in who ? who.srv : { code: who.srvCode, index: servers.find(({ code }) => code === who.srvCode)!.index }
