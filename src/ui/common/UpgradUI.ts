/*
 * Gives levelRise the title picture, the caption and the name curLevel for a level-up.
 */
import { levelRise } from '../pieces'

export const UpgradUI = levelRise('common/Title_1.png', '等级:', 'curLevel')
