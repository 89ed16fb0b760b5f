/*
 * Lays out the screen on which a player picks one of five totems. One builder makes them all and
 * puts the type into the box's var and the picture's path, while the inner names repeat, so a
 * child has to be looked up from its own box. The lock is part of every totem and both texts start
 * empty; showing the real state is left to the code that drives the view.
 */
import { box, image, label, script, view } from '../../engine'
import { closeButton, outlined, pageTitle, ways } from '../pieces'
import { sweepsLeft } from '../towerNew/pieces'

const WIDTH = 220,
  HEIGHT = 272
/**
 * The text is wider than the picture yet centred on it: -40 + 300 / 2 = 110, which is WIDTH / 2.
 * Long names may overhang by 40 on either side.
 */
const line = { ...outlined, width: WIDTH + 80, x: -40, align: 'center' } as const

/** A totem on its cloud, with its name and the time that it is open. */
const totem = <const T extends 1 | 2 | 3 | 4 | 5>(type: T, x: number, y: number) =>
  box({ var: `box${type}`, x, y, width: WIDTH, height: HEIGHT + 62 }, [
    image({ name: 'imgTotem', skin: `common/totem${type}.png`, width: WIDTH, height: HEIGHT }),
    image({ name: 'imgLock', skin: 'img/baseUI/suo1.png', x: WIDTH / 2 - 32, y: 96 }),
    label({ ...line, name: 'labName', y: HEIGHT - 8, fontSize: 30 }),
    image({ skin: 'img/baseUI/bg_time1.png', x: WIDTH / 2 - 110, y: HEIGHT + 28, width: 220, height: 34 }),
    label({ ...line, name: 'labTime', y: HEIGHT + 32, fontSize: 24 }),
    script('uiScript/ScaleClick'),
  ] as const)

export const TotemFBUI = view({ width: 750, top: 0, bottom: 0, centerX: 0 }, [
  image({ skin: 'common/Palace_bg.jpg', runtime: 'uiScript/BgScaleImage' }),
  box({ width: 750, height: 960, centerY: -30 }, [
    totem(1, 95, 20),
    totem(2, 435, 20),
    totem(3, 265, 312),
    totem(4, 95, 604),
    totem(5, 435, 604),
  ]),
  pageTitle('图腾圣殿', 375),
  ways({ btnRank: 'ranking', btnTip: 'rules' }, { x: 658, y: 200 }),
  sweepsLeft('剩余挑战次数:', { x: 235, bottom: 176 }),
  closeButton({ x: 706, y: 148 }),
])
