/*
 * Shows what can drop, on one page for bosses and one for idle fights, chosen by two tabs. Both
 * pages build their rows from the same drop cell, so a change to it shows in both. The boss page
 * puts chapter bars before and after its drops within one scrolling panel, while the idle page
 * sets the current stage above a list of others.
 */
import { box, image, list, panel, tab } from '../../engine'
import { closeButton, icon, ink, popup, title, words, wordTab } from '../pieces'

/** What a stage drops, in a row that scrolls sideways. */
const drops = box({ width: 600, height: 160, runtime: 'play/adventure/AdvDropCell' }, [
  image({ skin: 'img/baseUI/bg3.png', width: 600, height: 154 }),
  words('', { name: 'labDesc', x: 20, y: 10, fontSize: 26, color: ink.dark }),
  list({ name: 'listRwd', x: 16, y: 46, width: 568, height: 100, repeatY: 1, spaceX: 10, hScrollBarSkin: ' ' }, icon(100)),
])
/**
 * The arrow is anchored at its middle, so it can be turned or flipped without leaving its place.
 * It stands inside the area of boxLock, from 400 to 600, so only one of the two should be visible.
 */
const chapter = box({ width: 600, height: 72, runtime: 'play/adventure/AdvDropBarCell' }, [
  image({ name: 'imgBar', skin: 'img/baseUI/tabFlat.png', stateNum: 2, width: 600, height: 64 }),
  title('', { name: 'labChapter', x: 24, width: 360, height: 60, fontSize: 32, align: 'left' }),
  image({ name: 'imgArrow', skin: 'img/baseUI/arrow_3.png', x: 560, y: 31, anchorX: 0.5, anchorY: 0.5, width: 44, height: 28 }),
  box({ name: 'boxLock', x: 400, width: 200, height: 64 }, [
    image({ skin: 'img/baseUI/suo1.png', x: 10, y: 10, width: 40, height: 43 }),
    words('暂未开启', { x: 60, height: 60, valign: 'middle', fontSize: 26, color: ink.light }),
  ]),
])
/**
 * Shared by the three lists in the boss panel. It sets no y or height, so their stacking is not
 * decided in this layout.
 */
const rows = { x: 0, width: 600, repeatX: 1 }
/**
 * The background and both pages use this one rectangle, which keeps them aligned. The panel inside
 * leaves 10 at each side and 12 above and below: 10 + 600 + 10 and 12 + 616 + 12.
 */
const field = { x: 30, y: 148, width: 620, height: 640 }

/**
 * The two pages cover each other and neither starts hidden, so whatever answers the tab must show
 * one and hide the other.
 */
export const AdvDropUI = popup('掉落信息', { width: 680, height: 834 }, [
  tab({ var: 'tabType', x: 40, y: 88, space: 8, selectedIndex: 0, runtime: 'uiScript/CheckTab' }, [
    wordTab(0, 'BOSS掉落', 180),
    wordTab(1, '挂机掉落', 180),
  ]),
  image({ skin: 'img/baseUI/bg5.png', ...field }),
  box({ var: 'boxBoss', ...field }, [
    panel({ var: 'panelBoss', x: 10, y: 12, width: 600, height: 616, vScrollBarSkin: ' ' }, [
      list({ var: 'listBossBar0', ...rows }, chapter),
      list({ var: 'listBossRwd', ...rows }, drops),
      list({ var: 'listBossBar1', ...rows }, chapter),
    ]),
  ]),
  box({ var: 'boxHang', ...field }, [
    words('当前关卡', { x: 22, y: 14, fontSize: 26, color: ink.accent }),
    list({ var: 'listCurHang', x: 22, y: 52, width: 576, height: 110, repeatY: 1, spaceX: 10, hScrollBarSkin: ' ' }, icon(110)),
    list({ var: 'listPreHang', x: 10, y: 182, width: 600, height: 446, repeatX: 1, vScrollBarSkin: ' ' }, drops),
  ]),
  closeButton(),
])
