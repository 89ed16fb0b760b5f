import type { HeroBg, HeroRecord } from '../../../src/protocol'
import type { Sample } from '../../../src/protocol/tables'
import { samples } from '../../templates'
import { rowOf } from '../../templates/rows'
import { LAST_PLAIN_RUNE } from '../runeRoll'
import type { Role } from '../Store'
import { skinAttrs, titleAttrs } from '../personal'
import { totemAttrs, totemsOf } from '../totems'

export type Attrs = Record<number, number>
type Entry = [type: number, value: number]
type Skill = Sample<'SKILL'>

/** What a unit of each attribute weighs in combat power, by its number. */
const weights = [0, 0.4, 6.4, 2, 8 / 3, 2.4, 2.4, 2.1, 1.4, 2, 2.1, 1.4, 1.8, 1.2, 3.6, 2.4, 3.6, 1.8, 3.6, 1.8]
/** From here on an attribute is a share, in hundredths of a percent, of the one with so much less. */
const SHARES = 1000

/** What is added to a hero's own attributes, as texts of the tables. Features with something to add put a line here. */
const additions: ((hero: HeroRecord, role?: Role) => (string | undefined)[])[] = [
  hero => templateSkills(hero, gradeOf(hero)?.skillNum ?? 0).map(({ attr }) => attr),
  hero => highest(learnedSkills(hero).filter(({ attr }) => attr)).map(({ attr }) => attr),
  equipAttrs,
  runeAttrs,
  fairyAttrs,
  soulAttrs,
  fetterAttrs,
  (hero, role) => (role ? [...skinAttrs(role, rowOf('HERO', hero.tid)!.protoId), ...titleAttrs(role)] : []),
  (hero, role) => (role ? totemAttrs(role, rowOf('HERO', hero.tid)!.camp) : []),
]

/** A hero as fights and other players' heroes carry it, with attributes and power: all that it wears, and what its owner and its line-up add. */
export function fighter(hero: HeroRecord, role?: Role, lineUp = ''): HeroRecord {
  const total = attributes(hero, role, lineUp)
  return { ...hero, ...worth(hero, total) }
}

/** What a hero's card shows beside the hero: what its owner adds to its kind. Whoever is invented has added nothing. */
export function heroBg({ _idHex, tid }: HeroRecord, role?: Role): HeroBg {
  const { camp, job } = rowOf('HERO', tid)!,
    { level = 0, grade = 0 } = (role && totemsOf(role).find(totem => totem.tid === camp)) ?? {}
  return {
    heroIdHex: _idHex,
    guildSkillJob: job,
    guildSkillLevel: 0,
    guildSkillLightTime: 0,
    totemCamp: camp,
    totemLevel: level,
    totemGrade: grade,
    starChartLightTime: 0,
  }
}

/** The attributes and power of a hero with these totals. */
export function worth(hero: HeroRecord, total: Attrs): Required<Pick<HeroRecord, 'attr' | 'power'>> {
  const self = { raw: total },
    none = { raw: {} }
  return { attr: { self, artifact: none, scene: none, camp: none, total: self }, power: powerOf(hero, total) }
}

/** The entries of an attribute text such as "1:100#3:25". */
const readAttrs = (text = ''): Entry[] =>
  text
    .split('#')
    .filter(Boolean)
    .map(pair => pair.split(':').map(Number) as Entry)

/** What a text of the tables adds to these totals: shares of them, or as much as it says. */
export const gainOf = (total: Attrs, text: string): Attrs =>
  sum(readAttrs(text).map(([type, value]) => (type > SHARES ? [type - SHARES, (total[type - SHARES] * value) / 10000] : [type, value])))

/** Adds up attributes of the same kind. */
export const merge = (...all: Attrs[]): Attrs => sum(all.flatMap(entriesOf))

/** Shares scale what a hero has of itself; everything else comes on top as it is. */
function attributes(hero: HeroRecord, role?: Role, lineUp = ''): Attrs {
  const { baseAttr, growAttr } = rowOf('HERO', hero.tid)!,
    growth = readAttrs(growAttr).map(([type, value]): Entry => [type, value * (hero.level - 1)]),
    own = [...readAttrs(baseAttr), ...growth, ...readAttrs(hero.grade ? gradeOf(hero)?.attr : '')],
    added = [...additions.flatMap(texts => texts(hero, role)), lineUp].flatMap(text => readAttrs(text)),
    shares = sum([...own, ...added].filter(isShare)),
    total = sum(own.filter(entry => !isShare(entry)))
  for (const type in total) total[type] *= 1 + (shares[Number(type) + SHARES] ?? 0) / 10000
  return merge(total, sum(added.filter(entry => !isShare(entry))))
}

const entriesOf = (attrs: Attrs) => Object.entries(attrs).map(([type, value]): Entry => [Number(type), value])
const isShare = ([type]: Entry) => type > SHARES

function sum(entries: Entry[]): Attrs {
  const total: Attrs = {}
  for (const [type, value] of entries) total[type] = (total[type] ?? 0) + value
  return total
}

function powerOf(hero: HeroRecord, total: Attrs): number {
  const skills = [
      ...templateSkills(hero, hero.grade + 1),
      ...highest([...learnedSkills(hero), ...fairySkills(hero)].filter(({ cp, cpRate }) => cp || cpRate)),
    ],
    plain = entriesOf(total).reduce((power, [type, value]) => power + value * (weights[type] ?? 0), 0),
    rate = skills.reduce((all, { cpRate }) => all + cpRate, 10000)
  return Math.floor((skills.reduce((power, { cp }) => power + cp, plain) * rate) / 10000)
}

const gradeOf = ({ tid, grade }: HeroRecord) => rowOf('HERO_GRADE', rowOf('HERO', tid)!.protoId * 10 + grade)
const skillsOf = (ids: number[]): Skill[] => ids.flatMap(id => rowOf('SKILL', id) ?? [])
const templateSkills = ({ tid }: HeroRecord, count: number) => skillsOf(rowOf('HERO', tid)!.skill.split('#').slice(0, count).map(Number))

/** Of runes and talents. */
const learnedSkills = ({ rune, talent }: HeroRecord) =>
  skillsOf([
    ...Object.values(rune.map).flatMap(({ skillIds }) => skillIds),
    ...talent.list.flatMap(({ tid }) => rowOf('HERO_TALENT', tid)?.skillId ?? []),
  ])

/** Of several levels of a skill only the highest counts. */
function highest(skills: Skill[]): Skill[] {
  const best = new Map<number, Skill>()
  for (const skill of skills) if (skill.level > (best.get(skill.protoId)?.level ?? 0)) best.set(skill.protoId, skill)
  return [...best.values()]
}

/** Of the pieces, of marks for the hero's camp, and of suits by the number of their pieces. */
function equipAttrs({ tid, equip }: HeroRecord) {
  const pieces = Object.values(equip.equipMap).map(({ tid, campMark }) => ({ campMark, row: rowOf('EQUIP', tid)! })),
    suits = new Set(pieces.map(({ row }) => row.suitType)),
    piecesOf = (suit: number) => pieces.filter(({ row }) => row.suitType === suit).length
  return [
    ...pieces.map(({ row }) => row.attr),
    ...pieces.filter(({ campMark }) => campMark && campMark === rowOf('HERO', tid)!.camp).map(({ row }) => row.campMarkAttr),
    ...[...suits].map(suit => samples.EQUIP_SUIT!.find(({ suitType, num }) => suitType === suit && num === piecesOf(suit))?.attr),
  ]
}

function runeAttrs({ rune }: HeroRecord) {
  const ids = Object.values(rune.map).flatMap(({ tid, attrIds, levelAttrIds = [] }) => [
    ...attrIds,
    ...(tid > LAST_PLAIN_RUNE ? levelAttrIds.slice(0, 3) : []),
  ])
  return ids.map(id => rowOf('RUNE_ATTR', id)?.attr)
}

const fairiesOf = ({ fairy }: HeroRecord) => Object.values(fairy?.fairyMap ?? {}).map(({ tid }) => rowOf('FAIRY', tid)!)

/** A fairy shares its skill only with the hero it belongs to. */
const fairySkills = (hero: HeroRecord) =>
  skillsOf(fairiesOf(hero).flatMap(({ heroProtoId, skillId }) => (heroProtoId === rowOf('HERO', hero.tid)!.protoId ? skillId : [])))

function fairyAttrs(hero: HeroRecord) {
  return [...fairiesOf(hero), ...fairySkills(hero)].map(({ attr }) => attr)
}

/** Of the souls by their levels, of their skills and random attributes, and of suits by the number of souls that count. */
function soulAttrs({ birthChart }: HeroRecord) {
  const souls = Object.values(birthChart.map)
  return [
    ...souls.flatMap(({ tid, level = 1, randomAttrs = {} }) => {
      const isOf = (row: { id: number; level: number }) => row.id === tid && row.level === (level || 1),
        base = samples.MING_GE_LEVEL_UP_ATTR!.find(isOf),
        skill = samples.MING_GE_LEVEL_UP_SKILL!.find(isOf),
        random = Object.values(randomAttrs).map(id => rowOf('MING_GE_RANDOM_ATTR', id)?.attr)
      return [base?.attr, base?.attr1, skill?.attr, rowOf('SKILL', skill?.skillId)?.attr, ...random]
    }),
    ...samples
      .MING_GE_SUIT!.filter(suit => {
        const fit = souls.filter(({ tid, level = 0 }) => rowOf('MING_GE', tid)!.quality >= suit.quality && level >= suit.level)
        return fit.length >= suit.num
      })
      .map(({ attr }) => attr),
  ]
}

/** What heroes give that serve it. */
function fetterAttrs({ tid, fetter }: HeroRecord) {
  return Object.entries(fetter?.map ?? {}).map(([pos, { tid: other }]) => {
    const slot = rowOf('HERO_FETTERS', rowOf('HERO', tid)!.protoId * 10 + Number(pos)),
      star = rowOf('HERO', other)?.star
    return samples.HERO_FETTERS_ATTR!.find(row => row.group === slot?.attrGroup && row.star === star)?.attr
  })
}
