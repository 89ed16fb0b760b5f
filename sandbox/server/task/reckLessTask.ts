/*
 * Runs limited-time trials built from template rows and looked up by activity id. A role's
 * progress in each is one stored object, kept for the running period and created on first use. The
 * handlers ignore an id without a trial, then work on that object directly or pass it with the
 * trial's definition to the shared volume functions. A buff is chosen before the fight that reads
 * it, and making up the prize puts it back to 0.
 */
import { ReckLessTaskMsg, type Trial } from '../../../src/protocol'
import { reckLessTask as tables } from '../../templates/reckLessTask'
import { every, keepDuring } from '../offer/periods'
import type { Feature, Player } from '../Player'
import { clearSanctuary } from '../trial/sanctuary'
import type { Role } from '../Store'
import { clearsOf, clearVolume, fightStage, isDone, openVolume, type Place, type Volumes } from '../trial/volumes'

type Progress = Place & { buff: number }
const start = (): Progress => ({ levelGroup: 1, level: 0, buff: 0 })
/** Activities run from midnight to midnight; the next ones begin with their end. */
const during = every(3),
  keptOf = keepDuring('reckLessTask', during, () => ({ places: {} as Record<number, Progress> }))

/** What the role has done in the activity that runs now. */
const placeOf = (role: Role, activeId: number): Progress => (keptOf(role).places[activeId] ??= start())

/**
 * `level` indexes these rows from 0, so the order of the table is the order of the stages. A level
 * past the last row gives undefined, which the handlers take as no stage to fight.
 */
const stageRows = (activeId: number, volume: number) =>
  tables.RECK_LESS_TASK_LEVEL.filter(({ actGroup, levelGroup }) => actGroup === activeId && levelGroup === volume)

/** By the ids of the activities. */
const trials: Record<number, Volumes> = Object.fromEntries(
  tables.RECK_LESS_TASK_BASE.map(({ id, funId }) => [
    id,
    {
      funcId: funId,
      stagesOf: volume => stageRows(id, volume),
      priceOf: volume => tables.RECK_LESS_TASK_LEVEL_BASE.find(row => row.actGroup === id && row.levelGroup === volume)!.unlock,
    } satisfies Volumes,
  ]),
)

function trialOf(role: Role, activeId: number): Trial {
  const place = placeOf(role, activeId)
  return { activeId, endTime: during(role)!.renews!, ...place, next: isDone(trials[activeId], place) }
}

/** The present volumes are done. */
function clearVolumes({ role }: Player) {
  for (const [id, volumes] of Object.entries(trials)) clearVolume(volumes, placeOf(role, Number(id)))
  clearSanctuary(role)
}

export const reckLessTask: Feature = {
  shows: {
    [ReckLessTaskMsg.RECKLESSTASK_DATA_REC]: ({ role }) => ({ list: Object.keys(trials).map(id => trialOf(role, Number(id))) }),
  },

  answers: {
    [ReckLessTaskMsg.RECKLESSTASK_FIGHT_REQ](player, { activeId }) {
      if (!trials[activeId]) return
      const place = placeOf(player.role, activeId),
        row = stageRows(activeId, place.levelGroup)[place.level],
        { buff } = place
      if (!row) return
      // A higher buff costs prizes: the first `buff` of the four are left out, so 2 leaves rwd3
      // and rwd4, and 0 keeps them all. The slice needs the copy taken above, because the stored
      // buff is already 0 by then.
      const prizeOf = () => {
        place.buff = 0
        return [row.rwd1, row.rwd2, row.rwd3, row.rwd4].slice(buff).join('#')
      }
      fightStage(player, trials[activeId], place, [0, row.buff1, row.buff2, row.buff3][buff], prizeOf, result => [
        ReckLessTaskMsg.RECKLESSTASK_OVER_REC,
        { ...result, activeId },
      ])
    },

    /** A higher grade takes the place of a lower one. */
    [ReckLessTaskMsg.RECKLESSTASK_CBUFF_REQ](player, { activeId, buff }) {
      if (!trials[activeId]) return
      const place = placeOf(player.role, activeId)
      // Grades above 3 have no entry in the fight's list of buffs. One that isn't higher than the
      // present grade is ignored, so a repeated request changes nothing.
      if (buff > 3 || buff <= place.buff || !stageRows(activeId, place.levelGroup)[place.level]) return
      place.buff = buff
    },

    [ReckLessTaskMsg.RECKLESSTASK_NEXT_REQ](player, { activeId }) {
      if (trials[activeId]) openVolume(player, trials[activeId], placeOf(player.role, activeId))
    },

    [ReckLessTaskMsg.RECKLESSTASK_VIDEO_REQ](player, { activeId }) {
      if (!trials[activeId]) return
      const list = clearsOf(player, trials[activeId], placeOf(player.role, activeId))
      player.send(ReckLessTaskMsg.RECKLESSTASK_VIDEO_REC, { activeId, list })
    },
  },

  commands: {
    冒险: { volume: { name: '试炼', desc: '通关限时试炼和搜神纪的当前卷', run: clearVolumes } },
  },
}
