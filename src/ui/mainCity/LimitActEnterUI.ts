/*
 * Lays out a small list of limited-time modes, one below the other, each with its own countdown.
 */
import { box, image, label, list, view } from '../../engine'
import { ink } from '../pieces'

/** A mode with its icon, name and countdown. */
const cell = box({ width: 260, height: 88, runtime: 'play/mainCity/LimitActEnter/LimitActEnterCell' }, [
  image({ skin: 'img/baseUI/back_limitEnter.png', width: 260, height: 88 }),
  image({ name: 'iconImg', x: 8, y: 5, width: 74, height: 74 }),
  label({ name: 'name', text: '三界争霸', x: 94, y: 14, fontSize: 24, color: ink.light }),
  label({ name: 'cdTime', text: '20:10:10', x: 94, y: 47, fontSize: 20, color: '#a9f07e' }),
  label({ name: 'tip', text: '后结束', x: 180, y: 47, fontSize: 20, color: '#e6d4b4' }),
])

/**
 * The negative gap lets cells overlap by 8, so two take 168 of the 176. `boxLimitActEnter` in the
 * main city has this same size.
 */
export const LimitActEnterUI = view({ width: 260, height: 176 }, [
  list({ var: 'enterList', width: 260, height: 176, repeatX: 1, spaceY: -8, vScrollBarSkin: ' ' }, cell),
])
