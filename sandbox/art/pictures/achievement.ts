/** The task book: its tabs, and the signs of the challenges. */
import { azure, jade, lacquer } from '../palette'
import { numbered, type Pictures, sideTabs, tabSign } from './picture'

/**
 * The position of a row numbers its picture, so inserting one in the middle shifts the signs of
 * all that follow.
 */
const types: [sign: string, word: string, colour: string][] = [
  ['lotus', '修行', jade.deep],
  ['crown', '英雄', lacquer.base],
  ['scroll', '冒险', azure.deep],
  ['stone-tower', '登塔', '#6a5696'],
  ['ingot', '财富', '#c9772f'],
]

/**
 * The tabs are named by hand, the signs by their place in the list.
 */
export const achievement: Pictures = {
  ...sideTabs({ 'tab0.png': '日常', 'tab1.png': '周常', 'tab2.png': '成就', 'tab3.png': '挑战' }, 80, 150),
  ...numbered('type#.png', types, ([sign, word, colour]) => tabSign(sign, word, colour)),
}
