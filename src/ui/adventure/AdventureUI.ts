/*
 * Builds the main adventure screen: a background and a platform for the fight, round buttons at
 * the top, and a paper panel anchored to the bottom. Several parts share a place and are
 * alternatives: btnBoss and btnNeedLv, the three picture boxes of the extra reward, and its
 * progress bar and take button. Whoever fills the screen must show just one of each set. The paper
 * accepts the mouse so that taps on it do not reach the platform, while the token ring refuses it
 * so that taps reach its button. boxWorldLevel starts hidden and comes last to open over the rest.
 */
import { box, html, image, label, script, view } from '../../engine'
import { blueButton, goldButton, ink, outlined, pictureButton, redDot, title, words } from '../pieces'

/** A round way out, by its middle, with its red dot. */
const way = <const V extends string, const D extends string = ''>(field: V, picture: string, x: number, y: number, dot = '' as D) =>
  pictureButton(`img/${picture}.png`, { var: field, x, y }, [redDot(dot, { right: -2, top: -4 })])

/**
 * A track and its fill, returned as an array for the caller to spread, so both are placed in the
 * parent's coordinates. The x and y are the track's corner and the fill lies 5 inside on every
 * side: at 10, 214 the fill starts at 15, 219 and measures 170 by 12 within 180 by 22. Only the
 * fill gets the field name, since it alone changes. A new track size must be carried over to the
 * fill by hand. The bar of the extra reward keeps the same inset but has its own wrapper, whose
 * parts go by the names pro and lab.
 */
const bar = <const V extends string>(field: V, x: number, y: number) => [
  image({ skin: 'img/baseUI/Progress4bg.png', x, y, width: 180, height: 22 }),
  image({ var: field, skin: 'img/baseUI/Progress4.png', x: x + 5, y: y + 5, width: 170, height: 12, runtime: 'uiScript/ProgBar' }),
]

/** The next extra reward, how far it is, or the button that takes it. */
const extra = box({ var: 'boxRwdEx', x: 530, y: 40, width: 200, height: 230 }, [
  words('额外奖励', { width: 200, align: 'center', fontSize: 22 }),
  image({ var: 'imgRwdExUrl', x: 40, y: 28, width: 120, height: 120 }),
  box({ var: 'boxRwdExGrid', x: 46, y: 34, width: 108, height: 108 }),
  box({ var: 'boxRwdExModel', x: 50, y: 30, width: 100, height: 118 }),
  box({ var: 'boxRoleClick', x: 40, y: 20, width: 120, height: 130 }),
  html({ var: 'labRwdExLevel', y: 150, width: 200, height: 30, align: 'center', fontSize: 22 }),
  box({ var: 'rwdExPro', x: 10, y: 184, width: 180, height: 24, runtime: 'play/common/ProgBarBox' }, [
    image({ skin: 'img/baseUI/Progress4bg.png', width: 180, height: 24 }),
    image({ name: 'pro', skin: 'img/baseUI/Progress4.png', x: 5, y: 5, width: 170, height: 14, runtime: 'uiScript/ProgBar' }),
    label({ ...outlined, name: 'lab', width: 180, height: 24, align: 'center', valign: 'middle', fontSize: 20 }),
  ]),
  blueButton('领取', { var: 'btnRwdExGet', x: 100, y: 212, width: 150, height: 62, labelSize: 28 }, [
    redDot('dotRwd', { right: -2, top: -4 }),
  ]),
])

/** A ring that fills with the bounty tokens held, and their number. */
const tokens = box(
  { var: 'm2ProCirBox', x: -2, y: -4, width: 88, height: 88, mouseEnabled: false, runtime: 'play/common/item/ProgCirBox' },
  [
    image({ name: 'pro', skin: 'img/baseUI/mask_integral.png' }),
    image({ skin: 'img/baseUI/bg_time1.png', x: 8, y: -16, width: 72, height: 26 }),
    label({ ...outlined, name: 'lab', y: -16, width: 88, height: 26, align: 'center', valign: 'middle', fontSize: 20 }),
  ],
)

/** The fight stands above the paper, which hides its bar and takes its taps. */
export const AdventureUI = view({ width: 750, top: 0, bottom: 0, centerX: 0 }, [
  image({ var: 'imgBg', skin: 'common/battle_bg1.jpg', runtime: 'uiScript/BgScaleImage' }),
  box({ var: 'boxPlatform', width: 750, top: -24, bottom: 24 }),
  way('btnWorldLevel', 'maoxian/level', 54, 156),
  way('btnTGRwd', 'maoxian/reward', 152, 156, 'dotTGRwd'),
  way('btnBodhiTree', 'maoxian/tree', 598, 156, 'dotBodhiTree'),
  way('btnRank', 'baseUI/tab_rank', 696, 156),
  box({ bottom: 100, width: 750, height: 412, mouseEnabled: true }, [
    image({ skin: 'img/baseUI/paper_5.png', x: -8, width: 766, height: 440 }),
    image({ skin: 'img/baseUI/rise_2.png', x: 225, y: -28, width: 300 }),
    title('', { var: 'labMapName', x: 225, y: -28, width: 300, height: 66, fontSize: 38 }),
    box({ var: 'boxHangRwd', x: 20, y: 30, width: 200, height: 240 }, [
      box({ var: 'boxChest', x: 100, y: 164 }),
      ...bar('progTime', 10, 214),
      words('', { var: 'labTime', y: 180, width: 200, align: 'center', fontSize: 26, color: ink.dark }),
      script('uiScript/ScaleClick'),
    ]),
    words('', { var: 'labStage', x: 240, y: 64, width: 270, align: 'center', fontSize: 28, color: ink.accent }),
    goldButton('挑战首领', { var: 'btnBoss', x: 375, y: 168, width: 270, height: 112, labelSize: 44 }),
    blueButton('', { var: 'btnNeedLv', x: 375, y: 168, width: 270, height: 112, labelSize: 34 }),
    extra,
    way('btnQuick', 'maoxian/quick', 76, 330, 'dotQuick'),
    pictureButton('img/maoxian/bounty.png', { var: 'btnRewardTask', x: 188, y: 330 }, [
      tokens,
      redDot('dotRewardTask', { right: -2, top: -4 }),
    ]),
    way('btnPosition', 'maoxian/position', 562, 330),
    box({ var: 'timeRwd', x: 632, y: 282, width: 96, height: 100 }, [
      box({ var: 'timeBoxCtn', x: 10, width: 76, height: 76 }),
      label({ ...outlined, var: 'timeRwdCdTxt', y: 72, width: 96, align: 'center', fontSize: 20 }),
      script('uiScript/ScaleClick'),
    ]),
  ]),
  box({ var: 'boxWorldLevel', x: 16, y: 212, width: 440, height: 170, visible: false }, [
    image({ skin: 'img/baseUI/tips_1.png', width: 440, height: 170 }),
    words('世界等级', { x: 24, y: 20, fontSize: 28, color: '#ffe6a3' }),
    words('世界等级由本服等级前50名玩家的等级决定', { x: 24, y: 62, width: 400, fontSize: 20, color: ink.light }),
    words('当前世界等级：', { x: 24, y: 112, color: ink.light }),
    words('', { var: 'labWorldLevel', x: 196, y: 112, color: '#9be36a' }),
  ]),
])
