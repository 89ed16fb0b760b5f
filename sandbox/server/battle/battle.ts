import { BattleMsg, type BattleScript } from '../../../src/protocol'
import { rowOf } from '../../templates/rows'
import { settle } from '../arena/season'
import type { Feature, Player } from '../Player'
import { refuse } from '../system'
import { makeFight } from './fight'
import { endFight, settleFights } from './fights'
import { findReplay } from './replays'
import { showcase } from './showcase'
import { troop } from './sides'

const LEVEL = 100

/** The lab's side: its row tells who fights, if anybody. The two sides bring different artifacts. */
function labSide(id: number | undefined, artifact: number) {
  const { name = '', heros } = rowOf('BATTLE_TEST', id) ?? {}
  return heros ? troop(heros, { name, artifact, level: LEVEL }) : undefined
}

export const battle: Feature = {
  leave(player) {
    // places are paid as they were, before a fight moves them
    settle(player)
    settleFights(player)
  },
  answers: {
    // who watches, and how fast, makes no difference to a fight that is over
    [BattleMsg.SET_WATCH_REQ]() {},
    [BattleMsg.SET_PLAY_RATE]() {},
    /** For all functions; the fights of the lab have no result. */
    [BattleMsg.BATTLE_RESULT_REQ]: (player, { funcId }) => endFight(player, funcId),
    [BattleMsg.VIDEO_DATA_REQ]: (player, { replayIdHex, funcId }) =>
      withReplay(player, replayIdHex, play => player.send(BattleMsg.VIDEO_DATA_REC, { funcId, play })),
    [BattleMsg.REPORT_DATA_REQ]: (player, { replayIdHex }) =>
      withReplay(player, replayIdHex, play => player.send(BattleMsg.REPORT_DATA_REC, { play })),
    [BattleMsg.TEST_BATTLE_REQ](player, { a, b }) {
      const [left, right] = [labSide(a, 1), labSide(b, 2)]
      player.send(BattleMsg.TEST_BATTLE_REC, { play: left && right ? makeFight(left, right) : showcase() })
    },
  },
}

function withReplay(player: Player, id: string, show: (play: BattleScript) => void) {
  const play = findReplay(player.store, id)
  if (play) show(play)
  else refuse(player, '录像已过期')
}
