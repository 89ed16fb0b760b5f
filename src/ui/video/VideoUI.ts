/*
 * Lays out the window of recorded fights: tabs beside and above, filters, and a scrolling list of
 * fight cards. The card's picture of the fight comes from the shared builder, and only the strip
 * of actions and counts below it is made here. Several parts share a place or float over the list,
 * so the driving code has to choose which are visible. What floats is added after the list, since
 * later parts are drawn on top.
 */
import { box, checkBox, image, label, list, tab, view } from '../../engine'
import { blueButton, emptyNote, hanging, ink, pictureButton, scroll, scrollTitle, words, wordTab } from '../pieces'
import { fightCard } from './pieces'

/** The paper; the tabs hang beside it. */
const PAPER = 660

/**
 * The anchors of 0 make x and y the upper left corner, unlike the other picture buttons here,
 * which are placed by their middle. Only the admire button gets a dot; for the rest the spread of
 * an empty array adds no child.
 */
const action = (name: string, picture: number, x: number) =>
  pictureButton(`img/Video/btn_${picture}.png`, { name, x, y: 346, anchorX: 0, anchorY: 0 }, [
    ...(name === 'btnAdmired' ? [image({ name: 'admireDot', skin: 'img/baseUI/dian0.png', x: 36, y: -6 })] : []),
  ])
/**
 * The rank boxes of both sides reach down to 332 + 32 = 364, so the captions near the edges start
 * at 374 or lower. The buttons may start at 346 because they stand between those boxes, from 194
 * on in steps of 60. The shares and likes follow at 446.
 */
const card = fightCard('play/video/VideoCell', 420, [
  action('btnCollect', 3, 194),
  action('btnDataShow', 5, 254),
  action('btnShare', 1, 314),
  action('btnAdmired', 4, 374),
  words('播放', { x: 20, y: 376, fontSize: 20 }),
  words('', { name: 'playNumLabel', x: 64, y: 374, fontSize: 22, color: ink.dark }),
  words('分享', { x: 446, y: 376, fontSize: 20 }),
  words('', { name: 'shareLabel', x: 490, y: 374, fontSize: 22, color: ink.dark }),
  words('点赞', { x: 534, y: 376, fontSize: 20 }),
  words('', { name: 'admiredLabel', x: 578, y: 374, fontSize: 22, color: ink.dark }),
])

/**
 * The view is 80 wider than the paper to make room for the hanging tabs, which start 4 inside its
 * edge so that no gap shows. The fight tabs and the like count overlap near the upper left and are
 * alternatives. The choice list opens at 194, right under its button's end at 138 + 52 = 190, and
 * holds three lines of 56 in 170. The share box has no position here, so it needs one before it is
 * shown.
 */
export const VideoUI = view({ width: 740, height: 1060, centerX: 0, centerY: 0 }, [
  tab({ var: 'tabType', x: PAPER - 4, y: 130, selectedIndex: 0, runtime: 'uiScript/CheckTab' }, [
    hanging(0, 'img/Video/tab0.png'),
    hanging(1, 'img/Video/tab1.png', 'dotOwn'),
    hanging(2, 'img/Video/tab2.png'),
  ]),
  box({ width: PAPER, height: 1060 }, [...scroll, scrollTitle('录像')]),
  tab({ var: 'jiFenTab', x: 20, y: 70, space: 6, selectedIndex: 0 }, [
    wordTab(0, '演武场'),
    wordTab(1, '三界争霸'),
    wordTab(2, '切磋'),
    wordTab(3, '天梯争霸'),
  ]),
  box({ var: 'likeContent', x: 34, y: 80, width: 200, height: 40 }, [
    words('点赞数：', { height: 40, valign: 'middle', fontSize: 26 }),
    words('3', { var: 'likeNum', x: 110, height: 40, valign: 'middle', fontSize: 30, color: ink.accent }),
  ]),
  image({ skin: 'img/baseUI/bg5.png', x: 12, y: 130, width: 636, height: 886 }),
  checkBox({
    var: 'cbLevelCs',
    skin: 'img/baseUI/radio1.png',
    stateNum: 2,
    x: 26,
    y: 140,
    label: '筛选临近等级',
    labelSize: 24,
    labelPadding: '8',
  }),
  list({ var: 'listContent', x: 20, y: 198, width: 620, height: 810, spaceY: 7, vScrollBarSkin: ' ', elasticEnabled: true }, card),
  emptyNote('这里还没有录像', { x: 100, y: 440 }),
  box({ var: 'selectContent', x: 440, y: 138, width: 200, height: 52 }, [
    blueButton('', { var: 'btnTypeChoose', x: 100, y: 26, width: 200, height: 52 }, [
      words('最新', { var: 'labType', width: 170, height: 48, align: 'center', valign: 'middle', color: ink.blue }),
      label({ text: '▾', x: 160, width: 24, height: 46, valign: 'middle', fontSize: 26, color: ink.blue }),
    ]),
  ]),
  box({ var: 'choseType', x: 440, y: 194, width: 200, height: 186 }, [
    image({ skin: 'img/baseUI/tips_1.png', width: 200, height: 186 }),
    list(
      { var: 'listType', x: 10, y: 8, width: 180, height: 170, selectEnable: true },
      box({ width: 180, height: 56, runtime: 'play/video/VideoChooseCell' }, [
        words('', { name: 'labName', x: 18, height: 56, valign: 'middle', color: ink.light }),
        box({ name: 'selectBox', x: 138, y: 10 }, [image({ skin: 'img/baseUI/gou.png', width: 32, height: 28 })]),
      ]),
    ),
  ]),
  box({ var: 'shareViewContent', width: 300, height: 172 }, [
    image({ skin: 'img/baseUI/tips_1.png', width: 300, height: 168 }),
    blueButton('分享到世界频道', { var: 'btnShareToWorld', x: 150, y: 46, width: 270, height: 66, labelSize: 26 }),
    blueButton('分享到仙盟频道', { var: 'btnShareToGang', x: 150, y: 122, width: 270, height: 66, labelSize: 26 }),
  ]),
  pictureButton('img/baseUI/close.png', { var: 'BtnClose', x: PAPER - 8, y: 14 }),
])
