import { type HeroRecord, ItemType, type PlayerDetail } from '../../../src/protocol'
import { samples } from '../../templates'
import { gainOf, gradeAt, merge } from '../../templates/power'
import { rowOf } from '../../templates/rows'
import { itemsOf, newHero } from '../bag/bag'
import { lineUpOf } from '../hero/lineUps'
import { newId, type Role } from '../Store'
import { artifactAttrs } from './artifacts'
import { fighter, worth } from './fighter'

/** Who fights on one side. */
export interface Side {
  /** Whoever leads it. */
  name: string
  level: number
  heros: Fighter[]
  owner?: Role
  /** The number of its formation. */
  form?: number
  artifact?: number
  /** Per cent on all attributes, or on those that it names. */
  boost?: number | Record<number, number>
  /** What others read of its power, where that isn't the sum of its heroes'. */
  power?: number
}

export interface Fighter {
  /** With its attributes, as `fighter` gives them. */
  hero: HeroRecord
  /** 1 to 9 by columns, from the front. */
  pos: number
  /** The share of its health that it brings, all when left out. */
  hp?: number
}

/**
 * The line-up of a role or of an invented player, with what formation and camps add.
 * @param guests heroes of others that may stand in it
 */
export function sideOf(
  owner: Role | Pick<PlayerDetail, 'profile' | 'level' | 'fighters'>,
  funcId: number,
  guests: HeroRecord[] = [],
): Side {
  const { name } = owner.profile,
    { level } = owner
  if ('fighters' in owner) {
    const heros = owner.fighters.flatMap((hero, i) => (hero ? { hero: fighter(hero), pos: i + 1 } : []))
    return { name, level, heros: joined(heros) }
  }
  const { tid, grids, artifactTid } = lineUpOf(owner, funcId),
    own = itemsOf(owner, ItemType.HERO) as HeroRecord[],
    gift = artifactAttrs(owner, artifactTid),
    // guests bring the attributes that their owner gave them
    heroes = [...own.filter(({ _idHex }) => grids.some(grid => grid._idHex === _idHex)).map(hero => fighter(hero, owner, gift)), ...guests]
  const heros = grids.flatMap(({ _idHex, pos }) => {
    const hero = heroes.find(hero => hero._idHex === _idHex)
    return hero ? { hero, pos } : []
  })
  return { name, level, owner, form: tid, artifact: artifactTid || undefined, heros: joined(heros) }
}

/** A side of the tables. A boss has many times the health of its row. */
export function monsters(sideId: number, { name, health = 1, attack = 1 }: { name: string; health?: number; attack?: number }): Side {
  const heros = rowOf('SIDE_INSTANCE', sideId)!
    .heros.split('#')
    .map((entry): Fighter => {
      const [instance, pos] = entry.split(':').map(Number),
        { heroId, level } = rowOf('HERO_INSTANCE', instance)!,
        hero = recruit(heroId, level),
        { raw } = hero.attr!.total
      return { hero: { ...hero, ...worth(hero, { ...raw, 1: raw[1] * health, 3: raw[3] * attack }) }, pos }
    })
  return { name, level: Math.max(...heros.map(({ hero }) => hero.level)), heros }
}

/** The rounds of a fight against a lone boss: more would last for minutes. */
export const BOSS_ROUNDS = 8
/** A lone boss with so much health, of which a share may be left. He strikes less hard than his like, so that a fight goes on. */
export function boss(sideId: number, name: string, health: number, hp = 1): Side {
  const [plain] = monsters(sideId, { name }).heros,
    side = monsters(sideId, { name, health: health / plain.hero.attr!.total.raw[1], attack: 0.3 })
  side.heros[0].hp = hp
  return { ...side, power: plain.hero.power }
}

/** Heroes without anything on, by their slots: "1:100105#5:100303". */
export function troop(heros: string, { level, skins = {}, ...side }: Omit<Side, 'heros'> & { skins?: Record<number, number> }): Side {
  const entries = heros.split('#').map(entry => entry.split(':').map(Number))
  return { ...side, level, heros: entries.map(([pos, tid]) => ({ hero: recruit(tid, level, { skin: skins[pos] ?? 0 }), pos })) }
}

/** Somebody who fights for nobody that exists, with the grade that his level takes. */
export function recruit(tid: number, level: number, worn: Partial<HeroRecord> = {}): HeroRecord {
  return fighter({ ...newHero(), _idHex: newId(), tid, num: 1, level, grade: gradeAt(tid, level), ...worn })
}

/** Adds what so many heroes of one camp give each other; five different camps count as camp 0. */
function joined(heros: Fighter[]): Fighter[] {
  const camps = heros.map(({ hero }) => rowOf('HERO', hero.tid)!.camp),
    counts = new Map(camps.map(camp => [camp, camps.filter(other => other === camp).length]))
  if (counts.size === 5) counts.set(0, 5)
  const gifts = samples.POSITION_CAMP!.filter(({ camp, num }) => counts.get(camp) === num).map(({ attr }) => attr)
  return heros.map(fighter => {
    const { hero } = fighter,
      { raw } = hero.attr!.self,
      camp = gainOf(raw, gifts.join('#'))
    return { ...fighter, hero: { ...hero, attr: { ...hero.attr!, camp: { raw: camp }, total: { raw: merge(raw, camp) } } } }
  })
}
