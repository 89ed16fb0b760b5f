import { type Quest, QuestCell } from '../../common/QuestCell'

/** A reward for what was gathered. Its one button takes it. */
export class JNZMRwdCell extends QuestCell {
  protected override fill(reward: Quest): void {
    super.fill(reward)
    const { state, closed = '领取' } = reward
    this.set('btnGo', { visible: state < 2, gray: !state, label: closed })
  }
}
