/*
 * Lays out the totem ranking page from shared parts, with the paper first, the tiered ranks over
 * it and the title last.
 */
import { page, pageTitle } from '../pieces'
import { rankTiers } from '../rank/tiers'
import { image } from '../../engine'

/**
 * The paper runs from 6 to 744, so its middle is the title's 375.
 */
export const TotemFBRankUI = page([
  image({ skin: 'img/baseUI/paper_6.png', x: 6, width: 738, top: 104, bottom: 138 }),
  rankTiers(
    {
      caption: '总通关数',
      rank: 'play/totemFB/TotemFBRankCell',
      tier: 'play/endless/EndlessRankRwdCell',
      value: 'labNum',
      own: 'myNum',
      note: '奖励每周一00:00通过邮件发放',
    },
    { x: 60, top: 190, bottom: 170 },
  ),
  pageTitle('图腾圣殿排行榜', 375),
])
