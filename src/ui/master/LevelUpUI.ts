/*
 * Builds the level-up popup on the shared celebration frame: the old and the new level with an
 * arrow between, then the rewards, then a list of features.
 */
import { box, image, label, list } from '../../engine'
import { celebration, ink, rewards, words } from '../pieces'

/**
 * The frame picture and imgFun have the same size and place, so the icon lies over its frame.
 * labState has no x, unlike the other texts.
 */
const feature = box({ width: 465, height: 102, runtime: 'play/master/LevelUpCell' }, [
  image({ skin: 'img/baseUI/bg3.png', x: 40, y: 4, width: 425, height: 94 }),
  image({ skin: 'img/LevelUp/LevelUp2.png', width: 102, height: 102 }),
  image({ name: 'imgFun', width: 102, height: 102, runtime: 'uiScript/AutoImage' }),
  words('', { name: 'labName', x: 118, y: 14, fontSize: 26, bold: true, color: ink.dark }),
  words('', { name: 'labState', y: 15, bold: true }),
  words('', { name: 'labDesc', x: 118, y: 54 }),
])
/**
 * Spread first into each label, so a label's own values would win.
 */
const level = { y: 76, fontSize: 34, bold: true } as const

/**
 * listFun shows two features at once: 2 * 102 + 15 = 219, its height.
 */
export const LevelUpUI = celebration('common/Title_4.png', 525, [
  label({ ...level, x: 186, text: '主角等级:', color: ink.light }),
  label({ ...level, var: 'labCur', x: 356, width: 70, align: 'center', color: ink.light }),
  image({ skin: 'img/baseUI/arrow_3.png', x: 434, y: 80, width: 52, height: 33 }),
  label({ ...level, var: 'labNext', x: 492, width: 70, align: 'center', color: '#9be36a' }),
  rewards('listRwd', { centerX: 0, y: 140 }, 'uiScript/EffectShowList', { mouseEnabled: false }),
  list(
    { var: 'listFun', x: 142, y: 284, width: 465, height: 219, spaceY: 15, vScrollBarSkin: ' ', runtime: 'uiScript/CenterList' },
    feature,
  ),
])
