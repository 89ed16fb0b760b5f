/*
 * Lays out a health bar with a name above it, a reward chest with a count, two boxes without
 * content that mark places, and four hidden chests. The layer itself takes no mouse input.
 */
import { box, image, view } from '../../engine'
import { outlined, words } from '../pieces'

/**
 * Name, frame and both fillings are placed from this, so they move together. The frame is 5 px
 * larger on each side: 410 by 32.
 */
const BAR = { x: 170, y: 152, width: 400, height: 22 }
/**
 * All four start hidden on the same spot, so they need places of their own before they can be told
 * apart.
 */
const useImage = <const N extends 1 | 2 | 3 | 4>(n: N) =>
  image({ var: `useImage${n}`, skin: 'img/baseUI/chest_4.png', x: 40, y: 900, width: 78, height: 69, visible: false })

/** Stands over the fight against the world boss. */
export const WorldBossBattleUI = view({ width: 750, height: 1334, mouseEnabled: false }, [
  words('第一关', { ...outlined, var: 'nameLab', x: BAR.x, y: BAR.y - 40, width: BAR.width, align: 'center', fontSize: 28 }),
  image({ skin: 'img/baseUI/Progress4bg.png', x: BAR.x - 5, y: BAR.y - 5, width: BAR.width + 10, height: BAR.height + 10 }),
  image({ var: 'hpPro1', skin: 'img/baseUI/Progress4.png', ...BAR, alpha: 0.5, runtime: 'uiScript/ProgBar' }),
  image({ var: 'hpPro', skin: 'img/baseUI/Progress4.png', ...BAR, runtime: 'uiScript/ProgBar' }),
  image({ var: 'rwdImage', skin: 'img/WorldBoss/box.png', x: 600, y: 108, width: 90, height: 80 }),
  words('0', { ...outlined, var: 'numLab', x: 600, y: 184, width: 90, align: 'center', fontSize: 26 }),
  box({ var: 'createLoc', x: 516, y: 600 }),
  box({ var: 'randomRect', x: 330, y: 470, width: 200, height: 132 }),
  useImage(1),
  useImage(2),
  useImage(3),
  useImage(4),
])
