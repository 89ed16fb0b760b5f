import { box, image, list, type Props } from '../../engine'

/** Rewards in the middle of a row, those of a first clear with their tag. */
export const rewardCells = <const V extends string>(name: V, place: Props) =>
  list(
    { height: 124, repeatY: 1, hScrollBarSkin: ' ', ...place, var: name, runtime: 'uiScript/CenterList' },
    box({ width: 140, height: 124, runtime: 'play/tower/TowerRwdCell' }, [
      box({ name: 'boxCtn', x: 10, y: 2, width: 120, height: 120 }),
      image({ name: 'first', skin: 'img/tongtianta/common.png', x: 4, y: 0 }),
    ]),
  )
