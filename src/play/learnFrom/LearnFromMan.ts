import { LaterMan } from '../LaterMan'

/** Fights against other players for practice. */
export class LearnFromMan extends LaterMan {
  fightTo(_idHex: string, _srvCode: string): void {
    this.openUI()
  }
}
