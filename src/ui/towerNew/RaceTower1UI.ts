/*
 * Lays out one tower as a vertical list of floors, each with a horizontal list of its enemies, a
 * level sign and a battle button. Above the list stand the ways out, the remaining sweeps and the
 * name. Cells are templates: their parts have names that repeat in each row, while parts that
 * exist once have a var. Texts that depend on the floor start empty.
 */
import { box, image, label, list, view } from '../../engine'
import { blueButton, closeButton, ink, outlined, pictureButton, redDot, title } from '../pieces'
import { sweepsLeft, towerName } from './pieces'

/** Enemies stand so far apart. */
const STEP = 142

/**
 * Parts are drawn from back to front: the base, then the figure's box, then the level strip with
 * its icon and number. The box ends at 42 + 160 = 202, which is 22 below the top of the base, so a
 * figure stands on it and not above it.
 */
const enemy = box({ width: STEP, height: 236, runtime: 'play/towerNew/RaceTowerRoleCell' }, [
  image({ name: 'effectImg', skin: 'img/RaceTower/ta.png', x: 1, y: 180, width: 140, height: 52 }),
  box({ name: 'effectBox', x: 11, y: 42, width: 120, height: 160 }),
  image({ name: 'backLevel', skin: 'img/baseUI/di_num.png', x: 22, y: 4, width: 98, height: 32 }),
  image({ name: 'iconImage', skin: 'img/baseUI/camp_hero1.png', x: 16, y: 2 }),
  label({ ...outlined, name: 'levelTxt', x: 50, y: 4, width: 68, height: 32, align: 'center', valign: 'middle', fontSize: 22 }),
])

/**
 * The enemy list is 710 wide, exactly 5 * 142, so five enemies fill it and more have to scroll.
 * The dark cover comes after the enemies but before the sign and buttons, so a blocked floor is
 * dimmed while its level stays readable. Move the cover to the end and it would hide them too.
 */
const floor = box({ width: 750, height: 362, runtime: 'play/towerNew/RaceTowerInfoCell' }, [
  image({ name: 'backImage', skin: 'common/rt_1.jpg', width: 750, height: 362 }),
  list({ name: 'roleList', x: 20, y: 66, width: 710, height: 236, repeatY: 1, hScrollBarSkin: ' ', runtime: 'uiScript/CenterList' }, enemy),
  box({ name: 'blockImage', width: 750, height: 362 }, [
    image({ skin: 'img/baseUI/black.png', width: 750, height: 362, alpha: 0.55 }),
    image({ name: 'blockMark', skin: 'img/RaceTower/fengzi.png', x: 290, y: 108 }),
  ]),
  image({ name: 'levelContent', skin: 'img/RaceTower/tadi.png', x: 240, y: 6 }, [
    title('', { name: 'levelTxt', width: 270, height: 62, fontSize: 32 }),
  ]),
  blueButton('', { name: 'battleBtn', x: 375, y: 318 }, [
    image({ name: 'imgM1', skin: 'img/baseUI/yb.png', x: 14, y: 12, width: 44, height: 40 }),
    label({ name: 'labM1', width: 200, height: 68, align: 'center', valign: 'middle', fontSize: 30, color: ink.blue, bold: true }),
  ]),
  pictureButton('img/RaceTower/btn.png', { name: 'levelInfo', x: 40, y: 38 }),
])

/** The ways out of the screen, in a row. */
const way = <const V extends string, const D extends string = ''>(btn: V, picture: string, x: number, dot = '' as D) =>
  pictureButton(`img/baseUI/${picture}.png`, { var: btn, x, y: 232 }, [redDot(dot, { right: -2, top: -4 })])

/**
 * The list starts at 286 and leaves the strip above it to the ways, which stand 100 apart. Only
 * the reward way names a dot; the others pass the empty default.
 */
export const RaceTower1UI = view({ width: 750, top: 0, bottom: 0, centerX: 0 }, [
  image({ var: 'backImage', skin: 'common/bg_ta.jpg', runtime: 'uiScript/BgScaleImage' }),
  list({ var: 'list', width: 750, top: 286, bottom: 0, repeatX: 1, vScrollBarSkin: ' ', elasticEnabled: true }, floor),
  // the guide points here: it covers nothing
  box({ var: 'guidBox', x: 275, width: 200, height: 76, mouseEnabled: false }),
  way('btnRwd', 'tab_reward', 65, 'dotRwd'),
  way('btnRank', 'tab_rank', 165),
  way('btnTips', 'Q_mark', 265),
  sweepsLeft('剩余扫荡次数：', { x: 430, y: 208 }),
  towerName(),
  closeButton({ x: 706, y: 148 }),
])
