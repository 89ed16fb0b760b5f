import { DESIGN_HEIGHT, DESIGN_WIDTH, Sprite } from '../../../engine'
import type { ScreenView } from '../../../frame/BaseMan'
import { ScreenAdapter } from '../../../frame/ScreenAdapter'
import type { Row } from '../../../protocol/tables'
import { BattleTween } from '../stage/BattleTween'
import { EffectAnim } from '../stage/EffectAnim'

/** Where the scene rests. */
const REST = { x: 375, y: 667 }
/** The heights through which a shaking scene goes, and the ms of each step. */
const SHAKE = [672, 662, 672, 662, REST.y],
  SHAKE_MS = 25
/** How dark the ground gets for a skill, and at the opening. */
const DARK = 0.75,
  COVER = 0.6
/** The scene is larger until the fight has begun. */
const NEAR = 1.07

/** What happens to the scene as a whole. */
export class SceneEffects {
  /** Lies over everything while a fight is being announced. */
  private startDark?: Sprite

  constructor(private readonly ui: ScreenView<'Battle'>) {}

  /** Announces the fight; `begin` is called when the heroes are to enter. */
  open(begin: () => void): void {
    const { boxShake } = this.ui
    this.startDark = boxShake.addChild(blacken(new Sprite()))
    this.startDark.alpha = COVER
    boxShake.scale(NEAR)
    const steps: [ms: number, then: () => void][] = [
      [600, () => this.ui.addChild(new EffectAnim('UI/tiaozhan_1')).pos(REST.x, REST.y - 200)],
      [
        1900,
        () => {
          begin()
          this.shake()
        },
      ],
      [2500, () => BattleTween.to(boxShake, { scaleX: 1, scaleY: 1 }, 300)],
      [3100, () => BattleTween.to(this.startDark!, { alpha: 0, complete: () => this.removeCover() }, 500)],
    ]
    for (const [ms, complete] of steps) BattleTween.to(this, { complete }, ms)
  }

  shakeEffect({ shake }: Row<'SKILL'>): void {
    if (!shake) return
    BattleTween.clearTarget(this.ui.boxShake)
    this.shake()
  }

  /** Darkens the ground if the skill wants that now: 1 as the hero moves, 2 as it strikes. */
  darkEffect({ dark }: Row<'SKILL'>, phase: number): void {
    const { boxDark } = this.ui,
      [wanted, ms] = dark.split('#').map(Number)
    if (!dark || wanted !== phase) return
    BattleTween.clearTarget(boxDark)
    boxDark.visible = true
    BattleTween.to(boxDark, { alpha: DARK }, 200)
    const lighten = () => BattleTween.to(boxDark, { alpha: 0, complete: () => (boxDark.visible = false) }, 100)
    BattleTween.to(boxDark, { complete: lighten }, ms + 200)
  }

  /** Brings the scene back to rest, whatever was going on. */
  reset(): void {
    const { boxShake, boxDark } = this.ui
    this.removeCover()
    boxShake.scale(1).pos(REST.x, REST.y)
    Object.assign(boxDark, { alpha: 0, visible: false })
  }

  private shake(step = 0) {
    if (step === SHAKE.length) return
    BattleTween.to(this.ui.boxShake, { y: SHAKE[step], complete: () => this.shake(step + 1) }, SHAKE_MS)
  }

  private removeCover() {
    this.startDark?.dispose()
    this.startDark = undefined
  }
}

/** Draws black over the whole display, whatever its size, from the corner of the scene. */
export function blacken(sprite: Sprite): Sprite {
  const { displayWidth: width, displayHeight: height, notchHeight } = ScreenAdapter,
    x = (DESIGN_WIDTH - width) / 2,
    y = (DESIGN_HEIGHT - height) / 2 - notchHeight
  return sprite.clearDrawing().drawRect(x, y, width, height + notchHeight, '#000000')
}
