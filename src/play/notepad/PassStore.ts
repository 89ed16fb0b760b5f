import type { PassStep } from '../../protocol/tables/notepad'
import type { Row, TableOf } from '../../protocol/tables'
import { rowsOf } from '../offer/rows'

type PassRow = Row<'NOTEPAD_BASE'> & { propId?: number }

/** What a battle pass offers now. */
export class PassStore {
  /** The row of its present run. */
  actTpl?: PassRow
  /** The advanced track was bought. */
  activeAdvanced = false

  /** @param points the prop that its points are, where the row doesn't name it */
  constructor(
    private readonly table: TableOf<PassStep>,
    private readonly points = 0,
  ) {}

  get propId(): number {
    return this.actTpl?.propId ?? this.points
  }

  /** The steps of the present run, from the first on. */
  get steps(): PassStep[] {
    return rowsOf(this.table).filter(({ group }) => group === this.actTpl?.prizeGroup)
  }
}

export const NotepadStore = new PassStore('NOTEPAD_PRIZE', 100208)
export const PalaceNotepadStore = new PassStore('PALACE_NOTEPAD_PRIZE', 100209)
export const SummerNotepadStore = new PassStore('SUMMER_NOTEPAD_PRIZE')
