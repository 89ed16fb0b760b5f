import { buildView, type FieldsOf, type kinds, type List, type Sprite, type TapEvent, type View } from '../engine'
import type { MsgId, Received } from '../protocol'
import type { runtimes } from '../runtimes'
import { ui } from '../ui'
import { type CmdName, type Command, GameCmd } from './GameCmd'
import { GameData } from './GameData'
import { LogicModule } from './LogicModule'
import { type Placement, type Screen, Screens } from './Screens'

type Layouts = typeof ui
/** A screen by the name of its layout, without the UI behind it. */
export type ScreenName = keyof Layouts extends infer K ? (K extends `${infer Name}UI` ? Name : never) : never

type Component<K, R> = R extends keyof typeof runtimes
  ? InstanceType<(typeof runtimes)[R]>
  : K extends 'List'
    ? List
    : K extends keyof typeof kinds
      ? InstanceType<(typeof kinds)[K]>
      : Sprite
type Fields<F extends [string, unknown, unknown]> = { [E in F as E[0]]: Component<E[1], E[2]> }
/** A built screen: the view with a field for every `var` of its layout. */
export type ScreenView<S extends ScreenName> = View & Fields<FieldsOf<Layouts[`${S}UI` & keyof Layouts]>>

/**
 * The base of everybody who drives a screen, a popup, or only data.
 * It is built once and lives to the end of the program; its screen is built when it first opens.
 *
 * `getMsgs` and `getCmds` are asked while the subclass's own fields are not set yet: they must not use them.
 */
export abstract class BaseMan<S extends ScreenName = ScreenName> implements Screen {
  protected readonly data = GameData.getIns()
  /** The built screen, with its components as fields; there from `initUI` on. */
  protected _ui!: ScreenView<S>
  private _isOpen = false
  placement: Placement = 'main'
  level = 0
  cover = 0
  grows = false
  coversBar = false
  container?: Sprite
  readonly isHome: boolean = false

  /** @param uiClass the screen's name; without one there is no screen */
  constructor(readonly uiClass?: S) {
    for (const name of this.getCmds()) LogicModule.regCmd(name, this, this.exeCmd)
    for (const id of this.getMsgs()) this.regMsg(id)
  }

  get uiView(): ScreenView<S> {
    return this._ui
  }

  get isOpen(): boolean {
    return this._isOpen
  }

  /** Opens the screen, or brings it to the front. When this returns, it can be filled and measured. */
  openUI(): void {
    if (!this.checkOpen()) return
    this.createUI()
    Screens.show(this)
    this._isOpen = true
    this.afterOpen()
    this.sendCmd(GameCmd.OPEN_UI, { uiName: this.uiClass! })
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

  sendMsg = LogicModule.sendMsg
  sendCmd = LogicModule.sendCmd

  /** Registers one more message for `exeMsg`. */
  regMsg(id: MsgId): void {
    LogicModule.regMsg(id, this, this.exeMsg)
  }

  protected getMsgs(): MsgId[] {
    return []
  }
  protected getCmds(): CmdName[] {
    return []
  }
  /** Gets every registered message, whether the screen is open or not. */
  protected exeMsg(..._message: Received): void {}
  /** Gets every registered command, whether the screen is open or not. */
  protected exeCmd(..._command: Command): void {}
  /** Answers false, after a notice of its own, to keep the screen shut. */
  checkOpen(): boolean {
    return true
  }
  /** Once, when the screen has been built: placement, handlers, red dots. */
  protected initUI(): void {}
  protected afterOpen(): void {}
  protected afterClose(): void {}
  /** Every click inside the open screen; the target is a button, never its caption. */
  protected onClick(_event: TapEvent): void {}

  private click(event: TapEvent) {
    if (this._isOpen) this.onClick(event)
  }
}
