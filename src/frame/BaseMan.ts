import { buildView, type FieldsOf, type kinds, type List, type Sprite, type TapEvent, View } from '../engine'
import type * as classes from '../runtimes'
import { ui } from '../ui'
import { DataMan } from './DataMan'
import { GameCmd } from './GameCmd'
import { LogicModule } from './LogicModule'
import { type Placement, type Screen, Screens } from './Screens'
import { SoundMan } from './SoundMan'

export type { Hears } from './DataMan'

type Layouts = typeof ui
/** A screen by the name of its layout, without the UI behind it. */
export type ScreenName = keyof Layouts extends infer K ? (K extends `${infer Name}UI` ? Name : never) : never
type FieldsIn<S extends ScreenName> = FieldsOf<Layouts[`${S}UI` & keyof Layouts]>

type Classes = typeof classes
/** What the cells of a list show. */
type Element<Cell> = Cell extends keyof Classes ? (InstanceType<Classes[Cell]> extends { dataSource: infer D } ? D : unknown) : unknown
type Component<K, R, Cell> = K extends 'List'
  ? R extends keyof classes.Lists<unknown>
    ? classes.Lists<Element<Cell>>[R]
    : List<Element<Cell>>
  : R extends keyof Classes
    ? InstanceType<Classes[R]>
    : K extends keyof typeof kinds
      ? InstanceType<(typeof kinds)[K]>
      : Sprite
type Fields<F extends [string, unknown, unknown, unknown]> = { [E in F as E[0]]: Component<E[1], E[2], E[3]> }
/** A built layout: the view with a field for every `var`. */
export type ViewOf<Layout> = View & Fields<FieldsOf<Layout>>
export type ScreenView<S extends ScreenName> = ViewOf<Layouts[`${S}UI` & keyof Layouts]>

type Questions = ReturnType<typeof LogicModule.noteRequests>
type Tap = (event: TapEvent) => unknown
/** Pictures and words on a button bear its name too. */
type Part = `btn${string}${'Lab' | 'Mask' | 'Money' | 'Box' | `${'Back' | 'Money'}${number}`}`
type Button<S extends ScreenName> = Exclude<Extract<FieldsIn<S>[0], `btn${string}`>, 'btnClose' | Part>
/** What a tap does on each button of a screen, and on any other field. */
export type Taps<S extends ScreenName> = { [B in Button<S>]: Tap } & { [F in FieldsIn<S>[0]]?: Tap }

/** The base of everybody who drives a screen or a popup. The screen is built when it first opens. */
export abstract class BaseMan<S extends ScreenName = never> extends DataMan implements Screen {
  /** The built screen, with its components as fields; there from `initUI` on. */
  protected _ui!: ScreenView<S>
  private buttons!: Map<Sprite, Tap>
  private _isOpen = false
  /** What it asked the server when it opened, and then for what the player has chosen there. */
  private questions: Questions = []
  private choiceQuestions: Questions = []
  placement: Placement = 'main'
  level = 0
  cover = 0
  grows = false
  coversBar = false
  container?: Sprite
  readonly isHome: boolean = false
  readonly showsAtOnce: boolean = false

  /** @param uiClass the screen's name */
  constructor(readonly uiClass?: S) {
    super()
    LogicModule.regCmd(GameCmd.SOCKET_RECONNECTED, this, this.askAgain)
  }

  get uiView(): ScreenView<S> {
    return this._ui
  }

  get isOpen(): boolean {
    return this._isOpen
  }

  /** Opens the screen, or brings it to the front. When this returns, it is drawn, and can be filled and measured. */
  openUI(): void {
    if (!this.checkOpen()) return
    this.createUI()
    Screens.show(this)
    this._isOpen = true
    this.choiceQuestions = []
    this.questions = LogicModule.noteRequests(() => this.afterOpen())
    Screens.draw(this)
    // it may have found nothing to show
    if (this._isOpen) this.sendCmd(GameCmd.OPEN_UI, { uiName: this.uiClass! })
  }

  closeUI(): void {
    if (!this._isOpen) return
    this._isOpen = false
    Screens.hide(this)
    this.afterClose()
    this.sendCmd(GameCmd.CLOSE_UI, { uiName: this.uiClass! })
  }

  /** Builds the screen without opening it. */
  createUI(): void {
    if (this._ui) return
    this._ui = buildView(ui[`${this.uiClass!}UI` as keyof Layouts]) as ScreenView<S>
    this._ui.name = this.uiClass!
    this._ui.on('click', this, this.click)
    this.initUI()
    const taps: Record<string, Tap> = { btnClose: () => this.goBack(), ...this.taps() }
    this.buttons = new Map(Object.entries(taps).map(([name, tap]) => [this._ui[name as keyof View] as Sprite, tap]))
    // words and boxes wouldn't by themselves
    for (const button of this.buttons.keys()) if (button) button.mouseEnabled ??= true
  }

  /**
   * Says where the screen shows, from its next opening on. A screen that sets nothing is a main screen.
   * @param level 0 full screens, 1 popups, 2 over everything
   * @param kind 2 for bars and overlays, which live apart from the others
   * @param cover 0 none, 1 a tap beside the screen closes it, 2 such a tap is swallowed
   * @param grow 1 to open with a short growth, 2 for a full screen that covers the bottom bar
   * @param container a box of another screen to show it in
   */
  setLayer(level: number, kind = 1, cover = 0, grow = 0, container?: Sprite): void {
    this.level = level
    this.placement = container ? 'hosted' : kind === 2 || level === 2 ? 'standing' : level ? 'popup' : 'full'
    this.cover = container ? 0 : cover
    this.grows = grow === 1
    this.coversBar = grow === 2
    this.container?.off('undisplay', this, this.closeUI)
    this.container = container?.on('undisplay', this, this.closeUI)
  }

  /** Shows what the data say. Runs when the screen opens, and once a frame after changes while it is seen; a covered one follows when it is seen again. */
  draw(): void {}

  /** What taps do, by the names of the fields: no button may be forgotten. `btnClose` leaves the screen, unless it stands here. */
  protected abstract taps(): Taps<S>
  /** Every other tap inside the open screen. */
  protected onClick(_event: TapEvent): void {}

  /** Answers false, after a notice of its own, to keep the screen shut. */
  checkOpen(): boolean {
    return true
  }
  /** Once, when the screen has been built: placement, handlers, red dots. */
  protected initUI(): void {}
  protected afterOpen(): void {}
  protected afterClose(): void {}

  /** Asks for what the player's present choice shows, a tab or a page: it is asked again when a lost connection is back, and no longer for the choice before. */
  protected askFor(ask: () => void): void {
    this.choiceQuestions = LogicModule.noteRequests(ask)
  }

  /** Whoever closes shows what lay below. A main screen has taken the place of that: the city opens instead. */
  private goBack() {
    const home = this.placement === 'main' && Screens.open.find(({ isHome }) => isHome)
    if (home) home.openUI()
    else this.closeUI()
  }

  /** The answers may be lost, and so is what has changed meanwhile. */
  private askAgain() {
    if (this._isOpen) for (const [id, data] of [...this.questions, ...this.choiceQuestions]) LogicModule.connection?.sendMsg(id, data)
  }

  /** Whatever has answered the tap, it is heard: the house's rule. */
  private click(event: TapEvent) {
    const tap = this.buttons.get(event.target)
    if (tap || isAnswered(event.target)) SoundMan.playTap(event)
    if (!this._isOpen) return
    if (tap) tap(event)
    else this.onClick(event)
  }
}

/** Whether something between the target of a tap and the ground of its screen does anything. */
function isAnswered(target: Sprite): boolean {
  for (let node: Sprite | null = target; node && !(node instanceof View); node = node.parent) if (node.answersTaps) return true
  return false
}
