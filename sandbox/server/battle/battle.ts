import { BattleMsg } from '../../../src/protocol'
import { samples } from '../../templates'
import type { Feature } from '../Player'
import { makeFight } from './fight'
import { showcase } from './showcase'

const LEVEL = 100

/** The lab's side: its row tells who fights. The two sides bring different artifacts. */
function sideOf(id: number, artifact: number) {
  const { name, heros } = samples.BATTLE_TEST!.find(row => row.id === id)!
  return { name, heros, artifact, level: LEVEL }
}

export const battle: Feature = {
  answers: {
    // who watches, and how fast, makes no difference to a fight that is over
    [BattleMsg.SET_WATCH_REQ]() {},
    [BattleMsg.SET_PLAY_RATE]() {},
    // the fights of the lab have no result
    [BattleMsg.BATTLE_RESULT_REQ]() {},
    [BattleMsg.TEST_BATTLE_REQ]: (player, { a, b }) =>
      player.send(BattleMsg.TEST_BATTLE_REC, { play: b ? makeFight(sideOf(a, 1), sideOf(b, 2)) : showcase() }),
  },
}
