/*
 * Lays out the totem dungeon in two layers of the same size: a panel with the boss, its traits and
 * the list of levels, and a battle layer that starts hidden. The lower half of the panel hangs on
 * the BOSS height, so paper and list move together when it changes.
 */
import { box, image, label, list, view } from '../../engine'
import { attempts, blueButton, closeButton, goldButton, icon, ink, outlined, row, words } from '../pieces'

const WIDTH = 690,
  HEIGHT = 140
/** From the top down to the levels. */
const BOSS = 560
/**
 * Sweep and fight share this place at the right end of the row (x 598), so a level should show one
 * of them at a time.
 */
const action = { x: WIDTH - 92, y: 74, width: 156, height: 68, labelSize: 28 }

/**
 * WIDTH sizes both the row and the list that holds it, and the lock and buttons are measured back
 * from it, so they keep to the right edge if it changes.
 */
const level = row({ width: WIDTH, height: HEIGHT, runtime: 'play/totemFB/TotemFBLevelCell' }, [
  words('', { name: 'labLevel', x: 14, y: 22, width: 96, align: 'center', fontSize: 44, color: ink.accent }),
  image({ skin: 'img/baseUI/CP.png', x: 12, y: 86, width: 30, height: 30 }),
  words('', { name: 'labCP', x: 44, y: 88, fontSize: 22, color: ink.dark }),
  image({ name: 'imgFirst', skin: 'img/tongtianta/common.png', x: -2, y: -4 }),
  list({ name: 'listRwd', x: 132, y: 12, width: 300, height: 92, repeatY: 1, spaceX: 8, hScrollBarSkin: ' ' }, icon(90)),
  words('', { name: 'labNeed', x: 132, y: 107, fontSize: 20, color: ink.accent }),
  image({ name: 'imgLock', skin: 'img/baseUI/suo1.png', x: WIDTH - 124, y: 36 }),
  blueButton('扫荡', { ...action, name: 'btnSweep' }),
  goldButton('挑战', { ...action, name: 'btnBattle' }),
])

/**
 * The gold color comes after the spread, otherwise the one in outlined would win.
 */
const caption = (text: string, y: number) => label({ ...outlined, text, x: 30, y, fontSize: 26, color: '#ffd973' })

/**
 * The paper starts at 560 and the list 26 lower, at 586. The list ends 220 above the bottom and
 * the paper 138, which leaves a band for the attempts line at 160. The cover in the battle layer
 * ignores the mouse.
 */
export const TotemFBDetailUI = view({ width: 750, top: 0, bottom: 0, centerX: 0 }, [
  image({ var: 'imgBg', skin: 'common/battle_bg1.jpg', runtime: 'uiScript/BgScaleImage' }),
  box({ var: 'panel', width: 750, top: 0, bottom: 0 }, [
    image({ var: 'imgBoss', skin: 'icon/totemBoss1.png', x: 318, y: 130, width: 420, height: 420 }),
    image({ var: 'imgCamp', skin: 'icon/camp1.png', x: 24, y: 130, width: 72, height: 72 }),
    image({ var: 'imgName', skin: 'icon/totemName1.png', x: 100, y: 130 }),
    caption('属性克制', 226),
    label({ ...outlined, var: 'buffDesc', x: 30, y: 264, width: 300, fontSize: 24, leading: 8, wordWrap: true }),
    caption('BOSS特点', 354),
    list({ var: 'bossSkill', x: 30, y: 394, width: 380, height: 84, repeatY: 1, spaceX: 4, hScrollBarSkin: ' ' }, skill()),
    image({ skin: 'img/baseUI/paper_6.png', x: 6, width: 738, top: BOSS, bottom: 138 }),
    list(
      {
        var: 'listLevel',
        x: 30,
        width: WIDTH,
        top: BOSS + 26,
        bottom: 220,
        repeatX: 1,
        spaceY: 6,
        vScrollBarSkin: ' ',
        elasticEnabled: true,
      },
      level,
    ),
    attempts('leftTimes', '剩余挑战次数:', { x: 224, bottom: 160 }, 'btnBuy'),
    closeButton({ x: 706, y: 148 }),
  ]),
  box({ var: 'battle', width: 750, top: 0, bottom: 0, visible: false }, [
    box({ var: 'platform', width: 750, top: 0, bottom: 0 }),
    image({ skin: 'img/baseUI/gai_die.png', x: 215, y: 152, width: 320, height: 46, mouseEnabled: false }),
    label({ ...outlined, var: 'buffDesc1', x: 215, y: 152, width: 320, height: 44, align: 'center', valign: 'middle', fontSize: 24 }),
  ]),
])

/**
 * Must stay a function declaration: the view above calls it while the module loads, which works
 * because declarations are hoisted. An arrow function in a const here would throw.
 */
function skill() {
  return box({ width: 84, height: 84, runtime: 'play/skill/SkillCell1' }, [box({ name: 'boxCtn', width: 84, height: 84 })])
}
