import { BaseCell } from '../common/BaseCell'

/** A group of commands, or one of them. */
export class GMCell extends BaseCell<{ name: string }> {
  protected override fill({ name }: { name: string }) {
    this.set('btnType', { label: name })
    this.set('btnCmd', { label: name })
  }
}
