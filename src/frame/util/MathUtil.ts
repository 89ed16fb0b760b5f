export const MathUtil = {
  /** A whole number, both ends included. */
  randomInt: (low: number, high: number): number => low + Math.floor(Math.random() * (high - low + 1)),

  getDisByTwoPos: (x1: number, y1: number, x2: number, y2: number): number => Math.hypot(x2 - x1, y2 - y1),

  /** The direction from the first point to the second, as the rotation of what points right. */
  getAngleByTwoPos: (x1: number, y1: number, x2: number, y2: number): number => (Math.atan2(y2 - y1, x2 - x1) * 180) / Math.PI,
}
