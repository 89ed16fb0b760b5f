/*
 * Lays out a 650 x 300 popup for picking something to put into a chat message. Three tabs stand at
 * the right, and two lists lie over each other at the left: one of props, five to a row, and one
 * of faces, eight to a row. Neither list is hidden here, so the code that follows the tab has to
 * show one at a time.
 */
import { box, button, image, list, script, tab, view } from '../../engine'

/**
 * Names, pictures and places all count from 0: choice(2) is item2 with link2.png at y 196.
 */
const choice = (index: number) => button({ name: `item${index}`, skin: `img/chat/link${index}.png`, stateNum: 2, y: index * 98 })

export const ChatLinkUI = view({ width: 650, height: 300 }, [
  image({ skin: 'img/baseUI/tips_1.png', width: 650, height: 300, mouseEnabled: true }),
  tab({ var: 'tabType', x: 580, y: 4, selectedIndex: 0 }, [choice(0), choice(1), choice(2)]),
  list(
    { var: 'propList', x: 14, y: 14, width: 560, height: 272, repeatX: 5, spaceX: 6, spaceY: 6, vScrollBarSkin: ' ' },
    box({ width: 106, height: 106, runtime: 'play/chat/ChatGridCell' }, [
      box({ name: 'grid', width: 106, height: 106, runtime: 'play/common/grid/GridCell' }, [
        box({ name: 'boxCtn', width: 106, height: 106, mouseEnabled: false }),
      ]),
    ]),
  ),
  list(
    { var: 'imgList', x: 20, y: 20, width: 552, height: 260, repeatX: 8, spaceX: 29, spaceY: 28, vScrollBarSkin: ' ' },
    box({ width: 40, height: 40, runtime: 'play/chat/ChatFaceCell' }, [
      image({ name: 'imgFace', width: 40, height: 40 }),
      script('uiScript/ScaleClick'),
    ]),
  ),
])
