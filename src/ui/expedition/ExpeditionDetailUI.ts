/*
 * Builds the popup for one expedition level: who holds it, the power and line-up of the enemy, the
 * rewards and the button to fight. The caption passed to the popup is empty because labTitle
 * receives the title.
 */
import { box, image, label, list, script } from '../../engine'
import { closeButton, goldButton, heroHealth, ink, pictureButton, popup, scrollTitle, words } from '../pieces'

/**
 * The health parts are spread into the cell itself, so its script finds them as direct children by
 * name.
 */
const enemy = box({ width: 118, height: 146, runtime: 'play/expedition/ExpeditionEnemyCell' }, [
  ...heroHealth(110, { x: 4, cover: 'imgMask' }),
  script('uiScript/ScaleClick'),
])

/**
 * Five enemies of 118 with gaps of 2 take 598 pixels and end at 644, inside the background that
 * ends at 658. Two rewards take 280 and run from 206 to 486, centred on 346 like the button; with
 * one reward the list would look shifted to the left.
 */
export const ExpeditionDetailUI = popup('', { width: 692, height: 752 }, [
  scrollTitle('', 'labTitle'),
  box({ var: 'boxHead', x: 48, y: 78, width: 112, height: 112 }),
  words('', { var: 'labName', x: 184, y: 88, width: 340, fontSize: 30, color: ink.dark }),
  image({ skin: 'img/baseUI/Icon_7.png', x: 180, y: 138, width: 270 }),
  label({ var: 'labCP', x: 300, y: 138, height: 48, valign: 'middle', fontSize: 32, font: 'cp_num', runtime: 'uiScript/BMLabel' }),
  pictureButton('img/Expedition/video.png', { var: 'btnVideo', x: 606, y: 134 }),
  words('敌方阵容', { x: 48, y: 208, fontSize: 26, color: ink.accent }),
  image({ skin: 'img/baseUI/bg5.png', x: 34, y: 244, width: 624, height: 170 }),
  list({ var: 'listHero', x: 46, y: 258, repeatX: 5, spaceX: 2 }, enemy),
  words('奖励', { x: 48, y: 430, fontSize: 26, color: ink.accent }),
  image({ skin: 'img/baseUI/bg5.png', x: 34, y: 466, width: 624, height: 146 }),
  list(
    { var: 'listRwd', x: 206, y: 480, repeatX: 2, spaceX: 40 },
    box({ width: 120, height: 120, runtime: 'play/common/grid/GridCell' }, [box({ name: 'boxCtn', width: 120, height: 120 })]),
  ),
  goldButton('战斗', { var: 'btnBattle', x: 346, y: 662 }),
  closeButton(),
])
