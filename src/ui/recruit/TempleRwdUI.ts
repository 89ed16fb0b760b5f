/*
 * Lays out the result of a draw: a grid of prizes over a decorated ground, with one button to draw
 * again and one to confirm.
 */
import { box, image, list, script, view } from '../../engine'
import { blueButton, goldButton, ink, words } from '../pieces'

/**
 * Pictures with a negative `y` stand out above the 480 high view. Two cells of 140 and a gap of 20
 * fill the list's width of 300; its height of 190 shows one row of 180, and further rows scroll.
 */
export const TempleRwdUI = view({ width: 750, height: 480, centerX: 0, centerY: 0 }, [
  image({ skin: 'common/bg_ViFa2.png', anchorX: 0.5, anchorY: 0.5, x: 375, y: -60 }, [script('uiScript/Revolve')]),
  image({ skin: 'common/bg_ViFa.png', left: 0, right: 0, top: 0, bottom: 0 }),
  image({ skin: 'common/bg_ViFaNname.png', x: 75, y: -88 }),
  image({ skin: 'common/Title_3.png', x: 175, y: -76 }),
  list(
    {
      var: 'listRwd',
      x: 225,
      y: 100,
      width: 300,
      height: 190,
      repeatX: 2,
      spaceX: 20,
      vScrollBarSkin: ' ',
      runtime: 'uiScript/EffectShowList',
    },
    box({ width: 140, height: 180, runtime: 'play/common/grid/GridCell' }, [
      box({ name: 'boxCtn', x: 10, width: 120, height: 120 }),
      words('', { name: 'labName', y: 132, width: 140, align: 'center', color: ink.light }),
    ]),
  ),
  blueButton('再来一次', { var: 'btnAgain', x: 250, y: 390 }),
  goldButton('确定', { var: 'btnSure', x: 500, y: 390 }),
])
