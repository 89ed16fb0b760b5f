/*
 * Lays out the refining mode: three slots for pieces around a fourth for the result, joined by
 * strips of light, with the chance of a mark and the cost below. The result slot is the one made
 * with `mouseEnabled` false, so it takes no taps. The chance is a sentence in three texts side by
 * side, so a longer number in the middle has just 70 to fit into.
 */
import { box, image, script } from '../../engine'
import { goldButton, outlined, pictureButton, words } from '../pieces'
import { floorCost, mode, parts } from './pieces'

/** A place for a piece, with a plus sign that is filled as far as there is something in it. */
const slot = <const V extends string>(name: V, x: number, y: number, mouseEnabled = true) =>
  box({ var: name, x, y, width: 110, height: 110, mouseEnabled }, [
    script('uiScript/ScaleClick'),
    image({ skin: 'img/grid/empty.png', width: 110, height: 110 }),
    image({ name: 'pro', skin: 'img/baseUI/strip_1.png', x: 33, y: 33, width: 44, height: 44, runtime: 'uiScript/ProgBar' }),
    box({ name: 'boxCtn', width: 110, height: 110, mouseEnabled: false }),
  ])
/**
 * The anchors are at the centre, so rotation turns the picture in place. With 90 above, 0 at the
 * left and 180 at the right, the same end of it faces the middle each time.
 */
const line = <const V extends string>(name: V, x: number, y: number, rotation: number) =>
  image({ var: name, skin: 'img/forge/light.png', x, y, rotation, anchorX: 0.5, anchorY: 0.5, mouseEnabled: false })

/** Three refined pieces become a better one, perhaps with a mark. */
export const refineMode = mode(
  'jlBox',
  [
    pictureButton('img/baseUI/Q_mark.png', { var: 'btnJLTips', x: 690, y: 70 }),
    line('imgJLLine0', 375, 194, 90),
    line('imgJLLine1', 266, 292, 0),
    line('imgJLLine2', 484, 292, 180),
    slot('imgJL0', 320, 50),
    slot('imgJL1', 110, 236),
    slot('imgJL2', 530, 236),
    slot('imgJL', 320, 236, false),
    box({ x: 175, y: 352, width: 400, height: 44 }, [
      image({ skin: 'img/baseUI/bg_time1.png', width: 400, height: 44 }),
      words('合成后有', { ...outlined, var: 'jlRate0', x: 24, height: 44, valign: 'middle' }),
      words('', {
        ...outlined,
        var: 'jlRate1',
        x: 122,
        width: 70,
        height: 44,
        align: 'center',
        valign: 'middle',
        fontSize: 28,
        color: '#ffd76a',
      }),
      words('概率获得种族印记', { ...outlined, var: 'jlRate2', x: 194, height: 44, valign: 'middle' }),
    ]),
    floorCost('boxJLCost', { x: 260, y: 400 }),
    goldButton('合成', { var: 'btnJLHC', x: 375, y: 488, height: 68 }),
  ],
  parts('jlzbTab', 'jlzbList', ['dotJL1', 'dotJL2', 'dotJL3', 'dotJL4']),
)
