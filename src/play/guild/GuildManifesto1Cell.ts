/*
 * Shows one manifesto's text and marks its button as selected when the data calls it chosen.
 */
import { BaseCell } from '../common/BaseCell'

/** A manifesto to choose. */
export class GuildManifesto1Cell extends BaseCell<{ text: string; isChosen: boolean }> {
  protected override fill({ text, isChosen }: { text: string; isChosen: boolean }): void {
    this.set('info', { text })
    this.set('btn', { selected: isChosen })
  }
}
