/*
 * Lays out a screen with one column of trials over a scaled background. The list is tied to the
 * top and bottom, so a taller stage shows more trials instead of larger ones.
 */
import { box, image, list, view } from '../../engine'
import { icon, ink, outlined, pageTitle, posterLock, words } from '../pieces'

/** A trial on its picture, with what it pays. */
const trial = box({ width: 708, height: 252, runtime: 'play/liLian/LiLianCell' }, [
  image({ name: 'imgBg', skin: 'img/lilian/tab0.png', bottom: 0 }),
  list({ name: 'listRwd', x: 24, y: 140, width: 380, height: 100, repeatY: 1, spaceX: 8, hScrollBarSkin: ' ' }, icon(100)),
  words('', { ...outlined, name: 'labDesc', x: 24, y: 96, width: 420, fontSize: 24, color: ink.light }),
  posterLock,
  image({ name: 'imgDot', skin: 'img/baseUI/dian0.png', x: 676, y: 4 }),
])

/**
 * The column is centred (21 + 708 + 21 = 750), and a trial starts every 297, 252 for itself and 45
 * for the gap.
 */
export const LiLianUI = view({ width: 750, top: 0, bottom: 0, centerX: 0 }, [
  image({ skin: 'common/lilian1.jpg', runtime: 'uiScript/BgScaleImage' }),
  pageTitle('冒险之门', 375),
  list({ var: 'listCell', x: 21, width: 708, top: 190, bottom: 140, repeatX: 1, spaceY: 45, vScrollBarSkin: ' ' }, trial),
])
