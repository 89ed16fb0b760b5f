/*
 * Lays out the full-screen map of a chapter: ten missions along a path, a scrolling row of
 * chapters above, and a paper below with stars, chests, attempts and links to other pages. The
 * points of the path come from chapterWays and become boxes through mission, which gives them
 * numbered fields. The view is built with the first way alone, so another chapter's way has to be
 * applied to the same boxes afterwards.
 */
import { box, image, list, script, view } from '../../engine'
import { attempts, chestBar, closeButton, ink, outlined, pictureButton, redDot, title, words } from '../pieces'
import { chapterWays } from './way'

/** Where a node's ground lies in its box. */
const FOOT = { x: 65, y: 84 }

/**
 * A chapter in the row on top. selectBox lies first, behind the icon, and is 6 larger on every
 * side. Five cells fit the list's width: 5 * 124 + 4 * 4 = 636 of 640.
 */
const chapter = box({ width: 124, height: 160, runtime: 'play/mingGe/MGChapterCell' }, [
  image({ name: 'selectBox', skin: 'img/baseUI/mask_integral.png', x: 8, y: -4, width: 108, height: 108 }),
  image({ name: 'imgIcon', skin: 'img/Destiny/chapter3.png', x: 14, y: 2, width: 96, height: 96 }),
  title('', { name: 'labName', y: 98, width: 124, height: 32, fontSize: 26 }),
  box({ name: 'starBox', x: 12, y: 130, width: 100, height: 28 }, [
    image({ skin: 'img/baseUI/black.png', width: 100, height: 28, alpha: 0.55 }),
    image({ skin: 'img/Destiny/star.png', x: 4, y: 1, width: 26, height: 26 }),
    words('', { name: 'labStarNum', x: 30, width: 66, height: 28, align: 'center', valign: 'middle', fontSize: 20, color: ink.light }),
  ]),
  image({ name: 'imgDot', skin: 'img/baseUI/dian0.png', x: 92, y: 2 }),
  script('uiScript/ScaleClick'),
])

/**
 * Keeps the fields typed as box1 to box10. The cast in mission isn't checked against the data, so
 * a way with more points would make boxes that the type doesn't know.
 */
type Mission = 1 | 2 | 3 | 4 | 5 | 6 | 7 | 8 | 9 | 10
/**
 * Turns a point of the way into a box whose foot rests on it: the point (300, 400) puts the box at
 * (235, 316). The index counts from 0 and the field from 1, so the point with index 9 becomes
 * box10, which gets a different and higher picture. The stars stand at x 14, 48 and 82, the middle
 * one 8 higher than its neighbours.
 */
const mission = ([x, y]: [number, number], i: number) =>
  box(
    {
      var: `box${i + 1}` as `box${Mission}`,
      x: x - FOOT.x,
      y: y - FOOT.y,
      width: 130,
      height: 146,
      runtime: 'play/mingGe/MGMissionCell',
      mouseEnabled: true,
    },
    [
      i < 9
        ? image({ name: 'imgIcon', skin: 'img/Destiny/base.png', x: 10, y: 36 })
        : image({ name: 'imgIcon', skin: 'img/Destiny/chapter1.png', y: 10 }),
      ...[0, 1, 2].map(k =>
        image({ name: `imgStar${k + 1}`, skin: 'img/Destiny/star1.png', x: 14 + k * 34, y: k === 1 ? 0 : 8, width: 34, height: 34 }),
      ),
      image({ skin: 'img/baseUI/black.png', x: 28, y: 116, width: 74, height: 28, alpha: 0.55 }),
      words('', { ...outlined, name: 'labNum', y: 116, width: 130, height: 28, align: 'center', valign: 'middle', fontSize: 22 }),
      script('uiScript/ScaleClick'),
    ],
  )

/** The best comes last. */
const chests = [5, 3, 1].map(n => [`img/Destiny/chest_${n}.png`, `img/Destiny/chest_${n + 1}.png`] as const)

/**
 * boxPanel holds all that belongs to the map, so it can be hidden in one go while the background
 * and boxPlatform stay. boxPlatform comes last and covers the screen, so it lets clicks through to
 * the map. In the map box, imgPath comes before the missions to lie under them, and must match the
 * way that placed them. The chests go to chestBar as three pairs of pictures, 5 with 6, 3 with 4
 * and 1 with 2.
 */
export const DestinyFBUI = view({ width: 750, top: 0, bottom: 0, centerX: 0 }, [
  image({ skin: 'common/lilian1.jpg', runtime: 'uiScript/BgScaleImage' }),
  box({ var: 'boxPanel', width: 750, top: 0, bottom: 0 }, [
    box({ x: 13, width: 724, height: 930, centerY: -12 }, [
      image({ skin: 'common/bg_mgFB.jpg', x: -13, y: -240 }),
      image({ var: 'imgPath', skin: 'common/mg_lujing1.png', runtime: 'uiScript/AutoImage' }),
      ...chapterWays[0].map(mission),
    ]),
    list(
      {
        var: 'listChapter',
        x: 12,
        y: 102,
        width: 640,
        height: 162,
        repeatY: 1,
        spaceX: 4,
        hScrollBarSkin: ' ',
        elasticEnabled: true,
        selectEnable: true,
        runtime: 'uiScript/CheckList',
      },
      chapter,
    ),
    closeButton({ x: 706, y: 148 }),
    box({ width: 750, height: 214, bottom: 0 }, [
      image({ skin: 'img/baseUI/paper_6.png', x: 4, width: 742, height: 214 }),
      image({ skin: 'img/Destiny/star.png', x: 34, y: 66, width: 40, height: 40 }),
      words('', { var: 'labStarNum', x: 78, y: 66, width: 90, height: 40, valign: 'middle', fontSize: 28, color: ink.dark }),
      chestBar('progStar', 'boxChest', 3, { x: 170, y: 6, width: 520 }, 'play/mingGe/MGFBChestCell', chests),
      attempts('leftTimes', '剩余挑战次数:', { x: 26, y: 136 }, 'btnBuy'),
      pictureButton('img/baseUI/tab_rank.png', { var: 'btnRank', x: 444, y: 160, width: 72, height: 72 }),
      pictureButton('img/Destiny/tujian.png', { var: 'btnTJ', x: 524, y: 160, width: 72, height: 72 }),
      pictureButton('img/baseUI/tab_shop.png', { var: 'btnShop', x: 604, y: 160, width: 72, height: 72 }),
      pictureButton('img/Destiny/qidao.png', { var: 'btnPray', x: 684, y: 160, width: 72, height: 72 }, [
        redDot('dotPray', { right: -4, top: -4 }),
      ]),
    ]),
    pictureButton('img/baseUI/Q_mark.png', { var: 'btnTip', x: 706, y: 226 }),
  ]),
  box({ var: 'boxPlatform', width: 750, top: 0, bottom: 0, mouseThrough: true }),
])
