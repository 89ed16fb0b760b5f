/*
 * Fills the shared player ranking with its caption, value heading and row class.
 */
import { playerRanks } from '../rank/pieces'

export const DestinyRankUI = playerRanks('山海经排行榜', '通关星数', 'play/mingGe/MingGeFBRankCell', 'labValue', 'myValue')
