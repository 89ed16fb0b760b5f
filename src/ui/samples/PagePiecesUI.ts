import { box, image, list, tab } from '../../engine'
import { attempts, blueButton, emptyNote, offer, page, pageTitle, sheet, timeLeft, ways, wordTab } from '../frames'

/** A shop: a page with its name, its ways out, tabs and cards. */
export const PagePiecesUI = page([
  sheet,
  pageTitle('商店'),
  ways({ btnTips: 'rules', btnRwd: ['rewards', 'dotRwd'], btnRank: 'ranking', btnShop: 'shop', btnRecord: 'records', btnVideo: 'videos' }),
  box({ x: 21, width: 628, top: 119, bottom: 153 }, [
    tab({ var: 'tabType', x: 20, y: 56, space: 8, selectedIndex: 1, runtime: 'uiScript/CheckTab' }, [
      wordTab(0, '秘境', 140),
      wordTab(1, '演武', 140),
      wordTab(2, '仙盟', 140),
      wordTab(3, '寻宝', 140, 'dot3'),
    ]),
    image({ skin: 'img/baseUI/bg5.png', x: 8, width: 612, top: 116, bottom: 96 }),
    list({ var: 'listGoods', x: 16, y: 126, repeatX: 3, spaceX: 7, spaceY: 8 }, offer()),
    emptyNote('还没有兑换记录', { x: 84, y: 440 }),
    timeLeft('refreshTimeLab', '免费刷新:', { var: 'refreshTime', x: 44, bottom: 50 }),
    attempts('refreshTimesLab', '刷新次数:', { x: 36, bottom: 0 }, 'btnMore'),
    blueButton('免费刷新(1/3)', { var: 'btnFreeRefresh', x: 500, bottom: 10, width: 230, labelSize: 28 }),
  ]),
])
