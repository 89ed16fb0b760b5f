/*
 * Shows two teams facing each other, five heroes a side, each with a small grid of signs beside
 * the portrait. One cell builder serves both sides and mirrors its parts for the right one.
 * Striped bands lie behind the two lists, which line up with them only through the shared row
 * height.
 */
import { box, image, label, list, script, text } from '../../engine'
import { blueButton, ink, outlined, popup } from '../pieces'

/**
 * A cell is only `ICON` high; the lists add `ROW - ICON` = 36 between cells, so heroes repeat at
 * the pitch of the bands.
 */
const ROW = 141,
  ICON = 105
/** Of a sign with its count. */
const SIGN = 34

/**
 * Fits eight signs exactly in height: 2 * 42 + 10 = 94. Across, 4 * 34 + 3 * 8 = 160 of 166.
 */
const signs = { name: 'listBuff', y: 4, width: 166, height: 94, repeatX: 4, repeatY: 2, spaceX: 8, spaceY: 10 }

/** A hero and its signs; those on the right stand the other way round. */
const hero = (right: boolean) => {
  // Mirrors a span within the 320 of the cell. The signs at 118, 190 wide, go to 320 - 118 - 190 =
  // 12 on the right.
  const from = (x: number, width: number) => (right ? 320 - x - width : x)
  return box({ width: 320, height: ICON, runtime: 'play/battle/battleBuff/BattleBuffCell1' }, [
    box({ name: 'boxCtn', x: from(0, ICON), width: ICON, height: ICON }),
    image({ name: 'imgMask', skin: 'img/baseUI/mask.png', x: from(0, ICON), width: ICON, height: ICON }, [
      label({ ...outlined, text: '已阵亡', width: ICON, height: ICON, align: 'center', valign: 'middle', fontSize: 26 }),
    ]),
    box({ name: 'boxBuff', x: from(118, 190), width: 190, height: 100 }, [
      list(
        { ...signs, ...(right && { x: 18, runtime: 'uiScript/RightList' }) },
        box({ width: SIGN, height: 42, runtime: 'play/battle/battleBuff/BattleBuffCell2' }, [
          image({ name: 'imgBuff', width: SIGN, height: SIGN }),
          label({ ...outlined, name: 'labNum', x: 8, y: 18, width: 32, align: 'right', fontSize: 20 }),
        ]),
      ),
      image({
        skin: 'img/baseUI/arrow_3.png',
        x: right ? 10 : 180,
        y: 46,
        anchorX: 0.5,
        anchorY: 0.5,
        scaleX: right ? -0.25 : 0.25,
        scaleY: 0.25,
      }),
      script('uiScript/ScaleClick'),
    ]),
  ])
}
/**
 * Starting at 158 centres a portrait on its band: 158 + 105 / 2 and 140 + 141 / 2 both give 210.5.
 */
const heroes = <const V extends string>(field: V, right: boolean) =>
  list(
    { var: field, x: right ? 366 : 24, y: 158, width: 320, height: 5 * ROW, repeatX: 1, spaceY: ROW - ICON, vScrollBarSkin: ' ' },
    hero(right),
  )
const name = { y: 84, width: 250, height: 44, fontSize: 28, valign: 'middle', align: 'center', color: ink.dark } as const

export const BattlebuffUI = popup('状态总览', { width: 710, height: 980 }, [
  text({ ...name, var: 'labNameA', x: 30 }),
  image({ skin: 'img/baseUI/VS.png', x: 300, y: 68 }),
  text({ ...name, var: 'labNameB', x: 430 }),
  ...[0, 1, 2, 3, 4].map(i => image({ skin: `img/baseUI/bg${i % 2 ? 3 : 5}.png`, x: 20, y: 140 + i * ROW, width: 670, height: ROW })),
  heroes('listTeamA', false),
  heroes('listTeamB', true),
  blueButton('确定', { var: 'btnSure', x: 355, y: 898 }),
])
