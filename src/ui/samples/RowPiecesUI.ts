import { image, list, view } from '../../engine'
import { chestBar, pack, quest, timeLeft } from '../frames'

/** A page of a hub: what the contests, funds and shops are made of. */
export const RowPiecesUI = view({ width: 750, top: 0, bottom: 0 }, [
  image({ skin: 'icon/hengfu10006.png' }),
  timeLeft('labTime', '剩余时间：', { x: 24, y: 92 }),
  chestBar('progBar', 'chest', 4, { x: 46, y: 146, width: 620 }),
  list(
    { var: 'listTask', x: 20, width: 710, top: 280, bottom: 140, spaceY: 3, vScrollBarSkin: ' ' },
    quest({ width: 710, height: 141, runtime: 'play/common/QuestCell' }),
  ),
  pack({ x: 20, bottom: 4, width: 710, height: 130 }),
])
