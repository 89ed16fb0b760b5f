/*
 * Lets heroes learn, raise and forget talents, each held in a numbered position of the hero's own
 * list. Learning adds an entry, raising swaps the tid within it, and forgetting removes it and
 * gives back what its row names. Requests that do not fit end before the list changes.
 */
import { type HeroRecord, TalentMsg } from '../../../src/protocol'
import { GlobalId } from '../../../src/protocol/GlobalId'
import type { Row } from '../../../src/protocol/tables'
import { common } from '../../templates/common'
import { hero as tables } from '../../templates/hero'
import { skill as skills } from '../../templates/skill'
import { gain, pay } from '../bag/bag'
import { find, rowOf } from './hero'
import type { Feature, Player } from '../Player'

type Talent = Row<'HERO_TALENT'>
const talents = new Map(tables.HERO_TALENT.map((row): [number, Talent] => [row.id, row])),
  families = new Map(skills.SKILL.map(({ id, protoId }) => [id, protoId]))
/**
 * Levels of one skill share a protoId, which makes them one family. The tid must be a known
 * talent.
 */
const familyOf = (tid: number) => families.get(talents.get(tid)!.skillId)
const heldIn = (hero: HeroRecord | undefined, pos: number) => hero?.talent.list.find(talent => talent.pos === pos)

/** What heroes learn beside the skills of their own. */
export const talent: Feature = {
  answers: {
    [TalentMsg.LEARN_REQ](player, { heroIdHex, pos, tid }) {
      const hero = find(player, heroIdHex),
        row = talents.get(tid),
        star = Number(common.GLOBAL.find(({ id }) => id === GlobalId.TALENT_STARS[pos])?.value ?? Number.POSITIVE_INFINITY)
      // Only first levels can be learned, and only into an empty position. One without a star
      // setting asks for infinitely many stars, so nobody gets in.
      if (!hero || row?.level !== 1 || rowOf(hero).star < star || heldIn(hero, pos)) return
      // Payment stands last, so a talent of a family already held costs nothing.
      if (hero.talent.list.some(held => familyOf(held.tid) === familyOf(tid)) || !pay(player, row.learnCost)) return
      hero.talent.list.push({ tid, pos })
      tell(player, hero, pos)
    },

    [TalentMsg.UP_REQ](player, { heroIdHex, pos }) {
      const hero = find(player, heroIdHex),
        held = heldIn(hero, pos),
        next = held && talents.get(talents.get(held.tid)!.nextId)
      if (!next || !pay(player, next.learnCost)) return
      held.tid = next.id
      tell(player, hero!, pos)
    },

    [TalentMsg.FORGET_REQ](player, { heroIdHex, pos }) {
      const hero = find(player, heroIdHex),
        held = heldIn(hero, pos)
      if (!hero || !held) return
      hero.talent.list = hero.talent.list.filter(talent => talent !== held)
      gain(player, talents.get(held.tid)!.forgetReturn)
      player.send(TalentMsg.FORGET_REC, { heroIdHex, pos })
      player.changed('heroes')
    },
  },
}

/**
 * Looks the talent up by its position, so the list must already hold the change.
 */
function tell(player: Player, hero: HeroRecord, pos: number) {
  player.send(TalentMsg.UPDATE_REC, { heroIdHex: hero._idHex, talent: heldIn(hero, pos)! })
  player.changed('heroes')
}
