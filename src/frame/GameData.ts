import { clock } from '../engine/Clock'
import type { Bodies, Directory, GameServerInfo } from '../protocol'
import { Bag } from './data/Bag'
import { MasterData } from './data/MasterData'
import { TaskStore } from './data/TaskStore'
import { single } from './single'

const DAY = 24 * 3600_000

/** The root of what the client knows of the player and of the server. */
export class GameData {
  static readonly getIns = single(() => new GameData())

  readonly master = new MasterData()
  readonly bag = new Bag()
  readonly task = new TaskStore()
  /** Whether the server plays with others, and the level of its best players; that is undefined until the server tells it. */
  readonly crossSrv = { enabled: false } as { enabled: boolean; worldLevel: number; crossSrvData?: Bodies['20000.2'] }

  loginServer?: { url: string; path: Directory['path'] }
  token = ''
  gameServer?: GameServerInfo
  zoneIndex = 0
  zoneCode = ''
  zoneName = ''
  /** The role chosen at login, if any. */
  loginMasterIdHex?: string

  masterCreated = false
  /** The server is sending everything that it knows of the player. */
  isArriving = false
  openSrvTimeBase = 0
  /** When this server was last merged with others, 0 for never. */
  combinedSrvTimeBase = 0
  /** By so many ms the server's clocks are ahead of UTC: days begin at its midnight. Until it tells, they are the phone's. */
  zone = -60_000 * new Date().getTimezoneOffset()
  /** Server time minus that of the engine's clock. */
  private ahead = 0

  /** The server's time in ms. It runs on with the engine's clock, whatever the device's date says, and while the page sleeps. */
  get serverTime(): number {
    return this.ahead + clock.now + clock.slept
  }

  set serverTime(ms: number) {
    this.ahead = ms - clock.now - clock.slept
  }

  /** The midnight before the server opened: the days of an activity count from there. */
  get openSrvTime(): number {
    return this.openSrvTimeBase - ((this.openSrvTimeBase + this.zone) % DAY)
  }
}
