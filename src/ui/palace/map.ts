import { box, image, label, type Props, script } from '../../engine'
import { ink, outlined } from '../pieces'

export type MapStyle = 1 | 2 | 3

/** Where cells stand beside each other, by their number in a row, and the rows below each other, from the foot on. */
const columns = [[375], [283, 469], [188, 375, 561]],
  rows: Record<MapStyle, number[]> = {
    1: [1678, 1523, 1365, 1208, 1049, 890, 732, 576, 420, 264, 108],
    2: [1678, 1539, 1402, 1265, 1128, 991, 854, 717, 581, 445, 308],
    3: [1678, 1528, 1375, 1223, 1072, 920, 768, 616, 465, 314, 163],
  }
const countOf = (row: number) => (row % 10 ? 2 + Number(row % 2 === 0) : 1)

/** The cells of a map from its foot on, with their names and their middles. */
export const cellsOf = (style: MapStyle) =>
  rows[style].flatMap((y, row) =>
    columns[countOf(row) - 1].map((x, i, { length }) => ({ name: `level${row}_${length > 1 ? i : 1}`, row, x, y })),
  )

const strip = { x: 0, width: 157, height: 30, align: 'center', valign: 'middle' } as const
const half = { anchorX: 0.5, anchorY: 0.5 }

/** A tile with what happens on it: a picture or the figure of a guard, and below it the name or the power. */
const cell = (style: MapStyle, place: Props) =>
  box({ ...place, ...half, width: 300, height: 300, mouseEnabled: false, runtime: 'play/palace/PalaceTile' }, [
    box({ name: 'down', x: 62, y: 152, width: 176, height: 251 }, [image({ name: 'downImage', skin: `img/Palace/lattice${style}_1.png` })]),
    box({ name: 'top', x: 150, y: 232, width: 230, height: 230, anchorX: 0.5, anchorY: 1 }, [
      image({ name: 'topRwdImage', x: 115, y: 230, anchorX: 0.5, anchorY: 1, scaleX: 0.5, scaleY: 0.5 }),
      box({ name: 'guard', width: 230, height: 230 }),
      box({ name: 'iconTileContet', x: 36, y: 216, width: 157, height: 30 }, [
        label({ ...outlined, ...strip, name: 'iconTileLabel', fontSize: 24, bold: true }),
        box({ name: 'fightIconContent', width: 157, height: 30 }, [
          image({ name: 'fightIconBack', skin: 'img/Palace/pe_1.png' }),
          label({ ...strip, name: 'lab1CP', x: 24, width: 127, fontSize: 23, color: ink.light }),
        ]),
      ]),
    ]),
    image({ name: 'arrowImg', skin: 'img/Palace/pe_2.png', x: 150, y: 54, width: 65, height: 57, ...half }, [
      script('uiScript/Movement', { speed: 600, distance: 10 }),
    ]),
  ])

/** A whole map: the nearer rows stand before the farther ones, the player's figure before all, and above them names and powers, and what takes the taps. */
const map = (style: MapStyle) => {
  const cells = cellsOf(style).reverse()
  return box({ width: 750, height: 2050, mouseThrough: true }, [
    ...cells.map(({ name, x, y }) => cell(style, { name, x, y })),
    box({ name: 'team', mouseEnabled: false }),
    box({ name: 'signs', mouseEnabled: false }),
    ...cells.map(({ name, row, x, y }) =>
      box({ name: `${name}EventBox`, x: x - 87, y: y - (row === 10 ? 59 : 58), width: 175, height: 175, mouseEnabled: true }),
    ),
  ])
}

/** All three, of which a screen builds one when a floor first needs it. */
export const palaceMaps = box({}, [map(1), map(2), map(3)])
