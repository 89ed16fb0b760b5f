/*
 * Ties the shared volume code to the sanctuary's tables and to a place that is kept for a period
 * of 14 days. Requests hand the kept place itself to that code, which changes it directly: a
 * victory raises the level, and paying for the next volume moves on to its start.
 */
import { SanctuaryMsg } from '../../../src/protocol'
import { FuncId } from '../../../src/protocol/FuncId'
import { sanctuary as tables } from '../../templates/sanctuary'
import { every, keepDuring } from '../offer/periods'
import type { Feature } from '../Player'
import type { Role } from '../Store'
import { clearsOf, clearVolume, fightStage, isDone, openVolume, type Place, type Volumes } from './volumes'

const during = every(14),
  keptOf = keepDuring('sanctuary', during, () => ({ place: { levelGroup: 1, level: 0 } as Place })),
  placeOf = (role: Role) => keptOf(role).place

const volumes: Volumes = {
  funcId: FuncId.SAINT,
  // The order of rows matters: fightStage picks the stage by position, while the prize below is
  // found by level, so levels must run from 1 upwards without gaps for both to mean the same
  // stage.
  stagesOf: volume => tables.SANCTUARY_LEVEL.filter(({ sanId }) => sanId === volume),
  priceOf: volume => tables.SANCTUARY_BASE.find(({ id }) => id === volume)!.unlock,
}

export const clearSanctuary = (role: Role) => clearVolume(volumes, placeOf(role))

/** Boss stages, one volume at a time; every two weeks all begins anew. */
export const sanctuary: Feature = {
  shows: {
    [SanctuaryMsg.SANCTUARY_DATA_REC]({ role }) {
      const { levelGroup, level } = placeOf(role)
      return { data: { endTime: during(role)!.renews!, levelGroup, level, next: isDone(volumes, placeOf(role)) } }
    },
  },

  answers: {
    [SanctuaryMsg.SANCTUARY_FIGHT_REQ](player) {
      const place = placeOf(player.role),
        stage = tables.SANCTUARY_LEVEL.find(({ sanId, level }) => sanId === place.levelGroup && level === place.level + 1)
      // Once the volume is done there is no such level, and the request goes unanswered until the
      // next volume is opened.
      if (!stage) return
      fightStage(
        player,
        volumes,
        place,
        0,
        () => stage.prize,
        result => [SanctuaryMsg.SANCTUARY_OVER_REC, result],
      )
    },
    [SanctuaryMsg.SANCTUARY_NEXT_REQ]: player => void openVolume(player, volumes, placeOf(player.role)),
    [SanctuaryMsg.SANCTUARY_VIDEO_REQ]: player =>
      player.send(SanctuaryMsg.SANCTUARY_VIDEO_REC, { list: clearsOf(player, volumes, placeOf(player.role)) }),
  },
}
