/*
 * Shows the endless ranking by naming the cell scripts and the two level labels that the shared
 * rankTiers layout needs.
 */
import { closeButton, popup } from '../pieces'
import { rankTiers } from '../rank/tiers'

export const EndlessRankUI = popup('无尽轮回排行榜', { width: 690, height: 960 }, [
  rankTiers(
    {
      caption: '最大通关数',
      rank: 'play/endless/EndlessRankCell',
      tier: 'play/activity/actCountTask/ActCountTaskRwdCell',
      value: 'labLevel',
      own: 'myLevel',
    },
    { x: 30, top: 76, bottom: 44 },
  ),
  closeButton(),
])
