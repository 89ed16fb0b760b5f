import { CheckBox } from './CheckBox'

/** Stays selected at further taps; its group or the code around it takes the selection back. */
export class Radio extends CheckBox {
  protected override get afterTap(): boolean {
    return true
  }
}
