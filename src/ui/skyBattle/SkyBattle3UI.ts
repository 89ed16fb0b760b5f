/*
 * Lays out the ladder's ranking popup, with the standings under one tab and the prizes under the
 * other.
 */
import { box, list, tab } from '../../engine'
import { closeButton, columns, emptyNote, ownRank, popup, prizePanel, words, wordTab } from '../pieces'
import { ladderRow, ladderValues } from '../rank/pieces'

/**
 * Spread into both boxes so that they cover the same area, since one replaces the other when the
 * tab changes.
 */
const field = { x: 25, width: 630, top: 138, bottom: 40 } as const

/**
 * The list stops 140 above the bottom of its box, which keeps the player's own row, fixed at 4,
 * clear of the scrolling rows.
 */
export const SkyBattle3UI = popup('天梯争霸排行榜', { width: 680, height: 960 }, [
  tab({ var: 'tabType', x: 32, y: 76, space: 6, selectedIndex: 0 }, [wordTab(0, '排行榜', 150, '', 'rankBtnLab'), wordTab(1, '奖励一览')]),
  box({ var: 'rankBox', ...field }, [
    columns(
      [
        ['排名', 60],
        ['玩家', 290],
        ['仙盟', 520],
      ],
      {},
    ),
    list(
      { var: 'rankList', width: 630, top: 46, bottom: 140, repeatX: 1, spaceY: 5, vScrollBarSkin: ' ', elasticEnabled: true },
      ladderRow,
    ),
    emptyNote('还没有人上榜', { centerX: 0, centerY: -40 }),
    ownRank({ bottom: 4 }, 'rankMyIndex', 'rankMyHeadBox', 'rankMyName', ladderValues({ var: 'rankMyGuildName' }, { var: 'rankMyZhanLi' })),
  ]),
  box({ var: 'prizeBox', ...field }, [
    prizePanel({ top: 0, bottom: 0 }),
    words('奖励每周日23：00通过邮件发放', { x: 20, bottom: 10, fontSize: 22 }),
  ]),
  closeButton(),
])
