/*
 * Builds the line-up popup for a fight: the fields, the conditions to meet below them, and the
 * battle button.
 */
import { tab } from '../../engine'
import { closeButton, goldButton, lineUp, lineUpAction, popup, wordTab } from '../pieces'
import { choice } from '../position/pieces'
import { challenges } from './pieces'

/** What the conditions need below the fields. */
const ROOM = 96

/**
 * The tab is a mere heading with its mouse off, raised by ROOM to 508 - 96 = 412.
 */
export const DestinyBZUI = popup('布阵', { width: 750, height: 1130 }, [
  ...lineUp(choice, ROOM),
  tab({ x: 48, y: 508 - ROOM, selectedIndex: 0, mouseEnabled: false }, [wordTab(0, '队伍')]),
  ...challenges({ x: 180, y: 890, width: 390, line: 36, color: '#683f12' }),
  goldButton('战斗', { var: 'btnBattle', ...lineUpAction }),
  closeButton({ right: 4, top: -16 }),
])
