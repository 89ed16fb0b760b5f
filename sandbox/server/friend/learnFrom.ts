/*
 * Starts a fight between the player and another role picked by id, then reports only whether the
 * player won.
 */
import { LearnFromMsg } from '../../../src/protocol'
import { FuncId } from '../../../src/protocol/FuncId'
import { startFight } from '../battle/fights'
import { sideOf } from '../battle/sides'
import { find } from '../people'
import type { Feature } from '../Player'

/** Fights against the main line-ups of others. Nothing is won or lost. */
export const learnFrom: Feature = {
  answers: {
    [LearnFromMsg.FIGHT_REQ](player, { _idHex }) {
      const who = find(player, _idHex),
        funcId = FuncId.LEARN_FROM
      // An unknown id or the player's own ends here, with no fight and no message.
      if (!who || who === player.role) return
      startFight(player, { funcId, combat: 0, foe: sideOf(who, FuncId.ADVENTURE_BOSS) }, (_player, { won }) => [
        LearnFromMsg.FIGHT_REC,
        { win: won },
      ])
    },
  },
}
