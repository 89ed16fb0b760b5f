/*
 * Shows another player's head, name, points, power and heroes, with a button to challenge them.
 * The texts start blank and each has its own var, while the heroes come from a list of cells.
 */
import { box, image, label, list } from '../../engine'
import { closeButton, goldButton, ink, popup, words } from '../pieces'

/**
 * Five heroes of 112 and four gaps of 10 fill the list's 600. A lineup with more than five would
 * not fit in its single row.
 */
export const ArenaDataUI = popup('个人信息', { width: 690, height: 500 }, [
  box({ var: 'playerHeadBox', x: 44, y: 92, width: 110, height: 110 }),
  words('', { var: 'playerName', x: 178, y: 94, width: 320, fontSize: 30, color: ink.dark }),
  words('演武场积分:', { x: 178, y: 138 }),
  words('', { var: 'arenaPointsLab', x: 318, y: 135, fontSize: 28, color: ink.accent }),
  image({ skin: 'img/baseUI/cp_1.png', x: 174, y: 168, width: 40, height: 40 }),
  label({ var: 'zhanLiLab', x: 222, y: 168, height: 40, valign: 'middle', fontSize: 32, font: 'cp_num', runtime: 'uiScript/BMLabel' }),
  image({ skin: 'img/baseUI/bg3.png', x: 30, y: 222, width: 630, height: 140 }),
  list(
    { var: 'heroList', x: 45, y: 236, width: 600, height: 112, repeatY: 1, spaceX: 10, runtime: 'uiScript/CenterList' },
    box({ width: 112, height: 112, runtime: 'play/hero/HeroObserveCell' }, [box({ name: 'boxCtn', width: 112, height: 112 })]),
  ),
  goldButton('挑战', { var: 'btnFight', x: 345, y: 416 }),
  closeButton(),
])
