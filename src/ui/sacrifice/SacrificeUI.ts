/*
 * Puts the sacrifice view together from four tabs on a cord, the paper, and four pages numbered 0
 * to 3 that share one rectangle. None of the pages starts hidden here.
 */
import { label, tab } from '../../engine'
import { emptyNote, hanging, page, pictureButton, sheet } from '../pieces'
import { backPage } from './backPage'
import { fragPage } from './fragPage'
import { heroPage } from './heroPage'
import { mergePage } from './mergePage'

/**
 * Later children are drawn over earlier ones, so the cord comes before the tabs and the two
 * buttons come after the pages.
 */
export const SacrificeUI = page([
  // the cord on which the tabs hang
  label({ x: 698, y: 250, width: 5, height: 584, bgColor: '#b97a26' }),
  tab({ var: 'tabType', x: 666, y: 200, runtime: 'uiScript/CheckTab' }, [
    hanging(0, 'img/herocut/merge.png', 'imgDot0'),
    hanging(1, 'img/herocut/sacrifice.png'),
    hanging(2, 'img/herocut/frags.png'),
    hanging(3, 'img/herocut/back.png'),
  ]),
  sheet,
  heroPage,
  fragPage,
  mergePage,
  backPage,
  pictureButton('img/baseUI/Q_mark.png', { var: 'btnTip', x: 612, y: 158 }),
  pictureButton('img/baseUI/tab_shop.png', { var: 'btnShop', x: 600, y: 232 }),
  emptyNote('没有可以展示的英雄', { centerX: -40, bottom: 430 }),
])
