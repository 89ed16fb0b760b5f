/*
 * Lays out the entrance to the towers: the common tower on top and five camp towers in bands below
 * it. The top is placed from the upper edge and the bands from the lower one, so the distance
 * between them changes with the height of the view. Because the bands are drawn later, they cover
 * whatever part of the tower reaches under them. Locks, records and fight marks are all laid out
 * at once and have to be shown or hidden from outside.
 */
import { box, html, image, label, script, view } from '../../engine'
import { closeButton, contestWay, goldButton, outlined, title } from '../pieces'
import { towerName } from './pieces'

/** Bands stand so far apart, and this far above the lower edge begins the first of four rows. */
const ROW = 216,
  ROWS = 4 * ROW
/**
 * Floors lie 142 apart, at 188, 330, 472 and 614. The last three start at or below the 330 of the
 * box that holds them and are meant to run on behind the bands.
 */
const floor = (n: number) => image({ skin: 'img/tongtianta/floor.png', y: 188 + n * 142 })

/** A camp's tower: its picture, over that the dark of a closed one with what opens it, then name and floor. */
const band = <const I extends 0 | 1 | 2 | 3 | 4>(i: I, camp: string, x: number, row: number, width = 730) =>
  box({ var: `race${i}Box`, x, y: row * ROW, width, height: 210 }, [
    image({ name: 'backImage', skin: `common/xrt_${camp}.jpg` }),
    box({ name: 'blockContent', width, height: 210 }, [
      image({ skin: 'img/baseUI/mask.png', x: 6, y: 6, width: width - 12, height: 198, alpha: 0.55 }),
      html({
        name: 'openText',
        x: 10,
        y: 118,
        width: width - 20,
        align: 'center',
        bold: true,
        fontSize: 26,
        stroke: 4,
        strokeColor: '#160500',
      }),
    ]),
    title('', { name: 'titleName', x: 20, y: 24, width: 200, height: 56, fontSize: 38, align: 'left' }),
    label({ ...outlined, name: 'selfRecordLevel', x: 24, y: 92, fontSize: 28 }),
    label({ ...outlined, name: 'inFightLabel', text: '战斗进行中', x: 24, y: 142, fontSize: 28, color: '#ffd973' }),
    script('uiScript/ScaleClick'),
  ] as const)

/**
 * In a view 1334 high the bands begin at 1334 - 864 = 470; in one 1600 high they begin at 736,
 * which bares two more floors. The floors are added from the lowest up, so each upper one lies
 * over the next. The enter button has its mouse off, so a tap on it counts for the whole top box.
 * It shares its place with the fight mark, and just one should show. Bands 3 and 4 split the last
 * row: 360 + 10 + 360 = 730.
 */
export const RaceTowerUI = view({ width: 750, top: 0, bottom: 0, centerX: 0 }, [
  image({ skin: 'common/bg_ta.jpg', runtime: 'uiScript/BgScaleImage' }),
  // a longer phone shows more of its floors
  box({ var: 'topBackImage', y: 150, width: 750, height: 330 }, [
    floor(3),
    floor(2),
    floor(1),
    floor(0),
    box({ var: 'effect', x: 375, y: 0 }),
    image({ skin: 'img/tongtianta/roof.png' }),
    label({ ...outlined, var: 'levelTxt', y: 206, width: 750, align: 'center', fontSize: 34 }),
    goldButton('点击进入', { var: 'enterTiLLT', x: 375, y: 278, width: 190, height: 62, labelSize: 28, mouseEnabled: false }),
    box({ var: 'inFightLabel', x: 285, y: 250, width: 180, height: 48 }, [
      image({ skin: 'img/baseUI/gai_die.png', width: 180, height: 48 }),
      label({ ...outlined, text: '战斗进行中', width: 180, height: 48, align: 'center', valign: 'middle', fontSize: 28, color: '#ffd973' }),
    ]),
    script('uiScript/ScaleClick'),
  ]),
  box({ x: 10, bottom: 0, width: 730, height: ROWS }, [
    band(0, 'ren', 0, 0),
    band(1, 'xian', 0, 1),
    band(2, 'yao', 0, 2),
    band(3, 'shen', 0, 3, 360),
    band(4, 'mo', 370, 3, 360),
  ]),
  contestWay('btnActTower', 1002, { x: 66, y: 216, visible: false }),
  towerName('玲珑塔'),
  closeButton({ x: 706, y: 148 }),
])
