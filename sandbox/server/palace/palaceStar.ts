/*
 * Lights the stars of a role's charts one at a time, each paid with both costs in that star's row.
 * The counts are changed in place in the object from lightsOf, so what is shown later reads the
 * new number.
 */
import { PalaceMsg } from '../../../src/protocol'
import { rowOf } from '../../templates/rows'
import { pay } from '../bag/bag'
import { lightsOf } from './palaceStars'
import type { Feature } from '../Player'
import { refuse } from '../system'

const JOBS = [1, 2, 3, 4]

/** The star charts of the four professions. */
export const palaceStar: Feature = {
  shows: { [PalaceMsg.PALACE_STAR_REC]: ({ role }) => ({ data: lightsOf(role) }) },

  answers: {
    [PalaceMsg.PALACE_STAR_REQ]: player => player.tell(PalaceMsg.PALACE_STAR_REC),
    [PalaceMsg.PALACE_STAR_LIGHT_REQ](player, { job }) {
      const all = lightsOf(player.role),
        lights = (all[job] ?? 0) + 1,
        row = rowOf('PALACE_STAR_CONF', lights)
      // The row of the next star is missing once a chart is full, so one refusal covers that and
      // an unknown job.
      if (!JOBS.includes(job) || !row) return void refuse(player, '星宿图已满级')
      if (!pay(player, `${row.cost1}#${row.cost2}`)) return
      all[job] = lights
      player.send(PalaceMsg.PALACE_STAR_SINGLE_REC, { job, lights })
      player.changed('heroes')
    },
  },

  commands: {
    英雄: {
      stars: {
        name: '星宿',
        desc: '某职业星宿图已点亮的星数',
        params: ['职业1至4', '星数'],
        run(player, [job, lights]) {
          // A job that is no number, or 0, becomes 1.
          lightsOf(player.role)[Number(job) || 1] = Math.min(70, Number(lights) || 0)
          player.changed('heroes')
        },
      },
    },
  },
}
