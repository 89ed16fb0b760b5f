/*
 * Declares the ranking, the rewards by rank and the result screen for the server boss, mostly by
 * filling in shared builders.
 */
import { damageResult } from '../battle/duelResult'
import { closeButton, popup, prizePanel, words } from '../pieces'
import { playerRanks } from '../rank/pieces'

export * from './QuanfuBossUI'

export const ZoneBossRankUI = playerRanks('伤害排行榜', '累计伤害', 'play/zoneBoss/view/ZoneBossRankCell', 'damage', 'myDamage')

/**
 * The panel ends 60 px above the lower edge and the note sits 66 px above it, so the two meet
 * there.
 */
export const ZoneBossRewardUI = popup('排名奖励', { width: 680, height: 980 }, [
  prizePanel({ x: 25, top: 70, bottom: 60 }),
  words('首领被击败的次日，奖励通过邮件发放', { bottom: 66, width: 680, align: 'center', fontSize: 22 }),
  closeButton(),
])

export const ZoneBossVitoryUI = damageResult('全服BOSS', 430, [])
