import { clock } from './Clock'
import { Input } from './Input'
import { Sprite } from './Sprite'

/** The design that every layout is drawn for. */
export const DESIGN_WIDTH = 750,
  DESIGN_HEIGHT = 1334

/** The root of everything shown, in design pixels whatever the screen. Events: "resize", and the pointer events, which reach it last. */
export class Stage extends Sprite {
  readonly input = new Input(this)
  override onStage = true
  /** So many pages wait for their pictures. While there are any, the display goes on showing its last picture and takes no taps. */
  awaited = 0

  constructor() {
    super()
    this.size(DESIGN_WIDTH, DESIGN_HEIGHT)
  }

  /** Fits a window: the tighter side keeps its design size, the other grows. Returns window pixels per design pixel. */
  fitWindow(width: number, height: number): number {
    const scale = Math.min(width / DESIGN_WIDTH, height / DESIGN_HEIGHT)
    this.size(Math.round(width / scale), Math.round(height / scale))
    return scale
  }

  /** Lets time pass: timers, tweens, everything that moves. */
  step(ms: number) {
    clock.step(ms)
  }
}

export const stage = new Stage()
