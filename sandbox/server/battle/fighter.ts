import type { HeroBg, HeroRecord } from '../../../src/protocol'
import type { Sample } from '../../../src/protocol/tables'
import { samples } from '../../templates'
import { type Attrs, attributes, powerOf } from '../../templates/power'
import { rowOf } from '../../templates/rows'
import { guildActiveAttr } from '../guild/guildActivity'
import { guildSkillAttr, guildSkillsOf } from '../guild/guildSkills'
import { LAST_PLAIN_RUNE } from '../bag/runeRoll'
import { lightsOf, starAttrs } from '../palace/palaceStars'
import type { Role } from '../Store'
import { skinAttrs, titleAttrs } from '../personal/personal'
import { totemAttrs, totemsOf } from '../hero/totems'

type Skill = Sample<'SKILL'>

/** What is added to a hero's own attributes, as texts of the tables. Features with something to add put a line here. */
const additions: ((hero: HeroRecord, role?: Role) => (string | undefined)[])[] = [
  hero => highest(learnedSkills(hero).filter(({ attr }) => attr)).map(({ attr }) => attr),
  equipAttrs,
  runeAttrs,
  fairyAttrs,
  soulAttrs,
  fetterAttrs,
  (hero, role) => (role ? [...skinAttrs(role, rowOf('HERO', hero.tid)!.protoId), ...titleAttrs(role)] : []),
  (hero, role) => (role ? totemAttrs(role, rowOf('HERO', hero.tid)!.camp) : []),
  (hero, role) => (role ? starAttrs(role, rowOf('HERO', hero.tid)!.job) : []),
  (hero, role) => (role ? [guildSkillAttr(role, rowOf('HERO', hero.tid)!.job), guildActiveAttr(role)] : []),
]

/** A hero as fights and other players' heroes carry it, with attributes and power: all that it wears, and what its owner and its line-up add. */
export function fighter(hero: HeroRecord, role?: Role, lineUp = ''): HeroRecord {
  const total = attributes(hero, [...additions.flatMap(texts => texts(hero, role)), lineUp])
  return { ...hero, ...worth(hero, total) }
}

/** What a hero's card shows beside the hero: what its owner adds to its kind. Whoever is invented has added nothing. */
export function heroBg({ _idHex, tid }: HeroRecord, role?: Role): HeroBg {
  const { camp, job } = rowOf('HERO', tid)!,
    { level = 0, grade = 0 } = (role && totemsOf(role).find(totem => totem.tid === camp)) ?? {},
    skill = role && guildSkillsOf(role)[job]
  return {
    heroIdHex: _idHex,
    guildSkillJob: job,
    guildSkillLevel: skill?.level ?? 0,
    guildSkillLightTime: skill?.lightTime ?? 0,
    totemCamp: camp,
    totemLevel: level,
    totemGrade: grade,
    starChartLightTime: (role && lightsOf(role)[job]) ?? 0,
  }
}

/** The attributes and power of a hero with these totals. */
export function worth(hero: HeroRecord, total: Attrs): Required<Pick<HeroRecord, 'attr' | 'power'>> {
  const self = { raw: total },
    none = { raw: {} }
  return { attr: { self, artifact: none, scene: none, camp: none, total: self }, power: powerOf(hero, total, wornSkills(hero)) }
}

const skillsOf = (ids: number[]): Skill[] => ids.flatMap(id => rowOf('SKILL', id) ?? [])

/** Of runes and talents. */
const learnedSkills = ({ rune, talent }: HeroRecord) =>
  skillsOf([
    ...Object.values(rune.map).flatMap(({ skillIds }) => skillIds),
    ...talent.list.flatMap(({ tid }) => rowOf('HERO_TALENT', tid)?.skillId ?? []),
  ])

const wornSkills = (hero: HeroRecord) => highest([...learnedSkills(hero), ...fairySkills(hero)].filter(({ cp, cpRate }) => cp || cpRate))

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
