/*
 * Builds two popups about the guard of a stronghold, one to plunder it and one to challenge it.
 * Both spread the same guard pieces, so a change to those shows in both, and code can use the same
 * vars for the model, the name and the power.
 */
import { box, image, label } from '../../engine'
import { closeButton, goldButton, ink, popup, rewards, scrollTitle, words } from '../pieces'
import { defenders } from './pieces'

/** The guard of a stronghold before his land, and those who fight beside him. */
const guard = [
  image({ skin: 'common/hs_bg3.png', x: 40, y: 84, width: 600, height: 309 }),
  box({ var: 'boxModel', x: 240, y: 100, width: 200, height: 262 }),
  words('', { var: 'heroName', y: 406, width: 680, align: 'center', fontSize: 28, color: ink.accent }),
  image({ skin: 'img/baseUI/Icon_7.png', x: 190, y: 446, width: 300 }),
  label({ var: 'labCP', x: 330, y: 446, height: 48, valign: 'middle', fontSize: 32, font: 'cp_num', runtime: 'uiScript/BMLabel' }),
  image({ skin: 'img/baseUI/bg5.png', x: 40, y: 508, width: 600, height: 204 }),
  words('敌方阵容', { y: 522, width: 680, align: 'center', fontSize: 26, color: ink.accent }),
  defenders({ x: 40, y: 564 }),
] as const

/**
 * The shared part ends at 508 + 204 = 712, so what belongs to plundering, its rewards and button,
 * starts below that.
 */
export const HappySpace2UI = popup('', { width: 680, height: 1050 }, [
  scrollTitle('掠夺', 'titleName'),
  ...guard,
  words('掠夺奖励', { y: 730, width: 680, align: 'center', fontSize: 26, color: ink.accent }),
  rewards('listRwd', { x: 50, y: 774, width: 580 }),
  goldButton('掠夺', { var: 'btnFight', x: 340, y: 954 }),
  closeButton(),
])

/**
 * Without a list of rewards the button moves up to 762 and the popup is 160 lower in height. The
 * button keeps the var btnFight, though its caption differs.
 */
export const HappySpace3UI = popup('挑战', { width: 680, height: 890 }, [
  ...guard,
  goldButton('进入', { var: 'btnFight', x: 340, y: 762 }),
  words('挑战成功后，可获得此地寻宝', { y: 808, width: 680, align: 'center', fontSize: 22 }),
  closeButton(),
])
