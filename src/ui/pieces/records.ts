/** Fights of others to be watched. */
import { box, image, list } from '../../engine'
import { blueButton, closeButton } from './buttons'
import { emptyNote, row } from './rows'
import { popup } from './screens'
import { ink, words } from './text'

const ROW = 132,
  GAP = 15

/** Who has done it fastest or with the least power, so many in sight; `runtime` is the screen's name for `RecordCell`. */
export const records = <const R extends string>(runtime: R, rows: number) =>
  popup('录像', { width: 680, height: 96 + rows * (ROW + GAP) }, [
    list(
      { var: 'towerList', x: 32, y: 76, width: 616, height: rows * (ROW + GAP) - GAP, spaceY: GAP, vScrollBarSkin: ' ' },
      row({ width: 616, height: ROW, runtime }, [
        box({ name: 'headIcon', x: 16, y: 13, width: 105, height: 105 }),
        words('', { name: 'playerName', x: 144, y: 24, width: 190, height: 36, valign: 'middle', fontSize: 28, color: ink.dark }),
        image({ name: 'imageFastTip', skin: 'img/tongtianta/fast.png', x: 340, y: 24 }),
        image({ name: 'imageLowTip', skin: 'img/tongtianta/low.png', x: 340, y: 24 }),
        words('', { name: 'titleName', x: 144, y: 76 }),
        words('', { name: 'titleContent', x: 264, y: 72, fontSize: 30, color: ink.accent }),
        blueButton('查看', { name: 'btnCheck', x: 526, y: 68, width: 144, height: 70 }),
      ]),
    ),
    emptyNote('还没有通关录像'),
    closeButton(),
  ])
