/*
 * Sends the request for a practice fight and then lets messages drive the screen. The start of the
 * battle opens it, the result goes through FightOwner to PVPViFaMan, and closing that result
 * closes the screen too.
 */
import { BaseMan, type Hears, type Taps } from '../../frame/BaseMan'
import { GameCmd } from '../../frame/GameCmd'
import { BattleMsg, type FightResult, LearnFromMsg } from '../../protocol'
import { FuncId } from '../../protocol/FuncId'
import { FightOwner } from '../battle/FightOwner'
import { Managers } from '../Managers'
import { PVPViFaMan } from './PVPViFaMan'

const FUNC = FuncId.LEARN_FROM

/** Fights against other players for practice. The screen is there as long as the fight. */
export class LearnFromMan extends BaseMan<'LearnFrom'> {
  /**
   * The callbacks read _ui and call closeUI only when they run, since this field is set up before
   * the screen has been opened.
   */
  private readonly fights = new FightOwner<FightResult>(this, {
    owns: funcId => funcId === FUNC,
    platform: () => this._ui.boxPlatform,
    showResult: (result, play, closed) => PVPViFaMan.getIns().openOverUi(result, play, closed),
    closed: () => this.closeUI(),
  })

  constructor() {
    super('LearnFrom')
  }

  /**
   * Opens nothing itself: the screen waits for BATTLE_PLAY_REC. While the function is closed, no
   * request goes out.
   */
  fightTo(_idHex: string, srvCode: string): void {
    if (this.checkOpen()) this.sendMsg(LearnFromMsg.FIGHT_REQ, { _idHex, srvCode })
  }

  override checkOpen() {
    return Managers.funcMan.checkFuncOpen(FUNC)
  }

  /**
   * Battle messages also come for other kinds of fights, so funcId is compared before opening or
   * closing. FIGHT_REC brings just win; the funcId and an empty reward are added to make a full
   * FightResult.
   */
  protected override hears(): Hears {
    return {
      [BattleMsg.BATTLE_PLAY_REC]: ({ funcId }) => funcId === FUNC && this.openUI(),
      [LearnFromMsg.FIGHT_REC]: ({ win }) => this.fights.end({ funcId: FUNC, win, reward: { items: [] } }),
      [GameCmd.BATTLE_GIVEN_UP]: ({ funcId }) => funcId === FUNC && this.closeUI(),
    }
  }

  protected override taps(): Taps<'LearnFrom'> {
    // the server ends the fight, and its result closes the screen
    return { btnClose: () => Managers.battleMan.skip() }
  }

  protected override initUI() {
    this.setLayer(0, 1, 0, 2)
  }
}
