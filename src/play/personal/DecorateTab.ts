import type { List } from '../../engine'
import { GameData } from '../../frame/GameData'

/** What the profile names of the things that a player wears. */
type Worn = 'headIcon' | 'headFrame' | 'avatarId' | 'titleId'

/** Something to wear, as its cell shows it. */
export interface Decoration<R> {
  tpl: R
  /** The player has it, or may show it. */
  got: boolean
  /** He wears it. */
  use: boolean
}

/** What differs between the kinds of things to wear. */
interface Settings<R> {
  list: List<Decoration<R>>
  rows: readonly R[]
  isGot: (row: R) => boolean
  worn: Worn
  /** Shows the chosen one beside the list, and what its button does; none is chosen while one of another list is worn. */
  show: (item: Decoration<R> | null) => void
}

/** One kind of things to wear: what the player wears comes first, then what he has. */
export class DecorateTab<R extends { id: number; sort: number }> {
  /** What the player wore when it was sorted. */
  private wornId = 0

  constructor(private readonly settings: Settings<R>) {
    settings.list.selectHandler = () => this.show()
  }

  set rows(rows: readonly R[]) {
    this.settings.rows = rows
  }

  get isWornAnew(): boolean {
    return this.wornId !== GameData.getIns().master.profile[this.settings.worn]
  }

  /** Sorts them, and begins anew at the top. Things equal in all that counts keep their order. */
  sort({ choosesFirst = true } = {}): void {
    const { settings } = this,
      { list } = settings,
      items = settings.rows
        .map(row => this.look(row))
        .sort((a, b) => Number(b.use) - Number(a.use) || Number(b.got) - Number(a.got) || a.tpl.sort - b.tpl.sort)
    settings.rows = items.map(({ tpl }) => tpl)
    this.wornId = GameData.getIns().master.profile[settings.worn]
    list.array = items
    list.selectedIndex = choosesFirst || items[0]?.use ? 0 : -1
    list.scrollTo(0)
    this.show()
  }

  /** Shows how they stand now. Order and choice stay: the player may be thinking. */
  draw(): void {
    const { list, rows } = this.settings
    list.array = rows.map(row => this.look(row))
    this.show()
  }

  choose(id: number): void {
    const { list, rows } = this.settings
    list.selectedIndex = rows.findIndex(row => row.id === id)
    list.scrollTo(list.selectedIndex)
  }

  private look(tpl: R): Decoration<R> {
    const { isGot, worn } = this.settings
    return { tpl, got: isGot(tpl), use: GameData.getIns().master.profile[worn] === tpl.id }
  }

  private show() {
    this.settings.show(this.settings.list.selectedItem)
  }
}
