import type { HeroRecord } from '../../src/protocol'
import type { Sample } from '../../src/protocol/tables'
import { hero as heroes } from './hero'
import { skill as skills } from './skill'

/** Attributes by their numbers. */
export type Attrs = Record<number, number>
type Entry = [type: number, value: number]
type Skill = Sample<'SKILL'>
type Grown = Pick<HeroRecord, 'tid' | 'level' | 'grade'>

/** What a unit of each attribute weighs in combat power, by its number. */
const weights = [0, 0.4, 6.4, 2, 8 / 3, 2.4, 2.4, 2.1, 1.4, 2, 2.1, 1.4, 1.8, 1.2, 3.6, 2.4, 3.6, 1.8, 3.6, 1.8]
/** From here on an attribute is a share, in hundredths of a percent, of the one with so much less. */
const SHARES = 1000

const heroRows = new Map(heroes.HERO.map(row => [row.id, row])),
  gradeRows = new Map(heroes.HERO_GRADE.map(row => [row.id, row])),
  skillRows = new Map(skills.SKILL.map(row => [row.id, row]))
const gradeOf = ({ tid, grade }: Grown) => gradeRows.get(heroRows.get(tid)!.protoId * 10 + grade)

const entriesIn = new Map<string, Entry[]>()
/** The entries of an attribute text such as "1:100#3:25". The same texts are read again and again. */
function readAttrs(text = ''): Entry[] {
  if (!entriesIn.has(text)) {
    const pairs = text.split('#').filter(Boolean)
    entriesIn.set(
      text,
      pairs.map(pair => pair.split(':').map(Number) as Entry),
    )
  }
  return entriesIn.get(text)!
}

/** What a text of the tables adds to these totals: shares of them, or as much as it says. */
export const gainOf = (total: Attrs, text: string): Attrs =>
  sum(readAttrs(text).map(([type, value]) => (type > SHARES ? [type - SHARES, (total[type - SHARES] * value) / 10000] : [type, value])))

/** Adds up attributes of the same kind. */
export const merge = (...all: Attrs[]): Attrs => sum(all.flatMap(entriesOf))

const entriesOf = (attrs: Attrs) => Object.entries(attrs).map(([type, value]): Entry => [Number(type), value])
const isShare = ([type]: Entry) => type > SHARES

function sum(entries: Entry[]): Attrs {
  const total: Attrs = {}
  for (const [type, value] of entries) total[type] = (total[type] ?? 0) + value
  return total
}

/** A hero's attributes, with what texts of the tables add: shares scale what it has of itself, everything else comes on top as it is. */
export function attributes(hero: Grown, more: (string | undefined)[]): Attrs {
  const { baseAttr, growAttr } = heroRows.get(hero.tid)!,
    growth = readAttrs(growAttr).map(([type, value]): Entry => [type, value * (hero.level - 1)]),
    own = [...readAttrs(baseAttr), ...growth, ...readAttrs(gradeOf(hero)?.attr)],
    gifts = ownSkills(hero, gradeOf(hero)?.skillNum ?? 0).map(({ attr }) => attr),
    added = [...gifts, ...more].flatMap(readAttrs),
    shares = sum([...own, ...added].filter(isShare)),
    total = sum(own.filter(entry => !isShare(entry)))
  for (const type in total) total[type] *= 1 + (shares[Number(type) + SHARES] ?? 0) / 10000
  return merge(total, sum(added.filter(entry => !isShare(entry))))
}

const ownSkills = ({ tid }: Grown, count: number): Skill[] =>
  heroRows
    .get(tid)!
    .skill.split('#')
    .slice(0, count)
    .flatMap(id => skillRows.get(Number(id)) ?? [])

/** The combat power of a hero with these attributes, its own skills and those of what it wears. */
export function powerOf(hero: Grown, total: Attrs, more: Skill[] = []): number {
  const skills = [...ownSkills(hero, hero.grade + 1), ...more],
    plain = entriesOf(total).reduce((power, [type, value]) => power + value * (weights[type] ?? 0), 0),
    rate = skills.reduce((all, { cpRate }) => all + cpRate, 10000)
  return Math.floor((skills.reduce((power, { cp }) => power + cp, plain) * rate) / 10000)
}

/** Of a hero who wears nothing. */
export const barePower = (hero: Grown) => powerOf(hero, attributes(hero, []))

/** The grade that a level takes. */
export function gradeAt(tid: number, level: number): number {
  const { protoId, maxGrade } = heroRows.get(tid)!
  let grade = 0
  while (grade < maxGrade && gradeRows.get(protoId * 10 + grade)!.maxLevel < level) grade++
  return grade
}
