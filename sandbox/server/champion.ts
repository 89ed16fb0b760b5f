import { ChampionMsg, RankMsg } from '../../src/protocol'
import type { Feature } from './Player'
import { admire, sendBoard } from './thumbs'

/** The championship of the arena's best. */
export const champion: Feature = {
  answers: {
    // nobody has a place before the first season
    [RankMsg.CHAMPION_RANK_REQ]: player => sendBoard(player, RankMsg.CHAMPION_RANK_REC, { list: [], myRank: -1 }),
    [ChampionMsg.THUMB_REQ]: (player, { index }) => admire(player, RankMsg.CHAMPION_RANK_REC, index),
  },
}
