/*
 * Lays out the popup for one tower floor: its facts, a way to the recordings, the rewards and a
 * single place for the main button. Values start empty and are reached through their var names.
 */
import { box, image, label } from '../../engine'
import { blueButton, closeButton, goldButton, ink, pictureButton, popup, words } from '../pieces'
import { rewardCells } from './pieces'

/**
 * Three facts take 96 to 96 + 3 * 44 = 228, just above the reward panel at 240; a fourth would run
 * into it.
 */
const LINE = 44
/** What there is to know of the floor: caption and value. */
const fact = <const V extends string>(caption: string, name: V, i: number) =>
  box({ x: 50, y: 96 + i * LINE, width: 420, height: LINE }, [
    words(caption, { fontSize: 26 }),
    words('', { var: name, x: 130, fontSize: 26, color: ink.dark }),
  ])

/**
 * The fight and sweep buttons share the spot 340, 524, half of the popup's 680. Whoever drives the
 * popup has to hide one of them, or the sweep button, drawn later, covers the other.
 */
export const TowerDetailUI = popup('关卡信息', { width: 680, height: 608 }, [
  fact('推荐战力:', 'recCP', 0),
  fact('最快通关:', 'labFast', 1),
  fact('最低战力:', 'labLow', 2),
  pictureButton('img/baseUI/tab_video.png', { var: 'btnTowerVedio', x: 590, y: 146 }),
  image({ skin: 'img/baseUI/bg5.png', x: 40, y: 240, width: 600, height: 206 }),
  words('挑战奖励', { y: 254, width: 680, align: 'center', fontSize: 26, color: ink.accent }),
  rewardCells('listRwd', { x: 56, y: 304, width: 568 }),
  words('挑战成功可以进行扫荡', { var: 'notice', y: 456, width: 680, align: 'center', fontSize: 22 }),
  goldButton('挑战', { var: 'btnBattle', x: 340, y: 524 }),
  blueButton('', { var: 'btnSweep', x: 340, y: 524 }, [
    image({ var: 'imgM1', skin: 'img/baseUI/yb.png', x: 14, y: 12, width: 44, height: 40 }),
    label({ var: 'labSweep', width: 200, height: 68, align: 'center', valign: 'middle', fontSize: 30, color: ink.blue, bold: true }),
  ]),
  closeButton(),
])
