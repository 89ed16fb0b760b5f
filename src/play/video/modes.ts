import { FuncId } from '../../protocol/FuncId'

const modes: Record<number, string> = { [FuncId.ARENA]: '演武场', [FuncId.LEARN_FROM]: '切磋', [FuncId.CHAMPION]: '三界争霸' }

/** What a recorded fight was fought for, where players know that by a name. */
export const modeOf = (funcId = 0): string => modes[funcId] ?? ''
