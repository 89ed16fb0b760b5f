/*
 * Lists the rewards for cleared stages, with a note for when none are left.
 */
import { image, list } from '../../engine'
import { closeButton, emptyNote, popup, quest } from '../pieces'

/**
 * A row and its gap take 158, so 668 shows four rows and part of a fifth.
 */
export const AdvTGRwdUI = popup('通关奖励', { width: 690, height: 825 }, [
  image({ skin: 'img/baseUI/bg5.png', x: 26, y: 86, width: 638, height: 690 }),
  list(
    { var: 'listCell', x: 35, y: 98, width: 620, height: 668, repeatX: 1, spaceY: 8, vScrollBarSkin: ' ' },
    quest({ width: 620, height: 150, runtime: 'play/adventure/AdvTGRwdCell' }),
  ),
  emptyNote('奖励都已领取'),
  closeButton(),
])
