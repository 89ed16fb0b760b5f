/*
 * Answers two limited events that alter heroes: one lets a hero fall back to a given star, the
 * other offers to turn him into another. Both look up the current run first and refuse when there
 * is none. The second is in two steps, an offer that is stored with the role and a decision, and
 * the end of a run decides for whoever has not.
 */
import { ActHeroBackMsg, ActivityMsg } from '../../../src/protocol'
import { FuncId } from '../../../src/protocol/FuncId'
import { changes as tables } from '../../templates/events/changes'
import { rowOf } from '../../templates/rows'
import { fall } from '../hero/back'
import { atEnd, runOf } from '../offer/calendar'
import { GONE } from '../offer/offers'
import { termsOf } from '../offer/periods'
import type { Feature } from '../Player'
import { keep } from '../Store'
import { refuse } from '../system'
import { changing } from '../recruit/temple'

const back = runOf(FuncId.LIMIT_BACK),
  change = runOf(FuncId.LIMIT_CHANGE)

/** Gods and demons, and with how many stars they become others. */
const CAMPS = [4, 5],
  STAR = 5
/**
 * Serves both sides of a change: the hero given and, with a further condition, those he may
 * become.
 */
const canChange = ({ camp, star }: { camp: number; star: number }) => CAMPS.includes(camp) && star === STAR

/** `since`: the run in which the offer was made. */
const keptOf = keep('limitChange', () => ({ since: 0, change: undefined as { heroIdHex: string; tid: number } | undefined })),
  heroes = changing(
    'limitChange',
    keptOf,
    hero => (canChange(hero) ? tables.ACT_TIMECHANGE_COST[0].cost : undefined),
    other => canChange(other) && !other.preStarId,
  )

/** Heroes who fall back, and those who become others. */
export const changes: Feature[] = [
  {
    funcId: FuncId.LIMIT_BACK,
    answers: {
      [ActHeroBackMsg.BACK_REQ](player, { _idHex, tarStar }) {
        const run = rowOf('ACT_HEROBACK_BASE', back(player.role)?.id)
        if (!run) return void refuse(player, GONE)
        // Each run allows one star to fall back to; a request for another gets no answer.
        if (tarStar !== run.backStar) return
        // The cost depends on the star and is undefined where the table has no row for it. Without
        // a hero as the result nothing is sent.
        const hero = fall(player, _idHex, tarStar, star => tables.ACT_HEROBACK_TYPE.find(row => row.star === star)?.cost)
        if (hero) player.send(ActHeroBackMsg.BACK_REC, { hero })
      },
    },
  },
  {
    funcId: FuncId.LIMIT_CHANGE,
    shows: { [ActivityMsg.TIMECHANGE_DATA_REC]: ({ role }) => ({ ...termsOf(change(role)), change: keptOf(role).change }) },
    answers: {
      [ActivityMsg.TIMECHANGE_HERO_REQ](player, { heroIdHex }) {
        const run = change(player.role)
        if (!run) return void refuse(player, GONE)
        // Ties the offer to this run before it is made; `atEnd` below works on the same record.
        keptOf(player.role).since = run.since
        heroes.offer(player, heroIdHex)
      },
      [ActivityMsg.TIMECHANGE_SAVE_REQ]: (player, { save }) => heroes.decide(player, save),
    },
  },
  // whoever has not decided keeps his hero, who would be locked for ever
  atEnd(change, keptOf, player => heroes.decide(player, false)),
]
