import { LaterMan } from '../LaterMan'

/** What a hero returns that falls back to fewer stars; type 1 in the event of that. */
export class Heroback1 extends LaterMan {
  private static popup?: Heroback1

  static override getIns(): Heroback1 {
    return (Heroback1.popup ??= new Heroback1())
  }

  show(_idHex: string, _type = 0): void {
    this.openUI()
  }
}
