import { LaterMan } from '../LaterMan'

/** Chooses a hero that falls back. */
export class Heroback2 extends LaterMan {
  private static popup?: Heroback2

  static override getIns(): Heroback2 {
    return (Heroback2.popup ??= new Heroback2())
  }

  show(_idHex: string, _minStar: number, _maxStar = 15, _callBack?: (idHex: string) => void): void {
    this.openUI()
  }
}
