import { clock, guard } from '../engine'
import type { Body, MsgId } from '../protocol'
import type { CmdName, DataOf } from './GameCmd'
import { GameData } from './GameData'
import { LogicModule } from './LogicModule'
import { Screens } from './Screens'
import { CdTimer } from './util/CdTimer'

/** What a manager does with each message of the server, and with each command, that it hears. */
export type Hears = { [I in MsgId]?: (body: Body<I>) => unknown } & { [C in CmdName]?: (data: DataOf<C>) => unknown }

/** One answer to several of them. */
export const each = <K extends keyof Hears>(keys: readonly K[], act: () => unknown) =>
  Object.fromEntries(keys.map(key => [key, act])) as { [I in K]: () => unknown }

/** The base of all managers; who has no screen needs no more. It is built once and lives to the end of the program. */
export abstract class DataMan {
  private static readonly all: DataMan[] = []
  protected readonly data = GameData.getIns()

  constructor() {
    DataMan.all.push(this)
    for (const [key, act] of Object.entries(this.hears()) as [string, (data: unknown) => void][])
      if (!/^\d/.test(key)) LogicModule.regCmd(key as CmdName, this, act)
      else
        LogicModule.regMsg(key as MsgId, this, body => {
          DataMan.dataChanged()
          act(body)
        })
  }

  /** Lets all that shows data follow them, once, in the next frame. Messages do so by themselves; only who changes data otherwise has to say it. */
  static dataChanged(): void {
    clock.nextFrame(DataMan, DataMan.showData)
  }

  /** Lets them follow once more when something has ended by itself: nobody else tells of that. */
  protected lookAgainAt(moment: number): void {
    const left = moment - this.data.serverTime
    if (left > 0 && left < Infinity) CdTimer.start(left, this, lookAgain)
  }

  sendMsg = LogicModule.sendMsg
  sendAlone = LogicModule.sendAlone
  isUnderWay = LogicModule.isUnderWay
  sendCmd = LogicModule.sendCmd

  /** Asked while the subclass's own fields are not set yet: only what it does may use them. */
  protected hears(): Hears {
    return {}
  }

  /** Tells others what the data say, whether a screen is open or not: red dots, numbers on buttons of the city. Runs after every change. */
  protected tell(): void {}

  /** While the server sends everything, the end of it is waited for. */
  private static showData() {
    if (GameData.getIns().isArriving) return
    Screens.drawAll()
    for (const man of DataMan.all) guard(man, man.tell)
  }
}

const lookAgain = (_ms: number, isEnd: boolean) => isEnd && DataMan.dataChanged()
