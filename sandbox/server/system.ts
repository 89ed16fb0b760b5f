import { SystemMsg } from '../../src/protocol'
import { dropExpired, gain, times } from './bag'
import { now } from './clock'
import { checkDay } from './master'
import type { Feature, Player } from './Player'

/** Gives the player what an item string names, and shows it to him. */
export function reward(player: Player, items: string) {
  gain(player, items)
  player.send(SystemMsg.REWARD_REC, { rwd: times(items, 1) })
}

/** Says why not: no request stays without a word. Answers false, for whoever has to say so himself. */
export function refuse(player: Player, text: string): false {
  player.send(SystemMsg.NOTICE_REC, { text })
  return false
}

export const system: Feature = {
  answers: {
    [SystemMsg.HEART_BEAT_REQ](player) {
      player.send(SystemMsg.HEART_BEAT_REC, { timestamp: now() })
      checkDay(player)
      if (!player.role) return
      dropExpired(player)
      player.changed('beat')
    },
  },
}
