/** The line that parts the sides, and where the slots begin beside it and from the top. */
const MIDDLE = 375,
  FRONT = 76,
  TOP = 574
/** From column to column and from line to line. Lower lines stand further out, so that nobody hides behind another. */
const COLUMN = 96,
  LINE = 119,
  SHIFT = 24

export interface Point {
  x: number
  y: number
}

/** -1 on the left half of the field, where team 1 stands, and 1 on the right. */
export const sideOf = (team: number) => (team === 1 ? -1 : 1)

/** Where the feet of a hero stand. Slots 1 to 3 are the front column, from the top down. */
export function getGridPos(team: number, pos: number): Point {
  const line = (pos - 1) % 3,
    column = Math.floor((pos - 1) / 3)
  return { x: MIDDLE + sideOf(team) * (FRONT + column * COLUMN + line * SHIFT), y: TOP + line * LINE }
}

/** A point on the middle line at half the height of the field, moved by "x#y"; for team 2 to the other side. */
export function getMiddlePos(team: number, offset: string): Point {
  const { x, y } = readPoint(offset)
  return { x: MIDDLE - sideOf(team) * x, y: getGridPos(1, 5).y + y }
}

/** Where a move code leads that names no target: "3" is the free ground between the sides. */
export function getOffsetPos(team: number, moveType: string): Point | undefined {
  return moveType === '3' ? { x: MIDDLE + sideOf(team) * 40, y: getGridPos(1, 5).y } : undefined
}

/** Reads "x#y"; what is left out counts 0. */
export function readPoint(text = ''): Point {
  const [x, y] = text.split('#').map(Number)
  return { x: x || 0, y: y || 0 }
}
