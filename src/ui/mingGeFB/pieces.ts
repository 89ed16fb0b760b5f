import { html, image } from '../../engine'

interface Look {
  x: number
  y: number
  width: number
  /** From one line to the next. */
  line: number
  color: string
}

/** What a mission asks for, in three lines, each with its star at the right end. `showChallenges` fills them. */
export const challenges = ({ x, y, width, line, color }: Look) => {
  const one = <const N extends 1 | 2 | 3>(n: N) =>
    [
      html({ var: `labChallenge${n}`, x, y: y + (n - 1) * line + (line - 26) / 2, width: width - 50, fontSize: 24, bold: true, color }),
      image({
        var: `imgStar${n}`,
        skin: 'img/Destiny/star1.png',
        x: x + width - 38,
        y: y + (n - 1) * line + (line - 36) / 2,
        width: 36,
        height: 36,
      }),
    ] as const
  return [...one(1), ...one(2), ...one(3)] as const
}
