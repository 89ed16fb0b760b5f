import { PalaceNotepadMsg } from '../../../protocol'
import { FuncId } from '../../../protocol/FuncId'
import { PalaceNotepadActiveMan } from '../../notepad/PassActiveMan'
import { PassMan } from '../../notepad/PassMan'
import { PalaceNotepadStore } from '../../notepad/PassStore'
import { DotId } from '../../redDot/DotId'

/** The battle pass of the maze, whose bosses bring the points. */
export const PalaceNotepadMan = PassMan.of('PalaceNotepad', {
  funcId: FuncId.MAZE,
  rules: 1522,
  dots: [DotId.ACT_MAZE_ZHANLING, DotId.ACT_MAZE],
  store: PalaceNotepadStore,
  active: PalaceNotepadActiveMan,
  base: 'PALACE_NOTEPAD_BASE',
  data: PalaceNotepadMsg.DATA_REC,
  exp: PalaceNotepadMsg.EXP_REC,
  buy: PalaceNotepadMsg.BUY_EXP_REQ,
  claim: PalaceNotepadMsg.PRIZE_REQ,
})
