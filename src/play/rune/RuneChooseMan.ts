import { LaterMan } from '../LaterMan'

/** Chooses a rune for a slot of a hero. */
export class RuneChooseMan extends LaterMan {
  private static popup?: RuneChooseMan

  static override getIns(): RuneChooseMan {
    return (RuneChooseMan.popup ??= new RuneChooseMan())
  }

  show(_pos: number, _heroIdHex: string): void {
    this.openUI()
  }
}
