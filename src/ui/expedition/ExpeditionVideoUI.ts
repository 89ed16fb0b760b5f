/*
 * Lists the recordings of an expedition fight as cards, with a VS mark added to each.
 */
import { image, list } from '../../engine'
import { closeButton, emptyNote, popup } from '../pieces'
import { fightCard } from '../video/pieces'

/**
 * The note for an empty list lies over the list's area, so it belongs there only while there are
 * no recordings.
 */
export const ExpeditionVideoUI = popup('录像列表', { width: 690, height: 948 }, [
  image({ skin: 'img/baseUI/bg5.png', x: 26, y: 72, width: 638, height: 820 }),
  list(
    { var: 'recordList', x: 35, y: 82, width: 620, height: 800, spaceY: 7, vScrollBarSkin: ' ', elasticEnabled: true },
    fightCard('play/expedition/ExpeditionVideoProfileCell', 340, [
      image({ skin: 'img/baseUI/VS.png', x: 310, y: 44, anchorX: 0.5, anchorY: 0.5 }),
    ]),
  ),
  emptyNote('还没有人留下录像', { x: 115, y: 340 }),
  closeButton(),
])
