/** The game's account in WeChat: how to follow it, and a code to scan that stands for the real one. */
import { alpha, gold, ink, jade, paper } from '../palette'
import { at, each, edge, linear, path, rect, times } from '../svg'
import { random } from '../../random'
import { brush, say } from '../ui'
import { art, type Picture, type Pictures, poster } from './picture'

/** Squares along an edge of the code, and those of a corner mark. */
const SIDE = 29,
  MARK = 7

const square = (x: number, y: number, size: number, colour: string) => rect(x, y, size, size, 0, colour)
/** The look of a code; it says nothing. */
const code = (size: number): string => {
  // The fixed seed gives the same dots at every drawing. A corner mark is kept free together with
  // one clear line round it: with 29 squares and marks of 7, those are columns 0 to 7 and 21 to
  // 28. The lower right corner has no mark and is filled with dots.
  const next = random(8),
    unit = size / SIDE,
    isMark = (x: number, y: number) => (x < MARK + 1 || x > SIDE - MARK - 2) && (y < MARK + 1 || (y > SIDE - MARK - 2 && x < MARK + 1))
  const dots = times(SIDE * SIDE, i => {
    const x = i % SIDE,
      y = Math.floor(i / SIDE)
    // The random number is drawn before the corner is tested, so each square uses up one; the
    // other way round the whole pattern would change.
    return next() < 0.5 && !isMark(x, y) ? `M${x * unit},${y * unit}h${unit}v${unit}h${-unit}Z` : ''
  })
  // Corners are written as square numbers and split like the dots: 22 becomes (22, 0), and 22 * 29
  // = 638 becomes (0, 22).
  const far = SIDE - MARK,
    corners = [0, far, far * SIDE].map(i => [i % SIDE, Math.floor(i / SIDE)])
  return (
    path(dots, ink) +
    each(
      corners,
      ([x, y]) =>
        square(x * unit, y * unit, MARK * unit, ink) +
        square((x + 1) * unit, (y + 1) * unit, (MARK - 2) * unit, paper.light) +
        square((x + 2) * unit, (y + 2) * unit, (MARK - 4) * unit, ink),
    )
  )
}

const step = (title: string, note: string, hero: string, pile: string[]): Picture => ({
  size: [650, 330],
  // The edge is 4 wide and centred on its line, so a frame that starts at 2 just reaches the
  // picture's rim.
  draw: () => poster(650, 330, { mood: 'day', title, note, hero, pile }) + rect(2, 2, 646, 326, 4, 'none', edge(gold.deep, 4)),
})

export const wechat: Pictures = {
  'step1.png': step('关注公众号', '搜索“云卷仙灵”，或点此扫码', '青岚', []),
  'step2.png': step('回复领礼包', '发送“礼包”，即可获得兑换码', '赤羽', []),
  'account.png': {
    size: [700, 700],
    // The code, 348 wide, leaves 26 free on each side of its white plate. The small plate with the
    // leaf shares the code's centre (350, 346) and must be drawn after it to cover the dots there.
    draw: () =>
      rect(4, 4, 692, 692, 24, linear([paper.light, paper.base]), edge(gold.deep, 6)) +
      rect(16, 16, 668, 668, 16, 'none', edge(alpha(gold.deep, 0.45), 2)) +
      at(350, 84, brush('扫码关注', 64)) +
      rect(150, 146, 400, 400, 12, '#fffdf8', edge(jade.deep, 4)) +
      at(176, 172, code(348)) +
      rect(312, 308, 76, 76, 14, paper.light, edge(jade.deep, 4)) +
      at(350, 346, art('leaf', jade.base, 56)) +
      say(350, 600, '打开微信扫一扫，立即关注', { size: 28, align: 'middle', colour: '#785d41' }),
  },
}
