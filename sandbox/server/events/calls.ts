import { EliteCallMsg, LimitEliteCallMsg } from '../../../src/protocol'
import { FuncId } from '../../../src/protocol/FuncId'
import { calls as tables } from '../../templates/events/calls'
import { rowOf } from '../../templates/rows'
import { runOf } from '../calendar'
import { heroesOf } from '../hero'
import { quests } from '../offers'
import { termsOf } from '../periods'
import type { Feature } from '../Player'
import type { Role } from '../Store'

const limited = runOf(FuncId.LIMIT_HERO_CALL)

/** The most stars of a hero of the limited line. */
function starsOf(role: Role): number {
  const featured = rowOf('LIMITELITECALLBASE', limited(role)?.id)?.heroId,
    line = rowOf('HERO', featured)?.protoId
  return Math.max(0, ...heroesOf(role).flatMap(({ tid }) => (rowOf('HERO', tid)!.protoId === line ? [rowOf('HERO', tid)!.star] : [])))
}

/** Calls for a chosen hero. */
export const calls: Feature[] = [
  quests({
    data: LimitEliteCallMsg.DATA_REC,
    claim: LimitEliteCallMsg.TIMES_PRIZE_REQ,
    rows: tables.LIMITELITECALLTASK,
    during: limited,
    num: ({ role }) => starsOf(role),
  }),
  {
    shows: {
      [EliteCallMsg.DATA_REC]: ({ role }) => ({
        ...termsOf(runOf(FuncId.ELITE_CALL)(role)),
        heroId: 0,
        list: [],
        times: 0,
        left: 150,
        freeTime: 0,
      }),
      [LimitEliteCallMsg.DATA_REC]: ({ role }) => ({
        ...termsOf(limited(role)),
        times: 0,
        left: 150,
        freeTime: 0,
      }),
    },
  },
]
