/*
 * Gives a fixed reward once a day and shows whether it has been taken.
 */
import { ShareMsg } from '../../../src/protocol'
import type { Feature } from '../Player'
import { keepDaily } from '../Store'
import { refuse, reward } from '../system'

const RWD = '0:1:20'
const todayOf = keepDaily('share', () => ({ got: false }))

/** Thanks once a day for telling friends of the game. */
export const share: Feature = {
  shows: { [ShareMsg.DATA_REC]: ({ role }) => ({ rwd: RWD, got: todayOf(role).got }) },
  answers: {
    [ShareMsg.GET_RWD_REQ](player) {
      const today = todayOf(player.role)
      if (today.got) return void refuse(player, '今日已领取')
      // Marked on the object kept for the day, so that a second request is refused above.
      today.got = true
      reward(player, RWD)
    },
  },
}
