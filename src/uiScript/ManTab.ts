import { CheckTab } from './CheckTab'

/** The tab bar of a hub: its items stand where the layout puts them. */
export class ManTab extends CheckTab {
  protected override arrange(): void {}
}
