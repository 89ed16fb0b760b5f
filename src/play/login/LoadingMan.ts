import { answer, type Callback, clock, loader } from '../../engine'
import { SkeletonAni } from '../../engine/anim'
import { BaseMan } from '../../frame/BaseMan'
import { NativeBridge } from '../../frame/NativeBridge'
import { Waits } from '../../frame/net/Waits'
import { ScreenAdapter } from '../../frame/ScreenAdapter'
import { Screens } from '../../frame/Screens'
import { MathUtil } from '../../frame/util/MathUtil'

/** Ms that the bar takes for a stage, and for its end. */
const STAGE_MS = 4000,
  END_MS = 500
/** Ms after which a stage that goes on is the network's fault. */
const LONG = 10_000
/** A stage stops somewhere near its full share, in per cent: only the end fills the bar. */
const NEARLY = [95, 99] as const

/** Covers the start of the game with a bar, the name of what is loaded now, and a tip. */
export class LoadingMan extends BaseMan<'Loading'> {
  private _prog = 0
  private _desc = ''
  private tipArr: string[] = []
  private modelEffect?: SkeletonAni
  protected override taps = () => ({})

  constructor() {
    super('Loading')
  }

  /** The progress that shows, 0 to 1. */
  get prog(): number {
    return this._prog
  }
  set prog(value: number) {
    this._prog = value
    this._ui.prog.value = value
    this._ui.desc.text = `${this._desc} ${Math.floor(value * 100)}%`
  }

  beginProg(): void {
    this.openUI()
    this.prog = 0
    this.keepWatch()
  }

  /** Moves on to the next stage, whose end is given as a share of the whole. */
  updateProg(desc: string, fraction: number): void {
    this._desc = desc
    clock.tween<LoadingMan>(this, { prog: (fraction * MathUtil.randomInt(...NEARLY)) / 100 }, STAGE_MS)
    this.keepWatch()
  }

  /** Shows the name of a stage alone until the bar moves. */
  updateDesc(desc: string): void {
    this._desc = desc
    this._ui.desc.text = desc
  }

  /** Fills the bar. Then the handler takes over; without one the screen closes. */
  endProg(handler?: Callback | null): void {
    clock.clear(this, this.blameNetwork)
    clock.tween<LoadingMan>(this, { prog: 1 }, END_MS, () => {
      if (handler) answer(handler)
      else clock.nextFrame(this, this.closeUI)
    })
  }

  protected override initUI(): void {
    // its background fills the place beside the notch too
    this._ui.top = -ScreenAdapter.notchHeight
    this.setLayer(2, 2)
    if (NativeBridge.isIOSVerify) this._ui.prog.alpha = 0
    loader.load('template/dongtaitishi.txt', text => {
      this.tipArr = text ? (text as string).split('#') : []
      this.showTip()
    })
  }

  protected override afterOpen(): void {
    this.showTip()
    this.modelEffect ??= this._ui.boxModel.addChild(new SkeletonAni('denglu/denglu')).pos(375, 1300)
  }

  protected override afterClose(): void {
    clock.clear(this, this.blameNetwork)
    this.modelEffect?.dispose()
    this.modelEffect = undefined
  }

  private keepWatch() {
    clock.once(LONG, this, this.blameNetwork)
  }

  /** Unless an alert has ended the start. */
  private blameNetwork() {
    if (!Screens.alerts.children.length) this.updateDesc(Waits.TEXT)
  }

  private showTip() {
    if (!this.isOpen || !this.tipArr.length) return
    this._ui.tip.text = this.tipArr[MathUtil.randomInt(0, this.tipArr.length - 1)]
    this._ui.tip.visible = true
  }
}
