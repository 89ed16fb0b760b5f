import { NotepadMsg, PalaceNotepadMsg, SummerMsg } from '../../../src/protocol'
import { FuncId } from '../../../src/protocol/FuncId'
import { runOf } from '../calendar'
import { termsOf } from '../periods'
import type { Feature } from '../Player'

/** The battle passes. */
export const passes: Feature[] = [
  {
    shows: {
      [NotepadMsg.DATA_REC]: ({ role }) => ({ ...termsOf(runOf(FuncId.WAR_ORDER)(role)), point: 0, active: false, got: [], advanced: [] }),
      [PalaceNotepadMsg.DATA_REC]: ({ role }) => ({ ...termsOf(runOf(FuncId.MAZE)(role)), point: 0, active: false, got: [], advanced: [] }),
      [SummerMsg.NOTEPAD_DATA_REC]: ({ role }) => ({
        ...termsOf(runOf(FuncId.SUMMER_HOLIDAY_BATTLE)(role)),
        point: 0,
        active: false,
        got: [],
        advanced: [],
      }),
    },
  },
]
