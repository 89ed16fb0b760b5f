/*
 * Answers a request for the opening scene with a fight between two fixed sides, level 150 against
 * level 60. Both are built once on loading and shared by all players.
 */
import { PrefaceMsg } from '../../../src/protocol'
import { lineUp } from '../../templates/battle'
import { makeFight } from '../battle/fight'
import { troop } from '../battle/sides'
import type { Feature } from '../Player'

/** The opening story is won, and soon. */
const heroes = troop(lineUp('云将军 - 青岚 - 赤羽 - 松翁 - 月弦'), { name: '三界仙灵', level: 150, artifact: 1 }),
  demons = troop(lineUp('撼岳 - 炎魁 - 夜罗 - 幽烬 - 夜蝠'), { name: '魔界大军', level: 60 })

export const preface: Feature = {
  answers: {
    [PrefaceMsg.PLAY_REQ]: player => player.send(PrefaceMsg.PLAY_REC, { play: makeFight(heroes, demons) }),
  },
}
