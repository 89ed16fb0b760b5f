/*
 * Shows one guild task with its count, and either a button that leads to it or a mark that it is
 * done.
 */
import type { Row } from '../../protocol/tables'
import { GameAction } from '../action/GameAction'
import { BaseCell } from '../common/BaseCell'

const DAILY = 1

/** A task that brings activity points, and how often it was done. */
export class GuildActiveCell extends BaseCell<Row<'GUILD_ACTIVE_TASK'> & { done: number }> {
  override built(): void {
    // Attached once, but reads `dataSource` at the click, so it follows the task then shown.
    this.part('btnGoTo')!.on('click', this, () => GameAction.leaveFor(this.dataSource.actionId))
  }

  protected override fill({ type, desc, done, times, active }: GuildActiveCell['dataSource']): void {
    const isOver = done >= times
    this.set('dayTag', { visible: type === DAILY })
    // Every type but 1 gets the weekly tag.
    this.set('weekTag', { visible: type !== DAILY })
    this.set('desLab', { text: desc })
    this.set('timesLab', { text: `(${done}/${times})` })
    this.set('activeLab', { text: `${active}` })
    this.set('okTag', { visible: isOver })
    this.set('btnGoTo', { visible: !isOver })
  }
}
