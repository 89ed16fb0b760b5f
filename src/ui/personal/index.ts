/** The player's own space, and what he changes from there. */
import { box, checkBox, image, label, type LayoutNode, list, type Props, tab, textInput } from '../../engine'
import {
  attributeLines,
  blueButton,
  closeButton,
  field,
  goldButton,
  ink,
  outlined,
  pictureButton,
  popup,
  row,
  type Size,
  wordTab,
  words,
} from '../pieces'

/**
 * Has the height and the alignment of `value`, so a caption and its value given the same y stand
 * on one line.
 */
const caption = (text: string, x: number, y: number) => words(text, { x, y, height: 52, valign: 'middle', fontSize: 26 })
/**
 * Without `var` or place, since each use adds its own after the spread.
 */
const value = { height: 52, valign: 'middle', fontSize: 26, color: ink.dark } as const
/** What opens a list of places, with the one that is chosen. */
const place = <const B extends string, const L extends string>(button: B, chosen: L, x: number) =>
  box({ var: button, x, y: 750, width: 220, height: 58, mouseEnabled: true }, [
    image({ skin: 'img/baseUI/bg3.png', width: 220, height: 58 }),
    words('', { ...value, var: chosen, x: 18, width: 160 }),
    words('▾', { ...value, x: 184 }),
  ])
/**
 * `height` is that of one row, not of the list, which stays 200 high: provinces at 40 show five
 * rows, cities at 34 nearly six. The tick is centred in the row, at (40 - 26) / 2 = 7 or (34 - 26)
 * / 2 = 4. It begins at 160, clear of the name, which ends at 152.
 */
const places = <const L extends string, const R extends string>(name: L, runtime: R, height: number) =>
  list(
    { var: name, x: 10, y: 2, width: 200, height: 200, repeatX: 1, vScrollBarSkin: ' ', selectEnable: true },
    box({ width: 200, height, runtime }, [
      words('', { name: 'labName', x: 12, width: 140, height, valign: 'middle', color: ink.dark }),
      image({ name: 'selectBox', skin: 'img/baseUI/gou.png', x: 160, y: (height - 26) / 2, width: 30, height: 26 }),
    ]),
  )

/**
 * The parameter `label` hides the imported function of that name inside this helper.
 */
const sound = <const V extends string>(name: V, label: string, x: number) =>
  checkBox({
    var: name,
    x,
    y: 852,
    label,
    skin: 'img/baseUI/radio1.png',
    stateNum: 2,
    labelSize: 26,
    labelColors: ink.body,
    labelPadding: '8',
  })
/** What figures stand on. */
const stage = (place: Size & Props) =>
  box({ ...place, clip: true }, [image({ skin: 'common/hero_stage.jpg', width: 662, height: 1033, centerX: 0, bottom: 0 })])

/**
 * Order matters, as later parts are drawn over earlier ones: first the stage, then the figure,
 * then the buttons. The two lists open right under their buttons, at 750 + 58 = 808 and with the
 * same x, so move a button and its list together. They reach down to 1012, across the check boxes
 * and the lower row of buttons. `stage` clips a picture 1033 high and aligned to the bottom, so
 * only its lowest 492 show here.
 */
export const PersonalSpaceUI = popup('个人空间', { width: 750, height: 1063 }, [
  stage({ x: 44, y: 78, width: 662, height: 492 }),
  box({ var: 'boxModel', x: 275, y: 220, width: 200, height: 300 }),
  image({ var: 'imgTitle', centerX: 0, y: 84 }),
  pictureButton('img/baseUI/cog.png', { var: 'btnDecorate', x: 648, y: 492 }, [
    label({ ...outlined, text: '个性设置', x: -26, y: 48, width: 108, align: 'center', fontSize: 22 }),
  ]),
  image({ skin: 'img/baseUI/bg5.png', x: 34, y: 582, width: 682, height: 246 }),
  caption('名字:', 60, 596),
  words('', { ...value, var: 'labName', x: 132, y: 596, width: 180 }),
  pictureButton('img/baseUI/quill.png', { var: 'btnRename', x: 344, y: 622 }),
  caption('等级:', 404, 596),
  words('', { ...value, var: 'labLevel', x: 476, y: 596 }),
  label({
    var: 'labVip',
    x: 570,
    y: 596,
    width: 110,
    height: 52,
    valign: 'middle',
    font: 'person_num',
    fontSize: 30,
    runtime: 'uiScript/BMLabel',
  }),
  caption('仙盟:', 60, 674),
  words('', { ...value, var: 'labGuild', x: 132, y: 674, width: 240 }),
  caption('区服:', 404, 674),
  words('', { ...value, var: 'labSrv', x: 476, y: 674, width: 220 }),
  caption('省市:', 60, 752),
  place('btnProvince', 'labProvince', 132),
  caption('地区:', 404, 752),
  place('btnCity', 'labCity', 476),
  sound('cbSound', '音效', 116),
  sound('cbMusic', '音乐', 322),
  sound('cbVoice', '语音', 528),
  blueButton('礼包兑换', { var: 'btnGift', x: 375, y: 958 }),
  blueButton('切换账号', { var: 'btnLogout', x: 489, y: 958 }),
  blueButton('联系客服', { var: 'btnFaq', x: 126, y: 116, width: 150, height: 60, labelSize: 26 }),
  blueButton('复制绑定ID', { var: 'btnCopyGUID', x: 624, y: 116, width: 160, height: 60, labelSize: 24 }),
  blueButton('BUG反馈', { var: 'btnBug', x: 124, y: 480, width: 150, height: 60, labelSize: 26 }),
  // the lists lie over what stands below their buttons
  box({ var: 'choseProvince', x: 132, y: 808, width: 220, height: 204 }, [
    image({ skin: 'img/baseUI/bg3.png', width: 220, height: 204 }),
    places('listProvince', 'play/personal/ProvinceCell', 40),
  ]),
  box({ var: 'choseCity', x: 476, y: 808, width: 220, height: 204 }, [
    image({ var: 'bgCity', skin: 'img/baseUI/bg3.png', width: 220, height: 204 }),
    places('listCity', 'play/personal/CityCell', 34),
  ]),
  closeButton(),
])

/**
 * `labTip` spans the whole width at the same y as the price, made of `boxCost` and `labNum`. Only
 * one of the two can be read at a time: the price, or the words that the first change is free. The
 * buttons mirror each other around 345, half of 690.
 */
export const PersonalRenameUI = popup('名字修改', { width: 690, height: 382 }, [
  words('名字:', { x: 84, y: 116, fontSize: 28 }),
  ...field('input', '请输入名字(限制6字)', 7, { x: 166, y: 96, width: 420, height: 72 }),
  box({ var: 'boxCost', x: 290, y: 190, width: 44, height: 44 }),
  words('200', { var: 'labNum', x: 342, y: 190, height: 44, valign: 'middle', fontSize: 28, color: ink.dark }),
  words('首次改名免费', {
    var: 'labTip',
    y: 190,
    width: 690,
    height: 44,
    align: 'center',
    valign: 'middle',
    fontSize: 26,
    color: ink.enough,
  }),
  blueButton('取消', { var: 'btnCancel', x: 212, y: 282 }),
  goldButton('确定', { var: 'btnSure', x: 478, y: 282 }),
  closeButton(),
])

/**
 * The field is centred by its numbers: 105 on either side of 480 makes 690.
 */
export const PersonalGiftUI = popup('礼包兑换', { width: 690, height: 385 }, [
  ...field('inputText', '请输入正确的兑换码', 30, { x: 105, y: 120, width: 480, height: 76 }),
  goldButton('兑换', { var: 'btnSure', x: 345, y: 278 }),
  closeButton(),
])

/**
 * The title uses the shared `field`, while the content is put together here from a picture and an
 * input that takes several lines. The input is inset by 18 at the sides and 12 at the top, so
 * resize both together. It accepts at most 200 characters.
 */
export const PersonalBugUI = popup('反馈问题', { width: 696, height: 729 }, [
  tab({ x: 46, y: 70, selectedIndex: 0 }, [wordTab(0, '提交建议', 180), wordTab(1, 'BUG反馈', 180)]),
  image({ skin: 'img/baseUI/bg5.png', x: 30, y: 126, width: 636, height: 458 }),
  words('亲爱的冒险者大人:', { x: 52, y: 144, color: ink.dark }),
  words('欢迎您进驻我们的冒险世界，如果在游戏中发现BUG或有什么建议。欢迎您填写留言！', {
    x: 52,
    y: 180,
    width: 592,
    wordWrap: true,
    leading: 8,
  }),
  words('标题：', { x: 52, y: 280 }),
  ...field('inputText', '请输入标题', 20, { x: 126, y: 262, width: 510, height: 64 }),
  words('内容：', { x: 52, y: 350 }),
  image({ skin: 'img/baseUI/bg3.png', x: 126, y: 340, width: 510, height: 226 }),
  textInput({ prompt: '请输入内容', maxChars: 200, multiline: true, leading: 8, x: 144, y: 352, width: 474, height: 200, color: ink.dark }),
  goldButton('提交', { var: 'btnSure', x: 348, y: 632 }),
  closeButton(),
])

/**
 * One badge for the cells of all four pages, so moving it here moves it everywhere.
 */
const worn = image({ name: 'imgUse', skin: 'img/baseUI/worn.png', x: 2, y: 2 })
/**
 * Reaches 4 beyond the cell on each side: a card of 146 by 172 gets a mark of 154 by 180. Gaps
 * between cells therefore have to stay above 8, or the marks of neighbours could meet; titles,
 * with a gap of 6, have just one chosen at a time.
 */
const chosen = (size: Size) =>
  image({ name: 'selectBox', skin: 'img/Guild/main_mask.png', x: -4, y: -4, width: size.width + 8, height: size.height + 8 })
/**
 * Used both for the cell and for the mark around it, so they cannot drift apart.
 */
const card = { width: 146, height: 172 }
/** Something to choose, four across. */
const choice = <const R extends string>(runtime: R, pictures: readonly LayoutNode[]) =>
  row({ ...card, runtime }, [
    ...pictures,
    words('', { name: 'labName', x: 6, y: 132, width: 134, align: 'center', fontSize: 22, color: ink.dark }),
    worn,
    chosen(card),
  ])
/**
 * Four cards fill the width exactly: 4 * 146 + 3 * 14 = 626. Each page spreads this first and then
 * adds `var`, `y` and `height`; the titles also override `x`, `width`, `repeatX` and `spaceY` to
 * stand in a single column.
 */
const choices = { x: 32, width: 626, repeatX: 4, spaceX: 14, spaceY: 12, vScrollBarSkin: ' ', selectEnable: true, elasticEnabled: true }
/**
 * Width and height of the square frame in a cell.
 */
const SIDE = 108
/**
 * Its middle is at 28 + 45 = 73 and 25 + 45 = 70, the same as that of `frame`; move both or the
 * head leaves its frame.
 */
const face = image({ name: 'imgHead', x: 28, y: 25, width: 90, height: 90 })
/**
 * Listed after `face`, so it is drawn over the head's edge. For heads and figures the picture set
 * here is a plain surround, while in the list of frames it is the very thing to choose.
 */
const frame = image({ name: 'imgFrame', skin: 'icon/headbox30001.png', x: 19, y: 16, width: SIDE, height: SIDE })

/** What is chosen, how to get it, and until when the player has it. */
const about = <const N extends string, const G extends string, const T extends string, const C extends readonly LayoutNode[]>(
  name: N,
  get: G,
  time: T,
  pictures: C,
) =>
  row(
    { x: 32, y: 138, width: 626, height: 196 },
    [
      ...pictures,
      words('', { var: name, x: 200, y: 26, width: 400, fontSize: 30, color: ink.dark }),
      words('解锁方式:', { x: 200, y: 82 }),
      words('', { var: get, x: 314, y: 82, width: 290, color: ink.dark }),
      words('剩余时间:', { x: 200, y: 126 }),
      words('', { var: time, x: 314, y: 126, width: 290, color: ink.enough }),
    ],
    1,
  )
/**
 * Each page covers the whole popup and comes after the tabs. `mouseThrough` lets taps on its empty
 * parts reach them; without it the pages would block the tabs.
 */
const page = { width: 690, height: 1033, mouseThrough: true }
/**
 * Stands at the same place on every page, below the lists, which end at 878.
 */
const wear = <const V extends string>(name: V) => goldButton('穿戴', { var: name, x: 345, y: 930 })
/**
 * Shared by the row and its mark, as `card` is for the other cells.
 */
const title = { width: 622, height: 140 }

/**
 * The four pages lie on one another, one for each tab in the same order, so only one should be
 * visible at a time. Each list ends at 878, inside the background that ends at 886: 346 + 532, 550
 * + 328 and 136 + 742. In the preview the head and its frame share the middle 100, 98. The figure,
 * scaled to 0.77, is 154 wide and so centred on 345; it ends at 257 + 231 = 488, above `avatarGet`
 * at 502. `btnAvatarHero` and `btnAvatarSkin` occupy the same spot and need to take turns.
 */
export const PersonalDecorateUI = popup('更换装饰', { width: 690, height: 1033 }, [
  image({ skin: 'img/baseUI/bg5.png', x: 22, y: 126, width: 646, height: 760 }),
  tab({ var: 'tabType', x: 33, y: 70 }, [
    wordTab(0, '头像', 156),
    wordTab(1, '头像框', 156),
    wordTab(2, '冒险形象', 156),
    wordTab(3, '称号', 156),
  ]),
  box({ ...page, var: 'boxHead' }, [
    about('headName', 'headGet', 'headTime', [
      image({ var: 'imgHead', x: 41, y: 39, width: 118, height: 118 }),
      image({ skin: 'icon/headbox30001.png', x: 30, y: 28, width: 140, height: 140 }),
    ]),
    list({ ...choices, var: 'listHead', y: 346, height: 532 }, choice('play/personal/HeadCell', [face, frame])),
    wear('btnHead'),
  ]),
  box({ ...page, var: 'boxFrame' }, [
    about('frameName', 'frameGet', 'frameTime', [image({ var: 'imgFrame', x: 30, y: 28, width: 140, height: 140 })]),
    list({ ...choices, var: 'listFrame', y: 346, height: 532 }, choice('play/personal/FrameCell', [frame])),
    wear('btnFrame'),
  ]),
  box({ ...page, var: 'boxAvatar' }, [
    stage({ x: 32, y: 134, width: 626, height: 404 }),
    // the highest figure ends below the tabs
    box({ var: 'boxModel', x: 268, y: 257, width: 200, height: 300, scaleX: 0.77, scaleY: 0.77 }),
    box({ var: 'boxAttr', x: 452, y: 146, width: 194, height: 112 }, [
      image({ skin: 'img/baseUI/bg3.png', width: 194, height: 112 }),
      words('皮肤属性', { y: 10, width: 194, align: 'center', fontSize: 22, color: ink.accent }),
      list(
        { var: 'avatarAttr', x: 18, y: 40, width: 160, repeatX: 1 },
        box({ width: 160, height: 28, runtime: 'play/common/AttrCell2' }, [
          words('', { name: 'labAttr', width: 160, fontSize: 22, color: ink.dark }),
        ]),
      ),
    ]),
    label({ ...outlined, var: 'avatarGet', x: 32, y: 502, width: 626, align: 'center', fontSize: 24 }),
    blueButton('英雄形象', { var: 'btnAvatarHero', x: 120, y: 178, width: 156, height: 64, labelSize: 26 }),
    blueButton('皮肤形象', { var: 'btnAvatarSkin', x: 120, y: 178, width: 156, height: 64, labelSize: 26 }),
    list({ ...choices, var: 'listAvatar', y: 550, height: 328 }, choice('play/personal/AvatarCell', [face, frame])),
    wear('btnAvatar'),
  ]),
  box({ ...page, var: 'boxTitle' }, [
    list(
      { ...choices, var: 'listTitle', x: 34, y: 136, width: 622, height: 742, repeatX: 1, spaceY: 6 },
      row({ ...title, runtime: 'play/personal/TitleCell' }, [
        image({ name: 'imgTitle', x: 20, y: 14 }),
        words('', { name: 'labGet', x: 16, y: 100, width: 280, align: 'center', fontSize: 22 }),
        attributeLines({ name: 'listAttr', x: 316, y: 16, width: 290 }),
        words('', { name: 'cdTimeLab', x: 330, y: 100, width: 272, align: 'right', fontSize: 22, color: ink.enough }),
        worn,
        chosen(title),
      ]),
    ),
    wear('btnTitle'),
  ]),
  closeButton(),
])
