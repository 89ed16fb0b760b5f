import { LaterMan } from '../LaterMan'

/** Lets the player choose a formation. */
export class FormationMan extends LaterMan {
  private static _formation?: FormationMan

  static override getIns(): FormationMan {
    return (FormationMan._formation ??= new FormationMan())
  }

  show(_tid: number, _callback: (tid: number) => void): void {
    this.openUI()
  }
}
