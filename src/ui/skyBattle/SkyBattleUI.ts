/*
 * Lays out the ladder's main screen: five places with their holders on a stage, signs leading to
 * other windows, and a panel with the player's rank, points and attempts. The place builder takes
 * the point where a figure stands and works back to the corner of its box, so the coordinates in
 * the view follow the ground of the picture. The way builder stacks the signs by index.
 * Background, stage and panels are anchored separately, so they keep their own edges when the
 * height of the screen changes.
 */
import { box, image, view } from '../../engine'
import { attempts, blueButton, closeButton, goldButton, ink, outlined, pageTitle, pictureButton, words } from '../pieces'

/** The width of a place, and the height of the feet in it. */
const WIDTH = 200,
  FEET = 170
/**
 * Texts below a figure span the full width of the place and are centred, so they stay under its
 * feet whatever their length.
 */
const line = { ...outlined, width: WIDTH, align: 'center' } as const

/** A place on the ladder with whoever holds it, by the point where he stands. */
const place = <const V extends string>(name: V, x: number, y: number) =>
  box(
    {
      var: name,
      x: x - WIDTH / 2,
      y: y - FEET,
      width: WIDTH,
      height: FEET + 92,
      mouseThrough: true,
      runtime: 'play/crossSrc/skyBattle/SkyBattleCell',
    },
    [
      image({ skin: 'img/Happyspace/taizi1.png', y: FEET - 34 }),
      box({ name: 'model', width: WIDTH, height: FEET }),
      words('', { ...line, name: 'rankLab', y: FEET + 2, color: '#ffe27a' }),
      words('', { ...line, name: 'nameLab', y: FEET + 30 }),
      words('周六00:00开启', { ...line, name: 'tipLab', y: FEET + 58, fontSize: 20, color: '#a9f07e' }),
      image({ name: 'cpImg', skin: 'img/Palace/pe_1.png', x: 30, y: FEET + 60, width: 140 }, [
        words('', { ...outlined, name: 'cpLab', x: 38, width: 96, height: 28, valign: 'middle', fontSize: 20 }),
      ]),
      box({ name: 'boxClick', x: 40, width: 120, height: FEET }),
      pictureButton('img/Skybattle/icon.png', { name: 'btnFight', x: WIDTH - 12, y: FEET - 20 }),
    ] as const,
  )
/** A way out, by the number of its sign. */
const way = <const V extends string>(name: V, sign: number, i: number) =>
  [pictureButton(`img/Skybattle/sb_btn${sign}.png`, { var: name, x: 42, y: 34 + i * 98 })] as const
/**
 * Spread first, so a text may override it: the countdown texts use a height of 35 in place of 44.
 */
const value = { height: 44, valign: 'middle' } as const

/**
 * A place at 340, 390 gets its box at 240, 220, which is half of WIDTH to the left and FEET above.
 * Places run from the farthest, fighterBox4, to the nearest, fighterBox0, so a nearer figure is
 * drawn over a farther one where boxes overlap; keep that order when adding one. Signs are 98
 * apart from 34, so index 1 lands at 132 and index 5 at 524, while the help button takes the spot
 * of index 0. The sign's picture number is independent of that index.
 */
export const SkyBattleUI = view({ width: 750, top: 0, bottom: 0, centerX: 0 }, [
  image({ skin: 'common/Palace_bg.jpg', runtime: 'uiScript/BgScaleImage' }),
  box({ width: 750, height: 1334, centerY: 0, mouseThrough: true }, [
    image({ skin: 'img/Skybattle/goal.png', x: 10, y: 120 }),
    place('fighterBox4', 340, 390),
    place('fighterBox3', 525, 515),
    place('fighterBox2', 250, 650),
    place('fighterBox1', 520, 800),
    place('fighterBox0', 110, 896),
  ]),
  pageTitle('天梯争霸', 375),
  box({ var: 'cdTimeBox', x: 470, y: 176, width: 262, height: 40 }, [
    image({ skin: 'img/baseUI/time.png', left: 0, right: 0 }),
    words('', { ...value, var: 'cdTimeTip', x: 44, height: 35, fontSize: 20, color: ink.light }),
    words('', { ...value, var: 'cdTimeLab', x: 146, width: 112, height: 35, fontSize: 20, color: '#a9f07e' }),
  ]),
  box({ x: 660, y: 222, width: 84, height: 580, mouseThrough: true }, [
    pictureButton('img/baseUI/Q_mark.png', { var: 'btnTip', x: 42, y: 34 }),
    ...way('btnRank', 1, 1),
    ...way('btnShop', 3, 2),
    ...way('btnTop', 5, 3),
    ...way('btnReport', 6, 4),
    ...way('btnPostion', 4, 5),
  ]),
  box({ x: 6, width: 738, height: 200, bottom: 140 }, [
    image({ skin: 'img/baseUI/paper_6.png', width: 738, height: 200 }),
    words('排名：', { ...value, x: 32, y: 16 }),
    words('', { ...value, var: 'rankLab', x: 100, y: 16, width: 100, fontSize: 30, color: ink.dark }),
    box({ var: 'moneyBox', x: 226, y: 16, width: 200, height: 44, runtime: 'play/common/cell/MoneyCell' }, [
      image({ skin: 'img/baseUI/di_num.png', width: 180, height: 44 }),
      box({ name: 'moneyType', width: 44, height: 44 }),
      words('', { ...value, name: 'moneyValue', x: 54, width: 116, fontSize: 28, color: ink.dark }),
    ]),
    attempts('leftFightTimeLab', '挑战次数：', { x: 24, y: 70 }, 'btnAddFightTime'),
    words('', { ...value, var: 'leftBuyTimeLab', x: 266, y: 74, width: 210, fontSize: 20 }),
    words('参赛条件：演武场排名前100名', { ...value, x: 32, y: 130, fontSize: 22 }),
    goldButton('一键挑战', { var: 'btnOneKeyFight', x: 602, y: 52, width: 210 }),
    words('快速挑战排名不变', { x: 497, y: 90, width: 210, align: 'center', fontSize: 20 }),
    blueButton('换一批', { var: 'btnRefresh', x: 602, y: 147, width: 180, height: 58, labelSize: 28 }),
  ]),
  closeButton({ x: 706, y: 148 }),
])
