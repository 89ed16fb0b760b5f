import { answer, type Callback, clock, loader, type Sprite } from '../../engine'
import { BaseMan, type Hears, type Taps } from '../../frame/BaseMan'
import { GameCmd } from '../../frame/GameCmd'
import { ScreenAdapter } from '../../frame/ScreenAdapter'
import { single } from '../../frame/single'
import { TplMan } from '../../frame/tpl/TplMan'
import { type BattleScript, PrefaceMsg } from '../../protocol'
import { FuncId } from '../../protocol/FuncId'
import { TplName } from '../../protocol/tables'
import { VideoType } from '../battle/VideoType'
import { Managers } from '../Managers'
import { CreateRoleMan } from './CreateRoleMan'

const { PREFACE_BATTLE } = FuncId
/** Ms in which a column of text appears, and from one to the next. */
const COLUMN_MS = 700,
  NEXT_MS = 450
/** Ms for which a finished text stays, unless the player taps. */
const READING_MS = 4000
/** Ms for going into the dark, and out of it. */
const DARK_MS = 500

/** Who speaks (`name`), his picture among the common ones (`pic`), and what he says (`content`). */
type Line = Record<string, string>

/**
 * The story that a player without a role sees first: a text, a talk, a battle, another text; then he gives himself a name. Taps lead on.
 * A connection that comes back reports the missing role again: the story then stays where it is.
 */
export class PrefaceMan extends BaseMan<'Preface'> {
  static readonly getIns = single(() => new PrefaceMan('Preface'))
  private phase: 'waiting' | 'telling' | 'fighting' | 'naming' = 'waiting'
  /** The fight, fetched during the text before it; empty when there is none, missing while the server has not answered. */
  private play?: BattleScript | null
  /** What a tap does now. */
  private onTap?: () => void
  /** What is still to be said, and who waits for the end of it. */
  private lines: Line[] = []
  private afterTalk?: Callback

  /** Shows what is said in the battle before a skill, if anything is. The handler, which plays the skill, runs once in any case. */
  checkTalk(round: number, heroTid: number, skillTid: number, handler: Callback): void {
    this.talk(TplMan.getTplInfo(TplName.PREFACE_TALK, null, { round, heroTid, skillTid }), handler)
  }

  protected override hears(): Hears {
    return {
      [PrefaceMsg.PLAY_REC]: ({ play }) => this.takeFight(play),
      [GameCmd.CREATE_MASATER_SUCC]: () => this.closeUI(),
      [GameCmd.CLOSE_UI]: ({ uiName }) => this.isOpen && uiName === Managers.loadingMan.uiClass && this.begin(),
      // the role was made, but the answer was lost with the connection
      [GameCmd.SERVER_CONNECTED]: () => this.isOpen && this.data.masterCreated && this.sendCmd(GameCmd.CREATE_MASATER_SUCC),
    }
  }

  /** Under the confirm box: an outdated client asks its question at the same time. */
  protected override initUI() {
    this.setLayer(1, 2)
    const { notchHeight } = ScreenAdapter
    // its scene fills the place beside the notch too
    this._ui.top = -notchHeight
    this._ui.btnSkip.top! += notchHeight
  }

  protected override afterOpen() {
    // the answer may have been lost with the connection
    if (this.phase !== 'waiting') this.askFight()
    else if (!Managers.loadingMan.isOpen) this.begin()
  }

  /** Another one begins anew. */
  protected override afterClose() {
    this.stop()
    this.phase = 'waiting'
    this.play = undefined
    this._ui.btnSkip.visible = true
  }

  protected override taps(): Taps<'Preface'> {
    return { btnSkip: () => this.askName() }
  }

  protected override onClick() {
    this.onTap?.()
  }

  private begin() {
    if (this.phase !== 'waiting') return
    this.phase = 'telling'
    this.askFight()
    const plot = TplMan.getTplInfo(TplName.PREFACEPLOT)
    for (const line of [...(plot ?? []), ...(TplMan.getTplInfo(TplName.PREFACE_TALK) ?? [])]) loader.loadAhead(pictureOf(line))
    this.read(this._ui.boxAct1, () => this.talk(plot, () => this.fight()))
  }

  private askFight() {
    if (this.play === undefined && this.phase !== 'naming') this.sendMsg(PrefaceMsg.PLAY_REQ)
  }

  private takeFight(play: BattleScript | null) {
    if (this.play !== undefined || this.phase === 'naming') return
    this.play = play
    if (this.phase === 'fighting') this.showFight()
    else if (play) Managers.battleMan.prepare(play)
  }

  private fight() {
    if (this.phase !== 'telling') return
    this.phase = 'fighting'
    this.showFight()
  }

  /** Without a fight the story goes on past it. */
  private showFight() {
    if (this.play === null) this.conclude()
    else if (this.play) Managers.battleMan.watchBattle(this.play, PREFACE_BATTLE, this._ui.boxCtn, () => this.conclude(), VideoType.REPLAY)
  }

  private conclude() {
    this.phase = 'telling'
    Managers.battleMan.stopWatch(PREFACE_BATTLE)
    this.read(this._ui.boxAct3, () => this.askName())
  }

  private askName() {
    this.phase = 'naming'
    this._ui.btnSkip.visible = false
    this.stop()
    Managers.battleMan.stopWatch(PREFACE_BATTLE)
    CreateRoleMan.getIns().openUI()
  }

  /** Lets a text appear column by column. A tap shows all of it, another one leads on, and so does time. */
  private read(text: Sprite, next: () => void) {
    const { bgMask } = this._ui,
      columns = text.children
    this.brighten()
    bgMask.visible = text.visible = true
    for (const [i, column] of columns.entries()) {
      column.apply({ visible: true, alpha: 0 })
      clock.tween<Sprite>(column, { alpha: 1 }, COLUMN_MS, undefined, undefined, i * NEXT_MS)
    }
    const end = () => {
      this.stop()
      next()
    }
    clock.once(columns.length * NEXT_MS + READING_MS, this, end)
    this.onTap = () => {
      if (columns.every(column => column.alpha === 1)) return end()
      for (const column of columns) {
        clock.stopTween(column)
        column.alpha = 1
      }
    }
  }

  private brighten() {
    const { inoutMask } = this._ui
    inoutMask.apply({ visible: true, alpha: 1 })
    clock.tween<Sprite>(inoutMask, { alpha: 0 }, DARK_MS, () => (inoutMask.visible = false))
  }

  private talk(lines: Line[] | null, done: Callback) {
    if (!this.isOpen || !lines?.length) return answer(done)
    this.lines = lines.slice()
    this.afterTalk = done
    this.onTap = this.sayNext
    this.sayNext()
  }

  private sayNext() {
    const { boxAct2, imgPic2, labName2, labContent2 } = this._ui,
      line = this.lines.shift()
    if (!line) return this.stop()
    boxAct2.visible = true
    imgPic2.skin = pictureOf(line)
    labName2.text = line.name
    labContent2.text = line.content
  }

  /** Ends what is being told. Who waits for a talk must hear of its end, or the battle would stand still. */
  private stop() {
    const { bgMask, boxAct1, boxAct2, boxAct3 } = this._ui,
      { afterTalk } = this
    clock.clearAll(this)
    for (const part of [bgMask, boxAct1, boxAct2, boxAct3]) part.visible = false
    this.onTap = this.afterTalk = undefined
    answer(afterTalk)
  }
}

const pictureOf = ({ pic }: Line) => `common/${pic}.png`
