/*
 * Makes the ladder's rules window from three section captions.
 */
import { rules } from '../pieces'

export const SkyBattle5UI = rules(['基础规则', '奖励相关', '其他'])
