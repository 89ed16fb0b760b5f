import { single } from '../../frame/single'
/** The championship's season, in ms of server time; 0 until the server has told it. */
export class ChampionStore {
  /** The periods of a season. */
  static readonly P0 = 0
  static readonly P1 = 1
  static readonly P2 = 2
  static readonly P3 = 3
  static readonly P4 = 4
  static readonly getIns = single(() => new ChampionStore())
  openTime = 0
  endTime = 0
  period: number = ChampionStore.P0
}
