import type { CustomProgBar } from '../../uiScript/CustomProgBar'
import { tapChest } from '../trial/tapChest'
import { BaseCell } from './BaseCell'
import type { Chest } from './Chest'

/** A chest on a bar: the count that it asks for, what is in it, its state as `Chest` has it, and what takes it. */
export interface Milestone {
  num: number
  rwd: string
  state: number
  claim(): unknown
}

/** The chests of the layout `chestBar`. A tap shows what is in one, or takes it. */
export class ChestCell extends BaseCell<Milestone> {
  override built(): void {
    this.on('click', this, () => {
      const { state, rwd, claim } = this.dataSource
      tapChest(state, rwd, claim)
    })
  }

  protected override fill({ num, state }: Milestone): void {
    this.part<Chest>('chestBox')!.dataSource = state
    this.set('num', { text: `${num}` })
  }
}

/** Fills a `chestBar`: its filling reaches each chest when the count is reached. Chests without a milestone are hidden. */
export function fillChests(bar: CustomProgBar, cells: readonly ChestCell[], milestones: readonly Milestone[], count: number): void {
  const middleOf = ({ x, width }: ChestCell) => x + width / 2 - bar.x
  bar.data = milestones.map(({ num }, i) => ({ num, x: cells[i] && middleOf(cells[i]) }))
  bar.value = count
  for (const [i, cell] of cells.entries()) {
    cell.visible = i < milestones.length
    cell.dataSource = milestones[i]
  }
}
