import { Label } from '../../engine'

/** Short texts on pictures. */
export const StrokeTextUtil = {
  /** `stroke` is the width of the pen that draws the outline. */
  getStrokeText: (color: string, size: number, stroke: number, strokeColor = '#33242a'): Label =>
    new Label().apply({ color, fontSize: size, stroke, strokeColor }),
}
