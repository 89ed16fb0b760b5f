import { duels } from '../pieces'
import { ladderDuel } from '../skyBattle/SkyBattle2UI'

export * from './guards'
export * from './HappySpace1UI'
export * from './HappySpace4UI'
export * from './HappySpace5UI'
export * from './HappySpace6UI'
export * from './HappySpace7UI'
export * from './HappySpaceUI'
/** Fights for strongholds. */
export const HappySpace8UI = duels('战报', ladderDuel, '还没有战报', ['我的记录', '大神风采'])
