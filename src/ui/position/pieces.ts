import { box, image, type LayoutNode, script, tab } from '../../engine'
import { closeButton, goldButton, lineUp, lineUpAction, popup, wordTab } from '../pieces'

/** A hero to choose from, below a tick while it stands in the line-up. */
export const choice = box({ width: 132, height: 132, runtime: 'play/position/PositionCell' }, [
  script('uiScript/ScaleClick'),
  box({ name: 'boxCtn', x: 6, y: 6, width: 120, height: 120 }),
  image({ name: 'imgMask', skin: 'img/baseUI/mask.png', x: 6, y: 6, width: 120, height: 120 }, [
    image({ skin: 'img/baseUI/gou.png', x: 28, y: 30 }),
  ]),
])

/**
 * The line-up for a fight that begins from here.
 * @param cell that of a hero to choose from
 */
export const beforeFight = <const H extends LayoutNode>(cell: H) =>
  popup('布阵', { width: 750, height: 1130 }, [
    ...lineUp(cell),
    tab({ x: 48, y: 508, selectedIndex: 0, mouseEnabled: false }, [wordTab(0, '队伍')]),
    goldButton('战斗', { var: 'btnBattle', ...lineUpAction }),
    closeButton({ right: 4, top: -16 }),
  ])
