/*
 * Lays out the popup of clear rewards as a picture above a scrolling list of quest rows.
 */
import { image, list } from '../../engine'
import { closeButton, popup, quest } from '../pieces'

/**
 * A row takes 150 + 7 = 157, so 520 shows three whole rows and part of a fourth, which hints at
 * scrolling.
 */
export const TowerTGRwdUI = popup('通关奖励', { width: 694, height: 826 }, [
  image({ skin: 'img/tongtianta/bg.png', x: 27, y: 70 }),
  list(
    { var: 'listCell', x: 22, y: 252, width: 650, height: 520, repeatX: 1, spaceY: 7, vScrollBarSkin: ' ', elasticEnabled: true },
    quest({ width: 650, height: 150, runtime: 'play/tower/TowerTGRwdCell' }),
  ),
  closeButton(),
])
