/** The classes that layouts name by their paths. */
export { QuestCell as 'play/notepad/NotepadTaskCell', QuestCell as 'play/summer/note/SummerTaskCell' } from '../common/QuestCell'
export {
  NotepadPrizeCell as 'play/notepad/NotepadPrizeCell',
  NotepadPrizeCell as 'play/palace/note/PalaceNotepadPrizeCell',
  NotepadPrizeCell as 'play/summer/note/SummerNotepadPrizeCell',
  NotepadPrizeGridCell as 'play/notepad/NotepadPrizeGridCell',
  NotepadPrizeUpCell as 'play/notepad/NotepadPrizeUpCell',
  NotepadPrizeUpCell as 'play/palace/note/PalaceNotepadPrizeUpCell',
  NotepadPrizeUpCell as 'play/summer/note/SummerNotepadPrizeUpCell',
} from './PassCells'
