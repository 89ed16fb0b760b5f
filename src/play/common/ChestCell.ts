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

/** Fills a `chestBar`: each chest stands on the bar where its count is reached, the last one at its end. Chests without a milestone are hidden. */
export function fillChests(bar: CustomProgBar, cells: readonly ChestCell[], milestones: readonly Milestone[], count: number): void {
  const last = milestones.length - 1
  bar.data = milestones.map(({ num }, i) => ({ num, x: i < last ? cells[i].x + cells[i].width / 2 - bar.x : bar.width }))
  bar.value = count
  for (const [i, cell] of cells.entries()) {
    cell.visible = i <= last
    cell.dataSource = milestones[i]
  }
}
