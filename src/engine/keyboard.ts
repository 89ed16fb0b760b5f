/** Ms after which a phone's keyboard has gone. */
export const KEYBOARD_GOES = 1000
/** Px of the page between a field and the keyboard. */
const AIR = 12

/** How far the canvas is lifted, in px of the page. */
let lifted = 0

/** The field that the player types in. */
export function typedIn(): Element | undefined {
  const field = document.activeElement
  return field?.matches('input, textarea') ? field : undefined
}

/** Lifts the canvas as far as the field needs to stand above the keyboard. Afterwards it waits for the finger, which would slip off its button. */
export function lift(canvas: HTMLCanvasElement, hasFinger: boolean): void {
  const field = typedIn(),
    before = lifted
  if (field) {
    const { offsetTop, height } = visualViewport ?? { offsetTop: 0, height: innerHeight }
    lifted = Math.max(0, field.getBoundingClientRect().bottom + lifted + AIR - offsetTop - height)
  } else if (!hasFinger) lifted = 0
  if (lifted !== before) canvas.style.transform = `translateY(${-lifted}px)`
}
