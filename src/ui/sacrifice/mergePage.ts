/*
 * Lays out page 2, where a hero is merged out of others. The upper half shows the model, its stars
 * and the row of materials; the lower half is a list to choose from, which grows with the view. A
 * row of camps with a dot for each number from 0 to 5 stands between them.
 */
import { box, image, list, script } from '../../engine'
import { material, namePlate } from '../hero/pieces'
import { camps, goldButton, outlined, redDot, words } from '../pieces'
import { hall, sacrificePage } from './pieces'

/**
 * The dots are 98 apart: camp 0 is at 88, camp 5 at 88 + 490 = 578. Each is a call of its own
 * because the literal type of camp can then reach the name, as in dotCamp3; a map over numbers
 * would lose which is which.
 */
const campDot = <const I extends 0 | 1 | 2 | 3 | 4 | 5>(camp: I) => redDot(`dotCamp${camp}`, { x: 88 + camp * 98, y: 634 })

/**
 * Scaling changes the sums for the middle: 290 * 0.8 = 232 puts the model's at 198 + 116 = 314,
 * and 240 * 1.25 = 300 puts that of the stars at 164 + 150 = 314. The dots follow the camps so
 * that they are drawn on top. In a cell selectBox comes before boxCtn and is 6 larger on each
 * side, so it shows as a rim.
 */
export const mergePage = sacrificePage(2, [
  hall('common/hero2.png', 470, { x: -61, y: -700 }),
  box({ var: 'boxModel', x: 198, y: 107, width: 290, height: 417, scaleX: 0.8, scaleY: 0.8, mouseEnabled: true }),
  namePlate('labName', 'imgCamp', { x: 40 }),
  image({ skin: 'img/herocut/stars.png', x: 149, y: 426 }),
  box({ var: 'boxStar', x: 164, y: 429, width: 240, height: 34, scaleX: 1.25, scaleY: 1.25 }),
  goldButton('融合', { var: 'btn2Merge', x: 538, y: 410, width: 170 }, [redDot('dot2Merge', { x: 150, y: -4 })]),
  list({ var: 'listMergeCost', y: 480, width: 628, height: 156, repeatY: 1, spaceX: -26, runtime: 'uiScript/CenterList' }, material),
  camps('list2Camp', 628, 636),
  campDot(0),
  campDot(1),
  campDot(2),
  campDot(3),
  campDot(4),
  campDot(5),
  image({ skin: 'img/baseUI/bg5.png', x: 2, width: 624, top: 732, bottom: 8 }),
  list(
    { var: 'list2MergeHero', x: 14, width: 600, top: 740, bottom: 16, repeatX: 4, vScrollBarSkin: ' ' },
    box({ width: 150, height: 160, runtime: 'play/sacrifice/SacrificeMergeHeroCell' }, [
      image({ name: 'selectBox', skin: 'img/Sanctuary/mask.png', x: 9, y: -6, width: 132, height: 132 }),
      box({ name: 'boxCtn', x: 15, width: 120, height: 120 }),
      image({ name: 'dot', skin: 'img/baseUI/dian0.png', x: 118, y: -4 }),
      image({ skin: 'img/baseUI/Progress3bg.png', x: 18, y: 128, width: 114, height: 24 }),
      image({ name: 'numPro', skin: 'img/baseUI/Progress3.png', x: 22, y: 132, width: 106, height: 16, runtime: 'uiScript/ProgBar' }),
      words('', { name: 'lab', y: 127, width: 150, align: 'center', fontSize: 20, ...outlined }),
      script('uiScript/ScaleClick'),
    ]),
  ),
])
