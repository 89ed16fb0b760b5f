import { box, image, type LayoutNode, list, view } from '../../engine'
import { blueButton, closeHint, gap, goldButton, ink, pictureButton, title, words } from '../pieces'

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
  view({ width: 750, height: 712, centerX: 0, centerY: 0 }, [
    ...resultHead(`当场战斗:${mode}`, 'btnHurt'),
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
    words('10秒后关闭', { var: 'labCD', bottom: 18, width: 750, align: 'center', fontSize: 22, color: ink.light }),
  ] as const)

const lineOf = (color: string) => ({ height: 50, valign: 'middle', fontSize: 28, color }) as const

/** A gain in the middle of a result: 获得金币: and how much. */
export const gain = <const V extends string>(name: V, caption: string, y: number) =>
  box({ var: name, y, width: 750, height: 50, mouseEnabled: false, runtime: 'play/common/cell/MoneyCell' }, [
    box({ name: 'midBox', centerX: 0, height: 50 }, [
      words(caption, lineOf(ink.light)),
      gap,
      box({ name: 'moneyType', width: 50, height: 50 }),
      gap,
      words('+', lineOf('#8fe06a')),
      words('', { ...lineOf('#8fe06a'), name: 'moneyValue' }),
    ]),
  ])

/** What a boss has lost in a fight, and what that has brought: coins, below them from 366 on other gains. A `DamageResultMan` drives it. */
export const damageResult = <const C extends readonly LayoutNode[]>(mode: string, height: number, child: C) =>
  view({ width: 750, height, centerX: 0, centerY: 0 }, [
    ...resultHead(`当场战斗:${mode}`, 'btnHurt'),
    words('总伤害:', { ...lineOf(ink.light), x: 150, y: 246, width: 210, align: 'right' }),
    words('', { ...lineOf('#ffe28a'), var: 'hurtNumLab', x: 372, y: 246, width: 260, fontSize: 36 }),
    gain('m0Box', '获得金币:', 312),
    ...child,
    closeHint,
  ] as const)
