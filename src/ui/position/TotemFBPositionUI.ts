import { beforeFight, choice } from './pieces'

/** Above the buttons it says what the fight asks of the line-up. */
export const TotemFBPositionUI = beforeFight(choice)
