import { image, type LayoutNode, list, tab } from '../../engine'
import { closeButton, popup, wordTab } from '../pieces'

/** A popup with a tab for each quality of souls; the list is as high as the popup lets it be. */
export const soulTabs = <const H extends LayoutNode, const C extends readonly LayoutNode[]>(
  caption: string,
  across: number,
  cell: H,
  foot: number,
  child: C,
) =>
  popup(caption, { width: 690, height: 900 }, [
    tab({ var: 'tabType', x: 36, y: 90, space: 6, selectedIndex: 0, runtime: 'uiScript/CheckTab' }, [
      wordTab(0, '黄级'),
      wordTab(1, '玄级'),
      wordTab(2, '地级'),
      wordTab(3, '天级'),
    ]),
    image({ skin: 'img/baseUI/bg5.png', x: 28, y: 150, width: 634, height: 700 - foot }),
    list(
      { var: 'listCell', x: 40, y: 162, width: 610, height: 676 - foot, repeatX: across, spaceX: 8, spaceY: 8, vScrollBarSkin: ' ' },
      cell,
    ),
    ...child,
    closeButton(),
  ] as const)
