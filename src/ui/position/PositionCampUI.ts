/*
 * Draws which camp each arrow points at, states the bonus in fixed words, and lists the camps
 * below with their attributes. The diagram is placed by hand and has no fields, so only
 * `htmlAttrTotal` and the list can be filled.
 */
import { html, image, list } from '../../engine'
import { closeButton, ink, papers, popup, row, words } from '../pieces'

const SIZE = 80
/**
 * `x` and `y` are the middle of the picture: camp 1 at 96, 250 covers 56 to 136 across and 210 to
 * 290 down.
 */
const camp = (id: number, x: number, y: number) =>
  image({ skin: `icon/camp${id}.png`, x, y, width: SIZE, height: SIZE, anchorX: 0.5, anchorY: 0.5 })
/** Points to the right, until it is turned. */
const arrow = (colour: string, x: number, y: number, rotation: number) =>
  image({ skin: `img/buzhen/Arrow_${colour}.png`, x, y, width: 84, height: 31, anchorX: 0.5, anchorY: 0.5, rotation })

/**
 * An arrow of the triangle stands halfway between two camps: green at 151, 185 is the mean of 96,
 * 250 and 206, 120, and -50 degrees turns it up from camp 1 to camp 2. The ring runs 1, 2, 3 and
 * back to 1. Camps 4 and 5 leave only 50 between them, less than the 84 of an arrow, so theirs
 * stand 58 to either side. Whoever moves a camp must move and turn its arrows too.
 */
export const PositionCampUI = popup('种族克制', { width: 690, height: 1060 }, [
  camp(1, 96, 250),
  camp(2, 206, 120),
  camp(3, 316, 250),
  arrow('green', 151, 185, -50),
  arrow('blue', 261, 185, 50),
  arrow('purple', 206, 250, 180),
  camp(4, 510, 120),
  camp(5, 510, 250),
  arrow('red', 452, 185, -90),
  arrow('yellow', 568, 185, 90),
  words('种族克制效果:', { x: 118, y: 308, fontSize: 26, color: ink.accent }),
  words('伤害+25% 命中+20%', { x: 302, y: 308, fontSize: 26, color: ink.dark }),
  html({ var: 'htmlAttrTotal', x: 82, y: 356, width: 525, align: 'center', fontSize: 26, color: ink.accent }),
  list(
    { var: 'listCamp', x: 34, y: 408, width: 622, height: 598, spaceY: 4, vScrollBarSkin: ' ' },
    row({ width: 622, height: 150, runtime: 'play/position/PositionCampCell' }, [
      image({ name: 'boxMask', skin: papers[1], width: 622, height: 150 }),
      image({ name: 'imgCamp', x: 30, y: 20, width: 76, height: 76 }),
      words('', { name: 'labName', y: 104, width: 136, align: 'center', color: ink.accent }),
      html({ name: 'htmlAttr', x: 146, width: 460, height: 148, valign: 'middle', fontSize: 22, leading: 4 }),
    ]),
  ),
  closeButton(),
])
