/** The brushwork that everything shares: lit materials, outlined shapes and gems. */
import { shade, tint } from './palette'
import { at, clip, edge, ellipse, group, linear, path, radial, stroke } from './svg'

/** A material as it looks lit from above. */
export const sheen = (m: { light: string; base: string; deep: string }, angle = 90) => linear([m.light, m.base, m.deep], angle)

/** One painted shape: lit from above, shaded below, outlined in its own dark tone; `inside` is clipped to it. */
export function cel(d: string, colour: string, inside = '', width = 3.4): string {
  return (
    path(d, linear([tint(colour, 0.26), colour, shade(colour, 0.26)], 82)) +
    (inside && group(inside, `clip-path="${clip(`<path d="${d}"/>`)}"`)) +
    stroke(d, shade(colour, 0.72), width)
  )
}

/** A round stone with a light on it. */
export const gem = (x: number, y: number, r: number, colour: string) =>
  ellipse(x, y, r, r, radial([tint(colour, 0.85), colour, shade(colour, 0.4)], 0.4, 0.35, 0.65), edge(shade(colour, 0.75), 2.6)) +
  ellipse(x - r * 0.3, y - r * 0.35, r * 0.24, r * 0.18, '#ffffffdd')

/** A four-pointed glint of light. */
export const glint = (x: number, y: number, size = 1, colour = '#fffbe6', rim = '') =>
  at(x, y, path('M0,-13 Q2,-2 11,0 Q2,2 0,13 Q-2,2 -11,0 Q-2,-2 0,-13Z', colour, rim && edge(rim, 2)), size)
