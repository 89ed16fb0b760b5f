/*
 * Lays out the result of a won fight: effects around a painted ground, three conditions with their
 * stars, the rewards, and buttons to go back or to confirm.
 */
import { box, html, image, list, view } from '../../engine'
import { blueButton, goldButton, ink, pictureButton, title, words } from '../pieces'

/**
 * The four layers share one place, and their order in the view decides the depth: boxWin4 goes
 * behind the ground, the others over it, boxWin1 on top.
 */
const effects = <const V extends string>(field: V) => box({ var: field, width: 750, height: 150, mouseEnabled: false })
/**
 * Rows are 50 apart, at y 240, 290 and 340. boxEff has no size and sits on the star's middle, so
 * an effect put at its origin is centred there.
 */
const challenge = <const N extends 0 | 1 | 2>(n: N) =>
  box({ var: `battleChal${n}`, x: 165, y: 240 + n * 50, width: 420, height: 46 }, [
    image({ skin: 'img/baseUI/bg_time1.png', width: 420, height: 46 }),
    html({ name: 'desc', x: 24, y: 9, width: 330, fontSize: 24, color: ink.light }),
    image({ name: 'star', skin: 'img/Destiny/star1.png', x: 388, y: 23, anchorX: 0.5, anchorY: 0.5 }),
    box({ name: 'boxEff', x: 388, y: 23, width: 0, height: 0 }),
  ])

/**
 * The closing text is a fixed sample; nothing here counts down.
 */
export const DestinyVictoryUI = view({ width: 750, height: 728, centerX: 0, centerY: 0 }, [
  effects('boxWin4'),
  image({ skin: 'common/bg_ViFa.png', top: 96, bottom: 0, width: 750 }),
  effects('boxWin2'),
  effects('boxWin3'),
  effects('boxWin1'),
  title('当场战斗:山海经', { var: 'labTitle', y: 186, width: 750, height: 44, fontSize: 32 }),
  pictureButton('img/baseUI/Hurt.png', { var: 'btnStatis', x: 690, y: 208 }),
  challenge(0),
  challenge(1),
  challenge(2),
  list(
    { var: 'listRwd', y: 404, width: 750, height: 164, repeatY: 1, hScrollBarSkin: ' ', runtime: 'uiScript/CenterList' },
    box({ width: 150, height: 164, runtime: 'play/common/grid/GridCell' }, [
      box({ name: 'boxCtn', x: 15, width: 120, height: 120 }),
      words('', { name: 'labName', y: 126, width: 150, align: 'center', fontSize: 22, color: ink.light }),
    ]),
  ),
  blueButton('返回', { var: 'btnReturn', x: 230, bottom: 56 }),
  goldButton('确定', { var: 'btnSure', x: 520, bottom: 56 }),
  words('10秒后关闭', { var: 'labCD', bottom: 18, width: 750, align: 'center', fontSize: 22, color: ink.light }),
])
