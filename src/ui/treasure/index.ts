/*
 * Passes on the treasure screen and adds its two smaller windows: the celebration of what was won,
 * with a button to draw again, and the table of chances. Both are a list with a cell template,
 * filled by the code that drives them.
 */
import { box, list } from '../../engine'
import { blueButton, celebration, closeButton, goldButton, ink, popup, words } from '../pieces'

export * from './TreasureUI'

/**
 * Five columns and two rows of 144 show ten prizes, as many as the tenfold draw gives, in 720 of
 * width.
 */
export const TreasureGetPLUI = celebration('common/Title_3.png', 490, [
  list(
    { var: 'rwdList', centerX: 0, y: 70, repeatX: 5, repeatY: 2, vScrollBarSkin: ' ', runtime: 'uiScript/EffectShowList' },
    // a tap beside the buttons closes the celebration
    box({ width: 144, height: 144, mouseEnabled: false, runtime: 'play/common/grid/GridCell' }, [
      box({ name: 'boxCtn', x: 12, y: 12, width: 120, height: 120 }),
    ]),
  ),
  blueButton('寻宝1次', { var: 'btnAgain', x: 235, bottom: 32 }),
  goldButton('确定', { var: 'btnSure', x: 515, bottom: 32 }),
])

/**
 * Two columns fill the list exactly: 290 + 20 + 290 = 600. Lines are 44 apart, so four fit and
 * eight chances show without scrolling.
 */
export const TreasureDataUI = popup('奖励概率', { width: 680, height: 330 }, [
  list(
    { var: 'chanceList', x: 40, y: 96, width: 600, height: 176, repeatX: 2, spaceX: 20, spaceY: 12, vScrollBarSkin: ' ' },
    box({ width: 290, height: 32, runtime: 'play/treasure/TreasureChanceCell' }, [
      words('', { name: 'name', width: 196, height: 32, valign: 'middle', color: ink.dark }),
      words('', { name: 'chance', x: 200, width: 90, height: 32, align: 'right', valign: 'middle', color: ink.accent }),
    ]),
  ),
  closeButton(),
])
