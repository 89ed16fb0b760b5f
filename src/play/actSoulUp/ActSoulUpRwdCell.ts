import { type Quest, QuestCell } from '../common/QuestCell'

/** The reward for so many prayers. */
export class ActSoulUpRwdCell extends QuestCell {
  protected override fill(quest: Quest): void {
    super.fill(quest)
    this.set('labNum', { text: `（${Math.min(quest.now, quest.of)}/${quest.of}）` })
  }
}
