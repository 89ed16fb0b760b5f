/*
 * Builds a page that lists cross-server modes one to a row, each a poster with its opening hours,
 * rewards, lock and red dot. The list is tied to both the top and the bottom of the page, so its
 * height follows the screen.
 */
import { image, list, box } from '../../engine'
import { icon, outlined, page, pageTitle, pictureButton, posterLock, words } from '../pieces'

/** A mode on its poster, with what it pays. */
const mode = box({ width: 708, height: 380, runtime: 'play/crossSrc/view/KuaFu1Cell' }, [
  image({ name: 'imgBg', skin: 'img/crossSrc/mode1.png' }),
  words('每周六0点-周日23点开启', { ...outlined, name: 'labDesc', x: 32, y: 98, width: 420 }),
  list({ name: 'listRwd', x: 28, y: 256, width: 400, height: 100, repeatY: 1, spaceX: 10, hScrollBarSkin: ' ' }, icon(100)),
  posterLock,
  image({ name: 'imgDot', skin: 'img/baseUI/dian0.png', x: 676, y: 4 }),
])

/**
 * Posters are 380 high with 58 between them, so a new one starts every 438.
 */
export const KuaFu1UI = page([
  pageTitle('跨服战场', 375),
  pictureButton('img/crossSrc/group.png', { var: 'btnKuaFu', x: 58, y: 150 }),
  list({ var: 'listCell', x: 21, width: 708, top: 270, bottom: 140, repeatX: 1, spaceY: 58, vScrollBarSkin: ' ' }, mode),
])
