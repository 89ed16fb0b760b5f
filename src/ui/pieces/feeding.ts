/** Popups in which something grows by eating others; a `FeedMan` drives them. */
import { box, checkBox, image, type LayoutNode, list, script } from '../../engine'
import { blueButton, closeButton, goldButton } from './buttons'
import { comparison, sides } from './parts'
import { popup } from './screens'
import { ink, words } from './text'

const morsel = box({ width: 112, height: 112, runtime: 'play/common/FeedCell' }, [
  box({ name: 'boxCtn', width: 112, height: 112 }),
  checkBox({ name: 'cbSelect', skin: 'img/baseUI/radio1.png', stateNum: 2, right: 2, top: 2, mouseEnabled: false }),
  script('uiScript/ScaleClick'),
])

/** What there is to eat: five in a row, two rows in sight, under a caption. It is 276 high. */
export const food = <const V extends string>(name: V, caption: string, y: number) =>
  box({ y, width: 690, height: 276 }, [
    words(caption, { x: 36, color: ink.accent }),
    image({ skin: 'img/baseUI/bg5.png', x: 28, y: 32, width: 634, height: 240 }),
    list(
      { var: name, x: 48, y: 36, width: 594, height: 232, repeatX: 5, spaceX: 8, spaceY: 8, vScrollBarSkin: ' ', elasticEnabled: true },
      morsel,
    ),
  ])

/** Where the papers begin on which it stands before and afterwards; the finished one has a paper in the middle. */
export const FEEDING_TOP = 176

/**
 * Its name and level, with a bar that runs ahead with each choice. `height` is that of the papers; below them lies the food, among the children
 * like what stands on the papers. `full` shows in place of it all at the highest level, `more` always.
 */
export const feeding = <
  const C extends readonly LayoutNode[],
  const F extends readonly LayoutNode[],
  const M extends readonly LayoutNode[] = [],
>(
  caption: string,
  headings: readonly [now: string, next: string],
  sure: string,
  { papers, height }: { papers: number; height: number },
  child: C,
  full: F,
  more?: M,
) =>
  popup(caption, { width: 690, height }, [
    box({ var: 'boxCtn', x: 40, y: 52, width: 108, height: 108 }),
    words('', { var: 'labName', x: 170, y: 54, fontSize: 28, color: ink.dark }),
    words('', { var: 'labLevel', x: 170, y: 92, color: ink.accent }),
    image({ skin: 'img/baseUI/Progress4bg.png', x: 170, y: 130, width: 470 }),
    image({ var: 'progBar', skin: 'img/baseUI/Progress4.png', x: 175, y: 135, width: 460, runtime: 'uiScript/ProgBar' }),
    words('', { var: 'labProg', x: 440, y: 92, width: 200, align: 'right', color: ink.dark }),
    box({ var: 'boxMain', width: 690, height }, [
      ...comparison(headings, { y: FEEDING_TOP, height: papers }),
      ...child,
      blueButton('取消放入', { var: 'btnCancel', x: 140, y: height - 80, width: 180, labelSize: 28 }),
      blueButton('一键放入', { var: 'btnQuick', x: 345, y: height - 80, width: 180, labelSize: 28 }),
      goldButton(sure, { var: 'btnSure', x: 550, y: height - 80, width: 180 }),
    ] as const),
    box({ var: 'boxMaxLv', width: 690, height: FEEDING_TOP + papers + 130 }, [
      image({ skin: 'img/baseUI/bg3.png', x: 197, y: FEEDING_TOP, width: sides.width, height: papers }),
      words('已满级', { y: FEEDING_TOP + papers + 40, width: 690, align: 'center', fontSize: 36, color: ink.accent }),
      ...full,
    ] as const),
    ...((more ?? []) as M),
    closeButton(),
  ] as const)
