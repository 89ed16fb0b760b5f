import { box, image, type LayoutNode, list, tab } from '../../engine'
import { blueButton, closeButton, goldButton, iconTap, ink, popup, row, wordTab, words } from '../pieces'

export const aidButton = { x: 500, y: 66, width: 156, height: 64, labelSize: 26 }

/** A hero with his power, and what can be done about him. */
export const aidRow = <const R extends string>(runtime: R, child: readonly LayoutNode[]) =>
  row({ width: 596, height: 132, runtime }, [
    box({ name: 'boxCtn', x: 14, y: 14, width: 104, height: 104 }, [iconTap]),
    image({ name: 'imgJob', x: 132, y: 16, width: 34, height: 34 }),
    words('', { name: 'labName', x: 172, y: 20, fontSize: 26, color: ink.dark }),
    words('战力', { x: 134, y: 56, fontSize: 22 }),
    words('', { name: 'labCP', x: 186, y: 56, fontSize: 22, color: ink.accent }),
    ...child,
  ])

const heroes = <const V extends string, const C extends LayoutNode>(name: V, cell: C) =>
  list({ var: name, x: 42, y: 148, width: 596, height: 556, repeatX: 1, spaceY: 6, vScrollBarSkin: ' ', elasticEnabled: true }, cell)

/**
 * Friends' heroes to be hired, and the player's own to be lent.
 * @param path of the cells: 'play/endless/Endless'
 * @param hired stands in the place of the button on a hero who is hired
 * @param notes below the two lists
 */
export const aidPopup = <const P extends string, const M extends readonly LayoutNode[], const O extends readonly LayoutNode[]>(
  path: P,
  hired: LayoutNode,
  notes: { me: M; own: O },
) =>
  popup('好友助阵', { width: 680, height: 830 }, [
    tab({ var: 'tabType', x: 36, y: 78, space: 6, runtime: 'uiScript/CheckTab' }, [
      wordTab(0, '支援我的', 160),
      wordTab(1, '我的支援', 160, 'dotMyAid'),
    ]),
    image({ skin: 'img/baseUI/bg5.png', x: 30, y: 138, width: 620, height: 576 }),
    image({ var: 'noAnythingBox', skin: 'common/none.png', x: 210, y: 270, visible: false }),
    box({ var: 'boxAidMe', width: 680, height: 830, mouseThrough: true }, [
      words('暂无可雇佣英雄，快去叫好友派遣英雄吧', { var: 'labNone', y: 516, width: 680, align: 'center', visible: false }),
      heroes(
        'listAidMe',
        aidRow(`${path}AidMeCell`, [
          words('来自好友:', { x: 134, y: 88, fontSize: 22 }),
          words('', { name: 'labFriend', x: 238, y: 88, fontSize: 22, color: ink.dark }),
          words('战力超出范围', { name: 'labOverflow', x: 422, y: 54, width: 156, align: 'center', color: '#c22a1c' }),
          hired,
          goldButton('选择', { ...aidButton, name: 'btnSelect' }),
        ]),
      ),
      ...notes.me,
    ]),
    box({ var: 'boxMyAid', width: 680, height: 830, mouseThrough: true }, [
      heroes(
        'listMyAid',
        aidRow(`${path}MyAidCell`, [
          blueButton('已派遣', { ...aidButton, name: 'btnSent', disabled: true }),
          goldButton('选择', { ...aidButton, name: 'btnSelect' }),
        ]),
      ),
      ...notes.own,
    ]),
    closeButton(),
  ])

/** What stands on a hired hero. */
export const onHired = (name: string, caption: string, disabled = false) => blueButton(caption, { ...aidButton, name, disabled })

/** A line below the lists. */
export const noteLine = (sentence: string) => words(sentence, { y: 730, width: 680, align: 'center', fontSize: 22 })
