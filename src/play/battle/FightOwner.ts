import { clock, type Sprite } from '../../engine'
import { DataMan, type Hears } from '../../frame/DataMan'
import { GameCmd } from '../../frame/GameCmd'
import { GlobalConfig } from '../../frame/GlobalConfig'
import { type Screen, Screens } from '../../frame/Screens'
import { BattleMsg, type BattleScript, type FightResult } from '../../protocol'
import { FuncId } from '../../protocol/FuncId'
import { Managers } from '../Managers'
import { BattleFailMan } from './BattleFailMan'
import { type FightLook, fightLooks } from './BattleInfo'
import { BattleVictoryMan } from './BattleVictoryMan'

/** What a feature says of its fights; all but `owns` may be left out. */
export interface FightSettings<R extends FightResult> extends FightLook {
  /** The function whose fights the open screen shows; else any that it owns. */
  shown?: () => number
  /** A box of the screen to play in; else fights take the whole screen. */
  platform?: () => Sprite
  /** Whether the player wants to see no fights, only how they end. */
  skips?: () => boolean
  /** The function that names the fight when it is over, where that isn't its own. */
  titleId?: number
  /** Whether victory offers the next fight. */
  hasNext?: (result: R) => boolean
  /** Shows an own popup in place of the common two, and calls `closed` when that has closed. */
  showResult?: (result: R, play: BattleScript, closed: (further?: boolean) => void) => void
  /** Popup and fight are gone. */
  closed?: (result: R, how: Closed) => void
}

interface Closed {
  /** The player chose the right-hand button: the next fight, or back to the feature after a defeat. */
  further: boolean
  /** The fight was on the screen. */
  watched: boolean
}

/**
 * The fights of a feature, from the script to the closed result. It is a field of the manager whose screen they belong to,
 * which hands it each result that the server sends.
 */
export class FightOwner<R extends FightResult = FightResult> extends DataMan {
  /** The last script of each function, until its result comes. */
  private readonly plays = new Map<number, BattleScript>()
  /** Those among them that nobody watches: their results were asked for. */
  private readonly skipped = new Set<number>()

  /** Another's fight shows in place of one of these, which waits for its end. */
  private isAside = false

  constructor(
    private readonly screen: Screen,
    private readonly settings: FightSettings<R>,
  ) {
    super()
    fightLooks.push(settings)
  }

  /** Whether a fight has begun whose result hasn't come. */
  get isPending(): boolean {
    return this.plays.size > 0
  }

  /** Keeps a script that came otherwise than by "4.4", and shows it as soon as the screen is open. */
  take(funcId: number, play: BattleScript): void {
    const { battleMan } = Managers,
      known = this.plays.get(funcId),
      isReplaced = !!known && battleMan.checkWatching(funcId)
    // a server that is asked what waits tells of the same once more
    if (known?._idHex === play._idHex) return void this.arrive()
    this.plays.set(funcId, play)
    // a server that began anew knows nothing of the one before
    this.skipped.delete(funcId)
    // the result will be that of the newest
    if (isReplaced) battleMan.watchBattle(play, funcId, this.settings.platform?.())
    else this.arrive()
  }

  /** Shows how a fight ended; when the player has read it, the fight closes. */
  end(result: R): void {
    const { funcId } = result,
      { battleMan } = Managers,
      play = this.plays.get(funcId)
    this.drop(funcId)
    // first, since the popup may be passed over, and the next fight begin at once
    battleMan.stopPlay(funcId)
    if (play) this.showResult(result, play, (further = false) => this.close(result, further))
    else {
      battleMan.stopWatch(funcId)
      GlobalConfig.reportError('normalError', `${funcId} 当前收到战斗结果消息,但是找不到剧本`)
    }
  }

  protected override hears(): Hears {
    return {
      [BattleMsg.BATTLE_PLAY_REC]: ({ funcId, play }) => this.settings.owns(funcId) && this.take(funcId, play),
      [GameCmd.OPEN_UI]: ({ uiName }) => uiName === this.screen.uiView?.name && this.watch(),
      [GameCmd.BATTLE_CLEAN]: ({ funcId }) => {
        // the screen stays open for the fight that pushes this one aside
        if (this.settings.owns(funcId)) this.isAside = Managers.battleMan.isOpen
        else clock.nextFrame(this, this.comeBack)
      },
      [GameCmd.SOCKET_RECONNECTED]: () => this.forgetUnseen(),
      [GameCmd.BATTLE_GIVEN_UP]: ({ funcId }) => this.drop(funcId),
    }
  }

  /** Whoever watches another fight over this page sees that to its end first. */
  private arrive() {
    if (this.isFree || Screens.isSeen(this.screen)) this.watch()
    else this.isAside = true
  }

  private watch() {
    const { screen, settings, plays } = this,
      { battleMan } = Managers
    if (!screen.isOpen || (battleMan.isOpen && settings.owns(battleMan.funcId))) return
    const funcId = settings.shown?.() ?? [...plays.keys()].at(-1) ?? 0,
      play = plays.get(funcId)
    if (!play || this.skipped.has(funcId)) return
    if (settings.skips?.()) this.skip(funcId)
    else battleMan.watchBattle(play, funcId, settings.platform?.())
  }

  /** The fight is over that has taken the place of one of these. */
  private comeBack() {
    if (this.isAside && this.isFree) this.watch()
  }

  /** No fight shows, but for that which goes on while the player idles. */
  private get isFree(): boolean {
    const { isOpen, funcId } = Managers.battleMan
    return !isOpen || funcId === FuncId.ADVENTURE_HANG_BATTLE
  }

  private skip(funcId: number) {
    this.skipped.add(funcId)
    this.sendMsg(BattleMsg.BATTLE_RESULT_REQ, { funcId, skip: true })
  }

  private showResult(result: R, play: BattleScript, closed: (further?: boolean) => void) {
    const { showResult, hasNext, titleId } = this.settings,
      { funcId, win, reward } = result
    if (showResult) showResult(result, play, closed)
    else if (win) BattleVictoryMan.getIns().show(titleId ?? funcId, play, reward.items, closed, undefined, !!hasNext?.(result))
    else BattleFailMan.getIns().show(titleId ?? funcId, play, closed)
  }

  private close(result: R, further: boolean) {
    const { battleMan } = Managers,
      watched = battleMan.checkWatching(result.funcId)
    battleMan.stopWatch(result.funcId)
    this.settings.closed?.(result, { further, watched })
    // a script may have come meanwhile
    this.watch()
  }

  /** Results may have been lost with the connection: those of skipped fights are asked for again, other fights that nobody watches are over. */
  private forgetUnseen() {
    for (const funcId of this.plays.keys())
      if (this.skipped.has(funcId)) this.skip(funcId)
      else if (!Managers.battleMan.checkWatching(funcId)) this.drop(funcId)
  }

  private drop(funcId: number) {
    this.plays.delete(funcId)
    this.skipped.delete(funcId)
  }
}
