import { CanvasSource, extensions, ImageSource, StencilMask, WebGLRenderer } from 'pixi.js'
import { clock } from './Clock'
import { KEYBOARD_GOES, lift, typedIn } from './keyboard'
import { stage } from './Stage'
import { stats } from './stats'

/** A frame that took longer, because the page slept, counts as this many ms: nothing jumps. */
const LONGEST_FRAME = 1000

/**
 * Shows the stage on a canvas that fills its parent, and hands the fingers to it.
 * What the parent said before is seen until a picture covers it. The renderer's resolution is that of the screen in design pixels, so that texts and pictures are as sharp as it is.
 */
export async function startDisplay(parent: HTMLElement): Promise<void> {
  const renderer = new WebGLRenderer()
  // the little that is needed of what PixiJS would fetch by itself
  extensions.add(ImageSource, CanvasSource, StencilMask)
  await renderer.init({ skipExtensionImports: true, backgroundAlpha: 0, antialias: false, powerPreference: 'high-performance' })
  const { canvas } = renderer
  parent.append(canvas)
  // a phone takes the graphics memory from a page that sleeps; PixiJS fills it again, but thinks that some pictures were still bound
  canvas.addEventListener('webglcontextrestored', () => renderer.resetState())

  let width = 0,
    height = 0
  const fit = () => {
    const { clientWidth, clientHeight } = parent,
      isForKeyboard = typedIn() && innerWidth === width && innerHeight < height
    if (!clientWidth || !clientHeight || isForKeyboard) return
    width = innerWidth
    height = innerHeight
    const scale = stage.fitWindow(clientWidth, clientHeight) * devicePixelRatio
    renderer.resize(stage.width, stage.height, scale)
    // in the middle by its margin: a transform would shift it by half a pixel where the width is odd
    Object.assign(canvas.style, { width: `${clientWidth}px`, height: `${clientHeight}px`, marginLeft: `${-clientWidth / 2}px` })
  }
  fit()
  new ResizeObserver(fit).observe(parent)
  addEventListener('focusout', () => setTimeout(fit, KEYBOARD_GOES))
  const hasFinger = listen(canvas)

  let last = performance.now(),
    date = Date.now()
  const frame = (now: number) => {
    const start = performance.now(),
      ms = Math.min(LONGEST_FRAME, Math.max(0, now - last)),
      // by the date, since the time of frames stands still while the device sleeps
      missed = Date.now() - date - ms
    if (missed > LONGEST_FRAME) clock.slept += missed
    stage.step(ms)
    lift(canvas, hasFinger())
    last = now
    date = Date.now()
    if (!stage.awaited) renderer.render(stage.view)
    stats.frame(start, performance.now())
  }
  const go = (now: number) => {
    requestAnimationFrame(go)
    frame(now)
  }
  requestAnimationFrame(go)
  stats.draw = () => frame(performance.now())
}

/** One finger counts at a time. Returns whether there is one. */
function listen(canvas: HTMLCanvasElement): () => boolean {
  let finger: number | undefined
  const at = ({ clientX, clientY }: PointerEvent): [number, number] => {
    const { left, top, width, height } = canvas.getBoundingClientRect()
    return [((clientX - left) / width) * stage.width, ((clientY - top) / height) * stage.height]
  }
  canvas.addEventListener('pointerdown', event => {
    // the first finger on the screen counts in any case: the end of the one before can have been lost, as under an alert
    if (event.button || (finger !== undefined && !event.isPrimary)) return
    finger = event.pointerId
    stage.input.press(...at(event), stage.awaited > 0 || stage.input.isBlind(...at(event)))
  })
  const follow = (type: 'pointermove' | 'pointerup' | 'pointercancel', tell: (event: PointerEvent) => void) =>
    addEventListener(type, event => {
      if (event.pointerId !== finger) return
      if (type !== 'pointermove') finger = undefined
      tell(event)
    })
  follow('pointermove', event => stage.input.move(...at(event)))
  follow('pointerup', event => {
    // news that came since the last frame may have changed what the tap would do
    stage.step(0)
    stage.input.release(...at(event))
  })
  follow('pointercancel', () => stage.input.cancel())
  return () => finger !== undefined
}
