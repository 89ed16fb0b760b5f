import { box, image, type LayoutNode, list, view } from '../../engine'
import { blueButton, goldButton, ink, pictureButton, title, words } from '../pieces'

const effects = <const V extends string>(field: V, y = 0) => box({ var: field, y, width: 750, height: 100, mouseEnabled: false })

/** What every result has: the panel from 96 down with the effects of both ends, what was fought, and the way to its statistics. */
export const resultHead = <const H extends string>(caption: string, btnHurt: H) =>
  [
    effects('boxWin4'),
    image({ skin: 'common/bg_ViFa.png', top: 96, bottom: 0, width: 750 }),
    effects('boxWin2'),
    effects('boxWin3'),
    effects('boxWin1'),
    effects('boxFail', 96),
    title(caption, { y: 186, width: 750, height: 44, fontSize: 32 }),
    pictureButton('img/baseUI/Hurt.png', { var: btnHurt, x: 690, y: 190 }),
  ] as const

/** How a fight against another player ended: whatever tells of both stands from 240 to 430, below it what the fight has brought. A `DuelResultMan` drives it. */
export const duelResult = <const C extends readonly LayoutNode[]>(mode: string, child: C) =>
  view({ width: 750, height: 700, centerX: 0, centerY: 0 }, [
    ...resultHead(`当前战斗：${mode}`, 'btnHurt'),
    ...child,
    list(
      { var: 'prizeList', y: 440, width: 750, height: 128, repeatY: 1, hScrollBarSkin: ' ', runtime: 'uiScript/CenterList' },
      box({ width: 150, height: 128, runtime: 'play/common/grid/GridCell' }, [
        box({ name: 'boxCtn', x: 25, width: 100, height: 100 }),
        words('', { name: 'labName', y: 102, width: 150, align: 'center', fontSize: 20, color: ink.light }),
      ]),
    ),
    blueButton('返回', { var: 'btnCancel', x: 220, y: 618 }),
    goldButton('确定', { var: 'btnSure', x: 530, y: 618 }),
    words('10秒后关闭', { var: 'labCD', bottom: 10, width: 750, align: 'center', fontSize: 22, color: ink.light }),
  ] as const)
