/*
 * Fills the shared soul popup with prizes, each a grid slot above its rate.
 */
import { box } from '../../engine'
import { ink, words } from '../pieces'
import { soulTabs } from './soulTabs'

/**
 * Four across fit: 4 * 146 + 3 * 8 = 608 of 610.
 */
export const DestinyPrayRwdUI = soulTabs(
  '奖励预览',
  4,
  box({ width: 146, height: 158, runtime: 'play/mingGe/MGPrayRwdCell' }, [
    box({ name: 'boxCtn', x: 13, width: 120, height: 120 }),
    words('', { name: 'labRate', y: 124, width: 146, align: 'center', color: ink.dark }),
  ]),
  0,
  [],
)
