/*
 * Answers a play request with a null play, whatever the player's state.
 */
import { PrefaceMsg } from '../../src/protocol'
import type { Feature } from './Player'

export const preface: Feature = {
  answers: {
    [PrefaceMsg.PLAY_REQ]: player => player.send(PrefaceMsg.PLAY_REC, { play: null }),
  },
}
