/*
 * Lists the rewards by stage in a popup, one row for each stage with a scrolling line of icons,
 * and passes on the two boss layouts.
 */
import { list } from '../../engine'
import { closeButton, icon, ink, popup, row, words } from '../pieces'

export * from './WorldBossBattleUI'
export * from './WorldBossUI'

/**
 * A row takes 132 + 7 = 139 px, so five fit into the height of 700.
 */
export const WorldBossRewardUI = popup('奖励详情', { width: 680, height: 834 }, [
  list(
    { var: 'listPrize', x: 25, y: 76, width: 630, height: 700, repeatX: 1, spaceY: 7, vScrollBarSkin: ' ', elasticEnabled: true },
    row({ width: 630, height: 132, runtime: 'play/worldBoss/WorldBossRewardCell' }, [
      words('第一关', {
        name: 'labDesc',
        x: 12,
        width: 130,
        height: 128,
        align: 'center',
        valign: 'middle',
        fontSize: 30,
        color: ink.accent,
      }),
      list({ name: 'listRwd', x: 156, y: 15, width: 460, height: 98, repeatY: 1, spaceX: 12, hScrollBarSkin: ' ' }, icon(98)),
    ]),
  ),
  closeButton(),
])
