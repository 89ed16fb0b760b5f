import type { DataOf } from '../../frame/GameCmd'
import { single } from '../../frame/single'
import { CelebrationMan } from '../common/CelebrationMan'

type Risen = DataOf<'runeSkillLevelUp'>
/** So many fit at a time. */
const ROWS = 2
const ROW = 150,
  BORDER = 130

/** Celebrates that skills of a rune have risen, each before and after; more than two follow in another showing. */
export class RuneSkillUpMan extends CelebrationMan<'RuneSkillUp', Risen> {
  static readonly getIns = single(() => new RuneSkillUpMan('RuneSkillUp'))

  show(skills: Risen): void {
    for (let i = 0; i < skills.length; i += ROWS) this.celebrate(skills.slice(i, i + ROWS))
  }

  protected override fill(skills: Risen) {
    const { _ui: ui } = this
    for (const row of [0, 1] as const) {
      const { before = 0, after = 0 } = skills[row] ?? {}
      ui[`box${row}`].visible = !!after
      ui[`skill${row}Before`].dataSource = { tid: before }
      ui[`skill${row}After`].dataSource = { tid: after }
    }
    ui.height = skills.length * ROW + BORDER
  }
}
