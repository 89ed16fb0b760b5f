/** Popups about the team's health. */
import { box, html, image, list } from '../../engine'
import { closeButton, goldButton, ink, pictureButton, popup, scrollTitle, words } from '../pieces'
import { member } from './pieces'

/**
 * Four heroes stand in a row, 4 * 140 + 3 * 10 = 590 of 600. `member` sizes the portrait from the
 * height of the cell: 160 - 40 = 120, which leaves 10 on either side of a cell 140 wide.
 * `boxBuyIconCtn` comes after the strip behind the count, so the icon covers the strip's left end.
 */
export const PalaceLifeUI = popup('女娲石', { width: 700, height: 780 }, [
  words('消耗一颗女娲石，回复下列英雄的全部生命和复活所有已阵亡的英雄，且下场战斗所有英雄攻击力增加30%', {
    x: 50,
    y: 72,
    width: 540,
    wordWrap: true,
    leading: 6,
    fontSize: 22,
  }),
  pictureButton('img/baseUI/Q_mark.png', { var: 'tipBtn', x: 628, y: 104 }),
  image({ skin: 'img/baseUI/bg5.png', x: 30, y: 144, width: 640, height: 478 }),
  list(
    { var: 'list', x: 55, y: 154, width: 600, height: 458, repeatX: 4, spaceX: 10, spaceY: 10, vScrollBarSkin: ' ', elasticEnabled: true },
    member('play/palace/view/PalaceLifeCell', { width: 140, height: 160 }),
  ),
  image({ skin: 'img/baseUI/di_num.png', x: 62, y: 654, width: 190, height: 46 }),
  box({ var: 'boxBuyIconCtn', x: 56, y: 650, width: 54, height: 54 }),
  words('0', { var: 'leftTimes', x: 118, y: 654, width: 90, height: 46, valign: 'middle', fontSize: 28, color: ink.dark }),
  pictureButton('img/baseUI/strip_1.png', { var: 'btnBuy', x: 252, y: 677 }),
  goldButton('使用', { var: 'clickToUse', x: 480, y: 680 }),
  closeButton(),
])

/**
 * Picture, caption and text each have a `var`, so they can be changed while the popup keeps its
 * layout. `typeImage` is anchored at its middle on 365, half of 730, and stays centred whatever
 * the width of its picture.
 */
export const PalaceCureUI = popup('', { width: 730, height: 980 }, [
  scrollTitle('灵泉', 'tileName'),
  image({ var: 'typeImage', skin: 'img/Palace/cure.png', x: 365, y: 78, anchorX: 0.5 }),
  words('灵泉', { var: 'downTitleName', y: 344, width: 730, align: 'center', fontSize: 28, color: ink.accent }),
  html({ var: 'htmlText', x: 50, y: 388, width: 630, fontSize: 22, leading: 8, align: 'center', color: '#804015' }),
  image({ skin: 'img/baseUI/bg5.png', x: 28, y: 478, width: 674, height: 348 }),
  list(
    { var: 'list', x: 50, y: 486, width: 640, height: 332, repeatX: 4, spaceX: 10, spaceY: 10, vScrollBarSkin: ' ', elasticEnabled: true },
    member('play/palace/view/PalaceHeroCell', { width: 150, height: 170 }),
  ),
  goldButton('使用', { var: 'btnFuHuo', x: 365, y: 880 }),
  closeButton(),
])

/**
 * Five cells of 130 fill the 650 of the list, so there is no gap to set. PalaceHeroCell also
 * serves the healing popup, where a cell is 150 by 170 instead of 130 by 145, so that class must
 * not count on one size.
 */
export const PalaceHeroUI = popup('参与英雄列表', { width: 700, height: 850 }, [
  image({ skin: 'img/baseUI/bg5.png', x: 20, y: 72, width: 660, height: 656 }),
  list(
    { var: 'listHero', x: 25, y: 82, width: 650, height: 636, repeatX: 5, vScrollBarSkin: ' ', elasticEnabled: true },
    member('play/palace/view/PalaceHeroCell', { width: 130, height: 145 }),
  ),
  words('雇佣的英雄只能在此玩法中使用，副本重置后将清空所有清空雇佣英雄', { x: 30, y: 746, width: 640, align: 'center', fontSize: 20 }),
  closeButton(),
])
