/*
 * Lists states one below the other, each with icon, name, rounds and a wrapped description, and
 * has a note for when there are none. The cell parts carry `name`, not `var`, because they repeat.
 */
import { box, image, list } from '../../engine'
import { closeHint, emptyNote, ink, popup, words } from '../pieces'

/**
 * Sets both the cell height and the dividing line, which takes the last 3 of it, from 159 on.
 */
const ROW = 162

/** As high as the overview that it opens over. */
export const BattlebuffdataUI = popup('状态详情', { width: 690, height: 980 }, [
  list(
    { var: 'listBuff', x: 39, y: 60, width: 611, height: 880, vScrollBarSkin: ' ', elasticEnabled: true },
    box({ width: 611, height: ROW, runtime: 'play/battle/battleBuff/BattleBuffCell3' }, [
      image({ name: 'imgBuff', x: 20, y: 24, width: 32, height: 32 }),
      words('', { name: 'labName', x: 58, y: 22, fontSize: 26, color: ink.dark }),
      words('', { name: 'labRound', x: 391, y: 24, width: 200, align: 'right', color: ink.accent }),
      words('', { name: 'labDesc', x: 22, y: 72, width: 566, height: 76, fontSize: 26, wordWrap: true }),
      image({ skin: 'img/baseUI/line.png', x: 10, y: ROW - 3, width: 591, height: 3 }),
    ]),
  ),
  emptyNote('身上没有状态'),
  closeHint,
])
