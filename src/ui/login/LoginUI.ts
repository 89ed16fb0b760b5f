/*
 * Lays out the login in two stages over the shared `scene`. The first holds the account form, a
 * plain login button, the version and the legal lines; the second is `boxEnter`, with the start
 * area and two dialogs over it. The form, the login button, `boxEnter` and both dialogs start
 * hidden, so whatever drives the screen has to reveal each in its turn. A dialog lies inside
 * `boxEnter`, so it can be seen only while both are visible.
 */
import { box, html, image, label, type LayoutNode, list, panel, script, textInput, view } from '../../engine'
import { goldButton, ink, pictureButton, scroll, scrollTitle, words } from '../pieces'
import { design, fill, scene } from './scene'

/**
 * Meant to be spread first, so that a later key wins: `small` and `labVer` both set `stroke: 3`
 * after it and thereby replace the 4.
 */
const outlined = { color: ink.light, stroke: 4, strokeColor: '#1d3346' }

/** A scroll over a darkened scene. */
const dialog = <const V extends string, const C extends readonly LayoutNode[]>(
  name: V,
  caption: string,
  { width, height }: { width: number; height: number },
  child: C,
) =>
  box({ var: name, ...fill, visible: false }, [
    image({ skin: 'img/baseUI/black.png', ...fill, alpha: 0.6 }),
    box({ width, height, centerX: 0, centerY: 0 }, [...scroll, scrollTitle(caption), ...child]),
  ])

/**
 * Gives caption, ground and input as a fixed tuple to be spread among a box's children; `as const`
 * keeps the three node types apart, and with them the input's literal name. The input is inset by
 * 18 on both sides of its ground, 354 − 36 = 318.
 */
const field = <const V extends string>(caption: string, name: V, type: 'text' | 'password', prompt: string, y: number) =>
  [
    words(caption, { x: 50, y, height: 62, fontSize: 28, color: ink.dark, valign: 'middle' }),
    image({ skin: 'img/baseUI/bg3.png', x: 136, y, width: 354, height: 62 }),
    textInput({ var: name, type, prompt, x: 154, y, width: 318, height: 62, fontSize: 28, color: ink.dark, maxChars: 32 }),
  ] as const

/**
 * Covers 880 to 1210 of the design, where `btnLogin` at y 1100 also lies, so only one of the two
 * ways to log in should be visible. The fields start at 48 and 126, which leaves 16 between them.
 */
const account = box({ var: 'boxDev', x: 105, y: 880, width: 540, height: 330, visible: false }, [
  image({ skin: 'img/baseUI/paper_5.png', width: 540, height: 330 }),
  ...field('账号：', 'dAcc', 'text', '请输入账号', 48),
  ...field('密码：', 'dPwd', 'password', '请输入密码', 126),
  goldButton('登录', { var: 'dlogin', x: 270, y: 250 }),
])

/**
 * The captions override this colour after the spread, while the values keep it.
 */
const strip = { y: 21, fontSize: 25, color: ink.light }

/**
 * `srvName` runs from 136 to 282, just 4 short of the next caption at 286, so a wider name field
 * would collide with it.
 */
const start = box({ var: 'boxStart', ...design }, [
  pictureButton('img/preUI/notice.png', { var: 'btnNotice', x: 700, y: 102 }),
  image({ var: 'imgSelect', skin: 'img/preUI/server.png', x: 45, y: 1028, width: 660 }, [
    image({ var: 'imgState', x: 26, y: 22 }),
    label({ ...strip, text: '区服：', x: 64, color: '#f0c987' }),
    label({ ...strip, var: 'srvName', x: 136, width: 146, shrinks: true }),
    label({ ...strip, text: '角色：', x: 286, color: '#f0c987' }),
    label({ ...strip, var: 'roleName', x: 358 }),
    script('uiScript/ScaleClick'),
  ]),
  goldButton('进入游戏', { var: 'btnEnter', skin: 'img/baseUI/btn0.png', x: 375, y: 1164, width: 260, height: 88, labelSize: 40 }),
])

/**
 * The selection frame stands out by 4 on the left, top and right and by 6 below, which fits the
 * gap of 8 between folders.
 */
const folder = box({ width: 150, height: 64, runtime: 'play/login/LoginFolderCell' }, [
  image({ skin: 'img/baseUI/bg3.png', width: 150, height: 64 }),
  image({ name: 'selectBox', skin: 'img/baseUI/btn1.png', x: -4, y: -4, width: 158, height: 74 }),
  words('', { name: 'labName', width: 150, height: 60, align: 'center', valign: 'middle', color: ink.dark }),
])

/**
 * The ground hangs on the row's edges, so it follows when the row grows for its roles: 76 high in
 * a row of 80, 176 in one of 180. `boxSrv` keeps the head at a fixed 76, and `listRole` begins 5
 * above its end. The arrow is anchored in its middle and can turn in place. The scale of 0.4 also
 * applies to the badge's label, so its size 46 appears as about 18.
 */
const server = box({ width: 430, height: 80, runtime: 'play/login/LoginServerCell' }, [
  image({ skin: 'img/baseUI/bg3.png', left: 0, right: 0, top: 0, bottom: 4 }),
  box({ name: 'boxSrv', width: 430, height: 76 }, [
    image({ name: 'imgState', x: 20, y: 24 }),
    words('', { name: 'labIndex', x: 60, width: 70, height: 76, valign: 'middle' }),
    words('', { name: 'labName', x: 130, width: 150, height: 76, valign: 'middle', fontSize: 28, color: ink.dark }),
    image({ name: 'imgRec', skin: 'img/baseUI/btn3.png', x: 276, y: 24, scaleX: 0.4, scaleY: 0.4 }, [
      label({ text: '推荐', width: 176, height: 66, align: 'center', valign: 'middle', fontSize: 46, color: ink.light }),
    ]),
    image({ name: 'showRole', skin: 'img/baseUI/Arrow_4.png', x: 390, y: 38, anchorX: 0.5, anchorY: 0.5 }, [
      // wide enough for a finger
      box({ x: -24, y: -20, width: 84, height: 76, mouseEnabled: true }),
    ]),
  ]),
  list(
    { name: 'listRole', x: 10, y: 71, width: 410 },
    box({ width: 410, height: 50, runtime: 'play/login/LoginRoleCell' }, [
      image({ skin: 'img/baseUI/paper.png', width: 410, height: 46 }),
      words('', { name: 'labName', x: 24, width: 250, height: 46, valign: 'middle' }),
      words('', { name: 'labLv', x: 280, width: 106, height: 46, align: 'right', valign: 'middle', color: ink.accent }),
    ]),
  ),
])

/**
 * Flattens three pairs into six nodes. With a step of 120 the signs stand at 190, 310 and 430,
 * each with its meaning 34 further right.
 */
const marks = [
  ['green', '流畅'],
  ['red', '爆满'],
  ['gray', '维护'],
].flatMap(([name, meaning], i) => [
  image({ skin: `img/preUI/sign_${name}.png`, x: 190 + i * 120, y: 768 }),
  words(meaning, { x: 224 + i * 120, y: 768, fontSize: 22 }),
])

/**
 * `labNone` lies within the area of `elistServer`, so it reads well only while that list is empty.
 * The legend at 768 stands below the ground, which ends at 752.
 */
const servers = dialog('boxServer', '选择服务器', { width: 680, height: 830 }, [
  image({ skin: 'img/baseUI/bg5.png', x: 196, y: 82, width: 450, height: 670 }),
  list({ var: 'listFolder', x: 40, y: 90, width: 150, height: 650, spaceY: 8, vScrollBarSkin: ' ', selectEnable: true }, folder),
  list({ var: 'elistServer', x: 206, y: 90, width: 430, height: 650, vScrollBarSkin: ' ', runtime: 'play/common/ExpandList' }, server),
  words('还没有角色', { var: 'labNone', x: 206, y: 380, width: 430, align: 'center' }),
  ...marks,
  pictureButton('img/baseUI/close.png', { var: 'btnSrvBack', x: 654, y: 18 }),
])

/**
 * The text has a width but no height, so it may grow beyond the 464 of its panel, which then
 * scrolls it.
 */
const notice = dialog('boxNotice', '公告', { width: 690, height: 768 }, [
  words('尊敬的上仙：', { var: 'labTitle', x: 45, y: 88, width: 600, fontSize: 28, color: ink.dark }),
  image({ skin: 'img/baseUI/line.png', x: 45, y: 130, width: 600 }),
  panel({ var: 'panelNotice', x: 45, y: 156, width: 600, height: 464, vScrollBarSkin: ' ' }, [
    html({ var: 'htmlNotice', width: 600, color: '#734a2f', leading: 5, fontSize: 24 }),
  ]),
  goldButton('确定', { var: 'btnNoticeSure', x: 345, y: 676 }),
  pictureButton('img/baseUI/close.png', { var: 'btnNoticeClose', x: 664, y: 18 }),
])

/**
 * `stroke` has to follow the spread, or the 4 from `outlined` would stay.
 */
const small = { ...outlined, stroke: 3, align: 'center', fontSize: 18 } as const
/** A line that shows once the boot page gives its value. */
const proof = (name: string, caption: string, x: number, y: number) => label({ ...small, name, text: `${caption}：`, x, y, width: 350 })

/**
 * Two columns of 350 meet at 375, and the last line starts at 80 of 108. The proofs carry a `name`
 * and no `var`, so they are to be found by that name.
 */
const compliance = box({ var: 'boxZizhi', y: 1218, width: 750, height: 108 }, [
  proof('rightsHolder', '著作权人', 25, 0),
  proof('publicationNo', '出版物号', 375, 0),
  proof('operator', '运营单位', 25, 25),
  proof('approvalNo', '批准文号', 375, 25),
  label({ ...small, text: '抵制不良游戏，拒绝盗版游戏。注意自我保护，谨防受骗上当。', y: 55, width: 750 }),
  label({ ...small, text: '适度游戏益脑，沉迷游戏伤身。合理安排时间，享受健康生活。', y: 80, width: 750 }),
])

/**
 * Order matters here: the dialogs come after `start`, so their dark ground covers it.
 */
export const LoginUI = view(fill, [
  ...scene,
  box(design, [
    account,
    goldButton('登录', { var: 'btnLogin', x: 375, y: 1100, visible: false }),
    label({ ...outlined, var: 'labVer', x: 534, y: 16, width: 200, align: 'right', fontSize: 18, stroke: 3 }),
    compliance,
  ]),
  box({ var: 'boxEnter', ...fill, visible: false }, [start, servers, notice]),
])
