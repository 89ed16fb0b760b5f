import { PopupMan, type Taps, type ViewOf } from '../../frame/PopupMan'
import type { ForgeRecord } from '../../protocol'
import type { ForgeRecordUI } from '../../ui/forge'

/** The base of the popups that list what was made, the newest first. */
export abstract class RecordMan<S extends 'ForgeRecord' | 'ForgeFairyRecord'> extends PopupMan<S> {
  /** For subclasses: asks the server. */
  protected abstract ask(): void

  protected fill(records: ForgeRecord[]): void {
    if (!this.isOpen) return
    const { recordList, noAnythingBox } = this.fields
    recordList.array = records
    noAnythingBox.visible = !records.length
  }

  protected override afterOpen() {
    // something may have been made since
    this.fields.noAnythingBox.visible = false
    this.ask()
  }

  protected override taps(): Taps<S> {
    return { btnSure: () => this.closeUI() } as unknown as Taps<S>
  }

  private get fields() {
    return this._ui as unknown as ViewOf<typeof ForgeRecordUI>
  }
}
