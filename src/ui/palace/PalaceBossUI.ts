/*
 * Lays out the screen before a boss fight: both sides with head, name, power and a grid of nine
 * places, then the rewards and the buttons. `own` and `enemy` turn a place number into an x and
 * leave the row and the contents to `field`, so both grids stay alike. The figures in the places
 * start hidden, as `boxHero` is not visible until it is switched on.
 */
import { box, image, label, list, script } from '../../engine'
import { blueButton, closeButton, goldButton, heroHealth, iconTap, ink, popup, rewards, scrollTitle, words } from '../pieces'

/**
 * Numbers run down a column, then on to the next one behind it: 1 to 3 are the front, 7 to 9 the
 * back. Place 5 is in row (5 - 1) % 3 = 1, at y 262 + 114 = 376.
 */
type Place = 1 | 2 | 3 | 4 | 5 | 6 | 7 | 8 | 9
/** The fronts face each other in the middle. */
const field = <const V extends string>(name: V, pos: Place, x: number) =>
  box(
    { var: `${name}${pos}`, x, y: 262 + ((pos - 1) % 3) * 114, width: 100, height: 100, runtime: 'play/expedition/ExpeditionPositionCell' },
    [
      image({ name: 'imgPos1', skin: 'img/grid/bg_qua0.png', width: 100, height: 100 }),
      box({ name: 'boxHero', width: 100, height: 100, visible: false }, [
        ...heroHealth(80, { x: 10, y: 1 }),
        image({ name: 'imgHire', skin: 'img/Expedition/Hire.png', y: 44, scaleX: 0.8, scaleY: 0.8 }),
      ]),
    ],
  )
/**
 * Columns go to the left from the middle: x is 254, 146 and 38 for places 1, 4 and 7.
 */
const own = <const N extends Place>(pos: N) => field('imgBoxSelf', pos, 254 - Math.floor((pos - 1) / 3) * 108)
/**
 * The mirror of `own`, going to the right: x is 376, 484 and 592 for places 1, 4 and 7.
 */
const enemy = <const N extends Place>(pos: N) => field('imgBox', pos, 376 + Math.floor((pos - 1) / 3) * 108)

/**
 * The outer box takes the taps, while `inner` is only the spot for the head.
 */
const head = <const V extends string, const H extends string>(name: V, inner: H, x: number) =>
  box({ var: name, x, y: 84, width: 104, height: 104, mouseEnabled: true }, [box({ var: inner, width: 104, height: 104 }), iconTap])
/**
 * `as const` keeps 'middle' a literal where this is spread.
 */
const line = { width: 190, height: 32, valign: 'middle' } as const
const bonus = { ...line, fontSize: 22, color: ink.enough } as const
/**
 * Starts at 38 to clear the icon of 32, and 38 + 152 keeps the 190 of `line`.
 */
const cp = { ...line, x: 38, width: 152, fontSize: 26, color: ink.accent } as const

/**
 * The popup's own title stays empty because `scrollTitle` brings one. `listBuff` has room for
 * three buffs, 3 * 49 + 2 * 3 = 153 of 156, and scrolls sideways for more.
 */
export const PalaceBossUI = popup('', { width: 730, height: 980 }, [
  scrollTitle('BOSS', 'tileName'),
  image({ skin: 'img/grid/bg_qua2.png', x: 28, y: 252, width: 334, height: 348 }),
  image({ skin: 'img/grid/bg_qua5.png', x: 368, y: 252, width: 334, height: 348 }),
  head('selfIcon', 'imgHead', 40),
  words('', { ...line, var: 'selfName', x: 156, y: 82, fontSize: 26, color: ink.dark }),
  box({ x: 156, y: 120 }, [image({ skin: 'img/baseUI/CP.png', width: 32, height: 32 }), words('', { ...cp, var: 'selfZhanli' })]),
  words('', { ...bonus, var: 'selfZhanliTiShen', x: 156, y: 156 }),
  list(
    { var: 'listBuff', x: 40, y: 198, width: 156, height: 49, repeatY: 1, spaceX: 3, hScrollBarSkin: ' ' },
    box({ width: 49, height: 49, runtime: 'play/palace/view/PalaceBuffBossCell' }, [
      image({ name: 'item', width: 49, height: 49 }),
      label({ name: 'numTxt', y: 26, width: 47, align: 'right', fontSize: 20, color: ink.light, stroke: 4, strokeColor: '#361d15' }),
      script('uiScript/ScaleClick'),
    ]),
  ),
  head('oterIcon', 'imgOhterHead', 586),
  words('', { ...line, var: 'oterName', x: 384, y: 82, fontSize: 26, color: ink.dark }),
  box({ x: 384, y: 120 }, [image({ skin: 'img/baseUI/CP.png', width: 32, height: 32 }), words('', { ...cp, var: 'oterZhanli' })]),
  words('难度加成+30%', { ...bonus, var: 'otherZhanliTiShen', x: 384, y: 156 }),
  own(1),
  own(2),
  own(3),
  own(4),
  own(5),
  own(6),
  own(7),
  own(8),
  own(9),
  enemy(1),
  enemy(2),
  enemy(3),
  enemy(4),
  enemy(5),
  enemy(6),
  enemy(7),
  enemy(8),
  enemy(9),
  image({ skin: 'img/baseUI/di_title1.png', x: 165, y: 608, width: 400 }),
  words('击杀奖励', { y: 614, width: 730, align: 'center', fontSize: 26, color: ink.accent }),
  rewards('listRwd', { x: 70, y: 656, width: 590 }),
  blueButton('布阵', { var: 'buzhengBtn', x: 230, y: 844 }),
  goldButton('开战', { var: 'kaizhanBtn', x: 500, y: 844 }),
  words('挑战守卫或者首领胜利后可掉落增强实力的符诏', { y: 898, width: 730, align: 'center', fontSize: 22 }),
  closeButton(),
])
