/*
 * Lays out the popup for sending heroes on a task. The player filters heroes by camp in the upper
 * list; the chosen ones appear in a single row below, above the conditions they have to meet. Each
 * list repeats one cell template, whose parts carry a `name` because they occur once per cell,
 * while parts that occur once in the popup carry a `var`.
 */
import { box, image, label, list, script } from '../../engine'
import { blueButton, camps, closeButton, emptyNote, goldButton, ink, outlined, popup, words } from '../pieces'

/**
 * Mask, tick and busy label all lie over the portrait and start visible, so the cell has to hide
 * those that don't apply. The tick is centred: (132 - 52) / 2 = 40 and (132 - 46) / 2 = 43.
 */
const hero = box({ width: 132, height: 132, runtime: 'play/rewardTask/RewardTaskHeroCell' }, [
  box({ name: 'boxCtn', x: 8, y: 8, width: 116, height: 116 }),
  image({ name: 'imgMask', skin: 'img/baseUI/mask.png', x: 8, y: 8, width: 116, height: 116 }),
  image({ name: 'okTag', skin: 'img/baseUI/gou.png', x: 40, y: 43, width: 52, height: 46 }),
  label({ ...outlined, name: 'ingLab', text: '任务中', x: 8, y: 50, width: 116, align: 'center', fontSize: 26 }),
])
/**
 * The frame and the portrait box share one 116 square, the frame beneath.
 */
const chosen = box({ width: 124, height: 116, runtime: 'play/rewardTask/RewardTaskDisHeroCell' }, [
  image({ name: 'backImg', skin: 'img/grid/bg_qua0.png', x: 4, width: 116, height: 116 }),
  box({ name: 'boxCtn', x: 4, width: 116, height: 116 }),
  script('uiScript/ScaleClick'),
])
/**
 * Camp picture and star text share one square, so a condition can show either.
 */
const condition = box({ width: 70, height: 60, runtime: 'play/rewardTask/RewardTaskDisCampCell' }, [
  image({ name: 'imgCamp', x: 7, width: 56, height: 56 }),
  label({ ...outlined, name: 'starLab', x: 7, y: 2, width: 56, height: 56, align: 'center', valign: 'middle', fontSize: 26 }),
])

/**
 * Five cells of 132 fill the hero list's width of 660, so it sets no `spaceX`.
 */
export const RewardTaskDispatchUI = popup('英雄派遣', { width: 720, height: 936 }, [
  camps('listCamp', 720, 80),
  image({ skin: 'img/baseUI/bg5.png', x: 28, y: 178, width: 664, height: 300 }),
  list({ var: 'listHero', x: 30, y: 186, width: 660, height: 284, repeatX: 5, spaceY: 4, vScrollBarSkin: ' ' }, hero),
  emptyNote('这个阵营还没有英雄', { x: 130, y: 186 }),
  image({ skin: 'img/baseUI/bg3.png', x: 28, y: 488, width: 664, height: 310 }),
  words('耗时:', { x: 60, y: 508, fontSize: 26 }),
  words('', { var: 'cdTimeLab', x: 128, y: 508, fontSize: 26, color: ink.dark }),
  words('消耗:', { x: 430, y: 508, fontSize: 26 }),
  box({ var: 'm2MoneyBox', x: 496, y: 502, width: 180, height: 40, runtime: 'play/common/cell/MoneyCell' }, [
    box({ name: 'moneyType', width: 40, height: 40 }),
    words('', { name: 'moneyValue', x: 44, height: 40, valign: 'middle', fontSize: 26, color: ink.dark }),
  ]),
  list({ var: 'sendHeroList', x: 40, y: 560, width: 640, height: 116, repeatY: 1, runtime: 'uiScript/CenterList' }, chosen),
  words('达成条件：', { var: 'heroOkLab', x: 60, y: 718, fontSize: 28 }),
  list({ var: 'sendCampList', x: 210, y: 704, width: 440, height: 60, repeatY: 1, runtime: 'uiScript/CenterList' }, condition),
  blueButton('一键派遣', { var: 'btnOneKey', x: 220, y: 850 }),
  goldButton('派出', { var: 'btnSend', x: 500, y: 850 }),
  closeButton(),
])
