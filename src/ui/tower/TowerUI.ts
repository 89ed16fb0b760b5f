/*
 * Lays out the tower screen: a scrolling tower, the three best climbers above it, and the ways to
 * other screens at the edges. The tower is two lists in exactly the same place, the lower one with
 * the pictures and the tap area, the upper one with locks, buttons and sweep prices. They match
 * only while both hold equally many rows and scroll to the same position, which the code that
 * drives the view has to ensure.
 */
import { box, image, label, list, script, view } from '../../engine'
import { closeButton, contestWay, goldButton, ink, outlined, pageTitle, ways, words } from '../pieces'
import { sweepsLeft } from '../towerNew/pieces'

/** A floor is so high; its picture and its state stand in two lists over each other. */
const FLOOR = 142
/**
 * Spread into both lists, so that a change of place or scrolling reaches the two together; setting
 * it on one alone would shift states off their floors.
 */
const towerList = { width: 750, top: 330, bottom: 120, repeatX: 1, vScrollBarSkin: ' ', elasticEnabled: false }

/**
 * The parts are centred on 375: the tap area is 190 + 370 / 2 and the mask 176 + 398 / 2. The mask
 * ends at 574, where the first-clear reward begins. The roof starts 42 above its row and so
 * reaches into the space over it.
 */
const art = box({ width: 750, height: FLOOR, runtime: 'play/tower/TowerCell' }, [
  image({ name: 'top', skin: 'img/tongtianta/roof.png', y: -42 }),
  box({ name: 'body', width: 750, height: FLOOR }, [
    image({ skin: 'img/tongtianta/floor.png' }),
    label({ ...outlined, name: 'tier', y: 6, width: 750, align: 'center', fontSize: 26 }),
    box({ name: 'clickArea', x: 190, width: 370, height: FLOOR }),
    image({ name: 'chose', skin: 'img/Sanctuary/mask.png', x: 176, y: 40, width: 398, height: 102 }),
    box({ name: 'firstRwd', x: 574, y: 44, width: 72, height: 84 }, [
      box({ name: 'firstCtn', width: 72, height: 72 }),
      image({ skin: 'img/tongtianta/common.png', x: -6, y: -8 }),
    ]),
  ]),
])

/**
 * The price is this style moved by x 22, which puts its middle at 397 and clears the coin that
 * ends at 342. It shares the line with the sweep text, so just one of the two can be readable at a
 * time.
 */
const onWindow = { ...outlined, y: 66, width: 750, align: 'center', fontSize: 30 } as const
/**
 * The mouse is off for the whole row, so taps pass to the picture list beneath; the enter button
 * here is only a picture of one. The boxes for passed and not passed fill the same area and are
 * meant as alternatives.
 */
const state = box({ width: 750, height: FLOOR, mouseEnabled: false, runtime: 'play/tower/TowerCell1' }, [
  box({ name: 'body', width: 750, height: FLOOR }, [
    box({ name: 'notPass', width: 750, height: FLOOR }, [
      image({ name: 'lock', skin: 'img/baseUI/suo1.png', x: 349, y: 58, width: 52, height: 56 }),
      goldButton('点击进入', { name: 'enter', x: 375, y: 88, width: 190, height: 66, labelSize: 30 }),
    ]),
    box({ name: 'pass', width: 750, height: FLOOR }, [
      image({ name: 'imgPass', skin: 'img/baseUI/gou.png', x: 343, y: 60 }),
      box({ name: 'sweep', width: 750, height: FLOOR }, [
        image({ skin: 'img/baseUI/gai_die.png', x: 290, y: 60, width: 170, height: 52 }),
        label({ ...onWindow, name: 'leftTimes', text: '可扫荡' }),
        image({ name: 'imgM1', skin: 'img/baseUI/yb.png', x: 300, y: 66, width: 42, height: 38 }),
        label({ ...onWindow, name: 'labM1', x: 22 }),
      ]),
    ]),
  ]),
])

/**
 * Columns start at 14, 210 and 406, and the last ends at 602, inside the panel's 616. Medal
 * pictures count from 1, so index 0 takes Medal_1.
 */
const climber = <const I extends 0 | 1 | 2>(i: I) =>
  box({ var: `rank${i}`, x: 14 + i * 196, y: 50, width: 196, height: 60 }, [
    image({ skin: `img/baseUI/Medal_${i + 1}.png`, width: 50, height: 56 }),
    words('', { name: 'labName', x: 54, fontSize: 22, color: ink.dark }),
    words('', { name: 'labTier', x: 54, y: 30, fontSize: 22 }),
  ])

/**
 * Order decides what covers what: the states lie over the pictures, and the pointer over both. The
 * panel ends at 186 + 120 = 306, above the lists' top of 330, and the sweeps at the lower edge fit
 * into the 120 that the lists leave free. The pointer gets an x but no y, so this layout ties it
 * to no floor.
 */
export const TowerUI = view({ width: 750, top: 0, bottom: 0, centerX: 0 }, [
  image({ var: 'imgBg', skin: 'common/bg_ta.jpg', runtime: 'uiScript/BgScaleImage' }),
  box({ var: 'towerCtn', width: 750, top: 0, bottom: 0 }, [
    image({ var: 'boxBase', skin: 'img/tongtianta/ta_base.png', bottom: 0 }),
    list({ var: 'listTower', ...towerList }, art),
    list({ var: 'listTower1', ...towerList }, state),
    box({ var: 'curPointer', x: 60, width: 104, height: 122 }, [
      image({ skin: 'img/tongtianta/di_tou.png' }),
      box({ var: 'boxHead', x: 14, y: 14, width: 76, height: 76 }),
      script('uiScript/ScaleClick'),
    ]),
  ]),
  image({ skin: 'img/baseUI/bg3.png', x: 20, y: 186, width: 616, height: 120 }),
  box({ x: 20, y: 186, width: 616, height: 120 }, [
    words('排行榜', { x: 16, y: 12, fontSize: 26, color: ink.accent }),
    words('点击查看详情', { var: 'btnDetail', x: 446, y: 14, width: 156, fontSize: 24, underline: true, color: ink.accent }),
    climber(0),
    climber(1),
    climber(2),
  ]),
  ways({ btnTips: 'rules', btnRwd: ['rewards', 'dotRwd'], btnRank: 'ranking' }, { x: 656, y: 200 }),
  contestWay('btnActTower', 1002, { x: 698, y: 536, visible: false }),
  sweepsLeft('剩余挑战次数：', { x: 235, bottom: 30 }),
  pageTitle('玲珑塔', 375),
  closeButton({ x: 706, y: 148 }),
])
