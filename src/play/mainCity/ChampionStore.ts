/** The championship's season, in ms of server time; 0 until the server has told it. */
export class ChampionStore {
  private static _ins?: ChampionStore
  openTime = 0
  endTime = 0

  static getIns(): ChampionStore {
    return (ChampionStore._ins ??= new ChampionStore())
  }
}
